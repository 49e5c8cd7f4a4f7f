import type { RootState } from '@/core/store';

/** Whether an outage or an expired session has taken the page away. What was entered there must then outlive it. */
export const isInterruption = ({ auth, router }: RootState) => {
  // Where another tab or the clock has ended the session, the page goes before the location changes.
  const hasLostSession = !auth.isAuthenticated && Boolean(auth.user.id || auth.lastUserId);
  return hasLostSession || /^\/(server-unavailable|auth)(\/|$)/.test(router.location.pathname);
};
