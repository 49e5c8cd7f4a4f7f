import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';
import { animationConstants, animationSequence, listItemStyle } from './listAnimation';

export type EntranceProps = {
  children: ReactNode;
  /** Its place among what comes in together. */
  order?: number;
  /** Milliseconds by which the whole group waits for another one. */
  after?: number;
  /** Hidden until this is true: the data has come. */
  isReady?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fades in and rises into its place, a moment after those before it. */
export const Entrance = ({ children, order = 0, after = 0, isReady = true, style }: EntranceProps) => {
  const [value] = useState(() => new Animated.Value(0));
  // A new place in the list is no reason to enter again.
  const getDelay = useEffectEvent(() => after + order * animationConstants.staggerInList);

  useEffect(() => {
    if (!isReady) return undefined;
    let isCurrent = true;
    const wait = getDelay();
    const enter = async () => {
      const isStill = (await durationOf(1)) === 0;
      if (!isCurrent) return;
      if (isStill) value.setValue(1);
      else Animated.sequence([Animated.delay(wait), animationSequence([value])]).start();
    };
    void enter();
    return () => {
      isCurrent = false;
    };
  }, [isReady, value]);

  return <Animated.View style={[listItemStyle(value), style]}>{children}</Animated.View>;
};
