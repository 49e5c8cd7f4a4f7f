import { useEffect } from 'react';
import { backTo } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';

/** In place of a record that is gone: returns to its list, which a `Redirect` would put into the history twice. */
export const Return = ({ to }: { to: string }) => {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(backTo(to)), [dispatch, to]);
  return null;
};
