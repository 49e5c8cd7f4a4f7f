import type { Values } from './analyticsClient';
import { tellOutside } from './outside';

type Settings = { siteId: string; apiKey: string; region: 'EU'; hasInAppMessages: boolean };

const service = 'customer messaging';

/** Starts the client of the customer-messaging service. */
export const startCustomerMessaging = ({ region, hasInAppMessages }: Settings) => {
  tellOutside(service, 'start', { region, hasInAppMessages });
  return {
    identify: (person: { id?: string; attributes: Values }) => tellOutside(service, 'identify', person),
    screen: (name: string, properties: Values) => tellOutside(service, 'screen', name, properties),
    track: (event: string, properties: Values) => tellOutside(service, 'track', event, properties),
    clearIdentify: () => tellOutside(service, 'clearIdentify'),
  };
};
