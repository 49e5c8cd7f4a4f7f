import type { FeatureRoute } from '@/core/navigation/match';
import { auth, welcome } from '@/features/auth/routes';

/** The only table in the first download. Features go into `signedInRoutes.ts`: see docs/loading-and-budgets.md. */
export const routes: FeatureRoute[] = [
  { path: '/', redirect: '/welcome' },
  ...welcome,
  ...auth,
  { screen: () => import('./signedIn'), routes: 'lazy' },
];

/** Looking up any path beyond the tabs loads the shared chunk. */
const SHARED = '/not-found'; // not a route

const signedOut = ['/auth/login', '/home'];
const signingIn = ['/home', SHARED];
const signedIn = ['/home', '/home/my-passport', '/home/dovrel-grow', '/home/services', SHARED];

/** The paths that are likely to be opened next. */
export const pathsToPrefetch = (isAuthenticated: boolean, pathname: string) => {
  if (isAuthenticated) return signedIn;
  return pathname === '/auth/login' ? signingIn : signedOut;
};
