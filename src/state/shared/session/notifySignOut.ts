import { reportUnexpected } from '@/core/api/failures';
import type { DetachedSession } from '@/core/api/http';
import { PushNotifications } from '@/core/services/pushNotifications';
import { attempt } from '@/core/services/reported';
import { waitAtMost } from '@/core/wait';
import * as api from './api';

const SIGN_OUT_TIMEOUT_MS = 5000;

/** Deregisters the push token and ends the session at the back end. Never rejects, and waits for a limited time. */
export const notifySignOut = (session: DetachedSession, isGhost: boolean) => {
  const notify = async () => {
    // In sequence: deregistering needs the session.
    await PushNotifications.deleteFCMToken(session).catch(reportUnexpected);
    await attempt('[Session]: Failed to tell the back end of the sign-out', () =>
      isGhost ? api.logoutGhost(session) : api.logout(session),
    );
  };
  return waitAtMost(SIGN_OUT_TIMEOUT_MS, notify());
};
