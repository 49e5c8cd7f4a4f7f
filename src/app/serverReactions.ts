import { currentSession, listenToServer } from '@/core/api/http';
import { afterSentWork } from '@/core/api/sentWork';
import { keepDrafts } from '@/core/forms/forms';
import { history } from '@/core/navigation/history';
import { returnTo } from '@/core/navigation/returnPath';
import { ToastController } from '@/core/toasts';
import { isSigningOut, requestLogout } from '@/state/shared/session/actions';
import { store } from './store';

const isUnder = (pathname: string, place: string) => pathname === place || pathname.startsWith(`${place}/`);

const UNAVAILABLE_PATH = '/server-unavailable';

/** Saves what is typed on the current page and returns the way back to it. */
const interruptPage = () => {
  const { location } = history;
  // The error page is itself an interruption: pass its way back on.
  if (isUnder(location.pathname, UNAVAILABLE_PATH)) return location.state;
  store.dispatch(keepDrafts());
  return returnTo(location);
};

const leaveForSignIn = () => {
  // Another tab may have signed in meanwhile.
  if (isSigningOut() || currentSession()) return;
  // On auth pages, don't navigate away or record the page as the return path.
  if (isUnder(history.location.pathname, '/auth')) {
    void store.dispatch(requestLogout({ isExpired: true }));
    return;
  }
  ToastController.showError({ title: 'User session has expired' });
  history.push('/auth/logout', interruptPage());
};

const showOutage = () => {
  if (!isUnder(history.location.pathname, UNAVAILABLE_PATH)) history.replace(UNAVAILABLE_PATH, interruptPage());
};

/** Handles an expired session (401) and an unavailable server (503) once for the whole app. */
export const reactToServer = () =>
  listenToServer({
    sessionEnded: () => afterSentWork(leaveForSignIn),
    serverUnavailable: () => afterSentWork(showOutage),
  });
