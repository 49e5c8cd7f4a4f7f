import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';

const styles = StyleSheet.create({
  moving: {
    animationKeyframes: [{ from: { transform: 'translateY(-30px)' }, to: { transform: 'none' } }],
    animationDuration: '300ms',
    // A little beyond the place, and back.
    animationTimingFunction: 'cubic-bezier(0.3, 1.4, 0.6, 1)',
  } as object as ViewStyle,
});

const isStill = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

export const SlideDown = ({ children }: { children: ReactNode }) => (
  <View style={!isStill() && styles.moving}>{children}</View>
);
