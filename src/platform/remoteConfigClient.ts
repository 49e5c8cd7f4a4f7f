/** How the last fetch ended. */
export const LAST_FETCH_STATUSES = {
  FAILURE: 'failure',
  NO_FETCH_YET: 'no_fetch_yet',
  SUCCESS: 'success',
  THROTTLED: 'throttled',
} as const;

type Status = (typeof LAST_FETCH_STATUSES)[keyof typeof LAST_FETCH_STATUSES];

type Settings = {
  /** Answers with a record of texts. Without an address the defaults stand. */
  address: string;
  /** Milliseconds for one fetch. */
  fetchTime: number;
  /** Milliseconds for which what was fetched is fresh enough. */
  minimumFetchInterval: number;
  defaults: Record<string, string>;
};

/** One value, which is text on the server, and its readings. */
export type RemoteValue = {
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

/** A client of the remote-configuration service. It holds the values for this run of the app. */
export const makeRemoteConfigClient = ({ address, fetchTime, minimumFetchInterval, defaults }: Settings) => {
  let active: Record<string, string> = {};
  let status: Status = LAST_FETCH_STATUSES.NO_FETCH_YET;
  let fetchedAt = 0;
  let underWay: Promise<void> | undefined;

  const ask = async () => {
    const stop = new AbortController();
    const timer = setTimeout(() => stop.abort(), fetchTime);
    let outcome: Status = LAST_FETCH_STATUSES.FAILURE;
    try {
      const answer = await fetch(address, { headers: { Accept: 'application/json' }, signal: stop.signal });
      if (answer.status === 429) outcome = LAST_FETCH_STATUSES.THROTTLED;
      const values: unknown = answer.ok && (await answer.json());
      if (!isRecordOfTexts(values)) throw new Error(`No values came, status ${answer.status}`);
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
    /** Takes the server's values into use. Whoever asks while that goes on shares the fetch. */
    fetchAndActivate: async () => {
      if (!address) status = LAST_FETCH_STATUSES.SUCCESS;
      const isFresh = status === LAST_FETCH_STATUSES.SUCCESS && Date.now() - fetchedAt < minimumFetchInterval;
      if (isFresh || !address) return;
      underWay ??= ask().finally(() => {
        underWay = undefined;
      });
      await underWay;
    },
    getValue,
    getAll: () => Object.fromEntries(Object.keys({ ...defaults, ...active }).map((key) => [key, getValue(key)])),
  };
};
