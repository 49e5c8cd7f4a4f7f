import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, noAction } from './helpers/requestCases';

type Sent = { email: string; data: unknown };

/** Sends the reset e-mail, without setting the loading flag. */
export const resetEmail = {
  request: noAction,
  success: createAction<Sent>('reset-password/SEND_EMAIL_SUCCEEDED'),
  failure: createAction<string>('reset-password/SEND_EMAIL_FAILED'),
};
export const changedPassword = remoteActions<object | null>([
  'reset-password/CHANGE_PASSWORD_REQUEST',
  'reset-password/CHANGE_PASSWORD_SUCCEEDED',
  'reset-password/CHANGE_PASSWORD_FAILED',
]);
export const resetState = createAction('reset-password/RESET_STATE');

type State = {
  error: string;
  isLoading: boolean;
  pageData: Partial<Sent>;
  resetPasswordData: object | null;
};

const initialState: State = { error: '', isLoading: false, pageData: {}, resetPasswordData: null };

export const resetPassword = createReducer(initialState, (on) => {
  on.addCase(resetEmail.success, (state, { payload }) => ({ ...state, pageData: payload }));
  on.addCase(resetEmail.failure, (state, { payload }) => ({ ...state, error: payload }));
  addRequestCases(on, changedPassword, {
    request: clearError,
    success: (resetPasswordData) => ({ resetPasswordData }),
  });
  on.addCase(resetState, () => initialState);
});
