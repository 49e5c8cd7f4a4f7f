import type { AsyncAction } from '@/core/store';
import { waitAtMost } from '../wait';
import { backTo } from './actions';
import { history } from './history';

/** For a renter who had left the page by themselves: then no navigation follows. */
const LONGEST_WAIT_MS = 1000;

/**
 * Does the same as `backTo`, and resolves once the page has been left, which browsers do later. A page whose data is
 * cleared before that may redirect on the way out.
 */
export const leaveTo =
  (target: string): AsyncAction =>
  async (dispatch) => {
    const left = new Promise<void>((resolve) => {
      const stop = history.listen(() => {
        stop();
        resolve();
      });
    });
    dispatch(backTo(target));
    await waitAtMost(LONGEST_WAIT_MS, left);
  };
