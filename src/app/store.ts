import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from '@/core/api/asyncActions';
import { routerMiddleware } from '@/core/navigation/actions';
import { connectHistory } from '@/core/navigation/router';
import type { AppDispatch, RootState } from '@/core/store';
import { isDev } from '@/platform/os';
import type { signedInSlices } from '@/state/root/signedInSlices';
import { makeRootReducer } from '@/state/root/makeRootReducer';
import { leasecardCompleteWatcher, locationWatcher } from './watchers';

/**
 * The store, with the four steps that each action passes. No check that all can be written down runs over it: some
 * slices hold functions and elements.
 */
const configured = configureStore({
  reducer: makeRootReducer(),
  devTools: isDev,
  middleware: () => [routerMiddleware, asyncActions, locationWatcher, leasecardCompleteWatcher] as never,
});

/** The one store of the app. */
export const store = configured as unknown as Omit<typeof configured, 'dispatch' | 'getState'> & {
  dispatch: AppDispatch;
  getState: () => RootState;
};
connectHistory(store.dispatch);

/** Lets the slices join that only signed-in renters need. Whoever draws a page of theirs waits for this. */
export const addSlices = (later: typeof signedInSlices) => store.replaceReducer(makeRootReducer(later));
