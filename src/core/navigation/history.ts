import { createBrowserHistory, createMemoryHistory, parsePath } from 'history';
import type { BrowserHistory, MemoryHistory, To } from 'history';
import { isWeb } from '@/platform/os';

const notInAddresses = /[^\u0021-\u007e]|["<>`{}]/gu;

/**
 * An address of this app, whoever wrote it. Return paths come from links, and "//elsewhere.com" would leave the app,
 * "javascript:" run; so there is one "/" in front. Blanks and accents are written as browsers write them, or phones and
 * browsers would disagree about the same page.
 */
export const inApp = (to: To): To => {
  const { pathname, ...rest } = typeof to === 'string' ? parsePath(to) : to;
  if (pathname === undefined) return rest;
  const path = `/${pathname.replaceAll('\\', '/').replace(/^\/+/, '')}`;
  return { ...rest, pathname: path.replaceAll(notInAddresses, encodeURIComponent) };
};

const created = isWeb ? createBrowserHistory() : createMemoryHistory();
const { push, replace } = created;
created.push = (to, state) => push(inApp(to), state);
created.replace = (to, state) => replace(inApp(to), state);

/** The one history of the app: the browser's, or one in memory on phones. It always moves; `push` and `replace` of ./actions do so only for another page. */
export const history: BrowserHistory | MemoryHistory = created;

/** How many entries lie before the current one. In the browser the count survives a reload. */
export const entriesBefore = (): number =>
  isWeb ? ((window.history.state as { idx?: number } | null)?.idx ?? 0) : (history as MemoryHistory).index;
