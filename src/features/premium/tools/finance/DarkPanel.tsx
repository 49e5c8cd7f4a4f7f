/*
 * Gives the finance dial its dark backdrop and puts what is inside it under the blue theme.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { blueTheme, constants } from '@/core/theme';
import { useBottomBleed } from '@/ui/page/bottomInset';
import { createStyles, ThemeProvider } from '@/ui/theme';

/**
 * The last stop lies below the panel's edge, so its colour is never fully reached: at the bottom
 * the blend is (100 - 45) / (130 - 45), about 65% of the way.
 */
const useStyles = createStyles((theme) => ({
  panel: {
    alignItems: 'center',
    gap: 20,
    paddingTop: 16,
    paddingBottom: 48,
    paddingHorizontal: constants.safeArea,
    backgroundColor: theme.darkBlue,
    backgroundImage: `linear-gradient(${theme.darkBlue}, ${theme.darkBlue} 45%, ${theme.darkBlue02} 130%)`,
  },
  full: { flexGrow: 1, justifyContent: 'center' },
}));

/** The gradient behind the finance dial. */
export const DarkPanel = ({ isFull, children }: { isFull?: boolean; children: ReactNode }) => {
  const styles = useStyles();
  // Used only when `isFull`, but called each time, as hooks must be.
  const bleed = useBottomBleed(80);
  return (
    <View style={[styles.panel, isFull && [styles.full, bleed]]}>
      <ThemeProvider theme={blueTheme}>{children}</ThemeProvider>
    </View>
  );
};
