import type { Values } from '@/platform/analyticsClient';
import { startCustomerMessaging } from '@/platform/customerMessagingClient';
import { serviceKeys } from '../config';
import { appVersion } from '../api/http';
import { attempt } from './reported';

type Client = ReturnType<typeof startCustomerMessaging>;

let start: Promise<Client | undefined> | undefined;

// Initialised on first use. If that fails, each operation reports its own failure.
const client = async () => {
  start ??= attempt('[CustomerIO]: Failed to initialize SDK', () =>
    startCustomerMessaging({
      siteId: serviceKeys.messagingSite,
      apiKey: serviceKeys.messagingKey,
      region: 'EU',
      hasInAppMessages: true,
    }),
  );
  const api = await start;
  if (!api) throw new Error('Customer messaging has not started');
  return api;
};

/** Customer messaging: identifies the user and tracks screens and events. Never throws. */
export const CIO = {
  identify: (person: { id?: string; email?: string } = {}) =>
    attempt('[CustomerIO]: Failed to identify a person', async () =>
      (await client()).identify({ id: person.id, attributes: { ...person, appVersion } }),
    ),
  screen: (name: string, properties: Values = {}) =>
    attempt('[CustomerIO]: Failed to send screen event', async () => (await client()).screen(name, properties)),
  track: (event: string, properties: Values = {}) =>
    attempt('[CustomerIO]: Failed to track custom event', async () => (await client()).track(event, properties)),
  reset: () =>
    attempt('[CustomerIO]: Failed to stop identifying a person', async () => (await client()).clearIdentify()),
};
