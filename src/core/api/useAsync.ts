import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { failureMessage, reportUnexpected } from './failures';
import { asReread, keepFresh } from './rereads';
import { deepEqual } from '../deepEqual';

type Options = {
  /** Only `execute` runs `fn`, which may then write. */
  isManual?: boolean;
  /** `showFailure`, if the page doesn't show `error`. */
  report?: (failure: unknown) => unknown;
};

type Outcome<Result> = { isLoading: boolean; value?: Result; error?: string };

/**
 * Runs an async function and keeps the result of its latest run. It runs on mount and whenever `fn` changes, so `fn`
 * must be stable. It must only read, and not show its own failure, since it is repeated after a write whose response was
 * lost.
 */
export const useAsync = <Result>(
  fn: () => Promise<Result>,
  { isManual = false, report = reportUnexpected }: Options = {},
) => {
  const [outcome, setOutcome] = useState<Outcome<Result>>({ isLoading: !isManual });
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
      report(failure);
      // Never empty, or a failure without a message would pass for a success without a value.
      end({ isLoading: false, error: failureMessage(failure) });
    }
  };

  const start = useEffectEvent(execute);
  const reread = useEffectEvent(async (isFresh: () => boolean) => {
    const run = newest.current;
    // A failed load shows its own retry.
    if (outcome.isLoading || outcome.error) return;
    const value = await asReread(fn);
    if (isFresh() && newest.current === run && !deepEqual(value, outcome.value))
      setOutcome({ isLoading: false, value });
  });
  useEffect(() => {
    if (!isManual) void start();
    const end = isManual
      ? undefined
      : keepFresh(
          (isFresh) => reread(isFresh),
          (failure) => setOutcome({ isLoading: false, error: failureMessage(failure) }),
        );
    return () => {
      end?.();
      newest.current = undefined;
    };
  }, [fn, isManual]);

  return { ...outcome, execute };
};
