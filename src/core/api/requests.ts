import { createAction } from '@reduxjs/toolkit';
import type { Action } from '@reduxjs/toolkit';
import { pageOf } from './asyncActions';
import { isSilent, markFailureShown, failureMessage, showFailure, silentError } from './failures';
import { asReread, savedWriteCount } from './rereads';
import type { Reread } from './rereads';
import { deepEqual } from '../deepEqual';
import type { AppDispatch, AsyncAction, Thunk } from '../store';

type Dispatchable = Action | Thunk<unknown>;

/**
 * The action creators for a request's start, success and failure. Any functions that return something dispatchable will
 * do.
 */
export type Remote<Result> = {
  request: () => Dispatchable;
  /** `success` and `failure` also receive the request's arguments. */
  success: (result: Result, ...args: never[]) => Dispatchable;
  failure: (message: string, ...args: never[]) => Dispatchable;
  /** Records the error message without showing it. */
  isQuiet?: boolean;
  /** For a `load` that creates something: it isn't repeated when a write's response is lost. */
  isOnce?: boolean;
};

type Background = { isBackground: boolean };

/**
 * Creates "name_REQUEST", "name_SUCCESS" and "name_FAILURE", or actions with explicit types. `failed` builds the
 * failure payload, which defaults to the message.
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

/** The background variant of a request: no loader and no error toast. Returns the request unchanged otherwise. */
export const inBackground = <Result>(
  remote: Remote<Result> & { request: (payload?: Background) => Dispatchable },
  isBackground = true,
): Remote<Result> =>
  isBackground ? { ...remote, request: () => remote.request({ isBackground }), isQuiet: true } : remote;

const report = (dispatch: AppDispatch, remote: Remote<never>, failure: unknown, args: unknown[]) => {
  if (remote.isQuiet && !isSilent(failure)) markFailureShown(failure, failureMessage(failure));
  dispatch(remote.failure(showFailure(failure), ...(args as unknown as never[])) as Action);
};

type Run = { args: unknown[]; outcome: Promise<unknown>; savedWrites: number };

// Requests are keyed by their `success` creator, which a background refresh shares.
const newestLoads = new WeakMap<object, Run>();

/**
 * Loads data into a slice; the latest call wins. A superseded call resolves with the later result if the arguments
 * match, and fails silently otherwise.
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
      // Deferred by a microtask, so that the run is registered before it can fail.
      await undefined;
      try {
        const result = await call(...args);
        if (isNewest()) {
          // In here, so that a record that the slice can't take offers a retry, too.
          dispatch(remote.success(result, ...(args as unknown as never[])) as Action);
          return result;
        }
      } catch (failure) {
        if (isNewest()) {
          report(dispatch, remote, failure, args);
          throw failure;
        }
      }
      return follow();
    };
    dispatch(remote.request() as Action);
    const run: Run = { args, outcome: work(), savedWrites: savedWriteCount() };
    newestLoads.set(remote.success, run);
    const reread: Reread = async (isFresh) => {
      const newest = newestLoads.get(remote.success);
      if (!newest || !deepEqual(newest.args, args)) return;
      const known = await newest.outcome.then(
        (value) => ({ value }),
        () => undefined,
      );
      // A failed load shows its own retry, but a failed background refresh doesn't.
      if (!known && newest === run) return;
      const result = await asReread(() => call(...args));
      const isKnown = newest.savedWrites === savedWriteCount() && known && deepEqual(result, known.value);
      if (isKnown || !isFresh() || newestLoads.get(remote.success) !== newest) return;
      newestLoads.set(remote.success, { args, outcome: Promise.resolve(result), savedWrites: savedWriteCount() });
      dispatch(remote.success(result, ...(args as unknown as never[])) as Action);
    };
    if (!remote.isOnce) watchers.get(dispatch)?.(remote.success, reread);
    return run.outcome as Promise<Result>;
  };

type LoadWatcher = (key: object, reread: Reread) => void;
const watchers = new WeakMap<object, LoadWatcher>();

/** Runs an action and reports each `load` in it. Only those can be repeated: the action may also write or navigate. */
export const watchingLoads =
  <Result>(action: Thunk<Result>, onLoad: LoadWatcher): Thunk<Result> =>
  (dispatch, getState) => {
    const watched = ((inner: Dispatchable) =>
      typeof inner === 'function' ? inner(watched, getState) : dispatch(inner)) as AppDispatch;
    watchers.set(watched, onLoad);
    return action(watched, getState);
  };

/** A pending mutation, and the page that has asked for it last. */
type Change = { args: unknown[]; page: number; outcome: Promise<unknown> };

const changesUnderWay = new WeakMap<object, Set<Change>>();

const duplicate = silentError('An equal call gets the outcome');

/** Whether a `send` has ended only because an equal one gets the outcome, which may be a success. */
export const isDuplicate = (failure: unknown) => failure === duplicate;

/**
 * Sends a mutation. An identical call while it is pending sends nothing. On the same page it fails silently, so a double
 * tap has no effect. From a later page it gets the outcome, so a renter who has come back isn't left waiting. The earlier
 * call then fails silently in its place, or whatever follows the outcome would happen twice.
 */
export const send =
  <Result, Args extends unknown[]>(
    remote: Remote<Result>,
    call: (...args: Args) => Promise<Result>,
    ...args: Args
  ): AsyncAction<Result> =>
  async (dispatch) => {
    const underWay = changesUnderWay.get(remote.success) ?? new Set();
    changesUnderWay.set(remote.success, underWay);
    const page = pageOf(dispatch);
    const known = [...underWay].find((one) => deepEqual(one.args, args));
    if (known && known.page >= page) throw duplicate;
    const run = async () => {
      try {
        dispatch(remote.request() as Action);
        const result = await call(...args);
        dispatch(remote.success(result, ...(args as unknown as never[])) as Action);
        return result;
      } catch (failure) {
        report(dispatch, remote, failure, args);
        throw failure;
      }
    };
    const change = known ?? { args, page, outcome: run() };
    change.page = page;
    underWay.add(change);
    return change.outcome.finally(() => {
      underWay.delete(change);
      if (change.page !== page) throw duplicate;
    }) as Promise<Result>;
  };
