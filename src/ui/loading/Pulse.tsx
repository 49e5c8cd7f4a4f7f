/*
 * Fades between full and half opacity in an endless loop, 700 ms each way, until unmounted.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import type { ViewProps } from 'react-native';

/** Pulses its content's opacity while something loads. */
export const Pulse = ({ style, ...props }: ViewProps) => {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) => Animated.timing(opacity, { toValue, duration: 700, useNativeDriver: true });
    const pulsing = Animated.loop(Animated.sequence([to(0.5), to(1)]));
    pulsing.start();
    return () => pulsing.stop();
  }, [opacity]);
  // The animated opacity comes last and so replaces one in the caller's style.
  return <Animated.View {...props} style={[style, { opacity }]} />;
};
