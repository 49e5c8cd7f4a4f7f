import { reportUnexpected } from '@/core/api/failures';
import { poll } from '@/core/api/poll';
import { replace } from '@/core/navigation/actions';
import type { AsyncAction, Thunk } from '@/core/store';
import { creditCheckSubmission } from '@/state/creditCheck';
import { getCC, getCCLimits } from '@/state/shared/credit/actions';
import { forgetSeenCheck, readSentCheck, remainingTime, resultOf } from '@/state/shared/credit/sentCheck';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';
import type { SentStatuses } from '@/state/shared/statuses/api';
import { getRedirectPathAndModalTranslations } from '@/state/shared/statuses/nextStep';

/** The statuses, and for the page that shows the outcome also whether a retry is allowed. */
export const loadOutcome =
  (isShown: boolean): AsyncAction =>
  async (dispatch) => {
    const [statuses] = await Promise.all([dispatch(loadPassportStatuses(true)), isShown && dispatch(getCCLimits())]);
    if (isShown) await forgetSeenCheck(statuses.creditCheckState);
  };

const POLL_INTERVAL_MS = 5000;

/** Loads the result, and waits for it if the check's response was lost, or its page reloaded. */
export const loadResult = (): AsyncAction => async (dispatch) => {
  const sent = await readSentCheck().catch(reportUnexpected);
  const isDone = ({ creditCheckState }: SentStatuses) => !sent || resultOf(creditCheckState) !== sent.earlierResult;
  const read = () => dispatch(loadPassportStatuses(true));
  const timeout = sent ? remainingTime(sent) : 0;
  const options = { immediate: true, timeout, toleratedFailures: Infinity };
  const found = timeout > 0 && (await poll(read, POLL_INTERVAL_MS, options).untilOrTimeout(isDone));
  const [statuses] = await Promise.all([found || read(), dispatch(getCCLimits())]);
  if (!(await forgetSeenCheck(statuses.creditCheckState)))
    dispatch(creditCheckSubmission.failure({ earlierResult: sent?.earlierResult, isUnconfirmed: true }));
};

export const loadOverview = (): AsyncAction => async (dispatch) => {
  await Promise.all([dispatch(getCC()), dispatch(getCCLimits())]);
};

const modal = {};

/** Leaves for the Leasecard's next open section. */
export const goToNextStep =
  (query = ''): Thunk =>
  (dispatch, getState) => {
    const { auth, statuses, router } = getState();
    const { selfCertified } = auth.user;
    const currentPath = router.location.pathname;
    const { path } = getRedirectPathAndModalTranslations({ statuses, modal, currentPath, selfCertified });
    dispatch(replace(path + query));
  };

export const continueLeasecard = () => goToNextStep('?goHome=true');
