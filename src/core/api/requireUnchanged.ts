import type { AsyncAction, RootState } from '../store';
import { deepEqual } from '../deepEqual';
import { backTo } from '../navigation/actions';
import { navigationCount } from '../navigation/router';
import { errors } from '../texts/errors';
import { failureWith } from './failures';
import { refreshAfterWrite } from './rereads';

/**
 * For what pays, stops or replaces something, since its page may be older than the facts. Runs the page's `load` again,
 * and fails if it no longer finds what the page promised. By then the page shows the new facts, or `shownAt` does. The
 * page keeps its content if the load fails, so the load mustn't be quiet.
 */
export const requireUnchanged =
  (load: () => AsyncAction<unknown>, promised: (state: RootState) => unknown, shownAt?: string): AsyncAction =>
  async (dispatch, getState) => {
    const page = navigationCount();
    const before = promised(getState());
    await dispatch(load());
    if (deepEqual(promised(getState()), before)) {
      // The page that the renter has gone to meanwhile has read its data before the change is made.
      if (page !== navigationCount()) refreshAfterWrite();
      return;
    }
    if (shownAt) dispatch(backTo(shownAt));
    throw failureWith(errors.hasChanged);
  };
