/*
 * Decides which sections of the Leasecard a renter has and how far they have come. A table of
 * rules gives each section its displayed status, a condition for applying and the statuses that
 * count as done. `judge` runs the table over the passport record and the displayed statuses, and
 * remembers its results so that the selector can return the same object again. To add a section,
 * add a rule; its place in the table is its place on the page.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { named } from '@/core/named';
import type { RootState } from '@/core/store';
import { useAppSelector } from '@/core/store';
import { isOneOf } from '@/state/types/passportStatuses';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import {
  checkFullScreeningSectionVisibilitySelector,
  checkGuaranteedRentersSectionVisibilitySelector,
  checkGuarantorSectionVisibilitySelector,
  statusesSelector,
} from '@/state/shared/statuses/selectors';

type ShownStatuses = ReturnType<typeof statusesSelector>;
/**
 * `passport` is the stored record and `shown` the statuses derived for display. Rules may look at
 * either when deciding whether they apply, but being done is judged by `shown`.
 */
type Situation = { shown: ShownStatuses; passport: PassportStatuses; isSelfCertified: boolean };

type Rule = {
  /** Its key in the displayed statuses. */
  status: keyof ShownStatuses;
  /** Whether the section applies to this renter. Defaults to true. */
  appliesTo?: (situation: Situation) => boolean;
  /** The statuses that count as done. A section without any doesn't count towards progress. */
  done?: readonly (string | undefined)[];
};

/**
 * Both references depend on this one condition, so they come and go together and change the total
 * by two.
 */
const needsReferences = ({ passport }: Situation) => checkFullScreeningSectionVisibilitySelector({ passport });

/** The sections of the Leasecard from top to bottom. */
const rules = {
  income: { status: 'incomeStatus', done: ['DONE', 'SELF_CERTIFIED'] },
  rent: {
    status: 'rentStatus',
    // A self-certified renter has one section fewer: the finished renter's 4/4 becomes 3/3.
    appliesTo: ({ isSelfCertified }) => !isSelfCertified,
    done: ['DONE', 'SELF_CERTIFIED', 'SELF_CERTIFIED_COMPLETE', 'HOMEOWNER', 'NOT_RENT'],
  },
  creditCheck: {
    status: 'creditCheckStatus',
    // A failed check is done too: the agent decides what it means.
    done: [
      'AUTO_VERIFIED',
      'MANUALLY_VERIFIED',
      'SELF_CERTIFIED',
      'SUBMITTED',
      'NOT_LIVED_IN_UK',
      'ERROR',
      'REJECTED',
      'AUTO_REJECTED',
    ],
  },
  rentalPreferences: {
    status: 'rentalPreferencesStatus',
    // Asks the displayed status, unlike the conditions below, which read the passport.
    appliesTo: ({ shown }) => shown.rentalPreferencesStatus !== 'OPTIONAL',
    done: ['DONE'],
  },
  employerReference: { status: 'employerStatus', appliesTo: needsReferences, done: ['DONE', 'CAN_NOT_PROVIDE'] },
  landlordReference: { status: 'landlordStatus', appliesTo: needsReferences, done: ['DONE', 'NOT_RENT', 'HOMEOWNER'] },
  rightToRent: {
    status: 'rightToRentStatus',
    // Either the check was asked for, or it has already gone past its first statuses. The second
    // part keeps a begun check visible when the flag is off.
    appliesTo: ({ passport }) =>
      passport.rightToRent || !isOneOf(passport.rightToRentVerificationStatus, 'NO', 'NOT_STARTED'),
    done: ['VERIFIED'],
  },
  identityVerification: {
    status: 'identityVerificationStatus',
    appliesTo: ({ passport }) => passport.identityVerificationStatus !== 'NO',
    done: ['DONE'],
  },
  guarantorRequest: {
    status: 'guarantorsStatus',
    // The selector's result is negated: the section applies when it returns false. A finished
    // renter with guarantor status `REQUIRED` then has five sections, four of them done.
    appliesTo: ({ passport }) => !checkGuarantorSectionVisibilitySelector({ passport }),
    done: ['DONE'],
  },
  guaranteedRenters: {
    status: 'guaranteedRentersStatus',
    // Has no `done` list, so it can appear among the sections without changing the count or the
    // total. The same holds for savings.
    appliesTo: ({ passport }) => !checkGuaranteedRentersSectionVisibilitySelector({ passport }),
  },
  savings: { status: 'savingsStatus' },
} satisfies Record<string, Rule>;

/**
 * `rules` is checked with `satisfies` and not annotated, so its exact keys survive and this is a
 * union of names, not just `string`.
 */
export type SectionName = keyof typeof rules;

export const PROGRESS_STATES = named('NOT_STARTED', 'IN_PROGRESS', 'RENT_READY', 'COMPLETE');
export type ProgressState = keyof typeof PROGRESS_STATES;

const stateOf = (completed: number, total: number, isSelfCertified: boolean): ProgressState => {
  // Tested first, so an empty total of 0 out of 0 gives `NOT_STARTED` and not a finished state.
  if (completed === 0) return 'NOT_STARTED';
  if (completed !== total) return 'IN_PROGRESS';
  // Everything is done at this point; only the kind of renter decides the name.
  return isSelfCertified ? 'RENT_READY' : 'COMPLETE';
};

/**
 * Returns the same object for the same arguments, comparing the two objects by reference. Without
 * this, each call would build a new result and components selecting it would render again after
 * unrelated store changes. It must stay free of other inputs, since a change in them wouldn't be
 * noticed.
 */
const judge = weakMapMemoize((passport: PassportStatuses, shown: ShownStatuses, isSelfCertified: boolean) => {
  const situation = { passport, shown, isSelfCertified };
  // `Object.entries` types its keys as plain strings, so the cast restores the names and widens
  // each value to `Rule`, where `appliesTo` and `done` are optional. The order of the table is
  // kept.
  const there = (Object.entries(rules) as [SectionName, Rule][]).filter(
    ([, { appliesTo }]) => !appliesTo || appliesTo(situation),
  );
  const counted = there.filter(([, { done }]) => done);
  // A status that is undefined or unknown isn't in the list and so counts as not done.
  const completed = counted.filter(([, { status, done }]) => done?.includes(shown[status] as string | undefined));
  // `sections` holds uncounted ones as well and can be longer than `totalSteps`, so don't derive
  // the total from its length.
  return {
    sections: there.map(([name]) => name),
    completedSteps: completed.length,
    totalSteps: counted.length,
    progressState: stateOf(completed.length, counted.length, isSelfCertified),
  };
});

/** The renter's sections, how many are done, and the overall status. */
export const lcProgressSelector = (state: RootState) =>
  judge(state.statuses.passport, statusesSelector(state), state.auth.user.selfCertified === true);

export const useLcProgressSelect = () => useAppSelector(lcProgressSelector);

/** The status that the Leasecard shows for a section. */
export const sectionStatusSelector = (state: RootState, section: SectionName) =>
  statusesSelector(state)[rules[section].status];
