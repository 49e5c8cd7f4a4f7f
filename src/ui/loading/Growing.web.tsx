/*
 * The web variant leaves the growth to a CSS animation, so pausing needs no bookkeeping of the
 * time left: the browser holds the position. The keyframes give only the start, and the fill ends
 * at its own unscaled width.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { css, timeOf } from '@/ui/css';
import type { GrowingProps } from './Growing';

const styles = StyleSheet.create({
  growing: css({
    transformOrigin: 'left',
    animationKeyframes: [{ from: { transform: 'scaleX(0)' } }],
    animationFillMode: 'backwards',
    animationTimingFunction: 'ease-in-out',
  }),
  elastic: css({ animationTimingFunction: 'cubic-bezier(0.3, 1.35, 0.6, 1)' }),
  paused: css({ animationPlayState: 'paused' }),
});

export const Growing = ({ duration, delay = 0, isElastic, isPaused, style }: GrowingProps) => {
  // A later change of duration must not move a running fill.
  const [timing] = useState(() => {
    const time = (milliseconds: number) => `${isElastic ? timeOf(milliseconds) : milliseconds}ms`;
    return css({ animationDuration: time(duration), animationDelay: time(delay) });
  });
  // `elastic` must follow `growing` to replace its timing function.
  return <View style={[style, styles.growing, isElastic && styles.elastic, isPaused && styles.paused, timing]} />;
};
