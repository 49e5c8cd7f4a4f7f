import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import type { FillProps } from './Fill';

const styles = StyleSheet.create({
  fill: {
    transitionProperty: 'opacity',
    animationKeyframes: [{ from: { opacity: 0 } }],
  } as ViewStyle,
});

export const Fill = ({ isFilled, duration = 200, style }: FillProps) => {
  const time = { transitionDuration: `${duration}ms`, animationDuration: `${duration}ms` } as ViewStyle;
  return <View style={[style, styles.fill, time, { opacity: isFilled ? 1 : 0 }]} />;
};
