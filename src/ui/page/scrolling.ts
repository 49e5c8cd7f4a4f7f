import { use, useEffect, useState } from 'react';
import { createSharedContext } from '@/core/context';

type Listener = () => void;

const ScrollContext = createSharedContext<Set<Listener> | undefined>(undefined);

/** Stands around the content of whatever scrolls; its value is the area that `useScrolling` gives. */
export const Scrolling = ScrollContext;

/** For the owner of a scroll view: the value for `Scrolling`, and what to call when it has moved. */
export const useScrolling = () => {
  const [area] = useState(() => new Set<Listener>());
  const hasMoved = () => {
    for (const listener of area) listener();
  };
  return { area, hasMoved };
};

/** Calls whenever the nearest scroll view has moved; nothing is drawn anew for it. */
export const useOnScroll = (listener: Listener) => {
  const area = use(ScrollContext);
  useEffect(() => {
    area?.add(listener);
    return () => void area?.delete(listener);
  }, [area, listener]);
};
