import { useEffect } from 'react';
import { Analytics } from '@/core/services/analytics';
import { useLoad } from '@/core/useLoad';
import { loadPassportStatuses } from '@/state/statuses/actions';

/**
 * Loads the statuses that the flow has just changed, so that the next step is the right one. True until that has ended;
 * after a failure the page goes by what it knew before.
 */
export const useRefreshedStatuses = () => {
  useEffect(() => void Analytics.logEvent('lcDataRefreshTriggerFlowComplete'), []);
  return useLoad(loadPassportStatuses).isLoading;
};
