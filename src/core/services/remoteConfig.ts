import { LAST_FETCH_STATUSES, makeRemoteConfigClient } from '@/platform/remoteConfigClient';
import { remoteConfigUrl } from '../config';
import { Analytics } from './analytics';
import { DEFAULTS } from './remoteKeys';
import type { RemoteKey } from './remoteKeys';
import { attempt, reported } from './reported';

export const FETCH_TIME = 60_000;
export const MINIMUM_FETCH_INTERVAL = 12 * 60 * 60 * 1000;
/** No screen waits longer for fresh values, counted from when they were asked for. */
const WAIT_TIMEOUT_MS = 3000;

const client = makeRemoteConfigClient({
  address: remoteConfigUrl,
  fetchTime: FETCH_TIME,
  minimumFetchInterval: MINIMUM_FETCH_INTERVAL,
  defaults: DEFAULTS,
});

const line = (what: string) => `[Remote Config]: Failed to ${what}`;

const fetchFirst = (what: string) =>
  reported(line(what), async () => {
    await client.fetchAndActivate();
    void Analytics.logEvent('remoteConfigWasSetup');
  });

let setup: Promise<void> | undefined;
let pendingWait: Promise<unknown> | undefined;

/** Waits for the work, but not for long. Who comes later to the same work waits for what is left of that time. */
const waitFor = (work: () => Promise<unknown>) => {
  pendingWait ??= new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, WAIT_TIMEOUT_MS);
    void work().finally(() => {
      clearTimeout(timer);
      pendingWait = undefined;
      resolve();
    });
  });
  return pendingWait;
};

/** Sees to it that there was a fetch. Without one the values of before do: a screen never hears of the failure. */
const checkStatus = async () => {
  const status = client.lastFetchStatus();
  if (status === LAST_FETCH_STATUSES.NO_FETCH_YET)
    await waitFor(() => RemoteConfig.setupRemoteConfig().catch(() => {}));
  if (status === LAST_FETCH_STATUSES.FAILURE)
    await waitFor(() => attempt(line('checkStatus'), client.fetchAndActivate));
  if (status === LAST_FETCH_STATUSES.THROTTLED)
    await attempt('[Remote Config]: Hit the remote config fetch limits', () => {
      throw new Error('[Remote Config]: FETCH_THROTTLE');
    });
};

const getValue = async (key: RemoteKey) => {
  await checkStatus();
  return client.getValue(key);
};

/** Switches and content that change without a release. Every key has a value at any time; reading one never fails. */
export const RemoteConfig = {
  /** The first fetch, with one more try. */
  setupRemoteConfig: () => {
    setup ??= fetchFirst('setup remote config')
      .catch(() => fetchFirst('retry setup remote config'))
      .finally(() => {
        setup = undefined;
      });
    return setup;
  },
  getAll: async () => {
    await checkStatus();
    return client.getAll();
  },
  getBoolean: async (key: RemoteKey) => (await getValue(key)).asBoolean,
  getNumber: async (key: RemoteKey) => (await getValue(key)).asNumber,
  getString: async (key: RemoteKey) => (await getValue(key)).asString,
  /** The fallback stands in for an empty text, for one that isn't JSON, and for "null". */
  getParsedJSON: async <Value>(key: RemoteKey, fallback = {} as Value): Promise<Value> => {
    const text = await RemoteConfig.getString(key);
    const parse = () => JSON.parse(text) as Value | null;
    return (text ? await attempt(line(`parse JSON for ${key}`), parse) : undefined) ?? fallback;
  },
  getValue,
};
