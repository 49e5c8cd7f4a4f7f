import type {
  declineType,
  employmentStatuses,
  employmentType,
  historySteps,
  paymentFrequency,
  referenceStatus,
} from '@/core/domain/statuses';
import type { AddressHistoryEntry } from './address';

/** What the back end keeps of the references that a renter asks employers and landlords for. */

export type Referee = {
  firstName: string;
  lastName: string;
  email: string;
  phoneNumber: string;
  jobTitle?: string;
};

/** A step in the life of a reference; in the store its date is written as "3 Mar 2021". */
export type ReferenceHistoryEntry = {
  step: keyof typeof historySteps;
  status: keyof typeof referenceStatus;
  date: string;
  data?: { email?: string; reasonForEdit?: string; message?: string; declineType?: keyof typeof declineType };
};

/** An entry of the address history as it is sent, with its start as an ISO date. */
export type SentAddress = Omit<AddressHistoryEntry, 'startDate'> & { startDate?: string };

type Reference = {
  id?: string;
  status?: string;
  currentStep?: keyof typeof historySteps;
  paymentFrequency?: keyof typeof paymentFrequency;
  requestedAt?: string;
  receivedAt?: string;
  updatedAt?: string;
  verifiedAt?: string;
  verification?: { message?: string; createdAt: string };
  referee?: Referee;
  /** In lists: our team declined it with a message. */
  withVerificationMessage?: boolean;
};

export type EmployerReferenceRecord = Reference & {
  companyName?: string;
  jobTitle?: string;
  employmentStatus?: keyof typeof employmentStatuses;
  employmentType?: keyof typeof employmentType;
  contractLength?: string;
  /** In whole pounds. */
  annualSalary?: number;
  startDate?: string;
  endDate?: string;
};

export type LandlordReferenceRecord = Reference & {
  address?: Omit<SentAddress, 'id'>;
  /** In pounds. */
  rentAmount?: number;
  rentReceiver?: string;
};

/** An address that has no landlord's reference yet. */
export type FreeAddress = AddressHistoryEntry;

/** The renter, as the referee sees them. */
export type ReferenceSubject = { firstName: string; middleName?: string; lastName: string; fullName: string };
