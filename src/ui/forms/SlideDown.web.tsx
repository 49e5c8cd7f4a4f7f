/*
 * Plays the 30-pixel slide as a CSS keyframe animation. The browser starts it when the element is
 * inserted, so no state or effect is needed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';

const styles = StyleSheet.create({
  moving: css({
    animationKeyframes: [{ from: { transform: 'translateY(-30px)' }, to: { transform: 'none' } }],
    animationDuration: '300ms',
    // Overshoots slightly.
    animationTimingFunction: 'cubic-bezier(0.3, 1.4, 0.6, 1)',
  }),
});

export const SlideDown = ({ children }: { children: ReactNode }) => <View style={styles.moving}>{children}</View>;
