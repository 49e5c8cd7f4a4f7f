import { readRecord, writeRecord } from './storage';
import type { StorageKey } from './storage';

type Shown = { shown?: string };

/** Stores the time at which a prompt was shown, so that it isn't repeated too soon. */
export const markShown = (key: StorageKey) => writeRecord(key, { shown: new Date().toISOString() });

/** Hours since a prompt was last shown; Infinity if never or unknown. */
export const hoursSinceShown = async (key: StorageKey) => {
  const record = await readRecord<Shown>(key);
  const hours = (Date.now() - Date.parse(record?.shown ?? '')) / 3_600_000;
  return Number.isNaN(hours) ? Infinity : hours;
};
