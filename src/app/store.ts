import { configureStore } from '@reduxjs/toolkit';
import { asyncActions } from '@/core/api/asyncActions';
import { routerMiddleware } from '@/core/navigation/actions';
import { connectHistory } from '@/core/navigation/router';
import type { AppDispatch, RootState } from '@/core/store';
import { isDev } from '@/platform/os';
import type { signedInSlices } from '@/state/root/signedInSlices';
import { makeRootReducer } from '@/state/root/makeRootReducer';
import { leasecardCompleteWatcher, locationWatcher } from './watchers';

/** The serializability check is left out on purpose: some slices hold functions and elements. */
const configured = configureStore({
  reducer: makeRootReducer(),
  devTools: isDev,
  middleware: () => [routerMiddleware, asyncActions, locationWatcher, leasecardCompleteWatcher] as never,
});

export const store = configured as unknown as Omit<typeof configured, 'dispatch' | 'getState'> & {
  dispatch: AppDispatch;
  getState: () => RootState;
};
connectHistory(store.dispatch);

/** Adds the signed-in slices. Call it before rendering a page that reads them. */
export const addSlices = (later: typeof signedInSlices) => store.replaceReducer(makeRootReducer(later));
