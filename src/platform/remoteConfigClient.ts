/** How the last fetch ended. */
export const LAST_FETCH_STATUSES = {
  FAILURE: 'failure',
  NO_FETCH_YET: 'no_fetch_yet',
  SUCCESS: 'success',
  THROTTLED: 'throttled',
} as const;

type Status = (typeof LAST_FETCH_STATUSES)[keyof typeof LAST_FETCH_STATUSES];

type Settings = {
  /** The URL that serves a record of strings. Without one, the defaults apply. */
  url: string;
  /** The fetch timeout, in milliseconds. */
  fetchTimeout: number;
  /** How long fetched values stay fresh, in milliseconds. */
  minimumFetchInterval: number;
  defaults: Record<string, string>;
};

/** A string value with typed accessors. */
type RemoteValue = {
  source: 'remote' | 'default' | 'static';
  asString: string;
  asNumber: number;
  asBoolean: boolean;
};

const yes = new Set(['1', 'true', 't', 'yes', 'y', 'on']);

const read = (source: RemoteValue['source'], text: string): RemoteValue => ({
  source,
  asString: text,
  asNumber: Number(text) || 0,
  asBoolean: yes.has(text.toLowerCase()),
});

const isRecordOfTexts = (values: unknown): values is Record<string, string> =>
  typeof values === 'object' && values !== null && Object.values(values).every((value) => typeof value === 'string');

/** A remote config client. It caches the values in memory. */
export const makeRemoteConfigClient = ({ url, fetchTimeout, minimumFetchInterval, defaults }: Settings) => {
  let active: Record<string, string> = {};
  let status: Status = LAST_FETCH_STATUSES.NO_FETCH_YET;
  let fetchedAt = 0;
  let underWay: Promise<void> | undefined;

  const ask = async () => {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), fetchTimeout);
    let outcome: Status = LAST_FETCH_STATUSES.FAILURE;
    try {
      const response = await fetch(url, { headers: { Accept: 'application/json' }, signal: controller.signal });
      if (response.status === 429) outcome = LAST_FETCH_STATUSES.THROTTLED;
      const values: unknown = response.ok && (await response.json());
      if (!isRecordOfTexts(values)) throw new Error(`No values came, status ${response.status}`);
      active = values;
      fetchedAt = Date.now();
      outcome = LAST_FETCH_STATUSES.SUCCESS;
    } finally {
      status = outcome;
      clearTimeout(timer);
    }
  };

  const getValue = (key: string) => {
    if (active[key] !== undefined) return read('remote', active[key]);
    return defaults[key] === undefined ? read('static', '') : read('default', defaults[key]);
  };

  return {
    lastFetchStatus: () => status,
    /** Fetches and activates the values. Concurrent callers share one fetch. */
    fetchAndActivate: async () => {
      if (!url) status = LAST_FETCH_STATUSES.SUCCESS;
      const isFresh = status === LAST_FETCH_STATUSES.SUCCESS && Date.now() - fetchedAt < minimumFetchInterval;
      if (isFresh || !url) return;
      underWay ??= ask().finally(() => {
        underWay = undefined;
      });
      await underWay;
    },
    getValue,
    getAll: () => Object.fromEntries(Object.keys({ ...defaults, ...active }).map((key) => [key, getValue(key)])),
  };
};
