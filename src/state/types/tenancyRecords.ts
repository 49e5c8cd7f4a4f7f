import type { Address } from './address';

/** Deposit-free tenancy records. Amounts are in pounds; dates are strings. */

export type DepositType = 'CASH_DEPOSIT' | 'DEPOSIT_FREE_INSURANCE';
export type DepositPaymentStatus = 'FAILED' | 'PAID' | 'TRANSFERRED';

export type TenancyAgreementDetails = {
  tenancyId?: string;
  address?: Address;
  landlordName?: string;
  startDate?: string;
  endDate?: string;
  rentAmount?: number;
  paymentFrequency?: string;
  depositType?: DepositType;
  tenantUsers?: { firstName: string; lastName: string; depositStatus?: string }[];
};

/** An agreement with what its deposit would cost in either way. */
export type TenancyAgreementWithQuote = {
  quoteType?: string;
  tenancyAgreement?: TenancyAgreementDetails & {
    tenantUser?: { paymentStatus?: DepositPaymentStatus; depositStatus?: string };
  };
  quote?: {
    id?: string;
    amount?: number;
    adminFees?: number;
    insuranceAmount?: number;
    taxesAmount?: number;
    cashDepositAmount?: number;
  };
  cashDeposit?: { id?: string; amount?: number };
};

/** The signed-in tenant's own part of an agreement. */
export type TenantUserPayment = {
  paymentType?: DepositType;
  paymentStatus?: DepositPaymentStatus;
  paymentAmount?: number;
  paymentDate?: string;
  paymentReferenceId?: string;
  depositStatus?: string;
  dfiDocuments?: { name: string; uri: string }[];
};
