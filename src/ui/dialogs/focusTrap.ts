import { useEffect } from 'react';
import type { RefObject } from 'react';
import { BackHandler } from 'react-native';
import type { HostInstance } from 'react-native';

/**
 * Shuts off the page or a dialog while another dialog lies above it, and gives the focus back to the control that had
 * it. Phones need only be told that it is hidden.
 */
export const useFocusTrap = (_view: RefObject<HostInstance | null>, _isReachable: boolean, _takesFocus = false) => {};

/** What tells a screen reader that a part can't be reached. */
export const hiddenUnless = (isReachable: boolean) => ({ 'aria-hidden': !isReachable });

/** Calls on the device's back button while a dialog is open, which then goes no further. */
export const useBack = (isOpen: boolean, onBack: () => void) => {
  useEffect(() => {
    if (!isOpen) return undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      onBack();
      return true;
    });
    return () => subscription.remove();
  });
};
