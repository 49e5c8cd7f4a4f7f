import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showFailure } from './failures';
import { deepEqual } from '../deepEqual';
import { useAppDispatch } from '../store';
import type { AsyncAction } from '../store';
import { errors } from '../texts/errors';

type Outcome = { of?: unknown[]; isLoading: boolean; error: string };

/**
 * Loads what a screen shows, when it opens and whenever it turns to something else. The flags are those of this very
 * load: a slice's own may be shared, start raised or never end. Hand them to `Loadable`.
 */
export const useLoad = <Args extends unknown[]>(action: (...args: Args) => AsyncAction<unknown>, ...args: Args) => {
  const dispatch = useAppDispatch();
  const [outcome, setOutcome] = useState<Outcome>({ isLoading: true, error: '' });
  const newest = useRef<object>(undefined);
  const asked = [action, ...args];

  const load = async () => {
    const run = {};
    newest.current = run;
    setOutcome({ of: asked, isLoading: true, error: '' });
    let error = '';
    try {
      await dispatch(action(...args));
    } catch (failure) {
      // A silent failure has been told in another way, but what it leaves must not pass for the answer.
      error = showFailure(failure) || errors.unknownError;
    }
    if (newest.current === run) setOutcome({ of: asked, isLoading: false, error });
  };

  const start = useEffectEvent(load);
  const argsKey = JSON.stringify(args);
  useEffect(() => {
    void start();
    return () => {
      newest.current = undefined;
    };
  }, [action, argsKey]);

  const isThis = deepEqual(outcome.of, asked);
  return { isLoading: !isThis || outcome.isLoading, error: isThis ? outcome.error : '', onRetry: load };
};
