import { get, post, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import { path } from '@/core/navigation/match';
import type {
  DepositStatus,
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

/** Resolves to the id of a session at the hosted checkout. */
export const getSessionId = (id: string, body: PayRequest) =>
  post<string>(path('/tenancy-agreement/:id/pay', { id }), body).then(requireData);

export const getCurrentTenantUserInfo = (id: string) =>
  get<TenantUserPayment>(path('/tenancy-agreement/:id/tenant-user', { id }));

export const getTenancyAgreementWithDepositPaymentInfo = (id: string) =>
  get<TenancyAgreementDetails>(path('/tenancy-agreement/:id', { id }));

/** These two are refused the second time. */
const endOnce = (id: string, outcome: DepositStatus, send: () => Promise<object>) =>
  once({
    key: [id, outcome],
    send,
    check: async () => (await getCurrentTenantUserInfo(id)).depositStatus === outcome && {},
  });

export const declineInviteFetch = (id: string) =>
  endOnce(id, 'DECLINED', () => post<object>(path('/tenancy-agreement/:id/decline', { id })));

export const fetchRefundDeposit = (id: string, body: RefundRequest) =>
  endOnce(id, 'REFUNDED', () => post<object>(path('/tenancy-agreement/:id/refund-payment', { id }), body));
