/*
 * Slides a wizard step in with CSS keyframes, which play when the view mounts.
 */
import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';
import type { StepMotionProps } from './StepMotion';

/**
 * The edge is a percentage of the step's own width, so '-100%' starts it just outside on the left
 * without measuring the window.
 */
const enterFrom = (edge: string) =>
  css({
    // Transforms as strings: react-native-web silently drops the array form in keyframes.
    animationKeyframes: [{ from: { transform: `translateX(${edge})` }, to: { transform: 'none' } }],
    animationDuration: '500ms',
    animationTimingFunction: 'ease-out',
  });

const styles = StyleSheet.create({ fill: { flex: 1 }, left: enterFrom('-100%'), right: enterFrom('100%') });

export const StepMotion = ({ from, children }: StepMotionProps) => (
  <View style={[styles.fill, from && styles[from]]}>{children}</View>
);
