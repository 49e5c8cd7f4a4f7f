import { View, useWindowDimensions } from 'react-native';
import { formatTestId } from '@/core/formatters';
import { path } from '@/core/navigation/match';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch } from '@/core/store';
import type { MarketplaceOffer } from '@/state/marketing';
import { TYPE_OF_CARDS, formatCategoryName, saveOfferDetail } from '@/state/shared/marketplace/offers';
import { P, PrimaryText, TextDivider } from '@/ui/Text';
import { Touchable } from '@/ui/Touchable';
import { ArrowIcon } from '@/ui/forms/rows/ItemWrapper';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { useImpression, useInstanceId } from '@/ui/offers/impressions';
import { cardFrame, createStyles } from '@/ui/theme';

type Props = {
  card: MarketplaceOffer;
  /** Opens an in-app path. */
  goTo?: (path: string) => unknown;
  /** The location name for analytics. */
  location: string;
};

const useStyles = createStyles((theme) => ({
  card: {
    gap: 12,
    padding: 16,
    ...cardFrame(theme),
    backgroundColor: theme.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  textBlock: { flex: 1, gap: 4 },
  badge: { paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4, backgroundColor: theme.success },
  rate: { fontSize: 12, lineHeight: 16, color: theme.primaryHeader },
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 },
}));

/** Narrower windows hide the partner's pictures. */
const MIN_WIDTH_FOR_PICTURES = 310;

const Pictures = ({ logo_file, trust_pilot_image }: MarketplaceOffer) => {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  if (!logo_file?.id) return null;
  return (
    <>
      <TextDivider />
      {width >= MIN_WIDTH_FOR_PICTURES && (
        <View style={styles.pictures}>
          <ContentPicture file={logo_file} width={80} height={40} isAtStart />
          {trust_pilot_image?.id ? <ContentPicture file={trust_pilot_image} width={120} height={15} /> : null}
        </View>
      )}
    </>
  );
};

/** Logs the tile's render, first impression and tap. */
const useEvents = ({ title, redirection, product_page }: MarketplaceOffer, location: string) => {
  const instance_id = useInstanceId();
  const vend = (visible: 0 | 1) =>
    void Analytics.logEvent('vend', {
      instance_id,
      content_id: `offer_tile_${formatCategoryName(title)}`,
      location,
      visible,
      target_url: redirection ?? '',
      promo_id: product_page?.promo_id ?? '',
      product_id: product_page?.product?.name ?? '',
      type: 'product_tile',
    });
  const impression = useImpression({ onRendered: () => vend(0), onSeen: () => vend(1) });
  return { impression, logTap: () => void Analytics.logEvent('action', { instance_id, action_type: 'tap' }) };
};

/** A marketplace offer. */
export const ServiceCard = ({ card, goTo, location }: Props) => {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { impression, logTap } = useEvents(card, location);
  const { title, description, redirection, price, type, jsonbody, product_page, credit_rate, credit_label } = card;

  const open = () => {
    logTap();
    if (!product_page) {
      const isNonHtml = type === TYPE_OF_CARDS.nonHtml;
      return dispatch(saveOfferDetail({ jsonbody, url: redirection, price, isNonHtml }));
    }
    const { offer_identifier } = product_page;
    return offer_identifier
      ? goTo?.(path('/services/common-service/:offerIdentifier', { offerIdentifier: offer_identifier }))
      : undefined;
  };
  return (
    <View {...impression}>
      <Touchable label={`${title}. ${description}`} testID={formatTestId(title)} onPress={open} style={styles.card}>
        <View style={styles.head}>
          <View style={styles.textBlock}>
            <PrimaryText numberOfLines={2} black>
              {title}
            </PrimaryText>
            <P small>{description}</P>
          </View>
          {credit_rate ? (
            <View style={styles.badge}>
              <P style={styles.rate}>{[credit_rate, credit_label].filter(Boolean).join(' ')}</P>
            </View>
          ) : null}
          <ArrowIcon />
        </View>
        <Pictures {...card} />
      </Touchable>
    </View>
  );
};
