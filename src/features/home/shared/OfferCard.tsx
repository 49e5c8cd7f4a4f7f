/*
 * Draws one offer as a pressable row and reports its life to analytics: rendered, scrolled into
 * view, tapped. The events share one instance_id, and only the first carries the offer's details,
 * so the later ones can be matched to the offer by that id alone. The handlers from useImpression
 * are spread onto the same Pressable that takes the tap. Opening the offer is left to the caller's
 * onPress.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { Analytics } from '@/core/services/analytics';
import { P, PrimaryText } from '@/ui/Text';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { useImpression, useInstanceId } from '@/ui/offers/impressions';
import { cardFrame, createStyles, useTheme } from '@/ui/theme';

type Props = {
  title: string;
  /**
   * An empty text is left out of both the card and its spoken label, so the label doesn't end in a
   * stray separator.
   */
  text?: string;
  /** 45 by 45 points. */
  picture: ReactNode;
  /** Its place in the list, counted from 1. */
  order: number;
  productId?: string;
  promoId?: string;
  /**
   * Only logged, like the two ids above; pressing the card doesn't open it.
   */
  targetUrl?: string;
  /** False leaves out the event for scrolling into view. */
  logsSeen?: boolean;
  onPress: () => unknown;
};

/**
 * The card's own white comes after the spread frame and so wins over a background set there. In
 * the same way the pressed style follows the card style in the array and overrides the white.
 */
const useStyles = createStyles((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 100,
    padding: 12,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  pressed: { backgroundColor: theme.primaryVeryLight },
  textBlock: { flex: 1, gap: 4 },
  title: { color: theme.black, fontSize: 16 },
}));

/** An offer in a dialog's list. */
export const OfferCard = (props: Props) => {
  const { title, text, picture, order, productId, promoId, targetUrl, logsSeen = true, onPress } = props;
  const styles = useStyles();
  const theme = useTheme();
  const instance_id = useInstanceId();
  // The result is dropped on purpose: logging runs beside the interface and never delays a press.
  const log = (name: string, more?: object) => void Analytics.logEvent(name, { instance_id, ...more });
  const place = { location: 'post_lc', slot: 'multipanel', order };
  // The first event has visible 0 and the full details, the second visible 1 and nothing else but
  // the instance id. With logsSeen false no second handler is passed at all.
  const impression = useImpression({
    onRendered: () =>
      log('adVend', { ...place, product_id: productId, promo_id: promoId, target_url: targetUrl, visible: 0 }),
    onSeen: logsSeen ? () => log('adVend', { visible: 1 }) : undefined,
  });

  const press = () => {
    // Logged before the callback, so the tap is recorded even when onPress leaves the screen or
    // throws.
    log('adTap');
    onPress();
  };
  return (
    <Pressable
      {...impression}
      role="link"
      aria-label={[title, text].filter(Boolean).join('. ')}
      onPress={press}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      {picture}
      <View style={styles.textBlock}>
        <PrimaryText style={styles.title}>{title}</PrimaryText>
        {text ? <P small>{text}</P> : null}
      </View>
      <ArrowIcon color={theme.primary} />
    </Pressable>
  );
};
