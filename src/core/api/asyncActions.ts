import type { Middleware } from '@reduxjs/toolkit';
import { showFailure } from './failures';
import { isHistoryCall } from '../navigation/actions';
import { navigationCount } from '../navigation/router';
import type { AppDispatch, RootState, Thunk } from '../store';

type Dispatchable = Thunk<unknown> | { type: string };

/**
 * Runs actions that are functions. Two things happen for all of them: a failure that nobody has told is told, and once
 * the renter has gone elsewhere the action can't navigate any more, so nobody is pulled away from a later page.
 */
export const asyncActions: Middleware<object, RootState> = (store) => (next) => (action) => {
  if (typeof action !== 'function') return next(action);
  let place = navigationCount();
  const dispatch = (inner: Dispatchable): unknown => {
    if (typeof inner === 'function') return inner(dispatch as AppDispatch, store.getState);
    if (!isHistoryCall(inner)) return store.dispatch(inner);
    if (place !== navigationCount()) return undefined;
    store.dispatch(inner);
    // Going back happens later in the browser, and is then counted as one move.
    place = inner.payload.method === 'go' && place === navigationCount() ? place + 1 : navigationCount();
    return undefined;
  };
  const result = (action as Thunk<unknown>)(dispatch as AppDispatch, store.getState);
  if (result instanceof Promise) result.catch(showFailure);
  return result;
};
