import { Animated, Easing } from 'react-native';

/** The entrance animation of one row. */
export const config = {
  toValue: 1,
  delay: 100,
  duration: 300,
  easing: Easing.elastic(1),
  useNativeDriver: true,
} as const;

/** Milliseconds between the starts of consecutive rows, and of consecutive groups of rows. */
export const animationConstants = { staggerInList: 50, staggerAnimation: 100 } as const;

/** A row's style for a value from 0 (hidden) to 1 (in place). */
export const listItemStyle = (value: Animated.Value, index?: number) => ({
  opacity: value,
  transform: [{ translateY: value.interpolate({ inputRange: [0, 1], outputRange: [50, 0] }) }],
  marginTop: index === 0 ? 20 : 0,
});

/** Staggers the rows' entrance. */
export const animationSequence = (values: readonly Animated.Value[]) =>
  Animated.stagger(
    animationConstants.staggerInList,
    values.map((value) => Animated.timing(value, config)),
  );
