import { View } from 'react-native';
import type { ViewProps } from 'react-native';

/**
 * Screen readers announce what changes in it. Without `collapsable`, phones would drop a view that only lays out its
 * children, and nothing would be announced.
 */
export const LiveRegion = (props: ViewProps) => <View aria-live="polite" collapsable={false} {...props} />;
