import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

const styles = StyleSheet.create({ hidden: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' } });

type Props = ViewProps & {
  /** Only for screen readers. */
  isHidden?: boolean;
};

/**
 * Screen readers announce what changes in it. Without `collapsable`, phones would drop a view that only lays out its
 * children, and nothing would be announced.
 */
export const LiveRegion = ({ isHidden, style, ...props }: Props) => (
  <View aria-live="polite" collapsable={false} {...props} style={[isHidden && styles.hidden, style]} />
);
