import { useEffect } from 'react';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import type { AsyncAction, RootState } from '@/core/store';
import { useLoad } from '@/core/api/useLoad';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';

// A page whose texts come from the statuses hands `SuccessImageScreen` the whole result of these hooks, so that it shows
// a failure. The others hand it `isLoading` alone: what they confirm is true either way.

/** Loads the statuses that the flow has just changed, so that the next step is the right one. */
export const useRefreshedStatuses = () => {
  useEffect(() => void Analytics.logEvent('lcDataRefreshTriggerFlowComplete'), []);
  return useLoad(loadPassportStatuses);
};

const isKnown = ({ statuses }: RootState) => statuses.passport.leasecardCompleted !== '';

const loadMissing = (): AsyncAction<unknown> => async (dispatch, getState) =>
  isKnown(getState()) ? undefined : dispatch(loadPassportStatuses());

/** The same for a flow that has loaded them itself: they are missing only after a page reload. */
export const useKnownStatuses = () => {
  const load = useLoad(loadMissing);
  return useAppSelector(isKnown) ? { ...load, isLoading: false, error: '' } : load;
};
