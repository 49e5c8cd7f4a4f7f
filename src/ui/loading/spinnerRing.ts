import type { StyleProp, ViewStyle } from 'react-native';

export type SpinnerProps = { size: number; color: string; trackColor: string; style?: StyleProp<ViewStyle> };

/** A ring with one bright quarter. */
export const spinnerRing = ({ size, color, trackColor }: SpinnerProps): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  borderWidth: Math.max(2, size / 11),
  borderColor: trackColor,
  borderTopColor: color,
});
