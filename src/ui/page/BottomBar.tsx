import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import { useBarInset } from './bottomInset';

type Props = ViewProps & {
  /** The bottom padding, for which the phone's navigation bar counts too. */
  padding?: number;
};

/** A bar that is fixed at the bottom of a screen, clear of the phone's navigation bar. */
export const BottomBar = ({ padding = 0, style, ...props }: Props) => (
  <View {...props} style={[style, { paddingBottom: Math.max(padding, useBarInset()) }]} />
);
