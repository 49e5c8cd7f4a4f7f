import { use, useLayoutEffect } from 'react';
import { createSharedContext } from '@/core/context';

type BusyLock = {
  isLocked: boolean;
  /** Whether the lock shows. */
  isDimmed: boolean;
  setBusyCount?: (update: (count: number) => number) => void;
};

/** Provided by each dialog and by the page: while one of its buttons is busy, nothing else in it can be pressed. */
export const BusyLockContext = createSharedContext<BusyLock | undefined>(undefined);

/** Locks the enclosing dialog while `isBusy`. Tells whether another button holds the lock of the dialog or page. */
export const useBusyLock = (isBusy = false) => {
  const lock = use(BusyLockContext);
  const setBusyCount = lock?.setBusyCount;
  useLayoutEffect(() => {
    if (!isBusy || !setBusyCount) return undefined;
    setBusyCount((count) => count + 1);
    return () => setBusyCount((count) => count - 1);
  }, [isBusy, setBusyCount]);
  return { isLocked: Boolean(lock?.isLocked) && !isBusy, isDimmed: Boolean(lock?.isDimmed) && !isBusy };
};
