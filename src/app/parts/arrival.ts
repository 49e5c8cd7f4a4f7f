import type { Location } from 'history';
import { YYYY_MM_DD, formatDate } from '@/core/dates';
import { maskTokens } from '@/core/navigation/maskTokens';
import { parseQuery } from '@/core/navigation/query';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import { OPTIONS } from '@/core/domain/whyJoined';

/** Who sent a renter to us, as a link said. */
export type ReferralEntry = { refKey: string; refType: string; saveDate: string };

/** The names of referrals in a query, and their types at the back end. */
export const referralTypes: Record<string, string> = { refBranch: 'BRANCH' };

/** The referrals that the device keeps. What can't be one is left out. */
export const readReferrals = async () => {
  const entries = await readRecord<Partial<ReferralEntry>[]>('referralData');
  const isReferral = (entry: Partial<ReferralEntry> | null): entry is ReferralEntry =>
    typeof entry?.refKey === 'string';
  return Array.isArray(entries) ? entries.filter(isReferral) : [];
};

/** Keeps what a link's query says of who sent the renter and what they want, until somebody has signed in. */
export const captureQuery = async (search: string) => {
  const saveDate = formatDate(new Date(), YYYY_MM_DD);
  const query = parseQuery(search);
  const referrals = new Map<string, ReferralEntry>();
  const keep = ({ refKey, refType }: Omit<ReferralEntry, 'saveDate'>) =>
    referrals.set(`${refKey}:${refType}`, { refKey, refType, saveDate });

  for (const entry of await readReferrals()) keep(entry);
  for (const [name, refType] of Object.entries(referralTypes)) if (query[name]) keep({ refKey: query[name], refType });
  const { primaryIntention } = query;
  if (primaryIntention && Object.hasOwn(OPTIONS, primaryIntention)) {
    await LocalStorage.setItem('primaryIntention', primaryIntention);
  }
  await writeRecord('referralData', [...referrals.values()]);
};

const holdsSecret = ({ pathname, search }: Location) =>
  maskTokens(pathname) !== pathname || parseQuery(search).token !== undefined;

/** Keeps where the renter wanted to go, for the end of the sign-up. Pages about signing in are no such place, and a secret must not outlive its page. */
export const keepIntendedLocation = (location: Location) => {
  const { pathname, search, hash, state, key } = location;
  const isPlace = !pathname.includes('auth') && !holdsSecret(location);
  return writeRecord(
    'intendedLocation',
    isPlace ? { pathname, search, hash, state, key } : { pathname: '', search: '', hash: '' },
  );
};
