/*
 * Turns raw status and address records into what the set-up shows and sends. A step's raw status
 * goes through `stateOf` to a `StepState`, and `pathOf` turns that into a link or none. The
 * address functions strip our ids and reduce dates to plain days. They touch neither the store nor
 * the network.
 */
import { formatDateToISOString } from '@/core/dates';
import type { DayMonthYear } from '@/core/dates';
import { CREDIT_DASHBOARD_PATH, FINANCE_SCORE_PATH } from '@/state/shared/premium/paths';
import type { GrowCard } from '@/state/dovrelPremium';
import type { AddressHistoryEntry } from '@/state/types/address';
import type { AgencyAddress, PremiumStatus } from '@/state/types/premiumRecords';
import type { AddressesBody } from '../api';

export const STEPS = ['idVerification', 'bankConnection', 'creditCheck'] as const;
export type Step = (typeof STEPS)[number];
export type StepState = 'blocked' | 'done' | 'failed' | 'locked' | 'open' | 'pending' | 'started';

export const BANK_STEP_PATH = '/dovrel-prem/cc-bank';
export const CHECK_PATH = '/dovrel-prem/cc-confirm';
export const REJECT_PATH = '/dovrel-prem/cc-reject';

/**
 * The key type allows undefined, so a step without a status can be looked up directly.
 */
const states = new Map<string | undefined, StepState>([
  ['CONTINUE', 'started'],
  ['BEING_VERIFIED', 'pending'],
  ['VERIFICATION', 'pending'],
  ['COMPLETE', 'done'],
  ['ERROR', 'failed'],
  ['FRAUD', 'blocked'],
]);

/**
 * An absent or unlisted status counts as 'open', so a new raw value shows as still to do until it
 * is mapped.
 */
export const stateOf = (step: Step, status: PremiumStatus): StepState => {
  const state = states.get(status[step]) ?? 'open';
  // The lock hides every other state but 'done': a failed check with an unconfirmed identity shows
  // as locked and leads nowhere, while a passed check stays done.
  const isLocked = step === 'creditCheck' && status.idVerification !== 'COMPLETE' && state !== 'done';
  return isLocked ? 'locked' : state;
};

const stepPaths = { idVerification: '/dovrel-prem/cc-id', bankConnection: BANK_STEP_PATH, creditCheck: CHECK_PATH };

/** Where a step's row leads, if anywhere. */
export const pathOf = (step: Step, state: StepState) => {
  // This must come before the general rule, which would send a failed check to `CHECK_PATH`.
  if (state === 'failed' && step === 'creditCheck') return REJECT_PATH;
  // A finished bank step stays open, unlike the other two.
  const opens = ['open', 'started', 'failed'].includes(state) || (state === 'done' && step === 'bankConnection');
  return opens ? stepPaths[step] : undefined;
};

/** Where a complete profile leads. */
export const destinationOf = (card: GrowCard | null) =>
  card === 'CARD_FINANCE_SCORE' ? FINANCE_SCORE_PATH : CREDIT_DASHBOARD_PATH;

/** "YYYY-MM-DD", or '' if the date is unknown. */
export const toDay = (date: DayMonthYear = {}) => formatDateToISOString(date).slice(0, 10);

/**
 * `toDay` gives '' for an unknown date, which `||` turns into undefined.
 */
const toAgencyAddress = ({ id: _id, startDate, ...address }: AddressHistoryEntry): AgencyAddress => ({
  ...address,
  startDate: toDay(startDate) || undefined,
});

/** The history must be newest first, and not empty. */
export const toAddressesBody = (history: readonly AddressHistoryEntry[]): AddressesBody => {
  // Position alone decides which address is current: the first entry. From an empty history it
  // would be undefined, and `findMatches` reads its `startDate`.
  const [currentAddress, ...previousAddresses] = history.map(toAgencyAddress);
  return { currentAddress, previousAddresses };
};
