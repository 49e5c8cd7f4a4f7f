import { useEffect } from 'react';
import type { RefObject } from 'react';
import { BackHandler } from 'react-native';
import type { HostInstance } from 'react-native';

/** What lies below an open dialog can't be reached: for phones `aria-hidden` says so, in the browser this does. */
export const useReach = (_view: RefObject<HostInstance | null>, _isReachable: boolean) => {};

/** The focus enters a dialog and returns to the control that opened it. Phones see to that themselves. */
export const useFocusInside = (_view: RefObject<HostInstance | null>, _isOpen: boolean) => {};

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
