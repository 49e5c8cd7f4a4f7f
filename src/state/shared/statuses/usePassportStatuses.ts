import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { loadPassportStatuses } from './actions';

/** Whether the statuses came from the back end. The device's copy may be rendered, but dialogs and events wait for this. */
export const areStatusesConfirmed = ({ statuses }: RootState) =>
  statuses.passport.leasecardCompleted !== '' && !statuses.isCached;

/**
 * The statuses that the main tabs load, in the shape that `Loadable` takes. Once loaded they stay, even if a later load
 * fails.
 */
export const usePassportStatuses = () => {
  const dispatch = useAppDispatch();
  const { isLoading, error } = useAppSelector((state) => state.statuses);
  const isKnown = useAppSelector((state) => state.statuses.passport.leasecardCompleted !== '');
  const isConfirmed = useAppSelector(areStatusesConfirmed);
  const message = typeof error === 'string' ? error : error.error;
  // No error message means a cache miss, not a failure: the request follows.
  const isWaiting = isLoading || !message;
  return {
    isLoading: isWaiting,
    isKnown,
    isConfirmed,
    error: isWaiting ? '' : message,
    onRetry: () => dispatch(loadPassportStatuses()),
  };
};
