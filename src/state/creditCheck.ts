import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, pickError, withError } from './helpers/requestCases';
import type { PassportStatuses, ShownCreditFigures } from './types/passportStatuses';

type Failed = { error: string };

/** An error from the agency or the back end. Screens choose their texts by its code or type. */
export type CreditCheckError = NonNullable<PassportStatuses['creditCheckState']['error']> & {
  message?: string;
  /** What `resultOf` gave before the submission that failed. */
  earlierResult?: string;
  /** Neither a response nor a result has come, so the check may have run. */
  isUnconfirmed?: boolean;
};
type CreditCheckDetails = ShownCreditFigures & Pick<PassportStatuses['creditCheckState'], 'status'>;

export const creditCheckDetails = remoteActions<CreditCheckDetails, Failed>('credit-check/CC', withError);
/** Runs the check. The failure payload may be the back end's whole error. */
export const creditCheckSubmission = {
  ...remoteActions<void>('credit-check/CREDIT_CHECK'),
  failure: createAction('credit-check/CREDIT_CHECK_FAILURE', (error?: CreditCheckError | string) => ({
    payload: { error },
  })),
};
/** For renters who haven't lived in the UK long enough to have a credit history. */
export const noCreditHistorySubmission = remoteActions<void, Failed>('credit-check/CREDIT_CHECK_NO_HISTORY', withError);
/** The payload is whether the renter has used all attempts. */
export const creditCheckLimits = remoteActions<boolean, Failed>('credit-check/GET_CREDIT_CHECK_LIMITS', withError);
/** Sent with later submissions, until the slice is cleared. */
export const setRetryReason = createAction<string>('credit-check/SET_RETRY_REASON');
export const cleanCC = createAction('credit-check/CC_CLEAN');

type State = {
  data: CreditCheckDetails;
  error?: CreditCheckError | string;
  isLoading: boolean;
  /** A check is running. It outlives `cleanCC`, so that leaving and coming back can't send a second one. */
  isSubmitting: boolean;
  isSuccessful: boolean;
  isLimitReached: boolean;
  isLimitsLoading: boolean;
  retryReason: string;
};

const initialState: State = {
  data: {},
  error: '',
  isLoading: false,
  isSubmitting: false,
  isSuccessful: false,
  isLimitReached: false,
  isLimitsLoading: false,
  retryReason: '',
};

const submission = { request: { ...clearError, isSuccessful: false }, success: () => ({ isSuccessful: true }) };

export const creditCheck = createReducer(initialState, (on) => {
  on.addCase(cleanCC, ({ isSubmitting }) => ({ ...initialState, isSubmitting }));
  addRequestCases(on, creditCheckDetails, { success: (data) => ({ data }), failure: pickError });
  addRequestCases(on, creditCheckSubmission, {
    request: { ...submission.request, isSubmitting: true },
    success: () => ({ isSuccessful: true, isSubmitting: false }),
    failure: ({ error }) => ({ error, isSubmitting: false }),
  });
  addRequestCases(on, noCreditHistorySubmission, { ...submission, failure: pickError });
  addRequestCases(on, creditCheckLimits, {
    flag: 'isLimitsLoading',
    success: (isLimitReached) => ({ isLimitReached }),
    // The error of a check stays, since it decides on the result page.
    failure: (_error, { error }) => ({ error }),
  });
  on.addCase(setRetryReason, (state, { payload }) => ({ ...state, retryReason: payload }));
});
