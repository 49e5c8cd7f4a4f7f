import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { blueTheme, colors, constants } from '@/core/theme';
import { ThemeProvider, cardFrame, createStyles } from '../theme';

type Props = { children?: ReactNode; style?: StyleProp<ViewStyle> };

// The bands look the same in every theme.
const bands = StyleSheet.create({
  band: { marginHorizontal: -constants.safeArea },
  inset: { paddingHorizontal: constants.safeArea },
  white: {
    backgroundColor: colors.white,
    borderTopWidth: 1,
    borderTopColor: colors.divider,
    boxShadow: `0 5px 10px ${colors.shadowColor01}`,
  },
  blue: { backgroundColor: colors.primaryDark },
});

const useStyles = createStyles((theme) => ({
  content: { paddingVertical: 29, borderBottomWidth: 1, borderBottomColor: 'transparent' },
  lowContent: { paddingVertical: 20 },
  line: { borderBottomColor: theme.divider },
  fixed: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: constants.maxScreenWidth,
    maxHeight: constants.maxScreenHeight,
  },
  card: {
    marginBottom: 10,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  cardWithSources: { paddingBottom: 4 },
}));

type BandProps = Props & {
  /** Adds the standard side padding. */
  hasPaddings?: boolean;
};

/** A full-width white band. */
export const WhiteContainer = ({ hasPaddings, style, children }: BandProps) => (
  <View style={[bands.band, bands.white, hasPaddings && bands.inset, style]}>{children}</View>
);

/** A full-width dark blue band with light content. */
export const BlueContainer = ({ hasPaddings, style, children }: BandProps) => (
  <ThemeProvider theme={blueTheme}>
    <View style={[bands.band, bands.blue, hasPaddings && bands.inset, style]}>{children}</View>
  </ThemeProvider>
);

type ContentProps = Props & { hasBorderBottom?: boolean; smallPadding?: boolean };

/** A block with vertical padding. Its border doesn't change its height. */
export const ContentContainer = ({ hasBorderBottom, smallPadding, style, children }: ContentProps) => {
  const styles = useStyles();
  return (
    <View style={[styles.content, smallPadding && styles.lowContent, hasBorderBottom && styles.line, style]}>
      {children}
    </View>
  );
};

/** Fills the free height, up to the app's maximum height. */
export const FixedContainer = ({ style, children }: Props) => (
  <View style={[useStyles().fixed, style]}>{children}</View>
);

/** The frame of a card. */
export const CardContainer = ({ hasSources, style, children }: Props & { hasSources?: boolean }) => {
  const styles = useStyles();
  return <View style={[styles.card, hasSources && styles.cardWithSources, style]}>{children}</View>;
};
