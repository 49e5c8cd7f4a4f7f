import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';

/** The header's heights below the status bar, expanded and collapsed, and the scroll distance between the two. */
export const HEADER_HEIGHT = 270;
export const HEADER_TARGET_HEIGHT = 76;
export const SCROLL_RANGE = 190;

/** Maps the scroll offset to one style property. The offset is negative while the page is pulled down. */
type Motion = { property: 'translateY' | 'scale' | 'opacity'; inputRange: number[]; outputRange: number[] };

const { statusbarHeight } = constants;
const inputRange = [-SCROLL_RANGE, 0, SCROLL_RANGE];

export const motions = {
  background: {
    property: 'translateY',
    inputRange,
    outputRange: [SCROLL_RANGE, 0, HEADER_TARGET_HEIGHT - HEADER_HEIGHT].map((shift) => statusbarHeight + shift),
  },
  identity: { property: 'translateY', inputRange, outputRange: [78, 0, -78] },
  disc: { property: 'scale', inputRange, outputRange: [1, 1, 0.35] },
  initials: { property: 'scale', inputRange, outputRange: [1, 1, 1.5] },
  name: { property: 'opacity', inputRange: [0, 100], outputRange: [1, 0] },
} satisfies Record<string, Motion>;

/** Linear between the motion's points, and clamped beyond them. */
export const valueAt = ({ inputRange: input, outputRange: output }: Motion, offset: number) => {
  const next = input.findIndex((point) => point > offset);
  if (next === 0) return output[0];
  if (next === -1) return output[output.length - 1];
  const share = (offset - input[next - 1]) / (input[next] - input[next - 1]);
  return output[next - 1] + share * (output[next] - output[next - 1]);
};

export const styleOf = <Value>({ property }: Motion, value: Value) =>
  (property === 'opacity' ? { opacity: value } : { transform: [{ [property]: value }] }) as ViewStyle;

export type CollapsingPageProps = { header: ReactNode; children?: ReactNode };
export type HeaderLayerProps = { motion: Motion; style?: StyleProp<ViewStyle>; children?: ReactNode };
