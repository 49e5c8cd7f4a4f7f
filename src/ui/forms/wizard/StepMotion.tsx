import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { durationOf } from '@/ui/motion';

export type StepMotionProps = {
  /** The edge from which the step comes in; without one it is there at once. */
  from?: 'left' | 'right';
  children: ReactNode;
};

const fill = { flex: 1 };

/** Lets the step of a wizard slide in when it is first drawn. */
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
  const distance = from === 'left' ? -width : width;
  const translateX = shift.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  return <Animated.View style={[fill, { transform: [{ translateX }] }]}>{children}</Animated.View>;
};
