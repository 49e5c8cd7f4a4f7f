import { View } from 'react-native';
import type { ViewProps } from 'react-native';
import { constants } from '@/core/theme';
import { P } from '@/ui/Text';
import type { AlignedTextProps } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import type { TouchableProps } from '@/ui/Touchable';
import { faces } from '@/ui/fonts';
import { createStyles } from '@/ui/theme';

// What stands around and in the `Card` of pages that tell why something isn't open to the renter.
const useStyles = createStyles((theme) => ({
  card: { flex: 1, marginTop: -20 },
  wide: { marginHorizontal: -constants.safeArea },
  dark: { color: theme.darkBlue },
  medium: faces.medium,
  link: { marginTop: 10 },
}));

/** Around the card, which stands closer to the top than usual. */
export const CardWrapper = ({ style, ...props }: ViewProps) => <View {...props} style={[useStyles().card, style]} />;

type ContentProps = ViewProps & {
  mt?: number;
  mb?: number;
  /** Reaches the edges of the page. */
  asPage?: boolean;
};

export const ContentWrapper = ({ mt = 0, mb = 0, asPage, style, ...props }: ContentProps) => {
  const { wide } = useStyles();
  return <View {...props} style={[{ marginTop: mt, marginBottom: mb }, asPage && wide, style]} />;
};

export const DarkText = ({ style, ...props }: AlignedTextProps) => <P {...props} style={[useStyles().dark, style]} />;

export const BoldDarkText = ({ style, ...props }: AlignedTextProps) => (
  <DarkText {...props} style={[useStyles().medium, style]} />
);

/** Holds the text of a link. */
export const LinkWrapper = ({ style, ...props }: TouchableProps) => (
  <Touchable role="link" {...props} style={[useStyles().link, style]} />
);
