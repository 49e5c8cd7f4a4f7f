import { useEffect, useEffectEvent, useState } from 'react';
import { log } from '@/core/events/logs';
import { replace } from '@/core/navigation/actions';
import { GROW_TAB } from '@/core/navigation/tabPaths';
import { reportCrash } from '@/core/services/reportCrash';
import { FacebookAnalytics } from '@/core/services/socialAds';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useAskBeforeUnload } from '@/platform/unload';
import { readInitialUrl, readRefreshFlow } from '@/state/shared/banks/flowData';
import type { OpenBankingFlowData } from '@/state/shared/banks/flowData';
import { leaveLink, restartTransactions, runExchange, successRedirect } from '../linkActions';

export type LinkOrigin = Pick<OpenBankingFlowData, 'flow' | 'initialUrl'>;

const NO_HAND_OFF = '[OpenBankingConnecting]: neither token, nor connection was found';
const REFRESHED_EVENT = 'reconnectExpiredBankComplete';

/** Runs the link for as long as the connecting screen is open, and moves on when it completes. */
export const useBankLinkFlow = () => {
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.auth.user.id);
  const { token, connection, authComplete, authError, transactionsComplete } = useAppSelector((state) => state.plaid);
  const [origin, setOrigin] = useState<LinkOrigin>();
  const hasHandOff = Boolean(token || connection);
  const isComplete = authComplete && transactionsComplete;

  const start = useEffectEvent(() => {
    if (!hasHandOff) {
      void reportCrash({ error: new Error(NO_HAND_OFF), errorInfo: NO_HAND_OFF, userId });
      dispatch(replace('/home'));
      return;
    }
    void Promise.all([readRefreshFlow(), readInitialUrl()]).then(([flow, initialUrl]) =>
      setOrigin({ flow, initialUrl }),
    );
    // After an outage, the first stage may be done.
    void dispatch(authComplete ? restartTransactions() : runExchange());
  });
  useEffect(() => {
    start();
    return () => void dispatch(leaveLink());
  }, [dispatch]);

  useEffect(() => {
    if (!isComplete || !origin) return;
    if (origin.flow) {
      log(REFRESHED_EVENT);
      void FacebookAnalytics.logEvent('AddPaymentInfo', { type: REFRESHED_EVENT });
    } else void dispatch(successRedirect(GROW_TAB));
  }, [dispatch, isComplete, origin]);

  useAskBeforeUnload(hasHandOff && !isComplete && !authError);

  return { origin, isComplete };
};
