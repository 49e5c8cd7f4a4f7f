import picture from '@/assets/pictures/home/offers.png';
import { cards } from '../texts';
import { HomeCard, useCardEvents } from './HomeCard';

const params = { fullName: 'homeCardMktDefault', panelName: 'homeCardMktDefault', state: 'homeCardMktDefault' };

/** Leads to the partners' offers. */
export const OffersCard = () => {
  const logTap = useCardEvents(params);
  return <HomeCard {...cards.offers} image={picture} href="/home/services" onPress={logTap} />;
};
