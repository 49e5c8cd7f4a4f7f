import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { css, timeOf } from '@/ui/css';
import type { MovementProps } from './Movement';

const duration = 300;
// Transforms as strings: react-native-web silently drops the array form in keyframes.
const rest = { transform: 'none', opacity: 1 };

const enterAnimation = (place: object) =>
  css({
    animationKeyframes: [{ from: place, to: rest }],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.3, 1)',
  });

const leave = (place: object) =>
  css({
    animationKeyframes: [{ from: rest, to: place }],
    animationDuration: `${duration}ms`,
    animationTimingFunction: 'ease-in',
    animationFillMode: 'forwards',
  });

const places = {
  bottom: { transform: 'translateY(100%)' },
  right: { transform: 'translateX(100%)' },
  top: { transform: 'translateY(-120%)' },
  here: { opacity: 0 },
};
const entering = StyleSheet.create({
  bottom: enterAnimation(places.bottom),
  right: enterAnimation(places.right),
  top: enterAnimation(places.top),
  here: enterAnimation(places.here),
});
const leaving = StyleSheet.create({
  bottom: leave(places.bottom),
  right: leave(places.bottom),
  top: leave(places.top),
  here: leave(places.here),
});

/** Uses CSS animations, which keep running while a script is busy and keep `Animated` out of the initial bundle. */
export const Movement = ({ children, isIn, from, style = StyleSheet.absoluteFill, onOut }: MovementProps) => {
  const notifyOut = useEffectEvent(() => onOut?.());
  useEffect(() => {
    if (isIn) return undefined;
    const timer = setTimeout(notifyOut, timeOf(duration));
    return () => clearTimeout(timer);
  }, [isIn]);

  return (
    <View style={[style, (isIn ? entering : leaving)[from]]} pointerEvents="box-none">
      {children}
    </View>
  );
};
