import { Animated, Easing } from 'react-native';

/** How one row comes in. */
export const config = {
  toValue: 1,
  delay: 100,
  duration: 300,
  easing: Easing.elastic(1),
  useNativeDriver: true,
} as const;

/** Milliseconds between the starts of consecutive rows, and of consecutive groups of rows. */
export const animationConstants = { staggerInList: 50, staggerAnimation: 100 } as const;

/** The style of a row whose value runs from 0, hidden, to 1, in its place. */
export const listItemStyle = (value: Animated.Value, index?: number) => ({
  opacity: value,
  transform: [{ translateY: value.interpolate({ inputRange: [0, 1], outputRange: [50, 0] }) }],
  marginTop: index === 0 ? 20 : 0,
});

/** The rows come in one after another. */
export const animationSequence = (values: readonly Animated.Value[]) =>
  Animated.stagger(
    animationConstants.staggerInList,
    values.map((value) => Animated.timing(value, config)),
  );
