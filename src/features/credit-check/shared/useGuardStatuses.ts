import { useLoad } from '@/core/api/useLoad';
import { useAppSelector } from '@/core/store';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';

/**
 * Refreshes the statuses that `useCreditCheckGuard` reads. Hold the change back with `Loadable` until they are known,
 * or it would go through without a warning.
 */
export const useGuardStatuses = () => {
  const load = useLoad(loadPassportStatuses, true);
  const isKnown = useAppSelector((state) => state.statuses.passport.leasecardCompleted !== '');
  return isKnown ? { ...load, isLoading: false, error: '' } : load;
};
