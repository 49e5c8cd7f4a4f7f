import type { Action, Location } from 'history';
import { Action as Kind } from 'history';
import type { AppDispatch } from '@/core/store';
import { entriesBefore, history, setOwner } from './history';

type RouterState = {
  location: Location;
  action: Action;
  /** The number of history entries before this one. */
  index: number;
  /** The pathnames of the history entries up to this one; earlier ones are unknown after a reload. */
  paths: (string | undefined)[];
};

declare module '@/core/store' {
  interface RootState {
    router: RouterState;
  }
}

export const LOCATION_CHANGE = '@@router/LOCATION_CHANGE';

type LocationChange = { type: typeof LOCATION_CHANGE; payload: { location: Location; action: Action; index: number } };

const isLocationChange = (action: { type: string }): action is LocationChange => action.type === LOCATION_CHANGE;

const locationChange = (): LocationChange => ({
  type: LOCATION_CHANGE,
  payload: { location: history.location, action: history.action, index: entriesBefore() },
});

const start = (): RouterState => {
  const { location, action, index } = locationChange().payload;
  return { location, action, index, paths: [...Array<undefined>(index), location.pathname] };
};

export const router = (state: RouterState = start(), action: { type: string }): RouterState => {
  if (!isLocationChange(action)) return state;
  const { payload } = action;
  const paths = state.paths.slice(0, payload.index);
  while (paths.length < payload.index) paths.push(undefined);
  return { ...payload, paths: [...paths, payload.location.pathname] };
};

let moves = 0;

/** Counts navigations, so that async work can tell whether the user has left its page. */
export const navigationCount = () => moves;

let isRedirecting = false;

/** Replaces the location without counting as a navigation. The way back to a renter's page names its owner. */
export const redirect = (to: string, state?: unknown, owner?: string) => {
  isRedirecting = true;
  try {
    history.replace(to, state);
    if (owner) setOwner(owner);
  } finally {
    isRedirecting = false;
  }
};

/** Dispatches every location change, including the initial location. */
export const connectHistory = (dispatch: AppDispatch) => {
  let { pathname } = history.location;
  const stop = history.listen(({ location, action }) => {
    if (!isRedirecting && (action === Kind.Pop || location.pathname !== pathname)) moves += 1;
    ({ pathname } = location);
    dispatch(locationChange());
  });
  dispatch(locationChange());
  return stop;
};
