import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { remoteActions } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';

/** Action types whose failure ends in "_FAILED". */
export const endingInFailed = (name: string) => [`${name}_REQUEST`, `${name}_SUCCESS`, `${name}_FAILED`] as const;

/** Action types with slash-separated suffixes. */
export const withSlashes = (name: string) => [`${name}/REQUEST`, `${name}/SUCCESS`, `${name}/FAILURE`] as const;

/** Wraps a failure message as `{ error }`. */
export const withError = (error: string) => ({ error });

/** Unwraps the message from `{ error }`. */
export const pickError = <Failed extends { error?: unknown }>({ error }: Failed) =>
  ({ error }) as Pick<Failed, 'error'>;

/** A placeholder for a request action that no reducer handles. */
export const noAction = (): AsyncAction => async () => {};

/** An action with its data at the top level instead of in `payload`. */
export const bareAction = <Args extends unknown[], Data extends object>(
  type: string,
  prepare: (...args: Args) => Data,
) => Object.assign((...args: Args) => ({ ...prepare(...args), type }), { type });

/** Clears the previous error. */
export const clearError = { error: '' };

/** The keys of the loading flags. */
type Flag<State> = { [Key in keyof State]-?: State[Key] extends boolean | undefined ? Key : never }[keyof State];

/** What a request changes in its slice besides its loading flag and `error`. */
type Changes<State, Result, Failed> = {
  /** `isLoading`, unless the request has a flag of its own. */
  flag?: Flag<State>;
  request?: Partial<State>;
  success?: (result: Result, state: State) => Partial<State>;
  failure?: (payload: Failed, state: State) => Partial<State>;
};

export type RequestActions<Result, Failed = string> = ReturnType<typeof remoteActions<Result, Failed>>;

/**
 * Adds a request's cases without storing its error. The flag is set on request, unless it runs in the background, and
 * cleared on success or failure.
 */
export const addLoadingCases = <State extends object, Result, Failed>(
  on: ActionReducerMapBuilder<State>,
  remote: RequestActions<Result, Failed>,
  {
    flag = 'isLoading' as Flag<State>,
    request,
    success,
    failure,
  }: Changes<NoInfer<State>, NoInfer<Result>, NoInfer<Failed>> = {},
) => {
  const wait = (isWaiting: boolean) => ({ [flag]: isWaiting });
  on.addCase(remote.request, (state, { payload }) => ({
    ...(state as State),
    ...wait(!payload?.isBackground),
    ...request,
  }));
  on.addCase(remote.success, (state, { payload }) => ({
    ...(state as State),
    ...wait(false),
    ...success?.(payload, state as State),
  }));
  on.addCase(remote.failure, (state, { payload }) => ({
    ...(state as State),
    ...wait(false),
    ...failure?.(payload, state as State),
  }));
};

/** Like `addLoadingCases`, and also stores the failure payload in `error`. */
export const addRequestCases = <State extends { error?: unknown }, Result, Failed>(
  on: ActionReducerMapBuilder<State>,
  remote: RequestActions<Result, Failed>,
  changes: Changes<NoInfer<State>, NoInfer<Result>, NoInfer<Failed>> = {},
) =>
  addLoadingCases(on, remote, {
    ...changes,
    failure: (payload, state) => ({ error: payload, ...changes.failure?.(payload, state) }) as Partial<State>,
  });
