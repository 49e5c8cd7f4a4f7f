import type { FeatureRoute } from '@/core/navigation/match';
import { auth, welcome } from '@/features/auth/routes';

/** The only table in the first download. Features go into `signedInRoutes.ts`: see docs/loading-and-budgets.md. */
export const routes: FeatureRoute[] = [
  { path: '/', redirect: '/welcome' },
  ...welcome,
  ...auth,
  { screen: () => import('./signedIn'), routes: 'lazy' },
];

export const prefetchSignedOut = ['/auth/login', '/home'];

/** The tabs, then the shared chunk: looking up any other path loads it. */
export const prefetchSignedIn = ['/home', '/home/my-passport', '/home/dovrel-grow', '/home/services', '/not-found']; // not a route
