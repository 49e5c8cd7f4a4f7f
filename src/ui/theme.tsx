import { use } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { createSharedContext } from '@/core/context';
import { defaultTheme } from '@/core/theme';
import type { Theme } from '@/core/theme';

const ThemeContext = createSharedContext<Theme>(defaultTheme);

export const useTheme = () => use(ThemeContext);

type Props = {
  /**
   * A theme, or a function that derives one from the parent. Define it outside the component: styles are cached per
   * theme.
   */
  theme: Theme | ((around: Theme) => Theme);
  children: ReactNode;
};

export const ThemeProvider = ({ theme, children }: Props) => {
  const around = useTheme();
  return <ThemeContext value={typeof theme === 'function' ? theme(around) : theme}>{children}</ThemeContext>;
};

/** The border of a card, to spread into its style. `CardContainer` is the whole card. */
export const cardFrame = (theme: Theme) => ({ borderWidth: 1, borderRadius: 8, borderColor: theme.border06 });

/** For what floats, or the one card of a page that matters most. */
export const cardShadow = '0 4px 12px rgba(26, 16, 84, 0.12)';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * Creates a hook that returns one cached style sheet per theme, so that the web gets CSS classes and renders allocate
 * nothing.
 */
export const createStyles = <Sheet extends Styles>(make: (theme: Theme) => Sheet & Styles) => {
  const sheets = new WeakMap<Theme, Sheet>();
  return (): Sheet => {
    const theme = useTheme();
    const sheet = sheets.get(theme) ?? StyleSheet.create(make(theme));
    sheets.set(theme, sheet);
    return sheet;
  };
};
