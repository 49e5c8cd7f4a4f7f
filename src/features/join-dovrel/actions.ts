import { backTo } from '@/core/navigation/actions';
import type { AsyncAction } from '@/core/store';
import { wait } from '@/core/wait';
import type { WhyJoined } from '@/core/domain/whyJoined';
import { saveWhyJoined } from '@/state/shared/home/actions';

/** How long the "updating your profile" message shows, in milliseconds. */
const MESSAGE_DURATION_MS = 1500;

/** Saves why the renter joined, and goes on to the page for which they came. */
export const answerWhyJoined =
  (answer: WhyJoined, redirectTo: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(saveWhyJoined({ answer }));
    await wait(MESSAGE_DURATION_MS);
    dispatch(backTo(redirectTo));
  };
