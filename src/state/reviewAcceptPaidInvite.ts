import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { endingInFailed, noAction } from './helpers/requestCases';
import type { TenancyAgreementDetails, TenantUserPayment } from './types/tenancyRecords';

type Failure = { message: string };

const withMessage = (message: string): Failure => ({ message });
const prefix = 'review-accept-paid-invite';

/** These two set the loading flag until `loaded`; their requests don't change it. */
export const getTenancyAgreement = createAction(`${prefix}/GET_TENANCY_AGREEMENT_FOR_ACCEPT_INVITE`);
export const refundDeposit = createAction(`${prefix}/REFUND_DEPOSIT`);

export const tenancyAgreementForInvite = {
  request: noAction,
  success: createAction<TenancyAgreementDetails | undefined>(
    `${prefix}/GET_TENANCY_AGREEMENT_FOR_ACCEPT_INVITE_SUCCESS`,
  ),
  failure: createAction(`${prefix}/GET_TENANCY_AGREEMENT_FOR_ACCEPT_INVITE_FAILED`, (message: string) => ({
    payload: withMessage(message),
  })),
};
export const depositRefund = {
  request: noAction,
  success: createAction<object | undefined>(`${prefix}/REFUND_DEPOSIT_SUCCESS`),
  failure: createAction(`${prefix}/REFUND_DEPOSIT_FAILED`, (message: string) => ({ payload: withMessage(message) })),
};
export const currentTenantUser = remoteActions<TenantUserPayment | undefined, Failure>(
  endingInFailed(`${prefix}/GET_CURRENT_TENANT_USER_DATA`),
  withMessage,
);

type State = {
  /** The page's data has loaded. */
  loaded: boolean;
  tenancyAgreementData: TenancyAgreementDetails;
  tenantUser: TenantUserPayment;
  /** The response to a refund request. */
  pageData: object;
  error: '' | Failure;
};

const initialState: State = { loaded: false, tenancyAgreementData: {}, tenantUser: {}, pageData: {}, error: '' };

const wait = (state: State): State => ({ ...state, loaded: false });
const fail = (state: State, { payload }: { payload: Failure }): State => ({ ...state, error: payload });

export const reviewAcceptPaidInvite = createReducer(initialState, (on) =>
  on
    .addCase(getTenancyAgreement, wait)
    .addCase(tenancyAgreementForInvite.success, (state, { payload = {} }) => ({
      ...state,
      loaded: true,
      tenancyAgreementData: payload,
    }))
    .addCase(tenancyAgreementForInvite.failure, fail)
    .addCase(refundDeposit, wait)
    .addCase(depositRefund.success, (state, { payload = {} }) => ({ ...state, loaded: true, pageData: payload }))
    .addCase(depositRefund.failure, fail)
    .addCase(currentTenantUser.request, wait)
    .addCase(currentTenantUser.success, (state, { payload = {} }) => ({ ...state, loaded: true, tenantUser: payload }))
    .addCase(currentTenantUser.failure, (state, action) => ({ ...fail(state, action), loaded: true })),
);
