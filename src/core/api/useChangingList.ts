import { useState } from 'react';
import { isSilent } from './failures';
import { useLoad } from './useLoad';
import { useAppDispatch } from '../store';
import type { AsyncAction } from '../store';

/**
 * `useLoad` for a list whose entries the renter changes. `change` runs an action and reloads, also after a failure; the
 * list stays on screen meanwhile, with `busyId` naming the entry. If the reload fails, the error replaces the list.
 */
export const useChangingList = (action: () => AsyncAction<unknown>) => {
  const dispatch = useAppDispatch();
  const page = useLoad(action);
  const [busyId, setBusyId] = useState<string>();

  const change = (id: string, changeEntry: (id: string) => AsyncAction<unknown>) => {
    setBusyId(id);
    const reloadAndFail = async (failure: unknown) => {
      // An outage or an expired session takes the page away.
      if (!isSilent(failure)) await page.onRetry();
      throw failure;
    };
    return dispatch(changeEntry(id))
      .then(page.onRetry, reloadAndFail)
      .finally(() => setBusyId(undefined));
  };
  return { load: { ...page, isKnown: busyId !== undefined }, busyId, change };
};

export type ChangingList = ReturnType<typeof useChangingList>;
