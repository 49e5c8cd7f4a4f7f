import picture from '@/assets/pictures/home/offers.png';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { cards } from '../texts';
import { HomeCard, useCardEvents } from './HomeCard';

const params = { fullName: 'homeCardMktDefault', panelName: 'homeCardMktDefault', state: 'homeCardMktDefault' };

/** Leads to the partners' offers. */
export const OffersCard = () => {
  const dispatch = useAppDispatch();
  const logTap = useCardEvents(params);
  const open = () => {
    logTap();
    dispatch(push('/home/services'));
  };
  return <HomeCard {...cards.offers} image={picture} onPress={open} />;
};
