import type { Location } from 'history';
import { ownerOf } from './history';

/** The navigation state of a page that interrupts another: that page's path with its query, its own state and owner. */
export type ReturnState = { from: string; fromState?: object; owner?: string };

/** The way back to the current location. */
export const returnTo = (location: Location): ReturnState => {
  const { pathname, search, state } = location;
  const owner = ownerOf(location);
  return { from: pathname + search, ...(state ? { fromState: state } : {}), ...(owner ? { owner } : {}) };
};
