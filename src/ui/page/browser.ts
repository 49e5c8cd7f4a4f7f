import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** Web only: the wheel scrolls the page even when the pointer is outside the app's column. */
export const useWheelOutside = (_page: RefObject<HostInstance | null>, _isOn: boolean) => {};

/** Web only: a new page takes the focus that was lost with the old one. */
export const useFocusOnHeading = (_page: RefObject<HostInstance | null>) => {};

/** Web only: makes a page without controls focusable, so that the arrow keys scroll it. */
export const enableKeyboardScroll = (_page: RefObject<HostInstance | null>) => {};
