import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { remoteActions } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';

/** The types of a request whose failure ends in "_FAILED". */
export const endingInFailed = (name: string) => [`${name}_REQUEST`, `${name}_SUCCESS`, `${name}_FAILED`] as const;

/** The types of a request that ends in words of their own. */
export const withSlashes = (name: string) => [`${name}/REQUEST`, `${name}/SUCCESS`, `${name}/FAILURE`] as const;

/** The payload of a failure where a slice takes the message in a record. */
export const withError = (error: string) => ({ error });

/** Takes it out again: what a slice keeps of such a failure. */
export const pickError = <Failed extends { error?: unknown }>({ error }: Failed) =>
  ({ error }) as Pick<Failed, 'error'>;

/** Stands in a remote for an event that no slice hears of. */
export const noAction = (): AsyncAction => async () => {};

/** An action that carries its data beside the payload. */
export const bareAction = <Args extends unknown[], Data extends object>(
  type: string,
  prepare: (...args: Args) => Data,
) => Object.assign((...args: Args) => ({ ...prepare(...args), type }), { type });

/** What most requests change in their slice: an old message goes. */
export const clearError = { error: '' };

/** The members that tell of a wait. */
type Flag<State> = { [Key in keyof State]-?: State[Key] extends boolean | undefined ? Key : never }[keyof State];

/** What a request changes in its slice besides the flag of its wait and `error`. */
type Changes<State, Result, Failed> = {
  /** `isLoading`, unless the request has a flag of its own. */
  flag?: Flag<State>;
  request?: Partial<State>;
  success?: (result: Result, state: State) => Partial<State>;
  failure?: (payload: Failed, state: State) => Partial<State>;
};

export type RequestActions<Result, Failed = string> = ReturnType<typeof remoteActions<Result, Failed>>;

/**
 * Adds a request to a slice that doesn't keep its message: the flag is raised by the request, unless that runs in the
 * background, and lowered by either outcome. Everything else stays as it was, but for the changes given.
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

/** Adds the common course of a request: the same, and `error` takes the payload of a failure. */
export const addRequestCases = <State extends { error?: unknown }, Result, Failed>(
  on: ActionReducerMapBuilder<State>,
  remote: RequestActions<Result, Failed>,
  changes: Changes<NoInfer<State>, NoInfer<Result>, NoInfer<Failed>> = {},
) =>
  addLoadingCases(on, remote, {
    ...changes,
    failure: (payload, state) => ({ error: payload, ...changes.failure?.(payload, state) }) as Partial<State>,
  });
