import { OpenReplay } from '@/core/services/openReplay';
import type { Thunk } from '@/core/store';
import { updateOpenReplyStart } from '@/state/dovrelGrow';

/** Starts session replay once per app launch, except in automated tests. */
export const startReplay = (): Thunk => (dispatch, getState) => {
  const { email, id } = getState().auth.user;
  if (getState().dovrelGrow.openReplayStarted || !email || email.includes('automation')) return;
  void OpenReplay.runOpenReply(id);
  dispatch(updateOpenReplyStart(true));
};
