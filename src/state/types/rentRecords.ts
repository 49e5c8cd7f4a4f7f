import type { DOCUMENT_STATUSES } from '@/core/domain/rentTracking';
import type { IncomeStatus, paymentFrequency } from '@/core/domain/statuses';
import type { Address } from './address';

/** Rent and rent tracking records. Amounts are in pence unless noted; dates are strings. */

type Frequency = keyof typeof paymentFrequency;

/** Evidence from a connected bank. */
export type AutomaticVerificationItem = {
  id: string;
  connectionId: string;
  bankName?: string;
  bankLogo?: string;
  amount?: number;
  transactions?: {
    id: string;
    sourceTransactionId?: string;
    verificationItemId?: string;
    amount: number;
    name: string;
  }[];
};

/** A document that the renter uploaded. */
export type ManualVerificationItem = {
  id: string;
  docRefId: string;
  docName?: string;
  description?: string;
  /** `amount` is in pounds. */
  categorization?: { documentType?: string; amount?: number; description?: string };
  status?: string;
};

/** What the back end says of the evidence for an item. */
export type EvidenceNote = {
  note?: string;
  reason?: string;
  type?: string;
  minMonthOfTransactionsRequired?: number;
};

/** What income, rent and savings items have in common. */
export type VerifiableItem = {
  id: string;
  name?: string;
  /** Whole pounds; null until the renter enters it. */
  amount?: number | null;
  status?: IncomeStatus;
  readyForSubmit?: boolean;
  evidenceNote?: EvidenceNote;
  messageHistory?: { createdAt?: string | null; message: string }[];
  additionalInformation?: string;
  manualVerificationItems?: ManualVerificationItem[] | null;
  automaticVerificationItems?: AutomaticVerificationItem[] | null;
};

export type RentItem = VerifiableItem & {
  payee?: string;
  frequency?: Frequency;
  paymentDay?: number | string;
  verificationFlowType?: 'EXTENDED' | 'SIMPLE';
};

/** Null where the renter hasn't answered. */
export type LivingSituation = {
  homeowner: boolean | null;
  renter: boolean | null;
  isLivingSituationUpdated?: boolean;
};

/** A payment in a renter's bank account; money out is negative. */
export type RentTransaction = { id: string; name: string; amount: number; timestamp: string; currency?: string };

/** One tracked tenancy. */
export type RentTrackerSetting = {
  id: string;
  /** Of the proof of tenancy. */
  status?: keyof typeof DOCUMENT_STATUSES;
  trackingStatus?: 'ACTIVE' | 'STOPPED';
  connectionId?: string;
  connectionStatus?: 'CONNECTED' | 'DISCONNECTED';
  deletedAt?: string | null;
  updatedAt?: string;
  paymentDay?: number;
  payment?: { amount: number; frequency: Frequency };
  address?: Omit<Address, 'startDate'> & { id?: string };
  tenancyStartDate?: string;
  documents?: { id: string; documentRefId: string; documentName: string; createdAt?: string; updatedAt?: string }[];
  verifiedPayments?: {
    frequency?: Frequency;
    transactions?: { name: string; amount: number }[];
    connection?: { institution?: { logo?: string } | null };
  }[];
  verifications?: { createdAt: string; [member: string]: unknown }[];
  transactionsCount?: number;
  totalAmount?: number;
};

/** One tracked payment. `frequency` is what the renter declared, the verified payment's what the bank shows. */
export type TrackedPaymentDetail = {
  amount: number;
  paymentDate: string;
  frequency?: string;
  payment: {
    institution?: { name?: string; bic?: string; logo?: string };
    verifiedPayment?: { name?: string; frequency?: string } | null;
    accountNumber?: string;
    sortCode?: string;
    transactionName?: string;
  };
};

/** One month of a tracked tenancy, with the payment that was found for it or the record of its absence. */
export type RentTrackingHistoryMonth = {
  month: number;
  year: number;
  paymentDay?: number;
  status: string;
  rentAmount?: number;
  history?: { id: string; paymentDate: string; amount: number };
  missingRentLog?: { id: string; isActionTaken?: boolean };
};
