import type { FeatureRoute } from '@/core/navigation/match';

/** The first page of whoever has no session. */
export const welcome: FeatureRoute[] = [];

/** Through these a session begins and ends; none of them needs one. */
export const auth: FeatureRoute[] = [
  { path: '/auth', redirect: '/auth/login' },
  { path: '/auth/login', screen: () => import('./screens/SignIn') },
  { path: '/auth/logout', screen: () => import('./screens/SignOut') },
  { path: '/auth/ghost-mode/:token', screen: () => import('./screens/GhostSignIn') },
  { path: '/sign-in-with-token/:token', screen: () => import('./screens/SignInWithToken') },
];
