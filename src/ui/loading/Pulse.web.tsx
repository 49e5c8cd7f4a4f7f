/*
 * The web variant pulses in CSS; only the midpoint is given, so each cycle starts and ends at the
 * view's own opacity.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';
import { css } from '../css';

const styles = StyleSheet.create({
  pulsing: css({
    animationKeyframes: [{ '50%': { opacity: 0.5 } }],
    animationDuration: '1.4s',
    animationIterationCount: 'infinite',
  }),
});

export const Pulse = ({ style, ...props }: ViewProps) => <View {...props} style={[style, styles.pulsing]} />;
