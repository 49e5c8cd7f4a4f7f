import { useEffect } from 'react';
import { Analytics } from '@/core/services/analytics';
import { useAppSelector } from '@/core/store';
import type { AsyncAction, RootState } from '@/core/store';
import { useLoad } from '@/core/api/useLoad';
import { loadPassportStatuses } from '@/state/shared/statuses/actions';

/**
 * Loads the statuses that the flow has just changed, so that the next step is the right one. True until that has ended;
 * after a failure the page goes by what it knew before.
 */
export const useRefreshedStatuses = () => {
  useEffect(() => void Analytics.logEvent('lcDataRefreshTriggerFlowComplete'), []);
  return useLoad(loadPassportStatuses).isLoading;
};

const isKnown = ({ statuses }: RootState) => statuses.passport.leasecardCompleted !== '';

const loadMissing = (): AsyncAction<unknown> => async (dispatch, getState) =>
  isKnown(getState()) ? undefined : dispatch(loadPassportStatuses());

/** The same for a flow that has loaded them itself: they are missing only when the page was loaded anew. */
export const useKnownStatuses = () => {
  const { isLoading } = useLoad(loadMissing);
  return !useAppSelector(isKnown) && isLoading;
};
