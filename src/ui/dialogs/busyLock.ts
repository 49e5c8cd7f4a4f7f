import { use, useLayoutEffect } from 'react';
import { createSharedContext } from '@/core/context';

type BusyLock = { isLocked: boolean; setBusyCount: (update: (count: number) => number) => void };

/** Provided by each dialog: while one of its buttons is busy, nothing else in it can be pressed. */
export const BusyLockContext = createSharedContext<BusyLock | undefined>(undefined);

/** Locks the enclosing dialog while `isBusy`. Returns true while another button holds the lock. */
export const useBusyLock = (isBusy = false) => {
  const lock = use(BusyLockContext);
  const setBusyCount = lock?.setBusyCount;
  useLayoutEffect(() => {
    if (!isBusy || !setBusyCount) return undefined;
    setBusyCount((count) => count + 1);
    return () => setBusyCount((count) => count - 1);
  }, [isBusy, setBusyCount]);
  return Boolean(lock?.isLocked) && !isBusy;
};
