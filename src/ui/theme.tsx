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
  /** A theme, or how to make one of the theme around. Make it outside the component: styles are kept for each theme. */
  theme: Theme | ((around: Theme) => Theme);
  children: ReactNode;
};

export const ThemeProvider = ({ theme, children }: Props) => {
  const around = useTheme();
  return <ThemeContext value={typeof theme === 'function' ? theme(around) : theme}>{children}</ThemeContext>;
};

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/** A hook that answers with one style sheet for each theme, made once: the browser gets classes, and nothing is built while drawing. */
export const createStyles = <Sheet extends Styles>(make: (theme: Theme) => Sheet & Styles) => {
  const sheets = new WeakMap<Theme, Sheet>();
  return (): Sheet => {
    const theme = useTheme();
    const sheet = sheets.get(theme) ?? StyleSheet.create(make(theme));
    sheets.set(theme, sheet);
    return sheet;
  };
};
