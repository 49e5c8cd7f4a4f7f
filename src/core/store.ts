import type { Action } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';

/**
 * The whole state tree. Who adds a key to it says so here by declaration merging
 * (`declare module '@/core/store' { interface RootState { router: RouterState } }`),
 * so that every layer reads the same type and none imports from above.
 */
// oxlint-disable-next-line typescript/no-empty-interface, typescript/no-empty-object-type
export interface RootState {}

/** An action that is a function: the store calls it with its dispatch and hands back what it returns. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** Asynchronous work: requests, and what follows from their answers. */
export type AsyncAction<Result = void> = Thunk<Promise<Result>>;

export type AppDispatch = {
  <Result>(action: Thunk<Result>): Result;
  <Plain extends Action>(action: Plain): Plain;
};

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch;
export const useAppStore: () => { dispatch: AppDispatch; getState: () => RootState } = useStore;
