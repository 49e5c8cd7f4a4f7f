import { useEffect } from 'react';
import { Pressable, View, useWindowDimensions } from 'react-native';
import { capitalize } from '@/core/formatters';
import { path } from '@/core/navigation/match';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import { constants } from '@/core/theme';
import { isWeb } from '@/platform/os';
import type { OfferBanner } from '@/state/smartPopup';
import { FontIcon } from '@/ui/FontIcon';
import { linkProps } from '@/ui/linkProps';
import { useInstanceId } from '@/ui/offers/impressions';
import { createStyles, useTheme } from '@/ui/theme';
import { smartOffer } from '../selectors';
import { BannerImage } from '@/ui/offers/BannerImage';

const useStyles = createStyles((theme) => ({
  banner: {
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.skyBlueLighten,
    backgroundColor: theme.skyBlue,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.8 },
  arrow: { position: 'absolute', top: 0, bottom: 0, right: 10, justifyContent: 'center' },
}));

const widestNarrow = constants.maxScreenWidth - 2 * constants.safeArea;

const BannerPicture = ({ bannerImageMobile = '', bannerImageWeb = '' }: OfferBanner) => {
  const { width } = useWindowDimensions();
  const isNarrow = width < widestNarrow;
  const height = isNarrow ? width / 4.8 : 82;
  const uri = isWeb && !isNarrow ? bannerImageWeb : bannerImageMobile;
  return <BannerImage uri={uri} height={height} />;
};

const ShownOffer = (banner: OfferBanner) => {
  const { offerIdentifier = '', productId, promoId } = banner;
  const styles = useStyles();
  const theme = useTheme();
  const instance_id = useInstanceId();
  const target = path('/services/common-service/:offerIdentifier', { offerIdentifier });

  useEffect(() => {
    void Analytics.logEvent('adVend', {
      instance_id,
      location: 'home',
      slot: 'home_banner',
      product_id: productId,
      target_url: target,
      promo_id: promoId,
      type: 'banner_ad',
      visible: 1,
    });
  }, [instance_id, target, productId, promoId]);

  const logTap = () => void Analytics.logEvent('adTap', { instance_id });
  return (
    <Pressable
      {...linkProps({ href: target, onPress: logTap })}
      aria-label={`See this offer: ${capitalize(offerIdentifier.replace(/[-_]+/g, ' '))}`}
      testID="smart-offer-banner"
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <BannerPicture {...banner} />
      <View style={styles.arrow}>
        <FontIcon name="chevron-right" size={30} color={theme.white} />
      </View>
    </Pressable>
  );
};

/** One partner's offer, chosen in remote configuration, for renters who may see offers. */
export const SmartOffer = () => {
  const banner = useAppSelector(smartOffer);
  return banner ? <ShownOffer {...banner} /> : null;
};
