/*
 * Scales a view horizontally from 0 to 1 and can pause on the way. `scaleX` keeps the position
 * reached and `timeLeft` the time remaining. Each run of the effect starts from these two, and its
 * cleanup stops the animation and updates them for the next run.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';

export type GrowingProps = {
  /** Milliseconds. */
  duration: number;
  delay?: number;
  /** A flourish that overshoots, and is skipped under reduced motion. Otherwise the growth shows time passing. */
  isElastic?: boolean;
  isPaused?: boolean;
  style: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({ fromLeft: { transformOrigin: 'left' } });

/** Grows from the left edge to its full width, once. */
export const Growing = ({ duration, delay = 0, isElastic, isPaused, style }: GrowingProps) => {
  const [scaleX] = useState(() => new Animated.Value(0));
  // Read on mount only: a later change of `duration` has no effect.
  const timeLeft = useRef(duration);

  useEffect(() => {
    if (isPaused) return undefined;
    let isCurrent = true;
    const start = performance.now();
    const grow = async () => {
      // The cleanup may run during this wait, so `isCurrent` is checked before starting.
      const time = isElastic ? await durationOf(timeLeft.current) : timeLeft.current;
      const easing = isElastic ? Easing.elastic(1) : Easing.inOut(Easing.ease);
      if (isCurrent)
        Animated.timing(scaleX, { toValue: 1, duration: time, delay, easing, useNativeDriver: true }).start();
    };
    void grow();
    return () => {
      isCurrent = false;
      scaleX.stopAnimation();
      // With no delay, a fill of 1000 ms paused after 400 has 600 left. The floor of 0 covers a
      // pause after the end.
      timeLeft.current = Math.max(timeLeft.current - (performance.now() - start), 0);
    };
  }, [isPaused, isElastic, delay, scaleX]);

  return <Animated.View style={[style, styles.fromLeft, { transform: [{ scaleX }] }]} />;
};
