import { useEffect, useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import type { ViewProps } from 'react-native';

export type StoryHold = {
  isHeld: boolean;
  /** For the view around the pages. */
  pageProps: ViewProps;
  /** For the header. */
  headerProps: ViewProps;
};

const MAX_HOLD_TIME = 100_000;

/** Holds a story while a finger rests on it, and for a screen reader, whose user turns the pages with the bars. */
export const useStoryHold = (): StoryHold => {
  const [isTouched, setTouched] = useState(false);
  const [hasScreenReader, setScreenReader] = useState(false);

  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setScreenReader);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setScreenReader);
    return () => subscription.remove();
  }, []);

  const release = () => setTouched(false);
  useEffect(() => {
    if (!isTouched) return undefined;
    const timer = setTimeout(() => setTouched(false), MAX_HOLD_TIME);
    return () => clearTimeout(timer);
  }, [isTouched]);

  return {
    isHeld: isTouched || hasScreenReader,
    pageProps: { onTouchStart: () => setTouched(true), onTouchEnd: release, onTouchCancel: release },
    headerProps: {},
  };
};
