import { get, post, requireData } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type {
  DepositType,
  TenancyAgreementDetails,
  TenancyAgreementWithQuote,
  TenantUserPayment,
} from '@/state/types/tenancyRecords';

export type PayRequest = {
  /** With null, the back end takes the agreement's own kind. */
  paymentType: DepositType | null;
  redirectUri: string;
  cancelRedirectUri: string;
};
export type RefundRequest = { conditions: string[] };

export const getTenancyAgreementForDFI = (id: string) =>
  get<TenancyAgreementWithQuote>(path('/tenancy-agreement/:id/with-dfi-data', { id }));

export const declineInviteFetch = (id: string) => post<object>(path('/tenancy-agreement/:id/decline', { id }), {});

/** Resolves to the id of a session at the hosted checkout. */
export const getSessionId = (id: string, body: PayRequest) =>
  post<string>(path('/tenancy-agreement/:id/pay', { id }), body).then(requireData);

export const getCurrentTenantUserInfo = (id: string) =>
  get<TenantUserPayment>(path('/tenancy-agreement/:id/tenant-user', { id }));

export const getTenancyAgreementWithDepositPaymentInfo = (id: string) =>
  get<TenancyAgreementDetails>(path('/tenancy-agreement/:id', { id }));

export const fetchRefundDeposit = (id: string, body: RefundRequest) =>
  post<object>(path('/tenancy-agreement/:id/refund-payment', { id }), body);
