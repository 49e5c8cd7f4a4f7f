import type { CreditFigures, PassportStatuses } from '@/state/types/passportStatuses';
import type { Routes } from '../api.ts';

/** The status record as the back end sends it, without the fields that the app derives. */
export type Statuses = Omit<PassportStatuses<CreditFigures>, 'isGuarantor' | 'leasecardCompleted'>;

/** The record before the features add their parts. */
export const base = (): Statuses => ({
  accountType: 'RENTER',
  creditCheckState: { status: 'NO' },
  rentAndIncomeState: {
    incomeStatus: 'NO',
    rentStatus: 'NO',
  },
  rentalPreferences: { status: 'NO' },
  employerReferenceState: { status: 'NO' },
  landlordReferenceState: { status: 'NO' },
  fullReferencing: false,
  fullReferencingState: {},
  guarantorsState: { status: 'NO' },
  guaranteedRentersState: { status: 'NO' },
  guarantorRequests: [],
  guaranteedRenters: [],
  savingsState: { status: 'NO' },
  rightToRent: false,
  rightToRentPendingRequests: [],
  leasecardInstantState: { status: 'NOT_STARTED' },
  leasecardFullState: { status: 'NOT_STARTED' },
  leasecardGlobalState: {},
  pendingConnections: 0,
  openBankingConnections: 0,
  isEligibleForFDI: false,
  isEligibleForRentTracking: true,
  canDownloadReport: false,
});

const isOneOf =
  (...known: string[]) =>
  (value: string | undefined) =>
    known.includes(value ?? 'NO');
const isUntouched = isOneOf('NO');
const isChecked = isOneOf('AUTO_VERIFIED', 'MANUALLY_VERIFIED');
const isDone = isOneOf('DONE', 'NOT_RENT', 'HOMEOWNER', 'SELF_CERTIFIED_COMPLETE');
const isAwaited = isOneOf('NO', 'PENDING', 'FAIL');

type InstantSections = { incomeStatus?: string; rentStatus?: string; creditStatus?: string };

/** Whether the three sections that every Leasecard needs are done. */
export const isInstantDone = ({ incomeStatus, rentStatus, creditStatus }: InstantSections) =>
  isDone(incomeStatus) && isDone(rentStatus) && isChecked(creditStatus);

/** Overall statuses derived from the sections: both screenings, and whether a report exists. */
const screened = (record: Statuses): object => {
  const { incomeStatus, rentStatus } = record.rentAndIncomeState;
  const { employerReferenceState: employer, landlordReferenceState: landlord, creditCheckState: credit } = record;
  const hasReport = isInstantDone({ incomeStatus, rentStatus, creditStatus: credit.status });
  const isFullDone = hasReport && !isAwaited(employer.status) && !isAwaited(landlord.status);
  const isNew = [incomeStatus, rentStatus, credit.status].every(isUntouched);
  const stateOf = (isReady: boolean) => ({ status: isReady ? 'PASS' : isNew ? 'NOT_STARTED' : 'IN_PROGRESS' });
  return {
    ...record,
    leasecardInstantState: stateOf(hasReport),
    leasecardFullState: record.fullReferencing ? stateOf(isFullDone) : { status: 'NOT_STARTED' },
    canDownloadReport: hasReport,
  };
};

export const routes: Routes = {
  'GET /statuses/passport/v2': ({ me, world }) => screened(world.status(me)),
  'GET /user/system-settings/push-to-connect-bank': ({ me, world }) => world.status(me).openBankingConnections === 0,
};
