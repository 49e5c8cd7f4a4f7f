/*
 * Builds the common layout of a partner's offer from props alone: picture, titles, a band with
 * price and logo, description, terms and a footer button. `PartnerPage` hands its whole props to
 * `PriceBand`, which picks out the price, the partner and the promotion. The picture, logo and
 * list components are separate, so that callers can compose them and pass them into the slots.
 * Optional parts leave no empty box behind when their text is missing.
 */
import type { ReactNode } from 'react';
import { Image, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { CTA } from '@/core/texts/CTA';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import { Button } from '@/ui/Button';
import type { ButtonProps } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Caption, P, PrimaryText, Subtitle } from '@/ui/Text';
import { TouchableIcon } from '@/ui/TouchableIcon';
import { IconList } from '@/ui/lists/IconList';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { createStyles, useTheme } from '@/ui/theme';
import { useTextColumn } from '@/ui/useTextColumn';
import { useWindowFit } from '@/ui/useWindowFit';

/**
 * What a caller has to supply: `picture`, `onBack`, `price`, `partner` and `button`. The inner
 * fields of `price` are optional, so the object may be empty but not left out.
 */
type Props = {
  /** The header picture, usually a `PartnerPicture`. */
  picture: ReactNode;
  onBack: () => unknown;
  title?: string;
  subtitle?: string;
  /**
   * `hasAsterisk` puts a star straight after the value, so '£5 a month' reads '£5 a month*'.
   * `note` is a smaller line below it.
   */
  price: { label?: string; value?: string; hasAsterisk?: boolean; note?: string };
  /**
   * `isFirst` moves the logo to the left and the price to the right; otherwise the price is on the
   * left.
   */
  partner: { label?: string; logo: ReactNode; isFirst?: boolean };
  /** Rendered under the price and the logo. */
  promotion?: ReactNode;
  /** The heading of the description. */
  lead?: string;
  body?: string;
  /** Rendered after the description, usually a `PartnerList`. */
  children?: ReactNode;
  /**
   * Without `text` the whole block is left out, even if there is a `title`.
   */
  terms?: { title?: string; text?: string };
  /** The review badge above the button. */
  badge?: ReactNode;
  /**
   * Limited to four props, so a caller can't restyle the footer button.
   */
  button: Pick<ButtonProps, 'text' | 'onPress' | 'disabled' | 'testID'>;
};

/**
 * Several of these are combined in arrays, where the later style wins. `titles` and `terms` lower
 * the gap of `block` from 12 to 4, and `terms` removes the bottom border that `band` sets, so they
 * have to stay last in their arrays.
 */
const useStyles = createStyles((theme) => ({
  screen: { flex: 1, paddingTop: constants.statusbarHeight, backgroundColor: theme.white },
  back: { position: 'absolute', top: 0, left: 0 },
  block: { gap: 12, padding: constants.safeArea },
  titles: { gap: 4 },
  band: { borderTopWidth: 1, borderBottomWidth: 1, borderColor: theme.divider, backgroundColor: theme.cream },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12 },
  reversed: { flexDirection: 'row-reverse' },
  column: { gap: 4 },
  atEnd: { alignItems: 'flex-end' },
  value: { flexGrow: 1, justifyContent: 'center' },
  label: { letterSpacing: 0.5 },
  upperCase: { textTransform: 'uppercase' },
  list: { gap: 12, paddingTop: 8 },
  terms: { flexGrow: 1, gap: 4, borderBottomWidth: 0 },
  footer: { flexDirection: 'column', gap: 4 },
}));

/**
 * The window width from which the header has its fixed height: the widest page less the padding on
 * both sides.
 */
const WIDE_FROM = constants.maxScreenWidth - 2 * constants.safeArea;

/** The header picture's size, and whether the browser has room for the wide version. */
export const useHeaderPicture = () => {
  // Below `WIDE_FROM` the height follows the width, so a window of 418 gives 418 / 2.09 = 200.
  // From `WIDE_FROM` on it is 176 whatever the width. `isWebImage` switches at the same boundary
  // but is false on native, where a wide window gets the height of 176 without the wide version.
  const { width } = useWindowDimensions();
  return {
    width: Math.min(width, constants.maxScreenWidth),
    imageHeight: width < WIDE_FROM ? width / 2.09 : 176,
    isWebImage: isWeb && width >= WIDE_FROM,
  };
};

/** A bundled header picture. Narrow windows crop its sides. */
export const PartnerPicture = ({ source, height }: { source: ImageSourcePropType; height?: number }) => {
  // A `height` from the caller replaces the computed one. The empty `alt` marks the picture as
  // decoration, so nothing that matters should be said in the image alone.
  const { imageHeight } = useHeaderPicture();
  return <Image source={source} alt="" resizeMode="cover" style={{ width: '100%', height: height ?? imageHeight }} />;
};

