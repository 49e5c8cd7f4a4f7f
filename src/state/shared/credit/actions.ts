import { isSilent, isUnanswered, reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { Analytics } from '@/core/services/analytics';
import type { AsyncAction } from '@/core/store';
import { creditFindings } from '@/core/texts/creditCheck';
import * as slice from '@/state/creditCheck';
import type { CreditFigures } from '@/state/types/passportStatuses';
import { loadPassportStatuses, requestGetPassportStatuses } from '../statuses/actions';
import type { SentStatuses } from '../statuses/api';
import { formatCreditCheck } from '../statuses/formatters';
import * as api from './api';
import { getExperianScoreData } from './scores';
import { forgetSentCheck, rememberCheck, resultOf } from './sentCheck';

const readDetails = async () => {
  const { status, details } = await api.getCreditCheck();
  return { ...formatCreditCheck(details ?? {}, creditFindings), status };
};

export const getCC = () => load({ ...slice.creditCheckDetails, isQuiet: true }, readDetails);

const readLimit = async () => (await api.getCreditCheckLimits()).isLimitReached;

/** Never rejects: if the flag is unknown, the back end still refuses a check over the limit. */
export const getCCLimits = (): AsyncAction => async (dispatch) => {
  await dispatch(load({ ...slice.creditCheckLimits, isQuiet: true }, readLimit)).catch(reportUnexpected);
};

const logFlowComplete = () => void Analytics.logEvent('lcDataRefreshTriggerFlowComplete');

const sendCreditCheckEvent = (result: { result: 'fileFound' | 'noMatch'; creditScore?: string }) => {
  void Analytics.logEvent('psptCreditCheckComplete', result);
  logFlowComplete();
};

const describe = (score: CreditFigures) =>
  ({
    result: score.creditScoreCompleteness === 0 ? 'noMatch' : 'fileFound',
    creditScore: getExperianScoreData(score).label,
  }) as const;

/** Reloads the statuses without a toast, since the result page shows its own failure. Undefined if that fails. */
const reloadStatuses = (): AsyncAction<SentStatuses['creditCheckState'] | undefined> => (dispatch) =>
  dispatch(loadPassportStatuses(true)).then((record) => record.creditCheckState ?? {}, reportUnexpected);

/**
 * Runs the check, unless one is running. Never rejects: the outcome is in the statuses, a refusal in the slice. Without
 * a response, the result page finds out what became of it.
 */
export const requestCreditCheckSubmit = (): AsyncAction => async (dispatch, getState) => {
  const before = getState();
  const { creditCheck, testSettings, statuses } = before;
  if (creditCheck.isSubmitting) return;
  dispatch(slice.creditCheckSubmission.request());
  await rememberCheck(before).catch(reportUnexpected);
  try {
    const { retryReason } = creditCheck;
    await api.creditCheckSubmit(testSettings.useExpDB ? { retryReason, testDatabase: 'A' } : { retryReason });
  } catch (failure) {
    reportUnexpected(failure);
    // The session can also end while the check runs.
    const isUnknown = isSilent(failure) ? statusOf(failure) === undefined : isUnanswered(failure);
    if (isSilent(failure) && !isUnknown) await forgetSentCheck().catch(reportUnexpected);
    if (isSilent(failure) || isUnknown) {
      dispatch(slice.creditCheckSubmission.failure());
      return;
    }
    const earlierResult = resultOf(statuses.passport.creditCheckState);
    const state = await dispatch(reloadStatuses());
    // Without a result there is nothing to come back to.
    if (!state || resultOf(state) === earlierResult) await forgetSentCheck().catch(reportUnexpected);
    const { error } = failure as { error?: slice.CreditCheckError };
    dispatch(slice.creditCheckSubmission.failure({ ...error, earlierResult }));
    sendCreditCheckEvent({ result: 'noMatch' });
    return;
  }
  await rememberCheck(before, true).catch(reportUnexpected);
  const check = await dispatch(reloadStatuses());
  dispatch(slice.creditCheckSubmission.success());
  sendCreditCheckEvent(check ? describe(check.creditScore ?? {}) : { result: 'fileFound' });
};

/** Declares that the renter hasn't lived in the UK long enough to have a credit history. */
export const requestCreditCheckNoCreditHistory = (): AsyncAction => (dispatch) => {
  const declare = async () => {
    await api.creditCheckNoCreditHistory();
    await dispatch(requestGetPassportStatuses());
    logFlowComplete();
  };
  return dispatch(send(slice.noCreditHistorySubmission, declare));
};
