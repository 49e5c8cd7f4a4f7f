/*
 * Requests a marketplace offer on mount and shows it in a queued dialog. Two parts of the store
 * must agree: the offer has to be active and the setup flow's popup flag has to be on.
 */
import { View } from 'react-native';
import { push } from '@/core/navigation/actions';
import { RT_MARKET_PLACE_SMART_POPUP } from '@/core/services/remoteKeys';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { useOnMount } from '@/core/useOnMount';
import { isWeb } from '@/platform/os';
import { requestMPSmartPopupBanner } from '@/state/shared/smartPopup/actions';
import { updateRentTrackingOfferStatus } from '@/state/simplifiedRT';
import { CloseIcon } from '@/ui/TouchableIcon';
import { PictureDialog } from '@/ui/dialogs/PictureDialog';
import { BannerImage } from '@/ui/offers/BannerImage';
import { createStyles, useTheme } from '@/ui/theme';

const useStyles = createStyles((theme) => ({
  band: { flex: 1, backgroundColor: theme.primary },
  close: { position: 'absolute', top: 0, right: 0 },
}));

/** A marketplace offer from remote config, shown once after the short setup has created a tracking. */
export const ContentDialog = () => {
  const styles = useStyles();
  const theme = useTheme();
  const dispatch = useAppDispatch();
  const offer = useAppSelector((state) => state.smartPopup.smartPopupMP);
  const isDue = useAppSelector((state) => state.simplifiedRT.rentTrackingOfferPopupStatus);
  // Must precede the early return: with no offer in the store yet, the component renders null, and
  // this request would otherwise never be sent.
  useOnMount(() => void dispatch(requestMPSmartPopupBanner(RT_MARKET_PLACE_SMART_POPUP)));
  if (!offer || !offer.isActive) return null;

  // With no image for the platform the band still renders, because it also holds the close icon.
  const uri = isWeb ? offer.bannerImageWeb : offer.bannerImageMobile;
  const close = () => dispatch(updateRentTrackingOfferStatus(false));
  // Clears the flag before navigating, so the dialog is not left due behind the new page. An offer
  // without a path only closes.
  const accept = () => {
    close();
    if (offer.path) dispatch(push(offer.path));
  };
  return (
    <PictureDialog
      isVisible={isDue}
      isQueued
      banner={
        <View style={styles.band}>
          {uri ? <BannerImage uri={uri} height={150} /> : null}
          <CloseIcon background={theme.white} onPress={close} style={styles.close} />
        </View>
      }
      titleTop={offer.heading}
      title={offer.offAmount ?? ''}
      text={offer.content}
      buttons={[{ text: offer.buttonText || CTA.view, onPress: accept }]}
    />
  );
};
