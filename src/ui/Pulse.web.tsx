/*
 * Fades a view to half opacity and back every 1.4 seconds, endlessly; the animation comes after
 * the caller's style and overrides it.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewProps, ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  pulsing: {
    animationKeyframes: [{ '50%': { opacity: 0.5 } }],
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
  } as ViewStyle,
});

export const Pulse = ({ style, ...props }: ViewProps) => <View {...props} style={[style, styles.pulsing]} />;
