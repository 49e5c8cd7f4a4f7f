import type { Location } from 'history';
import { YYYY_MM_DD, formatDate } from '@/core/dates';
import { inSequence } from '@/core/inSequence';
import { history, ownerOf } from '@/core/navigation/history';
import { maskTokens } from '@/core/navigation/maskTokens';
import { parseQuery } from '@/core/navigation/query';
import { redirect } from '@/core/navigation/router';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import { OPTIONS } from '@/core/domain/whyJoined';

type Referral = { refKey: string; refType: string };

/** A referral read from a link's query. */
export type ReferralEntry = Referral & { saveDate: string };

export const keyOf = ({ refKey, refType }: Referral) => `${refKey}:${refType}`;

/** Maps query parameter names to the back end's referral types. */
export const referralTypes: Record<string, string> = { refBranch: 'BRANCH' };

/** Reads the stored referrals, skipping malformed entries. */
export const readReferrals = async () => {
  const entries = await readRecord<Partial<ReferralEntry>[]>('referralData');
  const isReferral = (entry: Partial<ReferralEntry> | null): entry is ReferralEntry =>
    typeof entry?.refKey === 'string';
  return Array.isArray(entries) ? entries.filter(isReferral) : [];
};

/** Runs a change of the stored referrals. Each reads them first, so of two at a time one would be lost. */
export const changeReferrals = inSequence();

let onReferral: (() => void) | undefined;

/** Registers what follows when a link's referral has been stored. Returns an unsubscribe function. */
export const listenToReferrals = (listener: () => void) => {
  onReferral = listener;
  return () => {
    onReferral = undefined;
  };
};

const capture = async (search: string) => {
  const saveDate = formatDate(new Date(), YYYY_MM_DD);
  const query = parseQuery(search);
  const referrals = new Map<string, ReferralEntry>();
  const keep = ({ refKey, refType }: Referral) =>
    referrals.set(keyOf({ refKey, refType }), { refKey, refType, saveDate });

  for (const entry of await readReferrals()) keep(entry);
  for (const [name, refType] of Object.entries(referralTypes)) if (query[name]) keep({ refKey: query[name], refType });
  const { primaryIntention } = query;
  if (primaryIntention && Object.hasOwn(OPTIONS, primaryIntention)) {
    await LocalStorage.setItem('primaryIntention', primaryIntention);
  }
  await writeRecord('referralData', [...referrals.values()]);
  if (Object.keys(referralTypes).some((name) => query[name])) onReferral?.();
};

/** Stores the referrals and `primaryIntention` of a query until they can be sent for a renter who is signed in. */
export const captureQuery = (search: string) => changeReferrals(() => capture(search));

const isCaptured = (pair: string) =>
  Object.keys(parseQuery(pair)).some((name) => name === 'primaryIntention' || Object.hasOwn(referralTypes, name));

/** A query without what `captureQuery` stores. */
const withoutCaptured = (search: string) => {
  const pairs = search.slice(1).split('&');
  const rest = pairs.filter((pair) => !isCaptured(pair)).join('&');
  return rest && `?${rest}`;
};

/** Takes what is captured out of the URL, so that neither a reload nor Back uses it again. Returns the query left. */
export const shortenUrl = () => {
  const { pathname, search, hash, state } = history.location;
  const rest = withoutCaptured(search);
  if (rest !== search) redirect(pathname + rest + hash, state, ownerOf(history.location));
  return rest;
};

const holdsSecret = ({ pathname, search }: Location) =>
  maskTokens(pathname) !== pathname || parseQuery(search).token !== undefined;

/** Stores the page to open after sign-up, unless it is an auth page, carries a token or was a previous renter's. */
export const keepIntendedLocation = async (location: Location) => {
  const { pathname, search, hash, state, key } = location;
  // The link in the activation e-mail continues the visit that has stored its page.
  if (pathname === '/auth/verify-email') return;
  const isPlace = !pathname.includes('auth') && !holdsSecret(location) && !ownerOf(location);
  await writeRecord(
    'intendedLocation',
    isPlace ? { pathname, search: withoutCaptured(search), hash, state, key } : { pathname: '', search: '', hash: '' },
  );
};
