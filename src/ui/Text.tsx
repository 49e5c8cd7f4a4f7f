import { Text } from 'react-native';
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import { isWeb } from '@/platform/os';
import { useBusyLock } from './dialogs/busyLock';
import { faces } from './fonts';
import { linkProps } from './linkProps';
import type { LinkOptions } from './linkProps';
import { textParts } from './textParts';
import { createStyles } from './theme';

/** Caps on the system's font scale, for text that is large already or has no room to wrap. Body text has none. */
export const MAX_FONT_SCALE = { display: 1.3, title: 1.5, label: 1.2 } as const;

const useStyles = createStyles((theme) => ({
  regular: faces.regular,
  displayRegular: faces.displayRegular,
  displayBold: faces.displayBold,
  displayBlack: faces.displayBlack,
  medium: faces.medium,
  bold: faces.bold,
  black: { color: theme.black },
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  auto: { textAlign: 'auto' },
  justify: { textAlign: 'justify' },
  p: { color: theme.textColor, fontSize: 16, lineHeight: 22, letterSpacing: 0.21, flexShrink: 1 },
  pSmall: { fontSize: 14, lineHeight: 20, letterSpacing: 0.19 },
  caption: { color: theme.textColor, fontSize: 12, lineHeight: 14 },
  primary: { color: theme.greyDark, fontSize: 18, lineHeight: 21, flexShrink: 1 },
  primaryDark: { color: theme.black, marginBottom: 5 },
  primaryTitle: { color: theme.primaryTitleColor, fontSize: 32, lineHeight: 34 },
  primaryTitleBig: { fontSize: 54, lineHeight: 56 },
  title: { color: theme.black, fontSize: 28, lineHeight: 36 },
  subtitle: { color: theme.black, fontSize: 22, lineHeight: 30 },
  newPrimary: { color: theme.black, fontSize: 21, lineHeight: 25 },
  link: {
    color: theme.primaryText,
    textDecorationLine: 'underline',
    textDecorationColor: theme.primaryText,
    ...(isWeb && { cursor: 'pointer' as const }),
  },
  linkLoading: { color: theme.primaryTransparent, textDecorationColor: theme.primaryTransparent },
  uppercase: { color: theme.greyLight, fontSize: 14, lineHeight: 14, letterSpacing: 0.2, textTransform: 'uppercase' },
  error: { color: theme.errorText, fontSize: 15, lineHeight: 17, letterSpacing: 0.2 },
  errorSmall: { fontSize: 13 },
  topBar: { color: theme.blackLight, letterSpacing: 0.44, textAlign: 'center' },
  display: { color: theme.primaryTitleColor, fontSize: 21, lineHeight: 25 },
}));

/** All text uses one of these components. The caller's `style` is applied last. */
export const StyledText = ({ style, children, ...props }: TextProps) => (
  <Text {...props} style={[useStyles().regular, style]}>
    {textParts(children)}
  </Text>
);

export const StyledBicycletteText = ({ style, children, ...props }: TextProps) => (
  <Text maxFontSizeMultiplier={MAX_FONT_SCALE.title} {...props} style={[useStyles().displayRegular, style]}>
    {textParts(children)}
  </Text>
);

export type AlignedTextProps = TextProps & {
  align?: 'left' | 'center' | 'right' | 'auto' | 'justify';
  bold?: boolean;
  black?: boolean;
};

type Ruled = AlignedTextProps & { rules: StyleProp<TextStyle> };

/** The base of the text styles below. Their rules come after `bold`, so that a style's own font wins. */
export const AlignedText = ({ align = 'left', bold, black, rules, style, children, ...props }: Ruled) => {
  const styles = useStyles();
  const look = [styles.regular, styles[align], bold && styles.bold, rules, black && styles.black, style];
  return (
    <Text {...props} style={look}>
      {textParts(children)}
    </Text>
  );
};

type Small = { small?: boolean };

