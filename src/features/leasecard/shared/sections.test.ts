/*
 * Checks which sections count towards a renter's progress and which of them are done. Each case
 * changes a finished renter in one respect and compares count, total and overall state as one
 * string, such as `3/4 IN_PROGRESS`.
 */
import type { RootState } from '@/core/store';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { initialState } from '@/state/statuses';
import { lcProgressSelector } from './sections';

/**
 * Four sections count: income, rent, credit check and preferences. `NOT_RENT` is a finished rent
 * status, while `NOT_STARTED` and `NO` keep the last two checks out of the total.
 */
const instant: Partial<PassportStatuses> = {
  rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'NOT_RENT' },
  creditCheckState: { status: 'AUTO_VERIFIED' },
  rentalPreferences: { status: 'DONE' },
  rightToRentVerificationStatus: 'NOT_STARTED',
  identityVerificationStatus: 'NO',
};
/**
 * Adds two sections, for a total of six. The landlord's `HOMEOWNER` already counts as done, so the
 * employer's status alone decides between 5/6 and 6/6.
 */
const references = (employer: PassportStatuses['employerReferenceState']['status']): Partial<PassportStatuses> => ({
  fullReferencing: true,
  employerReferenceState: { status: employer },
  landlordReferenceState: { status: 'HOMEOWNER' },
});

/**
 * Each row holds a name, the overrides, whether the renter is self-certified, and the result.
 * Self-certification drops rent, so 4/4 becomes 3/3 and the state `RENT_READY`. A `REJECTED`
 * credit check still counts as done, an `EXPIRED` one doesn't.
 */
const cases: [string, Partial<PassportStatuses>, boolean, string][] = [
  ['a finished renter', instant, false, '4/4 COMPLETE'],
  ['one on their own word', instant, true, '3/3 RENT_READY'],
  ['a failed credit check', { ...instant, creditCheckState: { status: 'REJECTED' } }, false, '4/4 COMPLETE'],
  ['a check that ran out', { ...instant, creditCheckState: { status: 'EXPIRED' } }, false, '3/4 IN_PROGRESS'],
  ['both references', { ...instant, ...references('DONE') }, false, '6/6 COMPLETE'],
  ['a student without an employer', { ...instant, ...references('STUDENT') }, false, '5/6 IN_PROGRESS'],
  ['references nobody asked for', { ...instant, ...references('DONE'), fullReferencing: false }, false, '4/4 COMPLETE'],
  ['a guarantor’s preferences', { ...instant, isGuarantor: true, rentalPreferences: {} }, false, '3/3 COMPLETE'],
  ['a guarantor who is asked for', { ...instant, guarantorsState: { status: 'REQUIRED' } }, false, '4/5 IN_PROGRESS'],
  ['checks nobody spoke of', {}, false, '0/6 NOT_STARTED'],
];

test.each(cases)('counts the sections of %s', (_, record, selfCertified, expected) => {
  // Holds just the parts of the store that the selector needs, hence the cast.
  const state = {
    statuses: { ...initialState, passport: { ...initialState.passport, ...record } },
    auth: { user: { selfCertified } },
  } as RootState;
  const { completedSteps, totalSteps, progressState } = lcProgressSelector(state);
  expect(`${completedSteps}/${totalSteps} ${progressState}`).toBe(expected);
});