/**
 * `width` and `height` are the box to fit into; a logo of another shape is scaled to fit inside
 * it, not cropped or stretched.
 */
type LogoProps = { source: ImageSourcePropType; name: string; width: number; height: number };

export const PartnerLogo = ({ source, name, width, height }: LogoProps) => (
  <Image source={source} alt={name} aria-label={name} resizeMode="contain" style={{ width, height }} />
);

/**
 * The keys are the values that `marker` accepts, so a new entry here is at once a new choice for
 * `PartnerList`. `as const` keeps the icon names and types as literals instead of plain strings.
 */
const markers = {
  ticks: { name: 'complete', color: 'primaryText', size: 14, mt: 4, mr: 12 },
  dots: { type: 'dots', mt: 9, mr: 12 },
} as const;

type ListProps = {
  title?: string;
  /**
   * Null, undefined and an empty array all leave the list out, while the title and the children
   * still show.
   */
  items?: readonly ReactNode[] | null;
  marker?: keyof typeof markers;
  children?: ReactNode;
};

/** What an offer includes. `children` follow the items. */
export const PartnerList = ({ title, items, marker = 'ticks', children }: ListProps) => {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      {title ? (
        <Heading level={2} as={PrimaryText} black>
          {title}
        </Heading>
      ) : null}
      {items?.length ? <IconList listItems={items} icon={markers[marker]} smallText={false} /> : null}
      {children}
    </View>
  );
};

const PriceBand = ({ price, partner, promotion }: Pick<Props, 'price' | 'partner' | 'promotion'>) => {
  const styles = useStyles();
  const column = useTextColumn();
  // With large text the logo column keeps its contents at its start instead of pushing them to the
  // right edge.
  const { hasLargeText } = useWindowFit();
  // The price column comes first in the markup in both layouts. With `isFirst` the row is
  // reversed, so the price lands on the right and its text has to be aligned right too; the logo's
  // caption takes the other side.
  const [priceSide, logoSide] = partner.isFirst ? (['right', 'left'] as const) : (['left', 'right'] as const);
  return (
    <View style={[styles.block, styles.band]}>
      <View style={[styles.row, partner.isFirst && styles.reversed]}>
        <View style={[styles.column, column(120)]}>
          <Caption align={priceSide} style={[styles.label, styles.upperCase]}>
            {price.label}
          </Caption>
          <View style={styles.value}>
            <Subtitle bold align={priceSide}>
              {price.value}
              {price.hasAsterisk && '*'}
            </Subtitle>
            {price.note ? (
              <P small align={priceSide}>
                {price.note}
              </P>
            ) : null}
          </View>
        </View>
        <View style={[styles.titles, !partner.isFirst && !hasLargeText && styles.atEnd]}>
          <Caption align={logoSide} style={styles.label}>
            {partner.label}
          </Caption>
          <View style={styles.value}>{partner.logo}</View>
        </View>
      </View>
      {promotion}
    </View>
  );
};

/** The page that presents a partner's offer, with one fixed button. */
export const PartnerPage = (props: Props) => {
  // The back button is rendered after the picture and positioned absolutely, which draws it on top
  // of the picture. It lies inside `Page` and so scrolls away with the content, whereas the footer
  // is a sibling of `Page` and stays.
  const { picture, onBack, title, subtitle, lead, body, children, terms, badge, button } = props;
  const styles = useStyles();
  const theme = useTheme();
  return (
    <View style={styles.screen}>
      <Page scrollable whiteBackground withPH={false}>
        {picture}
        <TouchableIcon
          label={CTA.goBack}
          icon="keyboard_arrow_left"
          iconSize={20}
          iconColor={theme.black}
          background={theme.white}
          ph={20}
          pv={20}
          onPress={onBack}
          style={styles.back}
        />
        <View style={[styles.block, styles.titles]}>
          {title ? (
            <Heading level={1} bold>
              {title}
            </Heading>
          ) : null}
          {subtitle ? <P>{subtitle}</P> : null}
        </View>
        <PriceBand {...props} />
        <View style={styles.block}>
          {lead ? (
            <Heading level={2} as={PrimaryText} black>
              {lead}
            </Heading>
          ) : null}
          {body ? <P>{body}</P> : null}
          {children}
        </View>
        {terms?.text ? (
          <View style={[styles.block, styles.band, styles.terms]}>
            {terms.title ? (
              <P small bold>
                {terms.title}
              </P>
            ) : null}
            <Caption>{terms.text}</Caption>
          </View>
        ) : null}
      </Page>
      <PageFooter style={styles.footer}>
        {badge}
        <Button {...button} />
      </PageFooter>
    </View>
  );
};
