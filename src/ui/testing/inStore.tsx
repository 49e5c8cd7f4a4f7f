import { configureStore } from '@reduxjs/toolkit';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { asyncActions } from '@/core/api/asyncActions';
import { routerMiddleware } from '@/core/navigation/actions';
import { connectHistory } from '@/core/navigation/router';
import type { AppDispatch, RootState } from '@/core/store';
import { rootReducer } from '@/state/rootReducer';

/** A fresh store connected to the history, and a `render` wrapper that provides it. */
export const inStore = () => {
  const store = configureStore({
    reducer: rootReducer,
    middleware: () => [routerMiddleware, asyncActions] as never,
  }) as unknown as { dispatch: AppDispatch; getState: () => RootState };
  connectHistory(store.dispatch);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store as never}>{children}</Provider>;
  return { ...store, wrapper };
};
