import { useEffect, useEffectEvent, useState } from 'react';
import type { ComponentType } from 'react';

type Props = { load: () => Promise<{ default: ComponentType }> };

/** Something that a screen doesn't need to be read: its code comes when the screen stands. Without it the screen goes on. */
export const Deferred = ({ load }: Props) => {
  const [Loaded, setLoaded] = useState<ComponentType>();
  const start = useEffectEvent(load);
  useEffect(() => {
    let isCurrent = true;
    start().then(
      ({ default: component }) => isCurrent && setLoaded(() => component),
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, []);
  return Loaded ? <Loaded /> : null;
};
