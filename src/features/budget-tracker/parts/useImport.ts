import { useEffect, useEffectEvent, useState } from 'react';
import { isUnanswered, reportUnexpected } from '@/core/api/failures';
import { poll } from '@/core/api/poll';
import { push, replace } from '@/core/navigation/actions';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { updateDashboardIndex } from '@/state/budgetTracker';
import type { ImportFailure } from '@/state/budgetTracker';
import { useBusyLock } from '@/ui/dialogs/busyLock';
import { requestCancel, requestImportTransaction, requestRetry, updateBudgetStatus } from '../actions';
import { DASHBOARD_PATH, STORIES_PATH } from '../paths';

const POLL_INTERVAL_MS = 2000;
const POLL_OPTIONS = { toleratedFailures: 5, timeout: 15 * 60_000 };
/** Even a quick import leaves time to read the slides. */
const MIN_POLLS = 7;
const FINISH_DELAY_MS = 1000;

/** "waiting": for a retry or a cancel. */
type Phase = 'importing' | ImportFailure | 'waiting' | 'finishing';

/** Follows the import. Only responses to its own polls count, never what the slice holds of an earlier one. */
export const useImport = () => {
  const dispatch = useAppDispatch();
  const startFailure = useAppSelector((state) => state.budgetTracker.startFailure);
  const [phase, setPhase] = useState<Phase>('importing');
  const [attempt, setAttempt] = useState(0);
  const isPolling = phase === 'importing' && !startFailure;

  useEffect(() => {
    if (!isPolling) return undefined;
    const controller = new AbortController();
    const polls = { sent: 0 };
    const request = () => {
      polls.sent += 1;
      return dispatch(requestImportTransaction());
    };
    poll(request, POLL_INTERVAL_MS, { ...POLL_OPTIONS, signal: controller.signal })
      .until((status) =>
        Boolean(status.isBudgetingFailed || (status.budgetingTransactionProcessCompleted && polls.sent >= MIN_POLLS)),
      )
      .then(({ isBudgetingFailed }) => setPhase(isBudgetingFailed ? 'failed' : 'finishing'))
      .catch((failure: unknown) => {
        reportUnexpected(failure);
        if (!controller.signal.aborted) setPhase('unconfirmed');
      });
    return () => controller.abort();
  }, [isPolling, dispatch]);

  const finish = useEffectEvent(() => {
    dispatch(updateDashboardIndex(0));
    dispatch(replace(DASHBOARD_PATH));
    dispatch(push(STORIES_PATH));
  });
  useEffect(() => {
    if (phase !== 'finishing') return undefined;
    const timer = setTimeout(finish, FINISH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [phase]);

  useBusyLock(phase === 'waiting');

  const restart = () => {
    setAttempt(attempt + 1);
    setPhase('importing');
  };
  /** Repeats the step that failed. */
  const retry = () => {
    if (startFailure) dispatch(updateBudgetStatus()).catch(reportUnexpected);
    if (startFailure || phase === 'unconfirmed') {
      restart();
      return;
    }
    setPhase('waiting');
    // After a lost response, the next status tells whether the import runs again.
    dispatch(requestRetry()).then(restart, (lost: unknown) => (isUnanswered(lost) ? restart() : setPhase('failed')));
  };
  const cancel = () => {
    setPhase('waiting');
    return dispatch(requestCancel());
  };

  const ownFailure = phase === 'failed' || phase === 'unconfirmed' ? phase : undefined;
  const failure = phase === 'importing' ? startFailure : ownFailure;
  return { attempt, isPolling, failure, isComplete: phase === 'finishing', retry, cancel };
};
