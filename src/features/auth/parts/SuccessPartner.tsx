import { Image, StatusBar, View, useWindowDimensions } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import women from '@/assets/pictures/partner/dovrel-grow-women.png';
import sale from '@/assets/pictures/partner/flash-sale-30.png';
import whiteGirl from '@/assets/pictures/partner/img-white-girl.png';
import { isDirectPartner, isEmbeddedPartner, isSale } from '@/core/domain/partners';
import { constants } from '@/core/theme';
import { Button } from '@/ui/Button';
import { Heading } from '@/ui/Heading';
import { Loader } from '@/ui/loading/Loader';
import { Page } from '@/ui/page/Page';
import { PageFooter } from '@/ui/page/PageFooter';
import { P } from '@/ui/Text';
import { useEducationSliderDimensions } from '@/ui/carousel/useEducationSliderDimensions';
import { createStyles } from '@/ui/theme';
import { offers } from '../texts';
import { embeddedLogo, embeddedLooks, offerOf, partnerLogos } from './partnerLooks';
import type { EmbeddedContents, Logo } from './partnerLooks';

type Look = 'dark' | 'light' | 'sale';
type Content = { headline: string; offer: string; isShort?: boolean; partner?: Logo; look: Look };

/** Each picture's size, as fractions of the view's width. */
const pictures: Record<Look, { source: ImageSourcePropType; width: number; height: number }> = {
  dark: { source: women, width: 0.75, height: 0.7 },
  light: { source: whiteGirl, width: 0.8, height: 0.6 },
  sale: { source: sale, width: 1, height: 0.79 },
};

const useStyles = createStyles((theme) => ({
  page: { flex: 1 },
  top: { flexGrow: 1, backgroundColor: theme.primaryDark },
  light: { backgroundColor: theme.whiteFour },
  sale: { backgroundColor: theme.darkPink },
  texts: {
    gap: 12,
    alignItems: 'flex-start',
    paddingTop: constants.statusbarHeight + 40,
    paddingHorizontal: constants.safeArea,
    paddingBottom: 20,
  },
  title: { color: theme.white, fontSize: 21, lineHeight: 25, textTransform: 'uppercase' },
  headline: { color: theme.white, fontSize: 32, lineHeight: 36, textTransform: 'uppercase' },
  saleHeadline: { fontSize: 45, lineHeight: 46 },
  smallSaleHeadline: { fontSize: 35, lineHeight: 36 },
  offer: { color: theme.white, fontSize: 19, lineHeight: 24 },
  capitals: { textTransform: 'uppercase' },
  partnership: { color: theme.dividerDark, fontSize: 14, lineHeight: 18 },
  onLight: { color: theme.black },
  picture: { marginTop: 'auto', alignSelf: 'flex-end' },
  footer: { borderTopWidth: 0 },
  wait: { backgroundColor: theme.lightWhiteBg, opacity: 0.5 },
}));

/** The welcome texts for a partner, or undefined if its content is missing. */
const textsFor = (partner: string, contents: EmbeddedContents): Content | undefined => {
  if (isSale(partner)) return { look: 'sale', headline: offers.getYourCreditThis, offer: offers.get30OffPremium };
  if (isDirectPartner(partner)) {
    const { boostYourCreditDG: headline } = offers;
    return { look: 'dark', headline, offer: offerOf(partner), isShort: true, partner: partnerLogos[partner] };
  }
  const look = isEmbeddedPartner(partner) ? embeddedLooks[partner] : undefined;
  const content = look && contents[look.entry];
  if (!look || !content) return undefined;
  return {
    look: look.isLight ? 'light' : 'dark',
    headline: content.setupTitle,
    offer: content.setupSubTitle,
    partner: embeddedLogo(look, content),
  };
};

const Top = ({ headline, offer, isShort, partner, look }: Content) => {
  const styles = useStyles();
  const window = useWindowDimensions();
  const { viewWith } = useEducationSliderDimensions();
  const onLight = look === 'light' && styles.onLight;
  const isSmall = window.height < 640 && viewWith < 325;
  const picture = pictures[look];
  return (
    <View style={[styles.top, look === 'light' && styles.light, look === 'sale' && styles.sale]}>
      <View style={styles.texts}>
        <P bold style={[styles.title, onLight]}>
          {offers.welcomeToDovrel}
        </P>
        <Heading
          level={1}
          bold
          style={[
            styles.headline,
            look === 'sale' && styles.saleHeadline,
            look === 'sale' && isSmall && styles.smallSaleHeadline,
            onLight,
          ]}
        >
          {headline}
        </Heading>
        <P bold={look === 'sale'} style={[styles.offer, isShort && styles.capitals, onLight]}>
          {offer}
        </P>
        {partner && (
          <>
            <P style={[styles.partnership, onLight]}>{offers.inPartnershipWith}</P>
            <Image
              alt={partner.name}
              source={partner.source}
              resizeMode="contain"
              style={{ width: partner.width, height: partner.height }}
            />
          </>
        )}
      </View>
      <Image
        alt=""
        source={picture.source}
        resizeMode="contain"
        style={[styles.picture, { width: viewWith * picture.width, height: viewWith * picture.height }]}
      />
    </View>
  );
};

type Props = { partner: string; partnerData?: EmbeddedContents; isLoading: boolean; btnClick: () => unknown };

/** Welcomes a new renter who came through a partner or an offer. */
export const SuccessPartner = ({ partner, partnerData = {}, isLoading, btnClick }: Props) => {
  const styles = useStyles();
  const words = textsFor(partner, partnerData);
  return (
    <View style={styles.page}>
      <StatusBar barStyle={words?.look === 'light' ? 'dark-content' : 'light-content'} />
      <Page scrollable whiteBackground withPH={false}>
        {words && <Top {...words} />}
      </Page>
      <PageFooter style={styles.footer}>
        <Button testID="lets-go-button" text={offers.letsgoTxt} disabled={isLoading} onPress={btnClick} />
      </PageFooter>
      {isLoading && <Loader isAbsolute style={styles.wait} />}
    </View>
  );
};
