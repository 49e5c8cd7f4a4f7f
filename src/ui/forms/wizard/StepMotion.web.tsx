import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';
import type { StepMotionProps } from './StepMotion';

const enterFrom = (edge: string) =>
  css({
    // As text: in keyframes the list that styles take is left out without a word.
    animationKeyframes: [{ from: { transform: `translateX(${edge})` }, to: { transform: 'none' } }],
    animationDuration: '500ms',
    animationTimingFunction: 'ease-out',
  });

const styles = StyleSheet.create({ fill: { flex: 1 }, left: enterFrom('-100%'), right: enterFrom('100%') });

export const StepMotion = ({ from, children }: StepMotionProps) => (
  <View style={[styles.fill, from && styles[from]]}>{children}</View>
);
