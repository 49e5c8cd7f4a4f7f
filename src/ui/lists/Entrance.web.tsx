import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';
import type { EntranceProps } from './Entrance';

/** The phones' elastic easing as a CSS `linear()` curve. */
const elastic = (at: number) => 1 - Math.cos((at * Math.PI) / 2) ** 3 * Math.cos(at * Math.PI);
const curve = Array.from({ length: 21 }, (_, index) => elastic(index / 20).toFixed(3));

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  entering: css({
    animationKeyframes: [
      { from: { opacity: 0, transform: 'translateY(50px)' }, to: { opacity: 1, transform: 'none' } },
    ],
    animationDuration: '300ms',
    animationTimingFunction: `linear(${curve.join(', ')})`,
    animationFillMode: 'backwards',
  }),
});

/** Uses CSS animations, which keeps `Animated` out of the home screen's chunk. */
export const Entrance = ({ children, order = 0, after = 0, isReady = true, style }: EntranceProps) => {
  const delay = css({ animationDelay: `${100 + after + order * 50}ms` });
  return <View style={[isReady ? [styles.entering, delay] : styles.hidden, style]}>{children}</View>;
};
