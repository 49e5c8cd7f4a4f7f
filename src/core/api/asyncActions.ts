import type { Middleware } from '@reduxjs/toolkit';
import { showFailure } from './failures';
import { isHistoryCall } from '../navigation/actions';
import { navigationCount } from '../navigation/router';
import type { AppDispatch, RootState, Thunk } from '../store';

type Dispatchable = Thunk<unknown> | { type: string };

const pages = new WeakMap<object, number>();

/** The page on which an action was started, by the `dispatch` that it was given. */
export const pageOf = (dispatch: AppDispatch) => pages.get(dispatch) ?? navigationCount();

/**
 * Thunk middleware with two additions: it shows failures that weren't shown yet, and it drops a thunk's navigation once
 * the user has navigated away, so that a slow request can't pull them off a later page.
 */
export const asyncActions: Middleware<object, RootState> = (store) => (next) => (action) => {
  if (typeof action !== 'function') return next(action);
  let place = navigationCount();
  const dispatch = (inner: Dispatchable): unknown => {
    if (typeof inner === 'function') return inner(dispatch as AppDispatch, store.getState);
    if (!isHistoryCall(inner)) return store.dispatch(inner);
    if (place !== navigationCount()) return undefined;
    store.dispatch(inner);
    // Going back is asynchronous in the browser and will count as one navigation.
    place = inner.payload.method === 'go' && place === navigationCount() ? place + 1 : navigationCount();
    return undefined;
  };
  pages.set(dispatch, place);
  const result = (action as Thunk<unknown>)(dispatch as AppDispatch, store.getState);
  if (result instanceof Promise) result.catch(showFailure);
  return result;
};
