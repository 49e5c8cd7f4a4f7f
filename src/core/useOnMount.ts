import { useEffect, useEffectEvent } from 'react';

/** Calls `run` once, after the first render. Work that needs a clean-up belongs in a `useEffect`. */
export const useOnMount = (run: () => void) => {
  const onMount = useEffectEvent(run);
  useEffect(() => {
    onMount();
  }, []);
};
