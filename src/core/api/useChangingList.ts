import { useState } from 'react';
import { useLoad } from './useLoad';
import { useAppDispatch } from '../store';
import type { AsyncAction } from '../store';

/**
 * `useLoad` for a list whose entries the renter changes. `change` runs an action and reloads; the list stays on screen
 * meanwhile, with `busyId` naming the entry. If the reload fails, the error replaces the outdated list.
 */
export const useChangingList = (action: () => AsyncAction<unknown>) => {
  const dispatch = useAppDispatch();
  const page = useLoad(action);
  const [busyId, setBusyId] = useState<string>();

  const change = (id: string, changeEntry: (id: string) => AsyncAction<unknown>) => {
    setBusyId(id);
    return dispatch(changeEntry(id))
      .then(page.onRetry)
      .finally(() => setBusyId(undefined));
  };
  return { load: { ...page, isKnown: busyId !== undefined }, busyId, change };
};

export type ChangingList = ReturnType<typeof useChangingList>;
