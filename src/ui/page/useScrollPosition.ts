import { useLayoutEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { history } from '@/core/navigation/history';
import { isWeb } from '@/platform/os';
import { elementOf } from '@/ui/element';

/** The saved scroll offset of each history entry. */
const left = new Map<string, number>();

/** Restores the scroll position on going back, as soon as the content is long enough. */
export const useScrollPosition = (page: RefObject<ScrollViewInstance | null>) => {
  const place = useRef({ y: 0, height: 0, content: 0, wanted: 0 });

  useLayoutEffect(() => {
    const now = place.current;
    let { key } = history.location;
    now.wanted = left.get(key) ?? 0;
    left.delete(key);
    if (now.wanted) {
      // While sections above the offset unfold, browsers would scroll along with what was below them.
      if (isWeb) elementOf(page)?.style.setProperty('overflow-anchor', 'none');
      // Scroll immediately, in case the content is already there.
      page.current?.scrollTo({ y: now.wanted, animated: false });
    }
    const stop = history.listen(({ location }) => {
      // In browsers the last scroll event comes late.
      left.set(key, now.wanted || (isWeb ? (elementOf(page)?.scrollTop ?? 0) : now.y));
      // An offset that the content never reached belongs to the entry that was left.
      if (key !== location.key) now.wanted = 0;
      key = location.key;
    });
    return () => {
      stop();
      // A page that only showed a loader passes the offset on to the one that replaces it.
      if (now.wanted && key === history.location.key) left.set(key, now.wanted);
    };
  }, [page]);

  const settle = () => {
    const now = place.current;
    if (!now.wanted || !now.height || now.content - now.height < now.wanted) return;
    page.current?.scrollTo({ y: now.wanted, animated: false });
    now.wanted = 0;
  };

  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      place.current.height = nativeEvent.layout.height;
      settle();
    },
    onContentSizeChange: (_width: number, height: number) => {
      place.current.content = height;
      settle();
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      place.current.y = nativeEvent.contentOffset.y;
    },
  };
};
