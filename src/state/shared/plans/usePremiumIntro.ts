import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { ensurePlan } from './actions';
import { currentPlan, isPremium } from './selectors';

/**
 * For the introduction of a Premium tool, whose path says whether the renter has Premium. "NO_PREM" may come from a link
 * or date from before an upgrade, so then the plan decides: put the page in a `LoadablePage` with `load`.
 */
export const usePremiumIntro = (variant: string) => {
  const hasPremium = useAppSelector(isPremium) || variant === 'PREM';
  const isUnknown = useAppSelector(currentPlan) === undefined && !hasPremium;
  const load = useLoad(ensurePlan, true);
  return { hasPremium, load: { ...load, isLoading: isUnknown && load.isLoading, error: isUnknown ? load.error : '' } };
};
