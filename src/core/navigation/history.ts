import { createBrowserHistory, createMemoryHistory, parsePath } from 'history';
import type { BrowserHistory, Location, MemoryHistory, Path, To } from 'history';
import { isWeb } from '@/platform/os';

const notInAddresses = /[^\u0021-\u007e]|["<>`{}]/gu;

/**
 * Normalises a target to an in-app path with exactly one leading "/". Return paths come from links, where
 * "//elsewhere.com" would leave the app and "javascript:" would run code. Spaces and accents are percent-encoded as
 * browsers do, and a "/" at the end is dropped, since pathnames are compared as text.
 */
export const inApp = (to: To): Partial<Path> => {
  const { pathname, ...rest } = typeof to === 'string' ? parsePath(to) : to;
  if (pathname === undefined) return rest;
  const path = `/${pathname.replaceAll('\\', '/').replace(/^\/+|\/+$/g, '')}`;
  return { ...rest, pathname: path.replaceAll(notInAddresses, encodeURIComponent) };
};

const created = isWeb ? createBrowserHistory() : createMemoryHistory();
const { push, replace, go } = created;
created.push = (to, state) => push(inApp(to), state);
created.replace = (to, state) => replace(inApp(to), state);
// The URL that the app was opened with may end with a "/", too.
if (/.\/$/.test(created.location.pathname)) created.replace(created.location, created.location.state);
created.go = (steps) => {
  // What a frame has opened, such as the help chat, stays in the browser's history, where steps over it lead nowhere.
  const navigation = isWeb ? (window as Partial<Window>).navigation : undefined;
  const entry = navigation?.entries()[navigation.currentEntry!.index + steps];
  if (entry) navigation!.traverseTo(entry.key);
  else go(steps);
};

/**
 * The browser's history, or an in-memory one on phones. Unlike `push` and `replace` in ./actions, it also navigates to
 * the current page.
 */
export const history: BrowserHistory | MemoryHistory = created;

type BrowserEntry = { idx?: number; owner?: string } | null;

/** The number of history entries before the current one. Survives a reload in the browser. */
export const entriesBefore = (): number =>
  isWeb ? ((window.history.state as BrowserEntry)?.idx ?? 0) : (history as MemoryHistory).index;

const owners = new WeakMap<Location, string>();

/** The id of the renter who opened the current location. Kept beside the navigation state, which screens read. */
export const ownerOf = (current: Location) =>
  isWeb ? (window.history.state as BrowserEntry)?.owner : owners.get(current);

/** Marks the current history entry as this renter's, so that the next one on this device can't go back to it. */
export const setOwner = (owner: string) => {
  if (isWeb) window.history.replaceState({ ...(window.history.state as BrowserEntry), owner }, '');
  else owners.set(history.location, owner);
};

/** Whether the browser has reloaded the app, so that the first page was already open. */
export const isReloaded = () =>
  isWeb && performance.getEntriesByType('navigation').some((entry) => 'type' in entry && entry.type === 'reload');

/** The current path with its query. */
export const currentPage = () => history.location.pathname + history.location.search;
