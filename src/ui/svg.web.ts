// Plain elements spare browsers the 13 KiB of react-native-svg.
export const Svg = 'svg';
export const Path = 'path';
export const Circle = 'circle';
