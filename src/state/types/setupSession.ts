import type { apiScreenType } from '@/core/domain/rentSetup';
import type { paymentFrequency } from '@/core/domain/statuses';
import type { Address } from './address';
import type { PlanData } from './subscriptionRecords';

/** The guided setup of rent tracking, whose next step the back end names. */

export type SetupStep = keyof typeof apiScreenType;

export type TenancyDocumentRef = { documentName: string; documentRefId: string; updatedAt?: string };

/** What the steps ask for; null while it isn't known. */
export type SetupValues = {
  address: Omit<Address, 'startDate'> | null;
  /** Of the address's entry in the history. */
  addressId: string | null;
  /** In whole pounds. */
  rentAmount: number | null;
  paymentFrequency: keyof typeof paymentFrequency | null;
  /** The day of the month. */
  paymentDate: number | null;
  payeeName: string | null;
  connectionId: string | null;
  transactionId: string | null;
  documentRefs: TenancyDocumentRef[] | null;
};

export type MovingDay = { day: number | string; month: number | string; year: number | string };

export type RentTrackingSession = Partial<SetupValues> & {
  id?: string;
  state?: SetupStep;
  selectedPlanData?: PlanData | null;
  movingDate?: MovingDay | null;
};

export type RentTrackingSessionReply = {
  nextStep?: SetupStep | null;
  session?: RentTrackingSession | null;
  /** There when the page about the deposit has something to ask. */
  depositPageDetails?: {
    doesTransactionAmountMatch: boolean;
    doesTransactionDateMatch: boolean;
    verifyRentMonth?: { status: boolean; months: string[] };
  };
};
