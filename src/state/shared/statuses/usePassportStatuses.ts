import { useAppDispatch, useAppSelector } from '@/core/store';
import type { RootState } from '@/core/store';
import { loadPassportStatuses } from './actions';

/** Whether the statuses came from the back end. The device's copy may be rendered, but dialogs and events wait for this. */
export const areStatusesConfirmed = ({ statuses }: RootState) =>
  statuses.passport.leasecardCompleted !== '' && !statuses.isCached;

/**
 * For screens that show the renter's statuses, which the main tabs load: hand it to `Loadable`. Once there is a record
 * it stays, whatever becomes of later loads.
 */
export const usePassportStatuses = () => {
  const dispatch = useAppDispatch();
  const { isLoading, error } = useAppSelector((state) => state.statuses);
  const isKnown = useAppSelector((state) => state.statuses.passport.leasecardCompleted !== '');
  const isConfirmed = useAppSelector(areStatusesConfirmed);
  const message = typeof error === 'string' ? error : error.error;
  // Without a message nothing has failed: the device held no copy, and the back end is asked next.
  const isWaiting = isLoading || !message;
  return {
    isLoading: isWaiting,
    isKnown,
    isConfirmed,
    error: isWaiting ? '' : message,
    onRetry: () => dispatch(loadPassportStatuses()),
  };
};
