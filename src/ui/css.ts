import type { ViewStyle } from 'react-native';

/** Web-only styles. CSS animations are disabled globally under `prefers-reduced-motion`. */
export const css = (style: object) => style as ViewStyle;

/** The effective duration of a CSS animation, in milliseconds. */
export const timeOf = (duration: number) =>
  window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : duration;
