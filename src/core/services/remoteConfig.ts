import { reportUnexpected } from '../api/failures';
import { LAST_FETCH_STATUSES, makeRemoteConfigClient } from '@/platform/remoteConfigClient';
import { remoteConfigUrl } from '../config';
import { Analytics } from './analytics';
import { DEFAULTS } from './remoteKeys';
import type { RemoteKey } from './remoteKeys';
import { attempt, reported } from './reported';

const FETCH_TIMEOUT_MS = 60_000;
export const MINIMUM_FETCH_INTERVAL = 12 * 60 * 60 * 1000;
/** The longest a read waits for fresh values, counted from the start of the fetch. */
const WAIT_TIMEOUT_MS = 3000;

const client = makeRemoteConfigClient({
  url: remoteConfigUrl,
  fetchTimeout: FETCH_TIMEOUT_MS,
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

/** Waits for a promise or the timeout. Later callers for the same promise share the remaining time. */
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

/** Makes sure that a fetch has run. On failure the previous values stay, and callers see no error. */
const checkStatus = async () => {
  const status = client.lastFetchStatus();
  if (status === LAST_FETCH_STATUSES.NO_FETCH_YET)
    await waitFor(() => RemoteConfig.setupRemoteConfig().catch(reportUnexpected));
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

/** Feature flags and content that change without a release. Every key always has a value; reads never fail. */
export const RemoteConfig = {
  /** The initial fetch, with one retry. */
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
  /** Returns the fallback for an empty string, invalid JSON or "null". */
  getParsedJSON: async <Value>(key: RemoteKey, fallback = {} as Value): Promise<Value> => {
    const text = await RemoteConfig.getString(key);
    const parse = () => JSON.parse(text) as Value | null;
    return (text ? await attempt(line(`parse JSON for ${key}`), parse) : undefined) ?? fallback;
  },
  getValue,
};
