import { useEffect, useEffectEvent, useState } from 'react';
import { showFailure } from '@/core/api/failures';
import { useAsync } from '@/core/api/useAsync';
import { push } from '@/core/navigation/actions';
import { useAppDispatch } from '@/core/store';
import { checkDeleteAvailability } from '../api';

/** The props of the "Delete account" row. A failed check is no refusal: a tap repeats it, then goes on. */
export const useDeleteEntry = () => {
  const dispatch = useAppDispatch();
  const { isLoading, value, execute } = useAsync(checkDeleteAvailability, { report: showFailure });
  const [isWanted, setWanted] = useState(false);
  const open = () => dispatch(push(value?.isAvailable ? '/delete-user' : '/delete-user/unable-to-delete'));

  const openOnAnswer = useEffectEvent(open);
  useEffect(() => {
    if (isWanted && value) openOnAnswer();
  }, [isWanted, value]);

  const retry = () => {
    setWanted(true);
    return execute();
  };
  return { disabled: isLoading, onPress: value ? open : retry };
};
