import { useRef } from 'react';
import { ScrollView } from 'react-native';
import type { ScrollViewInstance, ScrollViewProps } from 'react-native';
import { letKeysScroll } from '@/ui/page/browser';

/** The part of a dialog that scrolls, by keyboard too where it holds only texts. */
export const ScrollArea = (props: Omit<ScrollViewProps, 'onContentSizeChange'>) => {
  const view = useRef<ScrollViewInstance>(null);
  return (
    <ScrollView
      ref={view}
      keyboardShouldPersistTaps="handled"
      {...props}
      onContentSizeChange={() => letKeysScroll(view)}
    />
  );
};
