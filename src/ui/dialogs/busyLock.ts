import { use, useLayoutEffect } from 'react';
import { LONGEST_LOCK_MS } from '@/core/api/sentWork';
import { createSharedContext } from '@/core/context';

export type Counter = (update: (count: number) => number) => void;

type BusyLock = {
  isLocked: boolean;
  /** Whether the lock shows. */
  isDimmed: boolean;
  setBusyCount?: Counter;
};

/** Provided by each dialog and by the page: while one of its buttons is busy, nothing else in it can be pressed. */
export const BusyLockContext = createSharedContext<BusyLock | undefined>(undefined);

/** Counts as busy while `isBusy`, but not for long. */
export const useBusyCount = (isBusy: boolean, setCount?: Counter) => {
  useLayoutEffect(() => {
    if (!isBusy || !setCount) return undefined;
    let isCounted = true;
    const release = () => {
      if (isCounted) setCount((count) => count - 1);
      isCounted = false;
      clearTimeout(timer);
    };
    const timer = setTimeout(release, LONGEST_LOCK_MS);
    setCount((count) => count + 1);
    return release;
  }, [isBusy, setCount]);
};

/** Locks the enclosing dialog while `isBusy`. Tells whether another button holds the lock of the dialog or page. */
export const useBusyLock = (isBusy = false) => {
  const lock = use(BusyLockContext);
  useBusyCount(isBusy, lock?.setBusyCount);
  return { isLocked: Boolean(lock?.isLocked) && !isBusy, isDimmed: Boolean(lock?.isDimmed) && !isBusy };
};
