/*
 * Shows the landing page of the contents insurance flow by filling the slots of the marketplace's
 * PartnerPage. Partner data is read straight from the urbanJungle object, without useThemeData or
 * the flow's own header. The main button pushes the consent page, from which the flow goes on to
 * the form.
 */
import { Image, StyleSheet } from 'react-native';
import header from '@/assets/pictures/services/urban-jungle-header.png';
import reviews from '@/assets/pictures/services/urban-jungle-trust.png';
import { sites } from '@/core/config';
import { backTo, push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import {
  PartnerList,
  PartnerLogo,
  PartnerPage,
  PartnerPicture,
  useHeaderPicture,
} from '@/features/marketplace/shared/PartnerPage';
import { ReviewBadge } from '@/features/marketplace/shared/ReviewBadge';
import { P } from '@/ui/Text';
import { urbanJungle } from '../partners';
import { serviceUrbanJungle as texts } from '../texts';

/**
 * The fixed size keeps the reviews picture at 150 by 17, whatever the size of its file.
 */
const styles = StyleSheet.create({ item: { flexShrink: 1 }, reviews: { width: 150, height: 17 } });

export default function ServiceUrbanJungleHome() {
  const dispatch = useAppDispatch();
  // Used here just to pick between two wordings of the first item.
  const { isWebImage } = useHeaderPicture();
  // The items are elements in an array, so they need keys. Fixed keys suit them better than their
  // text, since the first item's wording depends on the picture.
  const items = [
    <P key="process" style={styles.item}>
      {isWebImage ? texts.simpleJargonFreeProcessWeb : texts.simpleJargonFreeProcess}
      <P bold>{texts.fiveQuestions}</P>
    </P>,
    <P key="fees" style={styles.item}>
      {texts.aFlexibleMonthlyPolicy}
      <P bold>{texts.noFees}</P>
      {texts.forMaking}
    </P>,
  ];
  // Back leads to the list of services, the same place as the close button in HeaderWithIconImage.
  // The images have an empty alt text, so screen readers pass over them.
  return (
    <PartnerPage
      picture={<PartnerPicture source={header} />}
      onBack={() => dispatch(backTo('/home/services'))}
      title={texts.contentInsurance}
      subtitle={texts.designedForRenters}
      price={{ label: texts.from, value: texts.pricePerMonth, hasAsterisk: true }}
      partner={{
        label: texts.inPartnershipWith,
        logo: <PartnerLogo source={urbanJungle.partnerLogo} name={urbanJungle.name} width={148} height={25} />,
      }}
      lead={texts.getFlexiblePayDescription}
      body={texts.urbanJungleCoverProtexts}
      terms={{ title: texts.tncForOffer, text: texts.thisCreditCanBeUsedTowards }}
      badge={
        <ReviewBadge link={sites.urbanJungleReviews}>
          <Image source={reviews} alt="" style={styles.reviews} />
        </ReviewBadge>
      }
      button={{ text: CTA.getCoveredNow, onPress: () => dispatch(push(urbanJungle.infoPagePath)) }}
    >
      <PartnerList items={items} />
    </PartnerPage>
  );
}
