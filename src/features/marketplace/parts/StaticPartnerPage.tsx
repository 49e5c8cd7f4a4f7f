import type { ComponentProps } from 'react';
import lakaHeader from '@/assets/pictures/services/laka-header.png';
import lakaLogo from '@/assets/pictures/services/laka_icon.png';
import plutoHeader from '@/assets/pictures/services/travel-insurance.png';
import plutoLogo from '@/assets/pictures/services/pluto-icon.png';
import cuvvaHeader from '@/assets/pictures/services/cuvva-header.png';
import cuvvaLogo from '@/assets/pictures/services/cuvva-icon.png';
import energyHeader from '@/assets/pictures/services/energy-header.png';
import energyLogo from '@/assets/pictures/services/logo-money-supermarket.png';
import boughtByManyHeader from '@/assets/pictures/services/bought-by-many-header.png';
import boughtByManyLogo from '@/assets/pictures/services/bought-by-many-logo.png';
import commuterClubHeader from '@/assets/pictures/services/commuter-club-header.png';
import commuterClubLogo from '@/assets/pictures/services/commuter-club-logo.png';
import anorakHeader from '@/assets/pictures/services/anorak-header.png';
import anorakLogo from '@/assets/pictures/services/anorak-main.png';
import { ServicesURL } from '@/core/links';
import { backTo } from '@/core/navigation/actions';
import { openURL } from '@/core/navigation/openUrl';
import { useAppDispatch } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { PartnerList, PartnerLogo, PartnerPage, PartnerPicture } from '../shared/PartnerPage';
import { serviceCommon } from '../texts';

const pictures = {
  laka: {
    header: { source: lakaHeader, height: 153 },
    logo: { source: lakaLogo, name: 'Laka', width: 88, height: 23 },
  },
  pluto: {
    header: { source: plutoHeader, height: 181 },
    logo: { source: plutoLogo, name: 'Pluto', width: 42, height: 42 },
  },
  cuvva: {
    header: { source: cuvvaHeader, height: 159 },
    logo: { source: cuvvaLogo, name: 'Cuvva', width: 42, height: 42 },
  },
  energy: {
    header: { source: energyHeader, height: 169 },
    logo: { source: energyLogo, name: 'MoneySuperMarket', width: 104, height: 42 },
  },
  boughtByMany: {
    header: { source: boughtByManyHeader, height: 170 },
    logo: { source: boughtByManyLogo, name: 'Bought By Many', width: 145, height: 25 },
  },
  commuterClub: {
    header: { source: commuterClubHeader, height: 170 },
    logo: { source: commuterClubLogo, name: 'Commuter Club', width: 120, height: 25 },
  },
  anorak: {
    header: { source: anorakHeader, height: 170 },
    logo: { source: anorakLogo, name: 'Anorak', width: 113, height: 25 },
  },
};

type Props = Omit<ComponentProps<typeof PartnerPage>, 'picture' | 'onBack' | 'partner' | 'button'> & {
  partner: keyof typeof pictures;
  list?: ComponentProps<typeof PartnerList>;
  button?: string;
};

/** A partner's page that is built into the app. Its button opens the partner's site. */
export const StaticPartnerPage = ({ partner, list, button = CTA.getCoveredNow, children, ...page }: Props) => {
  const dispatch = useAppDispatch();
  const { header, logo } = pictures[partner];
  return (
    <PartnerPage
      {...page}
      picture={<PartnerPicture {...header} />}
      onBack={() => dispatch(backTo('/home/services'))}
      partner={{ label: serviceCommon.inPartnershipWith, logo: <PartnerLogo {...logo} /> }}
      button={{ text: button, onPress: () => openURL(ServicesURL[partner]) }}
    >
      {list && <PartnerList {...list} />}
      {children}
    </PartnerPage>
  );
};
