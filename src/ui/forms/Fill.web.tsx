import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import type { FillProps } from './Fill';

const styles = StyleSheet.create({
  fill: {
    transitionProperty: 'opacity',
    transitionDuration: '200ms',
    animationKeyframes: [{ from: { opacity: 0 } }],
    animationDuration: '200ms',
  } as ViewStyle,
});

export const Fill = ({ isFilled, style }: FillProps) => (
  <View style={[style, styles.fill, { opacity: isFilled ? 1 : 0 }]} />
);
