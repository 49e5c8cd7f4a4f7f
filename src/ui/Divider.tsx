import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { createStyles } from './theme';

type Props = {
  /** Margins above, below and at both sides. */
  mt?: number;
  mb?: number;
  mh?: number;
  style?: StyleProp<ViewStyle>;
};

const useStyles = createStyles((theme) => ({
  // Without the stretch it has no width in a parent that centres its children.
  line: { alignSelf: 'stretch', height: 1, backgroundColor: theme.divider },
}));

/** A 1-point line across the full width of its parent. */
export const Divider = ({ mt = 0, mb = 0, mh = 0, style }: Props) => (
  <View style={[useStyles().line, { marginTop: mt, marginBottom: mb, marginHorizontal: mh }, style]} />
);
