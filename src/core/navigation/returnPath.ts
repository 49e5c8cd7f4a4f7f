import type { Location } from 'history';
import { history } from './history';

/** The navigation state of a page that interrupts another: that page's path with its query, and its own state. */
export type ReturnState = { from: string; fromState?: object };

/** The way back to a location. */
export const returnTo = ({ pathname, search, state }: Location): ReturnState => ({
  from: pathname + search,
  ...(state ? { fromState: state } : {}),
});

/** Removes the way back from the current history entry. */
export const dropReturnPath = () => {
  const { pathname, search, hash, state } = history.location;
  if ((state as Partial<ReturnState> | null)?.from) history.replace({ pathname, search, hash });
};
