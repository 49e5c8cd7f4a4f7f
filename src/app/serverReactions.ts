import { listenToServer } from '@/core/api/http';
import { history } from '@/core/navigation/history';
import { ToastController } from '@/core/toasts';
import { isSigningOut, requestLogout } from '@/state/shared/session/actions';
import { store } from './store';

const isUnder = (pathname: string, place: string) => pathname === place || pathname.startsWith(`${place}/`);

/** What the app does, once, when the back end ends the session or is down. */
export const reactToServer = () =>
  listenToServer({
    sessionEnded: () => {
      const { pathname, search } = history.location;
      if (isSigningOut()) return;
      // Who is signing in anyway must not be thrown off the page, nor be sent back here afterwards.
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
