import { useEffect } from 'react';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ServiceCard } from '@/features/leasecard/shared/ServiceCard';
import type { MarketplaceOffer } from '@/state/marketing';
import { Entrance } from '@/ui/lists/Entrance';

type Props = {
  cards: MarketplaceOffer[];
  location: string;
  /** Loaded on this visit to the tab. */
  isFresh: boolean;
};

/** The offer tiles. */
export const CardListV2 = ({ cards, location, isFresh }: Props) => {
  const dispatch = useAppDispatch();
  // Product pages read this.
  const isLinkedWithDIZ = useAppSelector((state) => state.home.isDizLinked);

  const count = cards.length;
  useEffect(() => {
    if (isFresh && count) void Analytics.logEvent('entityLoad', { content_id: 'offers_home', type: 'tile_list' });
  }, [isFresh, count]);

  return cards.map((card, index) => (
    <Entrance key={card.title} order={index}>
      <ServiceCard card={card} location={location} goTo={(path) => dispatch(push(path, { isLinkedWithDIZ }))} />
    </Entrance>
  ));
};
