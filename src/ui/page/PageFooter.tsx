import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { createStyles } from '../theme';

const useStyles = createStyles((theme) => ({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: constants.safeArea,
    // The phone's system bar overlaps the bottom edge.
    paddingBottom: Math.max(10, constants.bottomInset),
    backgroundColor: theme.white,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
  },
}));

/** The fixed button bar at the bottom of a page or dialog. */
export const PageFooter = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[useStyles().footer, style]}>{children}</View>
);
