import { StyleSheet, View } from 'react-native';
import { css } from '@/ui/css';
import type { WaitingDotProps } from './WaitingDot';

const fadeIn = (percent: number) =>
  css({
    animationKeyframes: [{ '0%': { opacity: 0 }, [`${percent}%`]: { opacity: 1 } }],
    animationDuration: '1.6s',
    animationIterationCount: 'infinite',
  });

// Keyframes work only in a style sheet, so there is one rule for each quarter.
const fades = StyleSheet.create({ 1: fadeIn(25), 2: fadeIn(50), 3: fadeIn(75), 4: fadeIn(100) });

export const WaitingDot = ({ share, color }: WaitingDotProps) => (
  <View
    style={[{ width: 10, height: 10, borderRadius: 5, backgroundColor: color }, fades[Math.ceil(share * 4) as 1]]}
  />
);
