/*
 * Thin styled wrappers for laying out a card page. Each passes its props on and puts the caller's
 * style last, so the caller can override any default.
 */
import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import { constants } from '@/core/theme';
import { P } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { TouchableProps } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';

// Layout for the `Card` of "not eligible" pages.
const useStyles = createStyles((theme) => ({
  card: { flex: 1, marginTop: -20 },
  wide: { marginHorizontal: -constants.safeArea },
  dark: { color: theme.darkBlue },
  medium: faces.medium,
  link: { marginTop: 10 },
}));

/** Wraps the card, moving it closer to the top. */
export const CardWrapper = ({ style, ...props }: ViewProps) => <View {...props} style={[useStyles().card, style]} />;

type ContentProps = ViewProps & {
  mt?: number;
  mb?: number;
  /** Extends to the page's edges. */
  asPage?: boolean;
};

/**
 * With `asPage`, negative side margins of `constants.safeArea` cancel a parent's padding of that
 * size; under a parent without it, the content would stick out. A margin in `style` wins over `mt`
 * and `mb`.
 */
export const ContentWrapper = ({ mt = 0, mb = 0, asPage, style, ...props }: ContentProps) => {
  const { wide } = useStyles();
  return <View {...props} style={[{ marginTop: mt, marginBottom: mb }, asPage && wide, style]} />;
};

export const DarkText = ({ style, ...props }: AlignedTextProps) => <P {...props} style={[useStyles().dark, style]} />;

/**
 * The colour comes from `DarkText`; this adds just the medium face, before the caller's style.
 */
export const BoldDarkText = ({ style, ...props }: AlignedTextProps) => (
  <DarkText {...props} style={[useStyles().medium, style]} />
);

/** Wraps a link's text. */
export const LinkWrapper = ({ style, ...props }: TouchableProps) => (
  <Touchable role="link" {...props} style={[useStyles().link, style]} />
);
