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
  /** The queries of the same entries. */
  queries: (string | undefined)[];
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

/** Puts a value at `index`. What comes after it is no longer ahead, and what is missing before it is unknown. */
const putAt = (index: number, value: string, known: readonly (string | undefined)[] = []) => [
  ...Array.from({ length: index }, (_, at) => known[at]),
  value,
];

const moveTo = ({ payload }: LocationChange, known?: RouterState): RouterState => {
  const { location, index } = payload;
  return {
    ...payload,
    paths: putAt(index, location.pathname, known?.paths),
    queries: putAt(index, location.search, known?.queries),
  };
};

export const router = (state: RouterState = moveTo(locationChange()), action: { type: string }): RouterState =>
  isLocationChange(action) ? moveTo(action, state) : state;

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
