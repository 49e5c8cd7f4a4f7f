import type { ReactNode } from 'react';
import { View } from 'react-native';
import { constants } from '@/core/theme';
import { isSmallScreen } from '@/platform/os';
import { createStyles } from '../theme';

type Props = { children?: ReactNode; withoutBottomPadding?: boolean };

const useStyles = createStyles(() => ({
  footer: {
    flexShrink: 0,
    marginTop: 'auto',
    paddingTop: isSmallScreen ? 0 : 25,
    // The phone's bottom inset is padding enough.
    paddingBottom: Math.max(25, constants.bottomInset),
  },
  close: { paddingBottom: constants.bottomInset },
}));

/** The buttons at the end of the scroll area; on a short page they sit at the bottom. */
export const FormFooter = ({ children, withoutBottomPadding }: Props) => {
  const styles = useStyles();
  return <View style={[styles.footer, withoutBottomPadding && styles.close]}>{children}</View>;
};
