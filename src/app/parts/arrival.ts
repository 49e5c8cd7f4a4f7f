import type { Location } from 'history';
import { YYYY_MM_DD, formatDate } from '@/core/dates';
import { parseQuery } from '@/core/navigation/query';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import { OPTIONS } from '@/core/whyJoined';

/** Who sent a renter to us, as a link said. */
export type ReferralEntry = { refKey: string; refType: string; saveDate: string };

/** The names of referrals in a query, and their types at the back end. */
export const referralTypes: Record<string, string> = { refBranch: 'BRANCH' };

const read = async () => {
  const entries = await readRecord<ReferralEntry[]>('referralData');
  return Array.isArray(entries) ? entries : [];
};

/** Keeps what a link's query says of who sent the renter and what they want, until somebody has signed in. */
export const captureQuery = async (search: string) => {
  const saveDate = formatDate(new Date(), YYYY_MM_DD);
  const query = parseQuery(search);
  const referrals = new Map<string, ReferralEntry>();
  const keep = ({ refKey, refType }: Omit<ReferralEntry, 'saveDate'>) =>
    referrals.set(`${refKey}:${refType}`, { refKey, refType, saveDate });

  for (const entry of await read()) keep(entry);
  for (const [name, refType] of Object.entries(referralTypes)) if (query[name]) keep({ refKey: query[name], refType });
  const { primaryIntention } = query;
  if (primaryIntention && Object.hasOwn(OPTIONS, primaryIntention)) {
    await LocalStorage.setItem('primaryIntention', primaryIntention);
  }
  await writeRecord('referralData', [...referrals.values()]);
};

/** Keeps where the renter wanted to go, for the end of the sign-up. Pages about signing in are no such place, and their queries hold tokens. */
export const keepIntendedLocation = ({ pathname, search, hash, state, key }: Location) =>
  writeRecord(
    'intendedLocation',
    pathname.includes('auth') ? { pathname: '', search: '', hash: '' } : { pathname, search, hash, state, key },
  );
