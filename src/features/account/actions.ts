import { isSilent, markFailureShown, extractError } from '@/core/api/failures';
import { currentRenter } from '@/core/api/perRenter';
import { selectForm } from '@/core/forms/forms';
import { history } from '@/core/navigation/history';
import type { AsyncAction } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { wait } from '@/core/wait';
import { requestAddressHistory } from '@/state/shared/addresses/actions';
import { endLocalSession, removeStoredSession } from '@/state/shared/session/actions';
import { requestGetPassportStatuses } from '@/state/shared/statuses/actions';
import { deleteUser } from './api';
import { DELETE_REASONS, deleteForm } from './deleteForm';

/** Loads the addresses, and rejects if that fails. After a reload also the statuses, which say if the name is locked. */
export const loadAccountDetails = (): AsyncAction => async (dispatch, getState) => {
  const hasStatuses = getState().statuses.passport.leasecardCompleted !== '';
  await Promise.all([
    dispatch(requestAddressHistory()),
    hasStatuses || dispatch(requestGetPassportStatuses(undefined, true)),
  ]);
};

/** How long the processing page stays after the response, so that it can be read. */
const PROCESSING_MS = 2000;

/** Deletes the account and forgets the renter on this device. Resolves to the message of a refusal, or else ''. */
export const deleteAccount =
  (password: string): AsyncAction<string> =>
  async (dispatch, getState) => {
    const { reason, note } = selectForm(getState(), deleteForm).values ?? {};
    const renter = currentRenter();
    try {
      await deleteUser({ password, reason, note: reason === DELETE_REASONS.OTHER ? note : undefined });
    } catch (failure) {
      if (isSilent(failure)) return '';
      const message = extractError(failure) || errors.unknownError;
      markFailureShown(failure, message);
      await wait(PROCESSING_MS);
      return message;
    }
    // The repeat of an unanswered attempt outlives the session.
    if (renter !== currentRenter()) return '';
    // Before the pause, in case the app is closed during it.
    await removeStoredSession(true);
    await wait(PROCESSING_MS);
    // Wherever the renter is by now, and before the session ends, which would open the sign-in page.
    history.push('/delete-complete');
    await dispatch(endLocalSession(true));
    return '';
  };
