import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { constants } from '@/core/theme';
import { createStyles } from '../theme';
import { BottomBar } from './BottomBar';

const useStyles = createStyles((theme) => ({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 10,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.white,
    borderTopWidth: 1,
    borderTopColor: theme.divider,
  },
}));

/** The fixed button bar at the bottom of a page or dialog. */
export const PageFooter = ({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <BottomBar padding={10} style={[useStyles().footer, style]}>
    {children}
  </BottomBar>
);
