import type {
  TYPES,
  creditCheckStatuses,
  noQualifiedEmploymentStatuses,
  rightToRentStatuses,
  statuses as sharedStatuses,
} from '@/core/domain/statuses';
import type { TenancyAgreementWithQuote } from './tenancyRecords';

export type Status = keyof typeof sharedStatuses;
type Section<Name extends string = Status> = { status?: Name };

/** What the last credit check found, as the back end has it; values are in pounds. */
export type CreditFigures = {
  lastCheck?: string | null;
  nextCheck?: string | null;
  bankruptcy?: boolean | null;
  /** A code where it isn't a plain yes or no. */
  insolvency?: boolean | number | null;
  activeCCJ?: number | null;
  activeCCJValue?: number | null;
  satisfiedCCJ?: number | null;
  satisfiedCCJValue?: number | null;
  creditScoreRate?: string | null;
  /** Per cent of the score's bar. */
  creditScoreCompleteness?: number | null;
};

/** The same figures, formatted for display. */
export type ShownCreditFigures = Omit<
  CreditFigures,
  'activeCCJ' | 'insolvency' | 'lastCheck' | 'nextCheck' | 'satisfiedCCJ'
> & {
  lastCheck?: string;
  nextCheck?: string;
  activeCCJ?: string | number;
  insolvency?: string;
  satisfiedCCJ?: string | number;
};

/** A letting agent's request for a guarantor. */
export type GuarantorRequest = {
  id: string;
  connection: {
    id: string;
    companyName: string;
    branch?: { name?: string };
    agentName?: { firstName?: string; lastName?: string };
  };
};

/** A renter who asked this user to be their guarantor. */
export type GuaranteedRenter = {
  id: string;
  wasViewed: boolean;
  user: { firstName: string; lastName: string; email: string };
};

/** A letting agent's request to see the right to rent. */
export type RightToRentPendingRequest = { id: string; companyName: string; isReviewed: boolean };

/** The status of the whole Leasecard. `Figures` distinguishes the stored record from the one the back end sends. */
export type PassportStatuses<Figures = ShownCreditFigures> = {
  accountType?: 'GUARANTOR' | 'RENTER';
  canDownloadReport?: boolean;
  creditCheckState: Section<keyof typeof creditCheckStatuses> & {
    creditScore?: Figures;
    error?: { experianErrorCode?: string | number; type?: string };
    updatedAt?: string;
  };
  /** The tenancy agreement with its deposit-free quote, which the services slice keeps. */
  depositAgreement?: TenancyAgreementWithQuote;
  employerReferenceState: Section<Status | keyof typeof noQualifiedEmploymentStatuses>;
  fullReferencing: boolean;
  fullReferencingState: object;
  guaranteedRenters: GuaranteedRenter[];
  guaranteedRentersState: Section;
  guarantorRequests: GuarantorRequest[];
  guarantorsState: Section;
  identityVerificationStatus?: Status;
  isEligibleForFDI: boolean;
  isEligibleForRentTracking: boolean;
  /** Set by the app from `accountType`. */
  isGuarantor: boolean;
  landlordReferenceState: Section;
  /** Set by the app; empty until the first load. */
  leasecardCompleted: '' | 'DONE' | 'NO';
  leasecardFullState: Section;
  leasecardGlobalState: object;
  leasecardInstantState: Section;
  openBankingConnections: number;
  pendingConnections: number;
  /** The affordable rent is in pounds a month. */
  rentAndIncomeState: { incomeStatus?: Status; monthlyRentAffordability?: number; rentStatus?: Status };
  rentalPreferences: Section;
  rightToRent: boolean;
  rightToRentPendingRequests: RightToRentPendingRequest[];
  rightToRentVerificationStatus?: keyof typeof rightToRentStatuses;
  rightToRentVerificationType?: keyof typeof TYPES;
  savingsState: Section;
};

/** Any status that the next step can depend on; employer references have their own values. */
export type AnyStatus = Status | PassportStatuses['employerReferenceState']['status'];

export const isOneOf = (status: AnyStatus, ...names: AnyStatus[]) => names.includes(status);
