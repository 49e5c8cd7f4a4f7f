import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { BusyLockContext } from '../dialogs/busyLock';

/** Most work ends before this, and then nothing flickers. */
const DIM_DELAY_MS = 300;

/** While the work of a button or form is pending, the page's other controls ignore presses. */
export const PageLock = ({ children }: { children: ReactNode }) => {
  const [busyCount, setBusyCount] = useState(0);
  const [isLong, setLong] = useState(false);
  const isLocked = busyCount > 0;
  useEffect(() => {
    if (!isLocked) return undefined;
    const timer = setTimeout(() => setLong(true), DIM_DELAY_MS);
    return () => {
      clearTimeout(timer);
      setLong(false);
    };
  }, [isLocked]);
  return <BusyLockContext value={{ isLocked, isDimmed: isLocked && isLong, setBusyCount }}>{children}</BusyLockContext>;
};
