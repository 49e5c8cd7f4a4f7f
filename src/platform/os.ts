import { Dimensions, Platform } from 'react-native';

export const isWeb = Platform.OS === 'web';
export const isAndroid = Platform.OS === 'android';
export const isIos = Platform.OS === 'ios';
export const isNative = isAndroid || isIos;
/** A finger can't take back a tap when something else appears under it. */
export const hasTouch = isNative || globalThis.matchMedia?.('(pointer: coarse)').matches;

/** Development-only wiring, such as the store's inspector, stays off. */
export const isDev = false;

/** At most 600 points high, as measured at start. */
export const isSmallScreen = Math.round(Dimensions.get('window').height) <= 600;
