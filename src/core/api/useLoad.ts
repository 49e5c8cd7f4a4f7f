import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureMessage, showFailure } from './failures';
import { watchingLoads } from './requests';
import { keepFresh } from './rereads';
import { deepEqual } from '../deepEqual';
import { useAppDispatch } from '../store';
import type { AsyncAction } from '../store';
import { errors } from '../texts/errors';

type Outcome = { of?: unknown[]; isLoading: boolean; error: string };

/**
 * Loads a screen's data on mount and whenever its inputs change. Pass the result to `Loadable`: its flags belong to
 * this load, whereas a slice's flags may be shared or stale.
 */
export const useLoad = <Args extends unknown[]>(action: (...args: Args) => AsyncAction<unknown>, ...args: Args) => {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<Outcome>({ isLoading: true, error: '' });
  const newest = useRef<object>(undefined);
  const asked = [action, ...args];

  /** Ends the rereads of each `load` in the action, by the load's key. */
  const rereads = useRef(new Map<object, () => void>());
  const endRereads = () => {
    for (const end of rereads.current.values()) end();
    rereads.current.clear();
  };

  const load = async () => {
    const run = {};
    newest.current = run;
    endRereads();
    setOutcome({ of: asked, isLoading: true, error: '' });
    const fail = (failure: unknown) => setOutcome({ of: asked, isLoading: false, error: failureMessage(failure) });
    let error = '';
    try {
      const watched = watchingLoads(action(...args), (key, reread) => {
        if (newest.current !== run) return;
        rereads.current.get(key)?.();
        rereads.current.set(key, keepFresh(reread, fail));
      });
      await dispatch(watched);
    } catch (failure) {
      // A silent failure still counts as failed, so that stale data isn't rendered as the result.
      error = showFailure(failure) || errors.unknownError;
    }
    if (newest.current === run) setOutcome({ of: asked, isLoading: false, error });
  };

  const start = useEffectEvent(load);
  const stop = useEffectEvent(endRereads);
  const argsKey = JSON.stringify(args);
  useEffect(() => {
    void start();
    return () => {
      newest.current = undefined;
      stop();
    };
  }, [action, argsKey]);

  const isThis = deepEqual(outcome.of, asked);
  return { isLoading: !isThis || outcome.isLoading, error: isThis ? outcome.error : '', onRetry: load };
};

export type LoadState = { isLoading: boolean; error: string; onRetry: () => unknown };

/** Several loads as one, for `Loadable`. A retry repeats those that failed. */
export const joinLoads = (...loads: LoadState[]): LoadState => ({
  isLoading: loads.some(({ isLoading }) => isLoading),
  error: loads.find(({ error }) => error)?.error ?? '',
  onRetry: () => Promise.all(loads.filter(({ error }) => error).map(async ({ onRetry }) => onRetry())),
});
