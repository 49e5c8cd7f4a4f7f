import { use, useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { createSharedContext } from '@/core/context';
import { BusyLockContext, useBusyCount } from '../dialogs/busyLock';
import type { Counter } from '../dialogs/busyLock';

/** Most work ends before this, and then nothing flickers. */
const DIM_DELAY_MS = 300;

const HoldContext = createSharedContext<Counter | undefined>(undefined);

/** While the work of a button or form is pending, the page's other controls ignore presses. */
export const PageLock = ({ children }: { children: ReactNode }) => {
  const [holds, setHolds] = useState(0);
  const [isLong, setLong] = useState(false);
  const isLocked = holds > 0;
  useEffect(() => {
    if (!isLocked) return undefined;
    const timer = setTimeout(() => setLong(true), DIM_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isLocked]);
  return (
    <HoldContext value={setHolds}>
      <BusyLockContext value={{ isLocked, isDimmed: isLocked && isLong }}>{children}</BusyLockContext>
    </HoldContext>
  );
};

/** Locks the page while `isPending`, but not for long. Not for a load, an autosave or an upload. */
export const usePageLock = (isPending: boolean) => useBusyCount(isPending, use(HoldContext));
