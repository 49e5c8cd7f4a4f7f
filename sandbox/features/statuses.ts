import type { Me, Routes, Stage } from '../api.ts';
import { daysFrom } from '../api.ts';

type Reference = { status: string };

/** The renter's status record, on which home screen, Leasecard tab and next steps live. */
export type PassportStatuses = {
  accountType: 'RENTER' | 'GUARANTOR';
  creditCheckState: { status: string; creditScore?: object; updatedAt?: string; error?: object };
  rentAndIncomeState: { incomeStatus: string; rentStatus: string; monthlyRentAffordability?: number };
  rentalPreferences: Reference;
  employerReferenceState: Reference;
  landlordReferenceState: Reference;
  fullReferencing: boolean;
  fullReferencingState: object;
  guarantorsState: Reference;
  guaranteedRentersState: Reference;
  guarantorRequests: object[];
  guaranteedRenters: object[];
  savingsState: Reference;
  rightToRent: boolean;
  rightToRentVerificationStatus: string;
  rightToRentVerificationType: 'AUTO' | 'MANUAL';
  rightToRentPendingRequests: object[];
  identityVerificationStatus: string;
  leasecardInstantState: Reference;
  leasecardFullState: Reference;
  leasecardGlobalState: object;
  pendingConnections: number;
  openBankingConnections: number;
  isEligibleForFDI: boolean;
  isEligibleForRentTracking: boolean;
  canDownloadReport: boolean;
};

/** Where the sections stand whose features keep no records here yet. Who adds such a feature takes its line out. */
type Sections = {
  income: string;
  rent: string;
  monthlyRentAffordability?: number;
  creditCheck: string;
  creditScore?: object;
  employerReference: string;
  landlordReference: string;
  savings: string;
  rightToRent: string;
  identity: string;
};

export const start = (): Sections => ({
  income: 'NO',
  rent: 'NO',
  creditCheck: 'NO',
  employerReference: 'NO',
  landlordReference: 'NO',
  savings: 'NO',
  rightToRent: 'NO',
  identity: 'NO',
});

export const halfway: Stage = (me) => {
  Object.assign(me.statuses, { income: 'DONE', monthlyRentAffordability: 1150, rent: 'PENDING' });
};

export const finished: Stage = (me, now) => {
  Object.assign(me.statuses, { rent: 'DONE', creditCheck: 'AUTO_VERIFIED', savings: 'DONE' });
  me.statuses.creditScore = {
    lastCheck: daysFrom(now, -12),
    nextCheck: daysFrom(now, 18),
    bankruptcy: false,
    insolvency: false,
    activeCCJ: 0,
    satisfiedCCJ: 0,
    activeCCJValue: 0,
    satisfiedCCJValue: 0,
    creditScoreRate: 4,
    creditScoreCompleteness: 92,
  };
};

export const guarantor: Stage = (me) => {
  Object.assign(me.statuses, { income: 'DONE', rent: 'HOMEOWNER' });
};

export const status = ({ statuses: sections }: Me): PassportStatuses => ({
  accountType: 'RENTER',
  creditCheckState: { status: sections.creditCheck, creditScore: sections.creditScore },
  rentAndIncomeState: {
    incomeStatus: sections.income,
    rentStatus: sections.rent,
    monthlyRentAffordability: sections.monthlyRentAffordability,
  },
  rentalPreferences: { status: 'NO' },
  employerReferenceState: { status: sections.employerReference },
  landlordReferenceState: { status: sections.landlordReference },
  fullReferencing: false,
  fullReferencingState: {},
  guarantorsState: { status: 'NO' },
  guaranteedRentersState: { status: 'NO' },
  guarantorRequests: [],
  guaranteedRenters: [],
  savingsState: { status: sections.savings },
  rightToRent: sections.rightToRent !== 'NO',
  rightToRentVerificationStatus: sections.rightToRent,
  rightToRentVerificationType: 'AUTO',
  rightToRentPendingRequests: [],
  identityVerificationStatus: sections.identity,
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
  (value: string) =>
    known.includes(value);
const isUntouched = isOneOf('NO');
const isChecked = isOneOf('AUTO_VERIFIED', 'MANUALLY_VERIFIED');
const isDone = isOneOf('DONE', 'NOT_RENT', 'HOMEOWNER', 'SELF_CERTIFIED_COMPLETE');

/** What the sections together come to: both screenings, and whether there is a report. */
const screened = (record: PassportStatuses): PassportStatuses => {
  const { incomeStatus, rentStatus } = record.rentAndIncomeState;
  const sections = [incomeStatus, rentStatus, record.creditCheckState.status];
  const isInstantDone = isDone(incomeStatus) && isDone(rentStatus) && isChecked(record.creditCheckState.status);
  const references = [record.employerReferenceState.status, record.landlordReferenceState.status];
  const isFullDone = isInstantDone && references.every((one) => !isUntouched(one) && one !== 'PENDING');
  const stateOf = (isReady: boolean) =>
    ({ status: isReady ? 'PASS' : sections.every(isUntouched) ? 'NOT_STARTED' : 'IN_PROGRESS' }) as const;
  return {
    ...record,
    leasecardInstantState: stateOf(isInstantDone),
    leasecardFullState: record.fullReferencing ? stateOf(isFullDone) : { status: 'NOT_STARTED' },
    canDownloadReport: isInstantDone,
  };
};

export const routes: Routes = {
  'GET /statuses/passport/v2': ({ me, world }) => screened(world.status(me)),
  'GET /user/system-settings/push-to-connect-bank': ({ me, world }) => world.status(me).openBankingConnections === 0,
};
