/*
 * Fades a view by animating its opacity to 1 or 0 on mount and whenever `isFilled` or the duration
 * changes.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';

export type FillProps = {
  isFilled: boolean;
  /** Milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

/** A background that animates in and out, including on mount. */
export const Fill = ({ isFilled, duration: time = 200, style }: FillProps) => {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The duration arrives asynchronously, so a run that was replaced or unmounted in the meantime
    // must not start an animation towards an outdated target.
    let isCurrent = true;
    const move = async () => {
      const duration = await durationOf(time);
      if (isCurrent) Animated.timing(opacity, { toValue: isFilled ? 1 : 0, duration, useNativeDriver: true }).start();
    };
    void move();
    return () => {
      isCurrent = false;
    };
  }, [isFilled, time, opacity]);
  return <Animated.View style={[style, { opacity }]} />;
};