export const P = ({ small, ...props }: AlignedTextProps & Small) => {
  const styles = useStyles();
  return <AlignedText {...props} rules={[styles.p, small && styles.pSmall]} />;
};

export const Caption = (props: AlignedTextProps) => <AlignedText {...props} rules={useStyles().caption} />;

type Dark = { dark?: boolean };

export const PrimaryText = ({ dark, ...props }: AlignedTextProps & Dark) => {
  const styles = useStyles();
  return <AlignedText {...props} rules={[styles.primary, styles.medium, dark && styles.primaryDark]} />;
};

export const PrimaryLightText = ({ dark, ...props }: AlignedTextProps & Dark) => {
  const styles = useStyles();
  return <AlignedText {...props} rules={[styles.primary, styles.regular, dark && styles.primaryDark]} />;
};

export const PrimaryTitle = ({ primary, ...props }: AlignedTextProps & { primary?: boolean }) => {
  const styles = useStyles();
  return (
    <AlignedText
      maxFontSizeMultiplier={MAX_FONT_SCALE.display}
      {...props}
      rules={[styles.primaryTitle, styles.bold, primary && styles.primaryTitleBig]}
    />
  );
};

export const Title = (props: AlignedTextProps) => (
  <AlignedText maxFontSizeMultiplier={MAX_FONT_SCALE.title} {...props} rules={useStyles().title} />
);

export const Subtitle = (props: AlignedTextProps) => (
  <AlignedText maxFontSizeMultiplier={MAX_FONT_SCALE.title} {...props} rules={useStyles().subtitle} />
);

export const NewPrimaryText = (props: AlignedTextProps) => {
  const styles = useStyles();
  return <AlignedText {...props} rules={[styles.newPrimary, styles.medium]} />;
};

export type LinkTextProps = Omit<AlignedTextProps, 'onPress'> & LinkOptions;

export const MediumLinkText = ({ href, state, onPress, ...props }: LinkTextProps) => {
  const styles = useStyles();
  const { isLocked } = useBusyLock();
  return (
    <AlignedText
      {...linkProps({ href, state, onPress, isInert: isLocked })}
      {...props}
      rules={[styles.newPrimary, styles.medium, styles.link]}
    />
  );
};

export const LinkText = ({
  small,
  isLoading,
  href,
  state,
  onPress,
  ...props
}: LinkTextProps & Small & { isLoading?: boolean }) => {
  const styles = useStyles();
  const { isLocked } = useBusyLock();
  const rules = [styles.p, small && styles.pSmall, styles.link, isLoading && styles.linkLoading];
  return <AlignedText {...linkProps({ href, state, onPress, isInert: isLocked })} {...props} rules={rules} />;
};

export const UppercaseTitle = (props: AlignedTextProps) => <AlignedText {...props} rules={useStyles().uppercase} />;

export const ErrorText = ({ small, style, ...props }: TextProps & Small) => {
  const styles = useStyles();
  return <StyledText {...props} style={[styles.error, small && styles.errorSmall, style]} />;
};

export const TopBarTitle = ({ fs = 15, style, ...props }: TextProps & { fs?: number }) => (
  <StyledText {...props} style={[useStyles().topBar, { fontSize: fs, lineHeight: Math.ceil(fs * 1.25) }, style]} />
);

export const BicycletteTitle = ({ style, ...props }: TextProps) => {
  const styles = useStyles();
  return <StyledBicycletteText {...props} style={[styles.display, styles.displayBlack, style]} />;
};

export const BicycletteRegular = ({ style, ...props }: TextProps) => (
  <StyledBicycletteText {...props} style={[useStyles().display, style]} />
);

export const BicycletteBold = ({ style, ...props }: TextProps) => {
  const styles = useStyles();
  return <StyledBicycletteText {...props} style={[styles.display, styles.displayBold, style]} />;
};

export { Divider as TextDivider } from './Divider';
