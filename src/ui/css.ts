import type { ViewStyle } from 'react-native';

/** Styles that only browsers know. What moves by them keeps still by itself for who wants no motion. */
export const css = (style: object) => style as ViewStyle;

/** How long to wait for a movement by CSS, in milliseconds. */
export const timeOf = (duration: number) =>
  window.matchMedia('(prefers-reduced-motion: reduce)').matches ? 0 : duration;
