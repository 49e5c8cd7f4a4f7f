/*
 * Puts its children in an indented row inside `SlideDown`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { createStyles } from '@/ui/theme';
import { SlideDown } from './SlideDown';

/**
 * The bar is the row's own left border, so it is as tall as the content.
 */
const useStyles = createStyles((theme) => ({
  row: { paddingLeft: 20, borderLeftWidth: 4, borderLeftColor: theme.purple02, marginBottom: 32 },
}));

/** Indents follow-up questions behind a side bar. */
export const NestedWrapper = ({ children }: { children: ReactNode }) => (
  <SlideDown>
    <View style={useStyles().row}>{children}</View>
  </SlideDown>
);
