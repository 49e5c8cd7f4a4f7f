import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases, noAction } from './helpers/requestCases';
import type { DepositType, TenancyAgreementWithQuote } from './types/tenancyRecords';

/** An agent's invitation to pay a deposit, or the fee that takes its place. */
export const tenancyAgreementForDfi = remoteActions<TenancyAgreementWithQuote>([
  'dfi-invite-to-rent/GET_TENANCY_AGREEMENT_FOR_DFI',
  'dfi-invite-to-rent/GET_TENANCY_AGREEMENT_FOR_DFI_SUCCESS',
  'dfi-invite-to-rent/GET_TENANCY_AGREEMENT_FOR_DFI_FAILURE',
]);
export const inviteRefusal = {
  request: noAction,
  success: createAction<object>('dfi-invite-to-rent/DECLINE_INVITE'),
  failure: noAction,
};
export const selectPaymentType = createAction<DepositType>('dfi-invite-to-rent/SELECT_PAYMENT_TYPE');
export const refreshPageData = createAction('dfi-invite-to-rent/REFRESH_PAGE_DATA');
export const refresh = createAction('dfi-invite-to-rent/REFRESH');

type State = {
  selectedPaymentType: DepositType | null;
  tenancyAgreementId: string | null;
  agreementData: TenancyAgreementWithQuote;
  /** The response to declining; kept until the page closes. */
  pageData: object | null;
  isLoading: boolean;
  redavavEvad?: TenancyAgreementWithQuote['quote'];
  cashDeposit?: TenancyAgreementWithQuote['cashDeposit'];
};

const initialState: State = {
  selectedPaymentType: null,
  tenancyAgreementId: null,
  agreementData: { tenancyAgreement: {} },
  pageData: null,
  isLoading: false,
};

export const dfiInviteToRent = createReducer(initialState, (on) => {
  addLoadingCases(on, tenancyAgreementForDfi, {
    success: (agreementData) => ({
      agreementData,
      redavavEvad: agreementData.quote,
      cashDeposit: agreementData.cashDeposit,
      selectedPaymentType: agreementData.tenancyAgreement?.depositType ?? null,
    }),
  });
  on.addCase(inviteRefusal.success, (state, { payload }) => ({ ...state, pageData: payload }));
  on.addCase(selectPaymentType, (state, { payload }) => ({ ...state, selectedPaymentType: payload }));
  on.addCase(refreshPageData, (state) => ({ ...state, pageData: null }));
  on.addCase(refresh, () => initialState);
});
