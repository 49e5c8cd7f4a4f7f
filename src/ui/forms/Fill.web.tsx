/*
 * Leaves the fade to CSS: a transition covers later opacity changes, and the keyframe, which names
 * no end, runs on mount from 0 to the current opacity.
 */
import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';
import type { FillProps } from './Fill';

const styles = StyleSheet.create({
  fill: css({
    transitionProperty: 'opacity',
    animationKeyframes: [{ from: { opacity: 0 } }],
  }),
});

export const Fill = ({ isFilled, duration = 200, style }: FillProps) => {
  const time = css({ transitionDuration: `${duration}ms`, animationDuration: `${duration}ms` });
  return <View style={[style, styles.fill, time, { opacity: isFilled ? 1 : 0 }]} />;
};
