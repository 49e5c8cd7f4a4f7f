import { createAction } from '@reduxjs/toolkit';
import type { Action } from '@reduxjs/toolkit';
import { extractError, isSilent, markFailureShown, silentError, showFailure } from './failures';
import { deepEqual } from '../deepEqual';
import type { AppDispatch, AsyncAction, Thunk } from '../store';
import { errors } from '../texts/errors';

type Dispatchable = Action | Thunk<unknown>;

/** What a slice hears of a request: that it began, and how it ended. Any three functions that make something to dispatch will do. */
export type Remote<Result> = {
  request: () => Dispatchable;
  /** These two also get what the request was called with. */
  success: (result: Result, ...args: never[]) => Dispatchable;
  failure: (message: string, ...args: never[]) => Dispatchable;
  /** Records the message of a failure without showing it. */
  isQuiet?: boolean;
};

type Background = { isBackground: boolean };

/**
 * The three actions of a request: "name_REQUEST", "name_SUCCESS" and "name_FAILURE", or the types as they are given.
 * `failed` makes the payload of the failure where that isn't the message itself.
 */
export const remoteActions = <Result = unknown, Failed = string>(
  name: string | readonly [request: string, success: string, failure: string],
  failed: (message: string) => Failed = (message) => message as Failed,
) => {
  const [request, success, failure] =
    typeof name === 'string' ? [`${name}_REQUEST`, `${name}_SUCCESS`, `${name}_FAILURE`] : name;
  return {
    request: createAction(request, (payload?: Background) => ({ payload: payload as Background })),
    success: createAction(success, (payload: Result) => ({ payload })),
    failure: createAction(failure, (message: string) => ({ payload: failed(message) })),
  };
};

/** A refresh that raises no loader and shows no message; the request as it was, where it isn't one. */
export const inBackground = <Result>(
  remote: Remote<Result> & { request: (payload?: Background) => Dispatchable },
  isBackground = true,
): Remote<Result> =>
  isBackground ? { ...remote, request: () => remote.request({ isBackground }), isQuiet: true } : remote;

const report = (dispatch: AppDispatch, remote: Remote<never>, failure: unknown, args: unknown[]) => {
  if (remote.isQuiet && !isSilent(failure)) markFailureShown(failure, extractError(failure) || errors.errorBackend);
  dispatch(remote.failure(showFailure(failure), ...(args as unknown as never[])) as Action);
};

type Run = { args: unknown[]; outcome: Promise<unknown> };

// The function that takes the answer tells the request apart: a refresh in the background shares it.
const newestLoads = new WeakMap<object, Run>();

/**
 * Loads something into its slice. A later load takes the place of an earlier one, whichever answers last: who waits for
 * the earlier then waits for the later, or fails in silence if that one asks for something else.
 */
export const load =
  <Result, Args extends unknown[]>(
    remote: Remote<Result>,
    call: (...args: Args) => Promise<Result>,
    ...args: Args
  ): AsyncAction<Result> =>
  (dispatch) => {
    const isNewest = () => newestLoads.get(remote.success) === run;
    const follow = () => {
      const newer = newestLoads.get(remote.success);
      if (!newer || !deepEqual(newer.args, args)) throw silentError('Something else is asked for');
      return newer.outcome as Promise<Result>;
    };
    const work = async () => {
      // One turn later, so that the run stands in its place before anything can fail.
      await undefined;
      let result: Result;
      try {
        result = await call(...args);
      } catch (failure) {
        if (!isNewest()) return follow();
        report(dispatch, remote, failure, args);
        throw failure;
      }
      if (!isNewest()) return follow();
      dispatch(remote.success(result, ...(args as unknown as never[])) as Action);
      return result;
    };
    dispatch(remote.request() as Action);
    const run: Run = { args, outcome: work() };
    newestLoads.set(remote.success, run);
    return run.outcome as Promise<Result>;
  };

const changesUnderWay = new WeakMap<object, Set<unknown[]>>();

/** Changes something. The same change again while it is under way fails in silence, so a second tap sends, says and opens nothing. */
export const send =
  <Result, Args extends unknown[]>(
    remote: Remote<Result>,
    call: (...args: Args) => Promise<Result>,
    ...args: Args
  ): AsyncAction<Result> =>
  async (dispatch) => {
    const underWay = changesUnderWay.get(remote.success) ?? new Set();
    changesUnderWay.set(remote.success, underWay);
    for (const others of underWay) if (deepEqual(others, args)) throw silentError('This is being sent already');
    underWay.add(args);
    try {
      dispatch(remote.request() as Action);
      const result = await call(...args);
      dispatch(remote.success(result, ...(args as unknown as never[])) as Action);
      return result;
    } catch (failure) {
      report(dispatch, remote, failure, args);
      throw failure;
    } finally {
      underWay.delete(args);
    }
  };
