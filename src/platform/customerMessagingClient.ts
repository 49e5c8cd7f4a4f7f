/*
 * Starts a messaging client and returns its methods, which hand their arguments to the shared
 * recorder under one service name. The methods exist only on the returned object, so starting has
 * to come first.
 */
import type { Values } from './analyticsClient';
import { recordServiceCall } from './outside';

type Settings = { siteId: string; apiKey: string; region: 'EU'; hasInAppMessages: boolean };

const service = 'customer messaging';

/** Starts the client of the customer-messaging service. */
export const startCustomerMessaging = ({ region, hasInAppMessages }: Settings) => {
  // The site id and the API key are kept out of the record.
  recordServiceCall(service, 'start', { region, hasInAppMessages });
  return {
    identify: (person: { id?: string; attributes: Values }) => recordServiceCall(service, 'identify', person),
    screen: (name: string, properties: Values) => recordServiceCall(service, 'screen', name, properties),
    track: (event: string, properties: Values) => recordServiceCall(service, 'track', event, properties),
    clearIdentify: () => recordServiceCall(service, 'clearIdentify'),
  };
};
