import { combineReducers, createAction } from '@reduxjs/toolkit';
import type { Reducer } from '@reduxjs/toolkit';
import { formReducer } from '@/core/forms/state';
import { router } from '@/core/navigation/router';
import type { Lifetime } from '@/core/storage';
import type { RootState } from '@/core/store';
import { LOGOUT_SUCCESS } from '../auth';
import { publicSlices } from './publicSlices';
import type { signedInSlices } from './signedInSlices';

type SignedInSlices = typeof signedInSlices;
type Slices = typeof publicSlices & SignedInSlices;

declare module '@/core/store' {
  interface RootState extends StateOf<Slices> {}
}

type StateOf<Reducers extends Record<string, (...args: never[]) => unknown>> = {
  [Key in keyof Reducers]: ReturnType<Reducers[Key]>;
};

/**
 * How long each slice lives. Unlisted slices are reset with the session, so a new slice can't leak data between
 * renters. `auth` and `form` reset themselves. `router` starts again from the current page, as after a reload.
 */
const lifetimes: { [Key in keyof Slices | 'form' | 'router']?: Lifetime } = {
  auth: 'device',
  form: 'device',
  app: 'device',
  featureToggle: 'device',
  locale: 'device',
  systemSettings: 'device',
  dovrelGrow: 'renter',
  employerReference: 'renter',
  fileUpload: 'renter',
  kestrumCredit: 'renter',
  landlordReference: 'renter',
  plaid: 'renter',
  publicLeasecard: 'renter',
  referralProgram: 'renter',
  router: 'renter',
  services: 'renter',
  simplifiedRT: 'renter',
  sky: 'renter',
  smartPopup: 'renter',
  testSettings: 'renter',
  budgetTracker: 'renter',
  plaidActiveConnection: 'renter',
  missingRentPayment: 'renter',
  rentTrackV3: 'renter',
};

/** Clears everything that belongs to the previous renter. */
export const forgetRenter = createAction('session/FORGET_RENTER');

const ends = (type: string, lifetime: Lifetime = 'session') =>
  type === LOGOUT_SUCCESS ? lifetime === 'session' : type === forgetRenter.type && lifetime !== 'device';

/**
 * Builds the root reducer, including the signed-in slices once loaded. An expired slice is dropped from the state,
 * which resets it.
 */
export const makeRootReducer = (signedIn: Partial<SignedInSlices> = {}) => {
  const combined = combineReducers({
    ...publicSlices,
    ...signedIn,
    form: formReducer,
    router,
  }) as unknown as Reducer<RootState>;
  return (state: RootState | undefined, action: { type: string }): RootState => {
    if (!state || (action.type !== LOGOUT_SUCCESS && action.type !== forgetRenter.type)) return combined(state, action);
    const kept = Object.entries(state).filter(([key]) => !ends(action.type, lifetimes[key as keyof typeof lifetimes]));
    return combined(Object.fromEntries(kept) as unknown as RootState, action);
  };
};
