/*
 * Provides the common home card, its badge, and the analytics hook that cards use with it.
 * HomeCard makes its whole surface one link and arranges the badge, texts and an optional picture
 * according to the window and text size. It logs nothing itself: a card calls useCardEvents, which
 * logs the impression from an effect, and passes the returned function as `onPress`.
 */
import { useEffect, useEffectEvent } from 'react';
import type { ReactNode } from 'react';
import { Image, Pressable, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { Heading } from '@/ui/Heading';
import { useAppSelector } from '@/core/store';
import { areStatusesConfirmed } from '@/state/shared/statuses/usePassportStatuses';
import { P, StyledText, UppercaseTitle } from '@/ui/Text';
import { faces } from '@/ui/fonts';
import { linkProps } from '@/ui/linkProps';
import { cardShadow, createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';

/** A card's analytics parameters. The events are `fullName` plus "Shown" or "Tap". */
export type HomeCardEventParams = { fullName: string; panelName: string; state: string };

/** Logs a card's impression, and returns a function that logs a tap. */
export const useCardEvents = (params: HomeCardEventParams) => {
  const { fullName } = params;
  // An effect event sees the latest `params` without being a dependency. Callers may build that
  // object during render, as LCCard does, and listing it below would then log an impression on
  // each render.
  const logShown = useEffectEvent(() => void Analytics.logEvent(`${fullName}Shown`, params));
  const isConfirmed = useAppSelector(areStatusesConfirmed);
  // Runs again when the name changes or when confirmation is lost and regained. A card drawn from
  // cached statuses waits, so a card that the fresh answer replaces isn't counted as seen.
  useEffect(() => {
    if (isConfirmed) logShown();
  }, [fullName, isConfirmed]);
  // Taps aren't held back by confirmation: a tap on a card drawn from the cache is logged at once.
  return () => void Analytics.logEvent(`${fullName}Tap`, params);
};

type HomeCardProps = {
  /** Styles it as the primary card. */
  isPrimary?: boolean;
  badge?: string;
  title?: string;
  text?: string;
  /** The call to action, after the text. */
  tap?: string;
  /**
   * Leave it undefined for a card without a picture; the texts then use the full width.
   */
  image?: ImageSourcePropType;
  href: string;
  /** Runs before `href` opens. */
  onPress?: () => void;
  /**
   * Placed below the text, inside the link, so a press on them opens `href` as well.
   */
  children?: ReactNode;
};

/**
 * The primary picture resets `top` to auto, because the base style's 16 would otherwise still
 * apply beside `bottom: 0`. Its negative `right` pushes it past the edge, where the card's
 * overflow cuts it. Each beside padding belongs to one picture size, so change them as a pair.
 */
const useStyles = createStyles((theme) => ({
  card: {
    minHeight: 156,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.skyBlueLighten,
    backgroundColor: theme.white,
    overflow: 'hidden',
  },
  primary: {
    borderColor: theme.violetLight,
    backgroundColor: theme.primaryVeryLight,
    boxShadow: cardShadow,
  },
  pressed: { opacity: 0.8 },
  badge: {
    alignSelf: 'flex-start',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderBottomRightRadius: 8,
    backgroundColor: theme.primaryVeryLight,
  },
  primaryBadge: { backgroundColor: theme.primaryText },
  badgeText: { color: theme.primaryText, fontSize: 12 },
  primaryBadgeText: { color: theme.white },
  texts: { gap: 8, padding: 20, paddingTop: 16 },
  title: { ...faces.bold, color: theme.black, fontSize: 18, lineHeight: 23 },
  text: { maxWidth: 295 },
  image: { position: 'absolute', top: 16, right: 16, width: 100, height: 103 },
  primaryImage: { top: 'auto', right: -14, bottom: 0, width: 150, height: 150, maxHeight: '100%' },
  narrowPrimaryImage: { width: 116, height: 116 },
  // The words keep a column beside the picture.
  besideImage: { paddingRight: 115 },
  besidePrimaryImage: { paddingRight: 132 },
  besideNarrowImage: { paddingRight: 104 },
}));

/** The badge in the top left corner of a home card. */
export const CardBadge = ({ text, isPrimary }: { text: string; isPrimary?: boolean }) => {
  const styles = useStyles();
  return (
    <View style={[styles.badge, isPrimary && styles.primaryBadge]}>
      <UppercaseTitle style={[styles.badgeText, isPrimary && styles.primaryBadgeText]}>{text}</UppercaseTitle>
    </View>
  );
};

/** A home card that is pressable as a whole. */
export const HomeCard = ({ isPrimary, badge, title, text, tap, image, href, onPress, children }: HomeCardProps) => {
  const styles = useStyles();
  const { isNarrow, hasLargeText } = useWindowFit();
  // Large text needs the full width, so the picture goes, and the padding that makes room for it
  // goes too.
  const hasImage = image !== undefined && !hasLargeText;
  // Used for primary cards only; other cards have one picture size and so one padding for all
  // windows.
  const besidePrimary = isNarrow ? styles.besideNarrowImage : styles.besidePrimaryImage;
  return (
    <Pressable
      {...linkProps({ href, onPress })}
      style={({ pressed }) => [styles.card, isPrimary && styles.primary, pressed && styles.pressed]}
    >
      {hasImage && (
        <Image
          source={image}
          resizeMode="contain"
          alt=""
          style={[styles.image, isPrimary && styles.primaryImage, isPrimary && isNarrow && styles.narrowPrimaryImage]}
        />
      )}
      {badge ? <CardBadge text={badge} isPrimary={isPrimary} /> : null}
      <View style={[styles.texts, hasImage && (isPrimary ? besidePrimary : styles.besideImage)]}>
        <Heading level={2} as={StyledText} style={styles.title}>
          {title}
        </Heading>
        <P small style={styles.text}>
          {text}
          {tap ? <P small black>{` ${tap}`}</P> : null}
        </P>
        {children}
      </View>
    </Pressable>
  );
};
