/*
 * Draws its children 30 points too high at first, then animates that offset to 0. Only a transform
 * changes, so the surrounding layout stays still.
 */
import { useEffect, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing } from 'react-native';
import { durationOf } from '@/ui/motion';

/** Slides down into place on mount. */
export const SlideDown = ({ children }: { children: ReactNode }) => {
  // The initialiser function creates one Animated.Value for the component's lifetime, not one per
  // render.
  const [translateY] = useState(() => new Animated.Value(-30));
  useEffect(() => {
    const move = async () => {
      const duration = await durationOf(300);
      Animated.timing(translateY, { toValue: 0, duration, easing: Easing.elastic(1), useNativeDriver: true }).start();
    };
    void move();
    return () => translateY.stopAnimation();
  }, [translateY]);
  return <Animated.View style={{ transform: [{ translateY }] }}>{children}</Animated.View>;
};
