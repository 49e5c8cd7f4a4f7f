import { AccessibilityInfo, Keyboard } from 'react-native';
import type { HostInstance, ScrollViewInstance, TextInputInstance } from 'react-native';

const SPACE_ABOVE = 24;

/** Focuses the control inside `frame` and scrolls to it. */
export const revealField = (
  frame: HostInstance,
  textInput?: TextInputInstance | null,
  scrollView?: ScrollViewInstance | null,
) => {
  if (textInput) textInput.focus();
  else {
    Keyboard.dismiss();
    AccessibilityInfo.sendAccessibilityEvent(frame, 'focus');
  }
  const content = scrollView?.getInnerViewRef();
  if (content)
    frame.measureLayout(content, (_left, top) => scrollView?.scrollTo({ y: Math.max(0, top - SPACE_ABOVE) }));
};
