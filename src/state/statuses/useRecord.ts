import { useAppDispatch, useAppSelector } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { loadPassportStatuses } from './actions';

/**
 * For screens that show the renter's statuses, which the main tabs load: hand it to `Loadable`. Once there is a record
 * it stays, whatever becomes of later loads.
 */
export const useRecord = () => {
  const dispatch = useAppDispatch();
  const { isLoading, error } = useAppSelector((state) => state.statuses);
  const isKnown = useAppSelector((state) => state.statuses.passport.leasecardCompleted !== '');
  const message = (typeof error === 'string' ? error : error.error) || errors.unknownError;
  return { isLoading, isKnown, error: isLoading ? '' : message, onRetry: () => dispatch(loadPassportStatuses()) };
};
