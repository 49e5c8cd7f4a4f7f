import { use, useLayoutEffect } from 'react';
import { LONGEST_LOCK_MS } from '@/core/api/sentWork';
import { createSharedContext } from '@/core/context';

type BusyLock = {
  isLocked: boolean;
  /** Whether the lock shows. */
  isDimmed: boolean;
  setBusyCount?: (update: (count: number) => number) => void;
};

/** Provided by each dialog and by the page: while one of its buttons is busy, nothing else in it can be pressed. */
export const BusyLockContext = createSharedContext<BusyLock | undefined>(undefined);

/**
 * The lock of the enclosing dialog or page, which is held while `isPending`, but not for long. Not for a load, an autosave
 * or an upload.
 */
export const useBusyLock = (isPending = false) => {
  const { isLocked = false, isDimmed = false, setBusyCount } = use(BusyLockContext) ?? {};
  useLayoutEffect(() => {
    if (!isPending || !setBusyCount) return undefined;
    let isCounted = true;
    const release = () => {
      if (isCounted) setBusyCount((count) => count - 1);
      isCounted = false;
      clearTimeout(timer);
    };
    const timer = setTimeout(release, LONGEST_LOCK_MS);
    setBusyCount((count) => count + 1);
    return release;
  }, [isPending, setBusyCount]);
  return { isLocked, isDimmed };
};
