import type { ReactNode } from 'react';
import { Image, ScrollView, View } from 'react-native';
import type { DimensionValue, ImageProps, StyleProp, ViewStyle } from 'react-native';
import experian from '@/assets/pictures/experian/small/small-dark.png';
import { constants } from '@/core/theme';
import { PageFooter } from '@/ui/page/PageFooter';
import { Touchable } from '@/ui/Touchable';
import { createStyles } from '@/ui/theme';

/** Layout components for education slides. */

type BoxProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

const top = constants.statusbarHeight;

const useStyles = createStyles((theme) => ({
  container: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.primaryDark,
  },
  slide: { flex: 1, width: '100%', backgroundColor: theme.white },
  light: { backgroundColor: theme.blueLight },
  text: { zIndex: 1, gap: 12, paddingTop: top + 40, paddingHorizontal: constants.safeArea, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center' },
  scrolled: { width: '100%', marginTop: top + 60, paddingBottom: 20 },
  rest: { flexGrow: 1, flexShrink: 1, flexBasis: 0, width: '100%', minHeight: 0 },
  corner: { position: 'absolute', right: 0, bottom: 0 },
  experian: { position: 'absolute', width: 154, height: 25 },
  toRight: { marginLeft: 'auto' },
  toLeft: { marginRight: 'auto' },
  band: { width: '100%', height: 300, marginVertical: 20 },
  withoutMargin: { marginVertical: 0 },
  low: { width: '100%', height: 150, justifyContent: 'flex-end' },
  table: { borderWidth: 1, borderColor: theme.divider },
  indented: { marginLeft: 15 },
  aboveSpace: { marginBottom: 20 },
  button: { alignSelf: 'flex-end', minWidth: 200, minHeight: 50 },
  atEnd: { alignItems: 'flex-end' },
}));

/** Centres its content on a dark background. */
export const Container = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().container, style]} />;

type SlideProps = BoxProps & { backgroundType?: string };

/** One slide, light blue or white. */
export const SlideWrapper = ({ backgroundType, style, ...props }: SlideProps) => {
  const styles = useStyles();
  return <View {...props} style={[styles.slide, backgroundType === 'light' && styles.light, style]} />;
};

/** The texts at the top of a slide, above its picture. */
export const TextContent = ({ maxWidth = '100%', style, ...props }: BoxProps & { maxWidth?: DimensionValue }) => (
  <View {...props} style={[useStyles().text, { maxWidth }, style]} />
);

/** A row for a subtitle and its note. */
export const SubTitleNotationWrapper = ({ mt, style, ...props }: BoxProps & { mt?: number }) => (
  <View {...props} style={[useStyles().row, { marginTop: mt }, style]} />
);

/** A row for an icon and its note. */
export const BlueTextWrapper = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().row, style]} />;

type LinkProps = BoxProps & { label: string; onPress: () => unknown; mt?: number; mb?: number };

/** A link row. */
export const LinkWrapper = ({ mt, mb, style, ...props }: LinkProps) => (
  <Touchable role="link" {...props} style={[useStyles().row, { marginTop: mt, marginBottom: mb }, style]} />
);

/** The content of a slide that scrolls. */
export const SecondSlideWrapper = ({ style, ...props }: BoxProps) => (
  <View {...props} style={[useStyles().scrolled, style]} />
);

/** The space below the texts, for a picture. */
export const BackgroundView = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().rest, style]} />;

/** A picture that fills the space below the texts. */
export const Background = ({ style, ...props }: ImageProps) => (
  <Image resizeMode="cover" {...props} style={[useStyles().rest, style]} />
);

type SizedProps = ImageProps & { width: number; height: number };

/** A picture in the lower right corner of a slide. */
export const BackgroundAbsolute = ({ width, height, style, ...props }: SizedProps) => (
  <Image {...props} style={[useStyles().corner, { width, height }, style]} />
);

/** The data provider's logo; `withMT` keeps it clear of the status bar. */
export const ExperianLogo = ({ withMT, ml }: { withMT?: boolean; ml?: number }) => (
  <Image
    accessible
    aria-label="Experian"
    source={experian}
    style={[useStyles().experian, { marginTop: withMT ? top + 20 : 0, marginLeft: ml }]}
  />
);

/** A logo at the right end of its row. */
export const ExperianLogoRight = ({ style, ...props }: ImageProps) => (
  <Image resizeMode="contain" {...props} style={[useStyles().toRight, style]} />
);

/** A logo at the left end of its row. */
export const PlaidLogoLeft = ({ style, ...props }: ImageProps) => (
  <Image resizeMode="contain" {...props} style={[useStyles().toLeft, style]} />
);

/** A full-width picture. */
export const SubheaderBackground = ({ noMargin, style, ...props }: ImageProps & { noMargin?: boolean }) => {
  const styles = useStyles();
  return <Image resizeMode="cover" {...props} style={[styles.band, noMargin && styles.withoutMargin, style]} />;
};

export const ListContainer = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().low, style]} />;

export const ListView = ({ children, style }: BoxProps) => (
  <ScrollView style={[useStyles().rest, style]}>{children}</ScrollView>
);

/** The frame of a table. */
export const ListViewContainer = ({ width, style, ...props }: BoxProps & { width: DimensionValue }) => (
  <View {...props} style={[useStyles().table, { width }, style]} />
);

/** The headings of a table with two columns. */
export const ListHeadingView = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().row, style]} />;

export const MarginWrapper = ({ style, ...props }: BoxProps) => (
  <View {...props} style={[useStyles().indented, style]} />
);

export const ButtonContainer = ({ style, ...props }: BoxProps) => (
  <View {...props} style={[useStyles().aboveSpace, style]} />
);

export const ButtonView = ({ style, ...props }: BoxProps) => <View {...props} style={[useStyles().button, style]} />;

/** The footer of a page of slides. */
export const ButtonBar = ({ style, ...props }: BoxProps) => (
  <PageFooter {...props} style={[useStyles().atEnd, style]} />
);
