import { useEffect } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { push } from '@/core/navigation/actions';
import { LocalStorage } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { setIncomeRedirect } from '../../connections';

const KEY = 'incomeNavigatorRedirect';

/** A path stored on the device replaces the income screens' usual way out, once. Undefined when there is none. */
export const useIncomeRedirect = () => {
  const dispatch = useAppDispatch();
  const returnPath = useAppSelector((state) => state.connections.incomeNavigatorRedirect);
  useEffect(() => {
    LocalStorage.getItem(KEY)
      .then((stored) => dispatch(setIncomeRedirect(stored)))
      .catch(reportUnexpected);
  }, [dispatch]);
  if (!returnPath) return undefined;
  return () => {
    dispatch(push(returnPath));
    LocalStorage.removeItem(KEY).catch(reportUnexpected);
  };
};
