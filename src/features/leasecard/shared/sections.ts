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
type Situation = { shown: ShownStatuses; passport: PassportStatuses; isSelfCertified: boolean };

type Rule = {
  /** Where its status stands among those that the Leasecard shows. */
  status: keyof ShownStatuses;
  /** Whether the section is there for this renter; without it, for everybody. */
  isThere?: (situation: Situation) => boolean;
  /** The statuses in which nothing is left to do. A section without them doesn't count towards the whole. */
  done?: readonly (string | undefined)[];
};

const needsReferences = ({ passport }: Situation) => checkFullScreeningSectionVisibilitySelector({ passport });

/** The sections of the Leasecard from top to bottom. */
const rules = {
  income: { status: 'incomeStatus', done: ['DONE', 'SELF_CERTIFIED'] },
  rent: {
    status: 'rentStatus',
    isThere: ({ isSelfCertified }) => !isSelfCertified,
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
    isThere: ({ shown }) => shown.rentalPreferencesStatus !== 'OPTIONAL',
    done: ['DONE'],
  },
  employerReference: { status: 'employerStatus', isThere: needsReferences, done: ['DONE', 'CAN_NOT_PROVIDE'] },
  landlordReference: { status: 'landlordStatus', isThere: needsReferences, done: ['DONE', 'NOT_RENT', 'HOMEOWNER'] },
  rightToRent: {
    status: 'rightToRentStatus',
    isThere: ({ passport }) =>
      passport.rightToRent || !isOneOf(passport.rightToRentVerificationStatus, 'NO', 'NOT_STARTED'),
    done: ['VERIFIED'],
  },
  identityVerification: {
    status: 'identityVerificationStatus',
    isThere: ({ passport }) => passport.identityVerificationStatus !== 'NO',
    done: ['DONE'],
  },
  guarantorRequest: {
    status: 'guarantorsStatus',
    isThere: ({ passport }) => !checkGuarantorSectionVisibilitySelector({ passport }),
    done: ['DONE'],
  },
  guaranteedRenters: {
    status: 'guaranteedRentersStatus',
    isThere: ({ passport }) => !checkGuaranteedRentersSectionVisibilitySelector({ passport }),
  },
  savings: { status: 'savingsStatus' },
} satisfies Record<string, Rule>;

export type SectionName = keyof typeof rules;

export const PROGRESS_STATES = named('NOT_STARTED', 'IN_PROGRESS', 'RENT_READY', 'COMPLETE');
export type ProgressState = keyof typeof PROGRESS_STATES;

const stateOf = (completed: number, total: number, isSelfCertified: boolean): ProgressState => {
  if (completed === 0) return 'NOT_STARTED';
  if (completed !== total) return 'IN_PROGRESS';
  return isSelfCertified ? 'RENT_READY' : 'COMPLETE';
};

const judge = weakMapMemoize((passport: PassportStatuses, shown: ShownStatuses, isSelfCertified: boolean) => {
  const situation = { passport, shown, isSelfCertified };
  const there = (Object.entries(rules) as [SectionName, Rule][]).filter(
    ([, { isThere }]) => !isThere || isThere(situation),
  );
  const counted = there.filter(([, { done }]) => done);
  const completed = counted.filter(([, { status, done }]) => done?.includes(shown[status] as string | undefined));
  return {
    sections: there.map(([name]) => name),
    completedSteps: completed.length,
    totalSteps: counted.length,
    progressState: stateOf(completed.length, counted.length, isSelfCertified),
  };
});

/** The sections that this renter has, how many of those that count are done, and what that comes to. */
export const lcProgressSelector = (state: RootState) =>
  judge(state.statuses.passport, statusesSelector(state), state.auth.user.selfCertified === true);

export const useLcProgressSelect = () => useAppSelector(lcProgressSelector);

/** The status that the Leasecard shows for a section. */
export const sectionStatusSelector = (state: RootState, section: SectionName) =>
  statusesSelector(state)[rules[section].status];
