/*
 * Draws an advert as a 240-wide pressable card that opens the partner's link, with a placeholder
 * in the same frame for loading. useEvents ties the render, first impression and tap to one
 * instance_id, and logs them only when a location is given. Large text changes the layout: the
 * illustration goes, the text may use the full width and the line limits are lifted.
 */
import { Pressable, View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import type { AdProduct } from '@/state/shared/marketplace/api';
import { linkProps } from '@/ui/linkProps';
import { Loader } from '@/ui/loading/Loader';
import { Caption, P } from '@/ui/Text';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { useImpression, useInstanceId } from '@/ui/offers/impressions';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';

const width = 240;

/**
 * Beside the illustration, the widths have to share 240: the text block takes up to 140 and the
 * picture asks for 96 (240 * 0.4), which leaves 2 inside the borders. The picture is positioned
 * absolutely, so nothing else keeps them apart.
 */
const useStyles = createStyles((theme) => ({
  card: {
    width,
    minHeight: 148,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.violetLight,
    backgroundColor: theme.primary,
    overflow: 'hidden',
  },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme.white },
  pressed: { opacity: 0.8 },
  flag: {
    alignSelf: 'flex-start',
    minHeight: 8,
    paddingHorizontal: 8,
    borderBottomRightRadius: 8,
  },
  filled: { paddingVertical: 3, backgroundColor: theme.success },
  tag: { color: theme.primaryHeader, fontSize: 10, lineHeight: 12, textTransform: 'uppercase' },
  textBlock: { gap: 4, paddingTop: 6, paddingHorizontal: 12, paddingBottom: 10 },
  besidePicture: { maxWidth: 140, paddingRight: 0 },
  flagBesidePicture: { maxWidth: width / 2 },
  header: { color: theme.white, fontSize: 15, lineHeight: 18 },
  text: { color: theme.white, fontSize: 12, lineHeight: 15 },
  illustration: { position: 'absolute', top: 10, right: 0 },
}));

/** An advert's loading placeholder. */
export const LoadingAdCard = () => {
  // Later styles win, so white replaces the theme's primary colour while the card's width and
  // minimum height of 148 stay.
  const styles = useStyles();
  return (
    <View style={[styles.card, styles.loading]}>
      <Loader />
    </View>
  );
};

type Place = {
  /** The location name for analytics. Without it nothing is logged. */
  location?: string;
};

/** Logs the advert's render, first impression and tap. */
const useEvents = ({ priority, product_id, promo_id, redirection_url }: AdProduct, { location }: Place) => {
  const instance_id = useInstanceId();
  // An absent or empty location stops here, before the analytics call.
  const log = (name: string, more?: object) => location && void Analytics.logEvent(name, { instance_id, ...more });
  const place = { location, slot: 'carousel', order: priority };
  const impression = useImpression({
    way: 'across',
    // This event carries the advert's details; the one with visible 1 adds just the instance_id,
    // which links it back.
    onRendered: () => log('adVend', { ...place, product_id, promo_id, target_url: redirection_url, visible: 0 }),
    onSeen: () => log('adVend', { visible: 1 }),
  });
  return { impression, logTap: () => log('adTap') };
};

/** A partner's advert, which opens its link. */
export const AdCard = ({ advert, ...place }: Place & { advert: AdProduct }) => {
  const { tag_title: tag, text_header: header, text_body: text, background_color, logo, illustration } = advert;
  const styles = useStyles();
  const { impression, logTap } = useEvents(advert, place);
  const { hasLargeText } = useWindowFit();
  // undefined means no limit, so enlarged text wraps instead of being cut after two lines.
  const lines = hasLargeText ? undefined : 2;

  // The label reads header, text, then tag, skipping empty ones. The flag is drawn even without a
  // tag: its minimum height of 8 keeps some space above the logo.
  return (
    <Pressable
      {...impression}
      {...linkProps({ href: advert.redirection_url, onPress: logTap })}
      aria-label={[header, text, tag].filter(Boolean).join('. ')}
      style={({ pressed }) => [
        styles.card,
        background_color ? { backgroundColor: background_color } : undefined,
        pressed && styles.pressed,
      ]}
    >
      {illustration?.id && !hasLargeText ? (
        <View style={styles.illustration}>
          <ContentPicture file={illustration} width={width * 0.4} height={120} />
        </View>
      ) : null}
      <View style={[styles.flag, !hasLargeText && styles.flagBesidePicture, tag ? styles.filled : undefined]}>
        {tag ? (
          <Caption numberOfLines={lines} style={styles.tag}>
            {tag}
          </Caption>
        ) : null}
      </View>
      <View style={[styles.textBlock, !hasLargeText && styles.besidePicture]}>
        <ContentPicture file={logo} width={52} height={30} isAtStart />
        {header ? (
          <P bold style={styles.header}>
            {header}
          </P>
        ) : null}
        {text ? (
          <P numberOfLines={lines} style={styles.text}>
            {text}
          </P>
        ) : null}
      </View>
    </Pressable>
  );
};
