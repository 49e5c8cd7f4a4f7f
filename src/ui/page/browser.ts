import type { RefObject } from 'react';
import type { HostInstance } from 'react-native';

/** In the browser the wheel scrolls the page also where it turns beside the app. */
export const useWheelOutside = (_page: RefObject<HostInstance | null>, _isOn: boolean) => {};

/** In the browser a new page takes the focus that went with the old one. */
export const useFocusOnHeading = (_page: RefObject<HostInstance | null>) => {};

/** In the browser the arrow keys scroll what has the focus: a page of texts alone can take it. */
export const enableKeyboardScroll = (_page: RefObject<HostInstance | null>) => {};
