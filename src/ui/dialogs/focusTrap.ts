import { useEffect } from 'react';
import type { RefObject } from 'react';
import { BackHandler, Keyboard } from 'react-native';
import type { HostInstance } from 'react-native';

/**
 * Makes the page or a dialog inert while another dialog covers it, then restores the focus. A no-op on phones, where
 * `hiddenUnless` is enough.
 */
export const useFocusTrap = (_view: RefObject<HostInstance | null>, _isReachable: boolean, _takesFocus = false) => {};

/** Closes the phone's keyboard, which would cover a dialog that opens. */
export const dismissKeyboard = () => Keyboard.dismiss();

/** Props that hide a covered view from screen readers. */
export const hiddenUnless = (isReachable: boolean) => ({ 'aria-hidden': !isReachable });

/** Consumes the hardware back button while a dialog is open. */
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
