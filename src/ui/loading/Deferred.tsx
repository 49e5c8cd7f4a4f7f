import { useEffect, useEffectEvent, useState } from 'react';
import type { ComponentType } from 'react';

type Props = { load: () => Promise<{ default: ComponentType }> };

/** Lazy-loads a non-essential part after the screen has rendered. If it fails, the screen works without it. */
export const Deferred = ({ load }: Props) => {
  const [Loaded, setLoaded] = useState<ComponentType>();
  const start = useEffectEvent(load);
  useEffect(() => {
    let isCurrent = true;
    start().then(
      ({ default: component }) => isCurrent && setLoaded(() => component),
      () => {
        // A chunk that fails to load is a network failure, not a bug.
      },
    );
    return () => {
      isCurrent = false;
    };
  }, []);
  return Loaded ? <Loaded /> : null;
};
