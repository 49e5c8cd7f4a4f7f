import { useEffect, useEffectEvent } from 'react';
import { currentSession } from '@/core/api/http';
import { useLocation } from '@/core/navigation/query';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { requestLogout } from '@/state/shared/session/actions';
import { Loader } from '@/ui/loading/Loader';
import { Redirect } from '@/ui/Routes';

/** Signs out, then redirects to sign-in with the return path of an expired session. */
export default function SignOut() {
  const dispatch = useAppDispatch();
  const { isAuthChecked, isAuthenticated } = useAppSelector((state) => state.auth);
  const { state } = useLocation();
  const signOut = useEffectEvent(() => {
    // After an expiry this page opens without a session.
    if (isAuthenticated) void dispatch(requestLogout({ isExpired: !currentSession() }));
  });
  // A link may open this page before we know whether somebody is signed in.
  useEffect(() => {
    if (isAuthChecked) signOut();
  }, [isAuthChecked]);
  if (isAuthChecked && !isAuthenticated)
    return <Redirect to="/auth/login" state={(state as object | null) ?? undefined} />;
  return <Loader isAbsolute />;
}
