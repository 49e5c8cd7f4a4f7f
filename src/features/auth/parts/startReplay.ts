import { OpenReplay } from '@/core/services/openReplay';
import type { Thunk } from '@/core/store';
import { updateOpenReplyStart } from '@/state/dovrelGrow';

/** Starts the session replay, once in a run of the app and not for automated tests. */
export const startReplay = (): Thunk => (dispatch, getState) => {
  const { email, id } = getState().auth.user;
  if (getState().dovrelGrow.openReplayStarted || !email || email.includes('automation')) return;
  void OpenReplay.runOpenReply(id);
  dispatch(updateOpenReplyStart(true));
};
