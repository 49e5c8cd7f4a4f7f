import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { remoteActions } from '@/core/requests';

/** The payload of a failure where a slice takes the message in a record. */
export const withError = (error: string) => ({ error });

type Loading = { error?: unknown; isLoading?: boolean };

/** What a request changes in its slice besides `isLoading` and `error`. */
type Changes<State, Result> = {
  request?: Partial<State>;
  success?: (result: Result, state: State) => Partial<State>;
  failure?: Partial<State>;
};

/**
 * Adds the common course of a request to a slice: `isLoading` is raised by the request and lowered by either outcome,
 * and `error` takes the payload of a failure. Everything else stays as it was, but for the changes given.
 */
export const addCourse = <State extends Loading, Result, Failed>(
  on: ActionReducerMapBuilder<State>,
  remote: ReturnType<typeof remoteActions<Result, Failed>>,
  { request, success, failure }: Changes<NoInfer<State>, NoInfer<Result>> = {},
) => {
  on.addCase(remote.request, (state) => ({ ...(state as State), isLoading: true, ...request }));
  on.addCase(remote.success, (state, { payload }) => ({
    ...(state as State),
    isLoading: false,
    ...success?.(payload, state as State),
  }));
  on.addCase(remote.failure, (state, { payload }) => ({
    ...(state as State),
    error: payload,
    isLoading: false,
    ...failure,
  }));
};
