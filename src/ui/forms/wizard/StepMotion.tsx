/*
 * Slides a wizard step in from one edge with a native-driven animation. A shared value runs from 1
 * to 0 and is scaled to the window width, so the caller must mount a new instance, by key, for
 * each step.
 */
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { durationOf } from '@/ui/motion';

export type StepMotionProps = {
  /** The edge the step slides in from; no animation without it. */
  from?: 'left' | 'right';
  children: ReactNode;
};

const fill = { flex: 1 };

/** Slides a wizard step in on mount. */
export const StepMotion = ({ from, children }: StepMotionProps) => {
  const { width } = useWindowDimensions();
  const [shift] = useState(() => new Animated.Value(from ? 1 : 0));
  useEffect(() => {
    const move = async () => {
      const duration = await durationOf(500);
      Animated.timing(shift, { toValue: 0, duration, useNativeDriver: true }).start();
    };
    if (from) void move();
    return () => shift.stopAnimation();
  }, [from, shift]);
  // At a width of 400, a step from the left starts at -400 and ends at 0. Without `from` the value
  // is already 0, so nothing moves.
  const distance = from === 'left' ? -width : width;
  const translateX = shift.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  return <Animated.View style={[fill, { transform: [{ translateX }] }]}>{children}</Animated.View>;
};
