import type { ImageSourcePropType } from 'react-native';
import dazovar from '@/assets/pictures/partner/dazovar-logo.png';
import goodlord from '@/assets/pictures/partner/goodlord.png';
import justMoveIn from '@/assets/pictures/partner/just-move-in.png';
import muuvo from '@/assets/pictures/partner/muuvo-logo.png';
import onTheMarket from '@/assets/pictures/partner/on-the-market.png';
import pleaseConnectMe from '@/assets/pictures/partner/please-connect-me-logo.png';
import slothMove from '@/assets/pictures/partner/sloth-move.png';
import bunch from '@/assets/pictures/partner/the-bunch-logo.png';
import zeroDeposit from '@/assets/pictures/partner/zero-deposit-invert.png';
import * as partners from '@/core/domain/partners';
import type { DirectPartner, EmbeddedPartner } from '@/core/domain/partners';
import { offers } from '../texts';

export type Logo = { name: string; source: ImageSourcePropType; width: number; height: number };

const logo = (name: string, source: ImageSourcePropType, width: number, height: number): Logo => ({
  name,
  source,
  width,
  height,
});

/** Partners' word marks, in white. */
export const partnerLogos: Record<DirectPartner, Logo> = {
  [partners.GOOD_LORD_CONST]: logo('Goodlord', goodlord, 90, 25),
  [partners.JUST_MOVIN_CONST]: logo('Just Move In', justMoveIn, 114, 20),
  [partners.ZOZERORUD_CONST]: logo('Sloth Move', slothMove, 80, 60),
  [partners.PLEASE_CONNECT_ME_CONST]: logo('Please Connect Me', pleaseConnectMe, 170, 22),
  [partners.ZERO_DEPOSIT_CONST]: logo('Zero Deposit', zeroDeposit, 130, 24),
  [partners.ON_THE_MARKET_CONST]: logo('OnTheMarket', onTheMarket, 130, 24),
  [partners.REV_EDUZI_CONST]: logo('The Bunch', bunch, 57, 28),
  [partners.DG_MUUVO_CONST]: logo('Muuvo', muuvo, 91, 19),
  [partners.HOME_BOX_CONST]: logo('DazoVar', dazovar, 108, 24),
};

export const offerOf = (partner: DirectPartner) =>
  partner === partners.HOME_BOX_CONST ? offers.freeWithDazoVar : offers.off10AtCheckout;

/** One embedded partner's remote config. */
type EmbeddedContent = Record<'title' | 'subTitle' | 'img' | 'setupTitle' | 'setupSubTitle', string>;

/** The value `embed_partner` of remote configuration. */
export type EmbeddedContents = { bunch?: EmbeddedContent; dazoVar?: EmbeddedContent; landlordTP?: EmbeddedContent };

type EmbeddedLook = { entry: keyof EmbeddedContents; isLight?: boolean; width: number; height: number };

export const embeddedLooks: Record<EmbeddedPartner, EmbeddedLook> = {
  [partners.EMBED_REV_EDUZI_CONST]: { entry: 'bunch', width: 107, height: 24 },
  [partners.EMBED_HOME_BOX_CONST]: { entry: 'dazoVar', width: 108, height: 24 },
  [partners.EMBED_LANDLORD_TP_CONST]: { entry: 'landlordTP', isLight: true, width: 117, height: 38 },
};

/** A partner's logo, from its URL. */
export const embeddedLogo = ({ width, height }: EmbeddedLook, { img, title }: EmbeddedContent) =>
  logo(title, { uri: img }, width, height);
