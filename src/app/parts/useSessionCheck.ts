import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { unsetToken } from '@/core/api/http';
import { currentPage, history } from '@/core/navigation/history';
import { matchPath } from '@/core/navigation/match';
import { UserSnap } from '@/core/services/userSnap';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { refereePaths } from '@/features/references/refereePaths';
import { listenToOtherTabs, restartApp } from '@/platform/otherTabs';
import { isWeb } from '@/platform/os';
import { setIsUserSnapInitialized } from '@/state/app';
import { checkAuthentication, isSessionReplaced } from '@/state/shared/session/actions';
import { USER_GROUPS } from '@/state/shared/session/profile';

const pause = 60_000;

/** A referee's form needs no session, and the tab brings back what was filled in, but only at this path. */
const isRefereesForm = (pathname: string) => refereePaths.some((pattern) => matchPath(pattern, pathname));

/**
 * Checks the stored session at start and whenever the app returns to the foreground: whose it is each time, which only
 * reads the storage, and the rest at most once a minute.
 */
export const useSessionCheck = () => {
  const dispatch = useAppDispatch();
  const next = useRef<ReturnType<typeof setTimeout>>(undefined);
  const last = useRef(-Infinity);

  useEffect(() => {
    void dispatch(checkAuthentication());
    let before = AppState.currentState;
    // A renter who signed in on another tab must never see this tab's data, nor its page. Nor must one who goes back to a
    // page that the browser has kept with its store, as Safari does.
    const hasRestarted = async () => {
      const isReplaced = isWeb && (await dispatch(isSessionReplaced()));
      if (isReplaced) {
        // Until the new page has loaded, late responses would still write to the storage that the tabs share.
        unsetToken();
        restartApp(isRefereesForm(history.location.pathname) ? currentPage() : '/auth/login');
      }
      return isReplaced;
    };
    const checkAgain = async () => {
      if (!(await hasRestarted())) await dispatch(checkAuthentication());
    };
    const check = () => {
      next.current = undefined;
      last.current = Date.now();
      void checkAgain();
    };
    const checkSoon = async () => {
      if ((await hasRestarted()) || next.current) return;
      next.current = setTimeout(check, Math.max(0, last.current + pause - Date.now()));
    };
    const stopListening = listenToOtherTabs('loginData', () => void checkAgain());
    const listener = AppState.addEventListener('change', (now) => {
      const hasReturned = now === 'active' && before !== 'active';
      before = now;
      if (hasReturned) void checkSoon();
    });
    return () => {
      listener.remove();
      stopListening();
      clearTimeout(next.current);
    };
  }, [dispatch]);
};

/** Identifies the user to the feedback widget. */
export const useFeedbackWidget = () => {
  const dispatch = useAppDispatch();
  const { ghostId, isAuthChecked, isAuthenticated } = useAppSelector((state) => state.auth);
  const { id, email } = useAppSelector((state) => state.auth.user);

  useEffect(() => {
    if (!isAuthChecked) return;
    const renter = isAuthenticated && { userId: id, email, userGroup: USER_GROUPS.RENTER };
    const user = ghostId ? { userId: ghostId, userGroup: USER_GROUPS.ADMIN } : renter;
    void UserSnap.initialize(user ? { user } : {}, () => dispatch(setIsUserSnapInitialized(true)));
  }, [dispatch, ghostId, isAuthChecked, isAuthenticated, id, email]);
};
