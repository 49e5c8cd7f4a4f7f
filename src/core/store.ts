import type { Action } from '@reduxjs/toolkit';
import { useDispatch, useSelector, useStore } from 'react-redux';

/**
 * The root state. Each slice adds its key by declaration merging (`declare module '@/core/store' { interface RootState
 * { router: RouterState } }`), so that all layers share the type without importing from a higher one.
 */
// oxlint-disable-next-line typescript/no-empty-interface, typescript/no-empty-object-type
export interface RootState {}

/** A function action. `dispatch` calls it and returns its result. */
export type Thunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result;

/** An async thunk. */
export type AsyncAction<Result = void> = Thunk<Promise<Result>>;

export type AppDispatch = {
  <Result>(action: Thunk<Result>): Result;
  <Plain extends Action>(action: Plain): Plain;
};

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch;
export const useAppStore: () => { dispatch: AppDispatch; getState: () => RootState } = useStore;
