import { listenToServer } from '@/core/api/http';
import { history } from '@/core/navigation/history';
import { ToastController } from '@/core/toasts';
import { isSigningOut, requestLogout } from '@/state/shared/session/actions';
import { store } from './store';

const isUnder = (pathname: string, place: string) => pathname === place || pathname.startsWith(`${place}/`);

/** Handles an expired session (401) and an unavailable server (503) once for the whole app. */
export const reactToServer = () =>
  listenToServer({
    sessionEnded: () => {
      const { pathname, search } = history.location;
      if (isSigningOut()) return;
      // On auth pages, don't navigate away or record the page as the return path.
      if (isUnder(pathname, '/auth')) {
        void store.dispatch(requestLogout({ isExpired: true }));
        return;
      }
      ToastController.showError({ title: 'User session has expired' });
      history.push('/auth/logout', { from: pathname + search });
    },
    serverUnavailable: () => {
      if (!isUnder(history.location.pathname, '/server-unavailable')) history.replace('/server-unavailable');
    },
  });
