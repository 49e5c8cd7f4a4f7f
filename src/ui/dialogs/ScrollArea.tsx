import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { enableKeyboardScroll } from '@/ui/page/browser';
import { Scrolling, useScrolling } from '@/ui/page/scrolling';

type Props = Omit<ScrollViewProps, 'onContentSizeChange' | 'onScroll' | 'scrollEventThrottle'>;

/** A dialog's scroll view; keyboard-scrollable even without focusable content. */
export const ScrollArea = ({ children, ...props }: Props) => {
  const view = useRef<ScrollViewInstance>(null);
  const { area, hasMoved } = useScrolling(view);
  return (
    <ScrollView
      ref={view}
      keyboardShouldPersistTaps="handled"
      {...props}
      onContentSizeChange={() => enableKeyboardScroll(view)}
      scrollEventThrottle={100}
      onScroll={hasMoved}
    >
      <Scrolling value={area}>{children}</Scrolling>
    </ScrollView>
  );
};
