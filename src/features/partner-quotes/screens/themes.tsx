import type { ReactNode } from 'react';
import { anorakTheme, urbanJungleTheme } from '@/core/theme';
import { ThemeProvider } from '@/ui/theme';

type Props = { children?: ReactNode };

export const AnorakNavigator = ({ children }: Props) => <ThemeProvider theme={anorakTheme}>{children}</ThemeProvider>;

export const UrbanJungleNavigation = ({ children }: Props) => (
  <ThemeProvider theme={urbanJungleTheme}>{children}</ThemeProvider>
);
