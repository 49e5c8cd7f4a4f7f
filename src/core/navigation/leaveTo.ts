import type { AsyncAction } from '@/core/store';
import { backTo } from './actions';
import { history } from './history';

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
    await left;
  };
