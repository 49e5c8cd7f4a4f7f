/*
 * Fades a dot in over part of a repeating 1.6-second cycle.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

export type WaitingDotProps = {
  /** The share of each cycle that the dot takes to fade in. */
  share: number;
  color: string;
};

export const WaitingDot = ({ share, color }: WaitingDotProps) => {
  const [cycle] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const loop = Animated.loop(Animated.timing(cycle, { toValue: 1, duration: 1600, useNativeDriver: true }));
    loop.start();
    return () => loop.stop();
  }, [cycle]);
  // With a share of 0.25, a cycle value of 0.125 gives half opacity. The clamp holds 1 from 0.25
  // on; without it the result would climb to 4.
  const opacity = cycle.interpolate({ inputRange: [0, share], outputRange: [0, 1], extrapolate: 'clamp' });
  return <Animated.View style={{ width: 10, height: 10, borderRadius: 5, backgroundColor: color, opacity }} />;
};
