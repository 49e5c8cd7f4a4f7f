import { failureWith, isRefusal, isSilent, isUnanswered, statusOf } from '@/core/api/failures';
import { currentSession, delUnwatched, detachSession, get } from '@/core/api/http';
import { errors } from '@/core/texts/errors';
import { readLoginData } from '@/state/shared/session/loginData';
import type { DeleteReason } from './deleteForm';

export type Deletion = { password: string; reason?: DeleteReason; note?: string };

export const checkDeleteAvailability = () => get<{ isAvailable: boolean }>('/renter/user/check-delete-availability');

const ACCOUNT = '/renter/user/account';

/** The sessions whose account may be deleted already. */
const doubtful = new WeakSet<object>();

const hasExpired = async () => !(Number((await readLoginData())?.expires) > Date.now() / 1000);

/**
 * Deletes the account. Its session goes with it, so after an attempt that was neither accepted nor refused, and only then,
 * a 401 or 404 means that it is deleted. The repeat is sent apart from the session, or the app would report an expiry.
 */
export const deleteUser = async (body: Deletion) => {
  const owner = currentSession();
  const detached = await detachSession();
  if (!owner || !detached || !doubtful.has(owner)) {
    try {
      await delUnwatched(ACCOUNT, body);
      return;
    } catch (failure) {
      if (!owner || !detached || isRefusal(failure)) throw failure;
      doubtful.add(owner);
      // The app has already reacted to an outage.
      if (isSilent(failure)) throw failure;
    }
  }
  try {
    await detached.del(ACCOUNT, body);
  } catch (failure) {
    const status = statusOf(failure) ?? 0;
    if ([401, 404].includes(status) && !(await hasExpired())) return;
    if (isSilent(failure) || isUnanswered(failure)) throw failureWith(errors.unconfirmed);
    // Refused, for example for a wrong password, so the account is still there.
    if (isRefusal(failure)) doubtful.delete(owner);
    throw failure;
  }
};
