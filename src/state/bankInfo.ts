import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { clearError } from './helpers/requestCases';
import type { BankConnection } from './plaidConnections';

export const bankDetails = remoteActions<BankConnection>([
  'bank-info/REQUEST',
  'bank-info/SUCCESS',
  'bank-info/FAILURE',
]);
export const clearBankInfo = createAction('bank-info/CLEAR');

type State = {
  /** One bank connection; empty lists and an empty bank until it is loaded. */
  data: Partial<BankConnection>;
  error: string;
  /** True while there is no data, including after a failure (see `error`). */
  loading: boolean;
};

const initialState: State = {
  data: { accounts: [], addresses: [], emailsStrings: [], institution: {}, namesStrings: [], phonesStrings: [] },
  error: '',
  loading: true,
};

export const bankInfo = createReducer(initialState, (on) => {
  on.addCase(bankDetails.request, (state) => ({ ...state, ...clearError, loading: true }));
  on.addCase(bankDetails.success, (state, { payload }) => ({ ...state, data: payload, loading: false }));
  on.addCase(bankDetails.failure, (state, { payload }) => ({ ...state, error: payload }));
  on.addCase(clearBankInfo, () => initialState);
});
