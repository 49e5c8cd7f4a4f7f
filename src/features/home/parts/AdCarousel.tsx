import { useAppSelector } from '@/core/store';
import { CardsScrollWrapper } from '@/ui/carousel/CardsScrollWrapper';
import { AdCard } from '../shared/AdCard';

/** The partners' adverts on the home screen, side by side. */
export const AdCarousel = () => {
  const adverts = useAppSelector((state) => state.home.adverts) ?? [];
  return (
    <CardsScrollWrapper length={adverts.length}>
      {adverts.map((advert) => (
        <AdCard key={advert.id} advert={advert} location="home" />
      ))}
    </CardsScrollWrapper>
  );
};
