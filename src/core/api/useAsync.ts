import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureMessage, reportUnexpected } from './failures';

type Outcome<Result> = { isLoading: boolean; value?: Result; error?: string };

/**
 * Runs an async function and keeps the result of its latest run. It runs on mount and whenever `fn` changes, so `fn`
 * must be stable. With `immediate` false, only `execute` runs it.
 */
export const useAsync = <Result>(fn: () => Promise<Result>, immediate = true, initialLoading = false) => {
  const [outcome, setOutcome] = useState<Outcome<Result>>({ isLoading: initialLoading });
  const newest = useRef<object>(undefined);

  const execute = async () => {
    const run = {};
    newest.current = run;
    const end = (result: Outcome<Result>) => newest.current === run && setOutcome(result);
    setOutcome({ isLoading: true });
    try {
      const value = await fn();
      end({ isLoading: false, value });
    } catch (failure) {
      reportUnexpected(failure);
      // Never empty, or a failure without a message would pass for a success without a value.
      end({ isLoading: false, error: failureMessage(failure) });
    }
  };

  const start = useEffectEvent(execute);
  useEffect(() => {
    if (immediate) void start();
    return () => {
      newest.current = undefined;
    };
  }, [fn, immediate]);

  return { ...outcome, execute };
};
