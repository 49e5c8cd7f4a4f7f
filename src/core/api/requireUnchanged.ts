import type { AsyncAction, RootState } from '../store';
import { deepEqual } from '../deepEqual';
import { backTo } from '../navigation/actions';
import { errors } from '../texts/errors';
import { failureWith } from './failures';

/**
 * For what pays, stops or replaces something, since its page may be older than the facts. Runs the page's `load` again,
 * and fails if it no longer finds what the page promised. By then the page shows the new facts, or `shownAt` does.
 */
export const requireUnchanged =
  (load: () => AsyncAction<unknown>, promised: (state: RootState) => unknown, shownAt?: string): AsyncAction =>
  async (dispatch, getState) => {
    const before = promised(getState());
    await dispatch(load());
    if (deepEqual(promised(getState()), before)) return;
    if (shownAt) dispatch(backTo(shownAt));
    throw failureWith(errors.hasChanged);
  };
