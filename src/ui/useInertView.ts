import { useLayoutEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { isWeb } from '@/platform/os';
import { elementOf } from './element';

/**
 * A ref for a `Pressable` that ignores presses for now. In the browser it drops `aria-disabled` unless it is `disabled`,
 * so this sets the attribute itself.
 */
export const useInertView = (isInert: boolean, isDisabled?: boolean | null) => {
  const view = useRef<HostInstance>(null);
  useLayoutEffect(() => {
    if (!isWeb || isDisabled) return;
    if (isInert) elementOf(view)?.setAttribute('aria-disabled', 'true');
    else elementOf(view)?.removeAttribute('aria-disabled');
  }, [isInert, isDisabled]);
  return view;
};
