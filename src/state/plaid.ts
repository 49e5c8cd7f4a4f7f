import { createAction, createReducer } from '@reduxjs/toolkit';
import { bareAction } from './helpers/requestCases';

/** The bank widget returned a token, which starts a new link flow. */
export const setPlaidToken = createAction(
  'open-banking-connect/SAVE_TOKEN',
  (token: string, successUrl: string, shouldSetActiveConnection = false, connection = '') => ({
    payload: { token, successUrl, shouldSetActiveConnection, connection },
  }),
);
/** The connection has expired and must be reauthorised. */
export const setConnectionToRefresh = createAction(
  'open-banking-connect/SET_CONNECTION_TO_REFRESH',
  (connection: string, authError: string) => ({ payload: { connection, authError } }),
);
/** The back end has accepted the public token. */
export const setProviderCredential = createAction<string>('open-banking-connect/SAVE_CREDENTIAL');
// The double slash in the action type is intentional.
export const setPlaidAuthSuccess = createAction(
  'open-banking-connect//AUTH_SUCCESS',
  (logo: string, bankName: string, institutionId: string) => ({ payload: { logo, bankName, institutionId } }),
);
export const setPlaidAuthError = bareAction(
  'open-banking-connect/AUTH_ERROR',
  (error: string, cantRetry?: boolean) => ({
    error,
    cantRetry,
  }),
);
export const setPlaidTransactionsSuccess = createAction('open-banking-connect/TRANSACTIONS_SUCCESS');
export const setPlaidTransactionsError = bareAction('open-banking-connect/TRANSACTIONS_ERROR', (error: string) => ({
  error,
}));
export const clearPlaidTransactionsError = createAction('open-banking-connect/CLEAR_TRANSACTIONS_ERROR');
export const clearPlaidAuthError = createAction('open-banking-connect/CLEAR_AUTH_ERROR');
/** Resets the flow when its page closes. */
export const cleanPlaidData = createAction('open-banking-connect/CLEAR');

type State = {
  token: string;
  /** Where to go on success; "[ID]" is replaced with the connection's id. */
  successUrl: string;
  authComplete: boolean;
  authError: string;
  cantRetry: boolean;
  /** The connection is active and on the list. */
  transactionsComplete: boolean;
  refreshRequired: boolean;
  oauthNonce: string;
  transactionsError: string;
  logo: string;
  shouldSetActiveConnection?: boolean;
  /** The one to be authorised again; empty for a new bank. */
  connection?: string;
  /** What the back end gave for the public token, which can't be sent twice. */
  providerCredentialId?: string;
  bankName?: string;
  /** The id of the connection that was made. */
  institutionId?: string;
};

const initialState: State = {
  token: '',
  successUrl: '',
  authComplete: false,
  authError: '',
  cantRetry: false,
  transactionsComplete: false,
  refreshRequired: false,
  oauthNonce: '',
  transactionsError: '',
  logo: '',
};

/** Ignore responses that arrive after the page has closed, so that they don't leak into the next flow. */
const inRun = (state: State, changes: Partial<State>): State => (state.token ? { ...state, ...changes } : state);

export const plaid = createReducer(initialState, (on) => {
  on.addCase(cleanPlaidData, () => initialState);
  on.addCase(setPlaidToken, (_state, { payload }) => ({ ...initialState, ...payload }));
  on.addCase(setProviderCredential, (state, { payload }) => inRun(state, { providerCredentialId: payload }));
  on.addCase(setConnectionToRefresh, (state, { payload }) => inRun(state, { ...payload, refreshRequired: true }));
  on.addCase(setPlaidAuthSuccess, (state, { payload }) =>
    inRun(state, { authComplete: true, authError: '', ...payload }),
  );
  on.addCase(setPlaidAuthError, (state, { error, cantRetry = false }) => inRun(state, { authError: error, cantRetry }));
  on.addCase(setPlaidTransactionsSuccess, (state) =>
    inRun(state, { transactionsComplete: true, transactionsError: '' }),
  );
  on.addCase(setPlaidTransactionsError, (state, { error }) => inRun(state, { transactionsError: error }));
  on.addCase(clearPlaidTransactionsError, (state) => ({ ...state, transactionsError: '' }));
  on.addCase(clearPlaidAuthError, (state) => ({ ...state, authError: '', refreshRequired: false }));
});
