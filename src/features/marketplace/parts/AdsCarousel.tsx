import { useState } from 'react';
import { useAsync } from '@/core/api/useAsync';
import { AdCard, LoadingAdCard } from '@/features/home/shared/AdCard';
import { CardsScrollWrapper } from '@/features/home/shared/CardsScrollWrapper';
import { formatAdData } from '@/state/shared/marketplace/adverts';
import { getAdProducts } from '@/state/shared/marketplace/api';
import { Entrance } from '@/ui/lists/Entrance';

export const LoadingAds = () => (
  <CardsScrollWrapper length={3}>
    <LoadingAdCard />
    <LoadingAdCard />
    <LoadingAdCard />
  </CardsScrollWrapper>
);

const readAdverts = (id: string) => () => getAdProducts({ place: 'marketplace', id }).then(formatAdData);

/** A category's adverts; nothing if it has none or they fail to load. Key it by the category. */
export const AdsCarousel = ({ categoryId, location }: { categoryId: string; location: string }) => {
  const [read] = useState(() => readAdverts(categoryId));
  const { isLoading, value: adverts = [] } = useAsync(read, true, true);
  if (isLoading) return <LoadingAds />;
  if (adverts.length === 0) return null;
  return (
    <CardsScrollWrapper length={adverts.length}>
      {adverts.map((advert, index) => (
        <Entrance key={advert.id} order={index} style={{ flexDirection: 'row' }}>
          <AdCard advert={advert} location={location} />
        </Entrance>
      ))}
    </CardsScrollWrapper>
  );
};
