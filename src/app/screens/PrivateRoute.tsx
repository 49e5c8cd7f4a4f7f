import { useEffect, useLayoutEffect } from 'react';
import type { ReactNode } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { redirectToStripeURL } from '@/core/links';
import { ownerOf, setOwner } from '@/core/navigation/history';
import { path } from '@/core/navigation/match';
import { parseQuery, useLocation } from '@/core/navigation/query';
import { returnTo } from '@/core/navigation/returnPath';
import { LocalStorage } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { isInAppWebView } from '@/platform/appWebView';
import { changeTestSetting, restoreTestSettings } from '@/state/shared/testSettings/actions';
import { Loader } from '@/ui/loading/Loader';
import { Redirect } from '@/ui/Routes';
import { canEnter } from '../parts/canEnter';
import { SignedIn } from '../parts/SignedIn';

/** Restores the staff test settings from storage; sandbox mode defaults to off. */
const useTestSettings = (isSignedIn: boolean) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(restoreTestSettings()).catch(reportUnexpected), [dispatch]);
  useEffect(() => {
    const setDefault = async () => {
      if (isSignedIn && (await LocalStorage.getItem('sandboxMode')) === null) {
        await dispatch(changeTestSetting({ key: 'sandboxMode', value: false }));
      }
    };
    setDefault().catch(reportUnexpected);
  }, [isSignedIn, dispatch]);
};

/** Guards the routes that need a session. Signed-out visitors return here after signing in. */
export default function PrivateRoute({ children }: { children?: ReactNode }) {
  const { isAuthChecked, isAuthenticated, isLoggedOut, user } = useAppSelector((state) => state.auth);
  const isOpen = useAppSelector(canEnter);
  const location = useLocation();
  const { pathname, search } = location;
  const owner = ownerOf(location);
  // Empty for a session that the phone app has just handed over.
  const renterId = isAuthenticated ? user.id : '';
  useLayoutEffect(() => {
    if (renterId && !ownerOf(location)) setOwner(renterId);
  }, [location, renterId]);
  useTestSettings(isAuthChecked && isAuthenticated);

  if (!isAuthChecked) return <Loader isAbsolute />;
  // Another renter's page: its path and state may hold what they paid or agreed to.
  if (renterId && owner && owner !== renterId) return <Redirect to="/home" />;
  // The phone app hands its session over to the payment page in its web view.
  const { token, success, expires, paymentType } = parseQuery(search);
  if (pathname === redirectToStripeURL && token) {
    // Anywhere else this is a link that would put the visitor into its sender's account.
    if (!isInAppWebView()) return <Redirect to={pathname} />;
    const state = { from: { pathname, search }, to: redirectToStripeURL, success, expires, paymentType };
    return <Redirect to={path('/sign-in-with-token/:token', { token })} state={state} />;
  }
  if (isOpen) return <SignedIn>{children}</SignedIn>;
  return <Redirect to="/auth/login" state={isLoggedOut ? undefined : returnTo(location)} />;
}
