import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import confetti from '@/assets/pictures/services/confetti-bg.png';
import { openGenericURL } from '@/core/navigation/openUrl';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { makeQuery } from '@/core/navigation/query';
import { Analytics } from '@/core/services/analytics';
import { markShown } from '@/core/shownAt';
import { LocalStorage } from '@/core/storage';
import { useAppDispatch } from '@/core/store';
import { useAsync } from '@/core/api/useAsync';
import { getOffersList } from '@/state/shared/marketplace/api';
import type { MoverOffer } from '@/state/shared/marketplace/api';
import { formatCategoryName } from '@/state/shared/marketplace/offers';
import { LinkText } from '@/ui/Text';
import { CentrallyLocatedDialog } from '@/ui/dialogs/CentrallyLocatedDialog';
import { ContentPicture } from '@/ui/offers/ContentPicture';
import { createStyles } from '@/ui/theme';
import { offersDialog as texts } from '../dialogTexts';
import { OfferCard } from '../shared/OfferCard';

const useStyles = createStyles((theme) => ({
  offers: { gap: 12 },
  // Opaque, so that the confetti behind the list doesn't show through the text.
  link: {
    alignSelf: 'flex-start',
    marginTop: 12,
    marginLeft: -10,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderRadius: 8,
    backgroundColor: theme.white,
  },
  // Rendered behind the bottom of the list.
  confetti: { position: 'absolute', left: 0, right: 0, bottom: 0, width: '100%', height: 140, zIndex: -1 },
}));

const categoryLink = ({ title }: MoverOffer) => `/home/services${makeQuery({ category: formatCategoryName(title) })}`;

/** The offers, by priority. */
const findOffers = async () => {
  const offers = await getOffersList();
  return [...offers].sort((one, other) => Number(one.priority) - Number(other.priority));
};

/** Shows offers to renters who are moving, once per device. */
export default function OffersDialog() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { value: offers = [] } = useAsync(findOffers, { report: showFailure });
  const [isOpen, setOpen] = useState(true);
  const goTo = (path: string) => dispatch(push(path));
  useEffect(() => void Analytics.logEvent('OfferForMoversShown'), []);

  const close = () => {
    setOpen(false);
    // If this write fails, the offers just show again.
    markShown('offersDialog').catch(reportUnexpected);
  };
  const showAll = () => {
    void Analytics.logEvent('OfferForMoversAllOffers');
    close();
  };
  const open = (offer: MoverOffer) => {
    LocalStorage.setItem('OVERVIEW_STATUS', 'visited').catch(reportUnexpected);
    if (offer.categoryIds[0]) {
      close();
      goTo(categoryLink(offer));
    }
    if (offer.redirection_url) void openGenericURL(offer.redirection_url, goTo);
  };
  return (
    <CentrallyLocatedDialog
      isVisible={isOpen && offers.length > 0}
      isQueued
      title={texts.title}
      noHeaderBorder
      onClosePress={close}
      content={
        <View style={styles.offers}>
          {offers.map((offer, index) => (
            <OfferCard
              key={offer.id}
              title={offer.title}
              text={offer.text_body}
              picture={<ContentPicture file={offer.icon} width={45} height={45} />}
              order={index + 1}
              productId={offer.product_id}
              promoId={offer.promo_id}
              targetUrl={offer.redirection_url || categoryLink(offer)}
              onPress={() => open(offer)}
            />
          ))}
        </View>
      }
      customBtn={
        <LinkText href="/home/services" onPress={showAll} style={styles.link}>
          {texts.linkText}
        </LinkText>
      }
      footer={<Image source={confetti} resizeMode="cover" alt="" style={styles.confetti} />}
    />
  );
}
