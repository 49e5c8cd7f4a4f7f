import { useRef, useState } from 'react';
import { isSilent } from './failures';
import { useLoad } from './useLoad';
import { useAppDispatch } from '../store';
import type { AsyncAction } from '../store';
import { SLOW_TAP_MS, wait } from '../wait';

/**
 * `useLoad` for a list whose entries the renter changes. `change` runs an action and reloads, also after a failure; the
 * list stays on screen meanwhile, with `busyId` naming the entry. If the reload fails, the error replaces the list.
 * Wrap entries that can be answered in `HeldEntry`, so that only one is answered at a time.
 */
export const useChangingList = (action: () => AsyncAction<unknown>) => {
  const dispatch = useAppDispatch();
  const page = useLoad(action);
  const [busyId, setBusyId] = useState<string>();
  const newest = useRef(0);

  const change = (id: string, changeEntry: (id: string) => AsyncAction<unknown>) => {
    setBusyId(id);
    newest.current += 1;
    const own = newest.current;
    const release = () => {
      if (own === newest.current) setBusyId(undefined);
    };
    const reloadAndFail = async (failure: unknown) => {
      // An outage or an expired session takes the page away.
      if (!isSilent(failure)) await page.onRetry();
      throw failure;
    };
    // Afterwards the next entry may have moved up under the finger.
    return dispatch(changeEntry(id))
      .then(page.onRetry, reloadAndFail)
      .finally(() => void wait(SLOW_TAP_MS).then(release));
  };
  return { load: { ...page, isKnown: busyId !== undefined }, busyId, change };
};

export type ChangingList = ReturnType<typeof useChangingList>;
