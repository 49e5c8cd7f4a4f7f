import { useEffect, useRef } from 'react';
import type { RefObject } from 'react';
import type { HostInstance, TextInputInstance } from 'react-native';
import { registerFocusTarget } from '@/core/forms/FocusFirstError';
import { useScrollView } from '@/ui/page/scrolling';
import { revealField } from './revealField';

/** Lets a failed submit focus this control and scroll to it. Put the returned ref on the control's outer view. */
export const useFocusTarget = (fieldId?: string, textInput?: RefObject<TextInputInstance | null>) => {
  const frame = useRef<HostInstance>(null);
  const scrollView = useScrollView();
  useEffect(() => {
    if (!fieldId) return undefined;
    return registerFocusTarget(fieldId, {
      // Jest's mock views have no layout.
      top: () => frame.current?.getBoundingClientRect?.().top ?? 0,
      focus: () => {
        if (frame.current) revealField(frame.current, textInput?.current, scrollView?.current);
      },
    });
  }, [fieldId, textInput, scrollView]);
  return frame;
};
