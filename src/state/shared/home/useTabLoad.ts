import { useEffect } from 'react';
import type { LoadState } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { tabLoad } from '@/state/home';

type TabLoad = LoadState & {
  /** Loaded on this visit. Dialogs and events wait for this. */
  isFresh: boolean;
};

/**
 * For the `useLoad` of a main tab, which mounts again on every visit. Once a load has succeeded, the next one doesn't
 * count as loading, since the store still has the data. A retry after a failure does. Name in `of` what the load's
 * arguments select.
 */
export const useTabLoad = (name: string, load: LoadState, of: string | boolean = true): TabLoad => {
  const dispatch = useAppDispatch();
  const isStored = useAppSelector(({ home }) => home.tabLoads[name] === of);
  const isFresh = !load.isLoading && !load.error;
  const isKnown = isFresh || (isStored && !load.error);
  // A load for something else overwrites the data whenever it ends, so the entry goes as soon as that starts.
  useEffect(() => void dispatch(tabLoad({ name, of: isKnown ? of : undefined })), [dispatch, name, of, isKnown]);
  return { ...load, isLoading: load.isLoading && !isStored, isFresh };
};
