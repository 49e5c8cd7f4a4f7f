import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import type { StepMotionProps } from './StepMotion';

const isStill = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

const enterFrom = (edge: string) =>
  ({
    // As text: in keyframes the list that styles take is left out without a word.
    animationKeyframes: [{ from: { transform: `translateX(${edge})` }, to: { transform: 'none' } }],
    animationDuration: '500ms',
    animationTimingFunction: 'ease-out',
  }) as object as ViewStyle;

const styles = StyleSheet.create({ fill: { flex: 1 }, left: enterFrom('-100%'), right: enterFrom('100%') });

export const StepMotion = ({ from, children }: StepMotionProps) => (
  <View style={[styles.fill, from && !isStill() && styles[from]]}>{children}</View>
);
