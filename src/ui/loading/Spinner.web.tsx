import { StyleSheet, View } from 'react-native';
import { css } from '../css';
import { spinnerRing } from './spinnerRing';
import type { SpinnerProps } from './spinnerRing';

const styles = StyleSheet.create({
  turning: css({
    animationKeyframes: [{ to: { transform: 'rotate(360deg)' } }],
    animationDuration: '0.9s',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  }),
});

/** Uses a CSS animation, so that it keeps turning while a script blocks the page. */
export const Spinner = (props: SpinnerProps) => <View style={[spinnerRing(props), styles.turning, props.style]} />;
