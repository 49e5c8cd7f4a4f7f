import { useAsync } from '@/core/api/useAsync';
import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { loadChooser, readSuppressFree } from '../actions';
import { contentOf, plansOnOffer } from '../rules';
import type { Offer } from '../rules';

/** Loads the plans that the renter can choose. `offers` is empty until all of it has loaded, so no old price shows. */
export const useOffers = () => {
  const load = useLoad(loadChooser);
  const { value: isFreeSuppressed = false, isLoading: isFlagLoading } = useAsync(readSuppressFree);
  const products = useAppSelector((state) => state.rentTrackV3.rtSubscriptionList);
  const detail = useAppSelector((state) => state.rentTrackV3.rtSubscriptionDetail);
  const config = useAppSelector((state) => state.dovrelGrow.firebaseSubTextData);
  const page = { ...load, isLoading: load.isLoading || isFlagLoading };
  return {
    page,
    config,
    offers: page.isLoading || page.error ? [] : plansOnOffer(products, detail, isFreeSuppressed),
    contentFor: ({ code }: Offer) => contentOf(code, config, isFreeSuppressed),
  };
};
