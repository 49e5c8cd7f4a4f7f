import { use, useEffect, useState } from 'react';
import { createSharedContext } from '@/core/context';

type Listener = () => void;

const ScrollContext = createSharedContext<Set<Listener> | undefined>(undefined);

/** Wrap a scroll view's content in it, with the `area` of `useScrolling` as its value. */
export const Scrolling = ScrollContext;

/** For a scroll view's owner: the value for `Scrolling`, and its `onScroll` handler. */
export const useScrolling = () => {
  const [area] = useState(() => new Set<Listener>());
  const hasMoved = () => {
    for (const listener of area) listener();
  };
  return { area, hasMoved };
};

/** Calls the listener when the nearest scroll view scrolls, without re-rendering. */
export const useOnScroll = (listener: Listener) => {
  const area = use(ScrollContext);
  useEffect(() => {
    area?.add(listener);
    return () => void area?.delete(listener);
  }, [area, listener]);
};
