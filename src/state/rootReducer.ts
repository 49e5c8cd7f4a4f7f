import { combineReducers, createAction } from '@reduxjs/toolkit';
import { formReducer } from '@/core/forms/state';
import { router } from '@/core/navigation/router';
import type { Lifetime } from '@/core/storage';
import { app } from './app';
import { LOGOUT_SUCCESS, auth } from './auth';
import { featureToggle } from './featureToggle';
import { locale } from './locale';
import { statuses } from './statuses';

const slices = {
  app,
  auth,
  featureToggle,
  locale,
  statuses,
};

type Slices = typeof slices;

declare module '@/core/store' {
  interface RootState extends StateOf<Slices> {}
}

type StateOf<Reducers extends Record<string, (...args: never[]) => unknown>> = {
  [Key in keyof Reducers]: ReturnType<Reducers[Key]>;
};

/**
 * How long each slice lives. One that isn't named here lives one session, so a new one never shows a renter what
 * another left behind. `auth`, `form` and `router` see to themselves.
 */
const lifetimes: { [Key in keyof Slices | 'form' | 'router']?: Lifetime } = {
  auth: 'device',
  form: 'device',
  router: 'device',
  app: 'device',
  featureToggle: 'device',
  locale: 'device',
};

/** Another renter uses the device: whatever belongs to the last one goes. */
export const forgetRenter = createAction('session/FORGET_RENTER');

const combined = combineReducers({ ...slices, form: formReducer, router });
type Tree = ReturnType<typeof combined>;

const ends = (type: string, lifetime: Lifetime = 'session') =>
  type === LOGOUT_SUCCESS ? lifetime === 'session' : type === forgetRenter.type && lifetime !== 'device';

/** The whole tree. A slice that has ended is left out, and so starts anew. */
export const rootReducer = (state: Tree | undefined, action: { type: string }): Tree => {
  if (!state || (action.type !== LOGOUT_SUCCESS && action.type !== forgetRenter.type)) return combined(state, action);
  const kept = Object.entries(state).filter(([key]) => !ends(action.type, lifetimes[key as keyof Tree]));
  return combined(Object.fromEntries(kept) as Tree, action);
};
