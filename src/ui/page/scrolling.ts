import { use, useEffect, useState } from 'react';
import type { RefObject } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { createSharedContext } from '@/core/context';

type Listener = () => void;
type ScrollArea = { listeners: Set<Listener>; view?: RefObject<ScrollViewInstance | null> };

const ScrollContext = createSharedContext<ScrollArea | undefined>(undefined);

/** Wrap a scroll view's content in it, with the `area` of `useScrolling` as its value. */
export const Scrolling = ScrollContext;

/** For a scroll view's owner: the value for `Scrolling`, and its `onScroll` handler. */
export const useScrolling = (view?: ScrollArea['view']) => {
  const [area] = useState<ScrollArea>(() => ({ listeners: new Set(), view }));
  const hasMoved = () => {
    for (const listener of area.listeners) listener();
  };
  return { area, hasMoved };
};

/** Calls the listener when the nearest scroll view scrolls, without re-rendering. */
export const useOnScroll = (listener: Listener) => {
  const area = use(ScrollContext);
  useEffect(() => {
    area?.listeners.add(listener);
    return () => void area?.listeners.delete(listener);
  }, [area, listener]);
};

/** The nearest vertical scroll view. */
export const useScrollView = () => use(ScrollContext)?.view;
