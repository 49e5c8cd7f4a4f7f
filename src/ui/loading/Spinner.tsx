import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { spinnerRing } from './spinnerRing';
import type { SpinnerProps } from './spinnerRing';

/** A ring that turns once in 0.9 seconds. */
export const Spinner = (props: SpinnerProps) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: true }),
    );
    turning.start();
    return () => turning.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return <Animated.View style={[spinnerRing(props), { transform: [{ rotate }] }, props.style]} />;
};
