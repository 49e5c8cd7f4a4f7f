import { useEffect, useEffectEvent, useState } from 'react';
import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { durationOf } from '@/ui/motion';

export type MovementProps = {
  children: ReactNode;
  isIn: boolean;
  /** The edge it enters from, or "here" to fade in. It exits at the bottom, or at the top if it came from there. */
  from: 'bottom' | 'right' | 'top' | 'here';
  /** Defaults to filling its parent. */
  style?: StyleProp<ViewStyle>;
  /** The distance to travel. */
  size: { width: number; height: number };
  onOut?: () => void;
};

/** Animates its content in and out. */
export const Movement = ({ children, isIn, from, size, style = StyleSheet.absoluteFill, onOut }: MovementProps) => {
  const [place] = useState(() => new Animated.Value(1));
  const notifyOut = useEffectEvent(() => onOut?.());

  useEffect(() => {
    let isCurrent = true;
    const move = async () => {
      const duration = await durationOf(300);
      if (!isCurrent) return;
      Animated.timing(place, {
        toValue: isIn ? 0 : 1,
        duration,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      }).start(({ finished }) => {
        if (finished && isCurrent && !isIn) notifyOut();
      });
    };
    void move();
    return () => {
      isCurrent = false;
      place.stopAnimation();
    };
  }, [isIn, place]);

  const shift = (distance: number) => place.interpolate({ inputRange: [0, 1], outputRange: [0, distance] });
  const moved =
    from === 'here'
      ? { opacity: place.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) }
      : isIn && from === 'right'
        ? { transform: [{ translateX: shift(size.width) }] }
        : { transform: [{ translateY: shift(from === 'top' ? -size.height : size.height) }] };
  return (
    <Animated.View style={[style, moved]} pointerEvents="box-none">
      {children}
    </Animated.View>
  );
};
