import type { ReactNode } from 'react';
import { View } from 'react-native';
import { blueTheme } from '@/core/theme';
import { ThemeProvider, cardShadow, createStyles } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  card: {
    gap: 16,
    padding: 20,
    borderRadius: 16,
    backgroundColor: theme.darkBlueTile,
    boxShadow: cardShadow,
  },
}));

/** The one card that matters most on a page. Text inside it is light. */
export const DarkCard = ({ children }: { children: ReactNode }) => (
  <View style={useStyles().card}>
    <ThemeProvider theme={blueTheme}>{children}</ThemeProvider>
  </View>
);
