import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';
import { animationConstants, animationSequence, listItemStyle } from './listAnimation.native';

export type EntranceProps = {
  children: ReactNode;
  /** Its index in the staggered group. */
  order?: number;
  /** A delay for the whole group, in milliseconds. */
  after?: number;
  /** Stays hidden until this is true. */
  isReady?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Fades and slides in, staggered by its index. */
export const Entrance = ({ children, order = 0, after = 0, isReady = true, style }: EntranceProps) => {
  const [value] = useState(() => new Animated.Value(0));
  // Don't replay the animation when the index changes.
  const getDelay = useEffectEvent(() => after + order * animationConstants.staggerInList);

  useEffect(() => {
    if (!isReady) return undefined;
    let isCurrent = true;
    const wait = getDelay();
    const animateIn = async () => {
      const isStill = (await durationOf(1)) === 0;
      if (!isCurrent) return;
      if (isStill) value.setValue(1);
      else Animated.sequence([Animated.delay(wait), animationSequence([value])]).start();
    };
    void animateIn();
    return () => {
      isCurrent = false;
    };
  }, [isReady, value]);

  return <Animated.View style={[listItemStyle(value), style]}>{children}</Animated.View>;
};
