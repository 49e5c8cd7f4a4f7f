import { Image, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';
import growLogo from '@/assets/pictures/dovrel-grow/dovrel-grow.png';
import darkGrowLogo from '@/assets/pictures/partner/dovrel-grow-black.png';
import girl from '@/assets/pictures/partner/dovrel-grow-girl.png';
import saleLabel from '@/assets/pictures/partner/flash-sale-logo.png';
import whiteGirl from '@/assets/pictures/partner/img-white-girl.png';
import { isDirectPartner, isEmbeddedPartner, isSale } from '@/core/domain/partners';
import { constants } from '@/core/theme';
import { P, Title } from '@/ui/Text';
import { createStyles } from '@/ui/theme';
import { useWindowFit } from '@/ui/useWindowFit';
import { offers } from '../texts';
import { embeddedLogo, embeddedLooks, offerOf, partnerLogos } from './partnerLooks';
import type { EmbeddedContents, Logo } from './partnerLooks';

type BannerProps = {
  headline: string;
  offer?: string;
  /** Without one the offer is our own. */
  partner?: Logo;
  look?: 'dark' | 'light' | 'sale';
};

const pictures: Record<string, { source: ImageSourcePropType; size: { width: number; height: number } }> = {
  dark: { source: girl, size: { width: 200, height: 150 } },
  light: { source: whiteGirl, size: { width: 200, height: 150 } },
  sale: { source: saleLabel, size: { width: 100, height: 165 } },
};

const useStyles = createStyles((theme) => ({
  banner: {
    overflow: 'hidden',
    paddingTop: constants.statusbarHeight + 20,
    paddingHorizontal: constants.safeArea,
    paddingBottom: 27,
    gap: 8,
    alignItems: 'flex-start',
    backgroundColor: theme.primaryDark,
  },
  light: { backgroundColor: theme.whiteFour },
  sale: { minHeight: 205, paddingBottom: 23, backgroundColor: theme.darkPink },
  grow: { width: 130, height: 20, marginBottom: 4 },
  darkGrow: { height: 30 },
  // Clear of the picture in the corner.
  texts: { width: '100%', paddingRight: 150, gap: 8 },
  saleTexts: { paddingRight: 100 },
  headline: { color: theme.white, fontSize: 21, lineHeight: 25, textTransform: 'uppercase' },
  narrowHeadline: { fontSize: 17, lineHeight: 21 },
  saleHeadline: { fontSize: 36, lineHeight: 38 },
  offer: { color: theme.dividerDark, fontSize: 14, lineHeight: 18, textTransform: 'uppercase' },
  saleOffer: { color: theme.white, fontSize: 19, lineHeight: 22, textTransform: 'none' },
  partnership: { color: theme.dividerDark, fontSize: 13, lineHeight: 16 },
  onLight: { color: theme.black },
  picture: { position: 'absolute', right: 0, bottom: 0 },
}));

/** The partner's name and offer, above the sign-up form. */
const Banner = ({ headline, offer, partner, look = 'dark' }: BannerProps) => {
  const styles = useStyles();
  const { isNarrow } = useWindowFit();
  const isLight = look === 'light';
  const isOnSale = look === 'sale';
  const { source, size } = pictures[look];
  return (
    <View testID="partner-banner" style={[styles.banner, isLight && styles.light, isOnSale && styles.sale]}>
      <Image alt="" source={source} style={[styles.picture, size]} />
      <Image
        alt="Dovrel Grow"
        source={isLight ? darkGrowLogo : growLogo}
        style={[styles.grow, isLight && styles.darkGrow]}
      />
      <View style={[styles.texts, isOnSale && styles.saleTexts]}>
        <Title
          bold
          style={[
            styles.headline,
            isLight && styles.onLight,
            isNarrow && styles.narrowHeadline,
            isOnSale && styles.saleHeadline,
          ]}
        >
          {headline}
        </Title>
        {offer ? (
          <P bold={isOnSale} style={[styles.offer, isOnSale && styles.saleOffer]}>
            {offer}
          </P>
        ) : null}
        {partner && <P style={[styles.partnership, isLight && styles.onLight]}>{offers.inPartnershipWith}</P>}
      </View>
      {partner && (
        <Image
          alt={partner.name}
          source={partner.source}
          resizeMode="contain"
          style={{ width: partner.width, height: partner.height }}
        />
      )}
    </View>
  );
};

/** The banner of a direct partner or of our own sale, or nothing. */
export const PartnerUI = ({ isPartner }: { isPartner?: string }) => {
  if (isSale(isPartner))
    return <Banner look="sale" headline={offers.getYourCreditScore} offer={offers.get30OffPremium} />;
  if (!isDirectPartner(isPartner)) return null;
  return <Banner headline={offers.boostYourCreditDG} offer={offerOf(isPartner)} partner={partnerLogos[isPartner]} />;
};

/** The banner of a partner whose content comes from remote configuration, or nothing. */
export const PartnerEmbedUI = ({
  isPartner,
  partnerData = {},
}: {
  isPartner?: string;
  partnerData?: EmbeddedContents;
}) => {
  if (!isEmbeddedPartner(isPartner)) return null;
  const look = embeddedLooks[isPartner];
  const content = partnerData[look.entry];
  if (!content) return null;
  return (
    <Banner
      look={look.isLight ? 'light' : 'dark'}
      headline={content.title}
      offer={look.isLight ? undefined : content.subTitle}
      partner={embeddedLogo(look, content)}
    />
  );
};
