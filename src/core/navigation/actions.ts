import type { Middleware } from '@reduxjs/toolkit';
import type { Thunk } from '@/core/store';
import { navigationCount } from './router';
import { entriesBefore, history, inApp } from './history';

const CALL_HISTORY_METHOD = '@@router/CALL_HISTORY_METHOD';

type Call =
  | { method: 'push' | 'replace'; args: [to: string, state?: unknown] }
  | { method: 'go'; args: [steps: number] };
type HistoryCall = { type: typeof CALL_HISTORY_METHOD; payload: Call };

const callHistory = (payload: Call): HistoryCall => ({ type: CALL_HISTORY_METHOD, payload });

export const isHistoryCall = (action: unknown): action is HistoryCall =>
  (action as { type?: unknown } | null)?.type === CALL_HISTORY_METHOD;

/** Applies navigation actions to the history; they don't reach the reducers. */
export const routerMiddleware: Middleware = () => (next) => (action) => {
  if (!isHistoryCall(action)) return next(action);
  const { payload } = action;
  if (payload.method === 'go') history.go(...payload.args);
  else history[payload.method](...payload.args);
  return undefined;
};

/** Opens a page. Does nothing if the pathname is already current: to change only the query, use `history`. */
export const push =
  (path: string, state?: unknown): Thunk =>
  (dispatch, getState) => {
    if (getState().router.location.pathname !== path) dispatch(callHistory({ method: 'push', args: [path, state] }));
  };

/** Like `push`, but replaces the current history entry. */
export const replace =
  (path: string, state?: unknown): Thunk =>
  (dispatch, getState) => {
    if (getState().router.location.pathname !== path) dispatch(callHistory({ method: 'replace', args: [path, state] }));
  };

// Going back is asynchronous in the browser: a second tap before it completes would leave the app.
let leavingAt: number | undefined;

/** Goes back, or opens `otherwise` when there is no in-app history (after a deep link). */
export const goBack =
  (steps = 1, otherwise = '/home'): Thunk =>
  (dispatch) => {
    if (leavingAt === navigationCount()) return;
    if (entriesBefore() < steps) {
      dispatch(replace(otherwise));
      return;
    }
    leavingAt = navigationCount();
    dispatch(callHistory({ method: 'go', args: [-steps] }));
  };

/**
 * Goes back to the tab from which the renter came, or to a page that they have opened since, so that it keeps its place
 * and is never in the history twice. Any other page is put in this one's place. If the target has a query, only a page
 * with the same one will do.
 */
export const backTo =
  (target: string, state?: unknown): Thunk =>
  (dispatch, getState) => {
    const { paths, queries } = getState().router;
    const { pathname, search } = inApp(target);
    const isTarget = (at: number) => paths[at] === pathname && (!search || queries[at] === search);
    const current = paths.length - 1;
    if (isTarget(current)) return;
    let at = current - 1;
    while (!isTarget(at) && paths[at]?.startsWith('/home') === false) at -= 1;
    dispatch(isTarget(at) ? goBack(current - at, target) : replace(target, state));
  };

/** Goes back past all consecutive history entries of the current page. */
export const leavePage =
  (otherwise?: string): Thunk =>
  (dispatch, getState) => {
    const { paths, location } = getState().router;
    let steps = 0;
    while (steps < paths.length && paths[paths.length - 1 - steps] === location.pathname) steps += 1;
    dispatch(goBack(steps, otherwise));
  };
