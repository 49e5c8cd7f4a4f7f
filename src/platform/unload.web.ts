import { useEffect } from 'react';
import type * as Native from './unload';

let pendingCount = 0;

const ask = (event: BeforeUnloadEvent) => {
  event.preventDefault();
  // For older browsers. All of them show a text of their own.
  event.returnValue = 'Are you sure?';
};

/** Call it just before the app reloads by itself: a question would leave the renter on a page that no longer works. */
export const stopAsking = () => window.removeEventListener('beforeunload', ask);

export const useAskBeforeUnload: typeof Native.useAskBeforeUnload = (isPending) => {
  useEffect(() => {
    if (!isPending) return undefined;
    pendingCount += 1;
    window.addEventListener('beforeunload', ask);
    return () => {
      pendingCount -= 1;
      if (pendingCount === 0) stopAsking();
    };
  }, [isPending]);
};
