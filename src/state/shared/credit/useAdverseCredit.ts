import { useAsync } from '@/core/api/useAsync';
import { getAdverseCreditHistory } from '../session/api';

/** Loads the renter's answer about adverse credit history, with the props that `Loadable` takes. */
export const useAdverseCredit = () => {
  const { value, isLoading, error = '', execute } = useAsync(getAdverseCreditHistory);
  return { answer: value, page: { isLoading, error, onRetry: execute } };
};
