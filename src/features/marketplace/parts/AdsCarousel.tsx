import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { AdCard, LoadingAdCard } from '@/features/home/shared/AdCard';
import { useTabLoad } from '@/state/shared/home/useTabLoad';
import { CardsScrollWrapper } from '@/ui/carousel/CardsScrollWrapper';
import { Entrance } from '@/ui/lists/Entrance';
import { loadCategoryAdverts } from '../actions';

export const LoadingAds = () => (
  <CardsScrollWrapper length={3}>
    <LoadingAdCard />
    <LoadingAdCard />
    <LoadingAdCard />
  </CardsScrollWrapper>
);

/** A category's adverts; nothing if it has none or they fail to load. Key it by the category. */
export const AdsCarousel = ({ categoryId, location }: { categoryId: string; location: string }) => {
  const { isLoading, error } = useTabLoad('adverts', useLoad(loadCategoryAdverts, categoryId), categoryId);
  const adverts = useAppSelector((state) => state.marketing.categoryAdverts);
  if (isLoading) return <LoadingAds />;
  if (error || adverts.length === 0) return null;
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
