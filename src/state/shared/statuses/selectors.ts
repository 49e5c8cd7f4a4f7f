import { weakMapMemoize } from '@reduxjs/toolkit';
import type { RootState } from '@/core/store';
import type { GuarantorRequest, PassportStatuses, Status } from '@/state/types/passportStatuses';
import {
  formatNotViewedRenters,
  setLikeOptional,
  setRentAndIncomeStatus,
  setRentalPreferencesStatus,
} from './formatters';

type Slice = Pick<RootState['statuses'], 'passport'>;
type Renames = { [From in Status]?: Status };

const rename = <From extends string | undefined>(status: From, renames: Renames) => renames[status as Status] ?? status;

/** The displayed status of each self-certified section. */
const selfCertifiedRenames = {
  creditCheck: { MANUAL_REVIEW: 'SELF_CERTIFIED' },
  income: { SUBMITTED: 'DONE', PENDING: 'SELF_CERTIFIED' },
  instant: { PASS: 'SELF_CERTIFIED' },
  rent: { PENDING: 'SELF_CERTIFIED' },
  savings: { NO: 'OPTIONAL', PENDING: 'SELF_CERTIFIED' },
} satisfies Record<string, Renames>;

const provenRenames: Record<keyof typeof selfCertifiedRenames, Renames> = {
  creditCheck: {},
  income: {},
  instant: {},
  rent: { SELF_CERTIFIED: 'DONE' },
  savings: { NO: 'OPTIONAL' },
};

const derive = weakMapMemoize((record: PassportStatuses, isSelfCertified: boolean) => {
  const { fullReferencing, isGuarantor, rentAndIncomeState } = record;
  const renames = isSelfCertified ? selfCertifiedRenames : provenRenames;
  const guaranteedRentersStatus = record.guaranteedRentersState.status;
  return {
    creditCheckStatus: rename(record.creditCheckState.status, renames.creditCheck),
    employerStatus: record.employerReferenceState.status,
    fullReferencing,
    fullStatus: record.leasecardFullState.status,
    guaranteedRentersStatus,
    guarantorsStatus: record.guarantorsState.status,
    identityVerificationStatus: rename(record.identityVerificationStatus, { COMPLETE: 'DONE' }),
    incomeStatus: rename(setRentAndIncomeStatus(rentAndIncomeState.incomeStatus), renames.income),
    instantStatus: rename(record.leasecardInstantState.status, renames.instant),
    landlordStatus: setLikeOptional(record.landlordReferenceState.status, guaranteedRentersStatus, fullReferencing),
    rentalPreferencesStatus: setRentalPreferencesStatus(record.rentalPreferences.status, isGuarantor),
    rentStatus: rename(setRentAndIncomeStatus(rentAndIncomeState.rentStatus), renames.rent),
    rightToRentStatus: record.rightToRentVerificationStatus,
    savingsStatus: rename(record.savingsState.status, renames.savings),
  };
});

/** The sections' statuses as the Leasecard shows them; the record holds the raw ones. */
export const statusesSelector = ({ statuses, auth }: RootState) =>
  derive(statuses.passport, auth.user.selfCertified === true);

const describe = weakMapMemoize((request: GuarantorRequest) => {
  const { companyName, branch, agentName } = request.connection;
  return {
    ...request,
    companyName,
    branchName: branch?.name,
    agentName: [agentName?.firstName, agentName?.lastName].filter(Boolean).join(' '),
  };
});

/** The first unseen guarantor request, with the requester's names. */
export const getActiveRequirements = ({ guarantorRequests: [first] }: PassportStatuses) =>
  first ? describe(first) : null;

const firstNotViewed = weakMapMemoize(formatNotViewedRenters);

/** The first renter whom the guarantor hasn't seen yet. */
export const getNewGuaranteedRenter = ({ guaranteedRenters }: PassportStatuses) => firstNotViewed(guaranteedRenters);

const isHidden = ({ status }: { status?: Status } = {}) => !status || status === 'NO';

export const checkFullScreeningSectionVisibilitySelector = ({ passport }: Slice) => Boolean(passport.fullReferencing);
/** True while the section is hidden. */
export const checkGuaranteedRentersSectionVisibilitySelector = ({ passport }: Slice) =>
  isHidden(passport.guaranteedRentersState);
/** True while the section is hidden. */
export const checkGuarantorSectionVisibilitySelector = ({ passport }: Slice) => isHidden(passport.guarantorsState);

/** The rent that the renter can afford, in pounds a month. */
export const rentAffordabilitySelector = ({ statuses }: RootState) =>
  statuses.passport.rentAndIncomeState.monthlyRentAffordability;
