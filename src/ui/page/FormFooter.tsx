import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isSmallScreen } from '@/platform/os';
import { createStyles } from '../theme';

const useStyles = createStyles(() => ({
  footer: {
    flexShrink: 0,
    marginTop: 'auto',
    paddingTop: isSmallScreen ? 12 : 25,
    paddingBottom: 25,
  },
}));

/** The buttons at the end of the scroll area; on a short page they sit at the bottom. */
export const FormFooter = ({ children }: { children?: ReactNode }) => (
  <View style={useStyles().footer}>{children}</View>
);
