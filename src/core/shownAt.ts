import { readRecord, writeRecord } from './storage';
import type { StorageKey } from './storage';

type Shown = { shown?: string };

/** Keeps on the device that something was shown now, so that it doesn't come back too soon. */
export const markShown = (key: StorageKey) => writeRecord(key, { shown: new Date().toISOString() });

/** Hours since something was last shown; infinitely many when it never was, or when nobody can tell. */
export const hoursSinceShown = async (key: StorageKey) => {
  const record = await readRecord<Shown>(key);
  const hours = (Date.now() - Date.parse(record?.shown ?? '')) / 3_600_000;
  return Number.isNaN(hours) ? Infinity : hours;
};
