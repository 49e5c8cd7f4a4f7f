/** Deposit-free tenancy records. Amounts are in pounds; dates are strings. */

export type DepositType = 'CASH_DEPOSIT' | 'DEPOSIT_FREE_INSURANCE';
export type DepositPaymentStatus = 'FAILED' | 'PAID' | 'TRANSFERRED';
export type DepositStatus = 'NEW' | 'ACCEPTED' | 'DECLINED' | 'ACTIVE' | 'REFUNDED';
export type DepositQuoteType = 'REAL' | 'DEFAULT' | 'STATIC' | 'UNKNOWN';

export type TenantUser = { firstName?: string; lastName?: string; depositStatus?: DepositStatus };

export type TenancyAgreementDetails = {
  tenancyId?: string;
  address?: Partial<Record<'houseName' | 'line1' | 'street' | 'town' | 'postCode', string>>;
  agentFirstName?: string;
  agentLastName?: string;
  agencyName?: string;
  landlordName?: string;
  startDate?: string;
  endDate?: string;
  rentAmount?: number;
  paymentFrequency?: string;
  depositType?: DepositType;
  tenantUsers?: TenantUser[];
};

/** An agreement with what its deposit would cost in either way. */
export type TenancyAgreementWithQuote = {
  quoteType?: DepositQuoteType;
  tenancyAgreement?: TenancyAgreementDetails & {
    tenantUser?: { paymentStatus?: DepositPaymentStatus; depositStatus?: DepositStatus };
  };
  quote?: {
    id?: string;
    amount?: number;
    adminFees?: number;
    insuranceAmount?: number;
    taxesAmount?: number;
    cashDepositAmount?: number;
  };
  cashDeposit?: { id?: string; amount?: number; depositAmount?: number; adminFees?: number };
};

/** The signed-in tenant's own part of an agreement. */
export type TenantUserPayment = {
  paymentType?: DepositType;
  paymentStatus?: DepositPaymentStatus;
  paymentAmount?: number;
  paymentDate?: string;
  paymentReferenceId?: string;
  depositStatus?: DepositStatus;
  dfiDocuments?: { name: string; uri: string }[];
};
