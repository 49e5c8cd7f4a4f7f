// For tests only: the app itself loads the tables one by one. No screen is imported, so Node can read this too.
import type { FeatureRoute } from '@/core/navigation/match';
import { lazyRoutes, privateRoute } from './lazyRoutes';
import { routes } from './routes';
import { signedInRoutes } from './signedInRoutes';

const lazyEntryOf = (table: FeatureRoute['routes']) =>
  (table as FeatureRoute[]).find((route) => route.routes === 'lazy')!;

/** The third argument of `matchRoutes(routes, …)` once everything has loaded. */
export const lazyTables = new Map([
  [lazyEntryOf(routes), lazyRoutes],
  [lazyEntryOf(privateRoute.routes), signedInRoutes],
]);

const tableIn = (route: FeatureRoute) => (route.routes === 'lazy' ? lazyTables.get(route) : route.routes);

type PathEntry = { pattern: string; route: FeatureRoute; needsSession: boolean };

const pathsOf = (table: readonly FeatureRoute[], needsSession: boolean): PathEntry[] =>
  table.flatMap((route) => {
    const inside = tableIn(route);
    if (inside) return pathsOf(inside, needsSession || route === privateRoute);
    return [route.path ?? []].flat().map((pattern) => ({ pattern, route, needsSession }));
  });

/** Every path of a screen or a redirect. */
export const allPaths = pathsOf(routes, false);

/** Every path that shows a screen of its own. */
export const allPages = allPaths.filter(({ route }) => !route.redirect);
