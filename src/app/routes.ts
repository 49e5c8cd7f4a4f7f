import type { FeatureRoute } from '@/core/navigation/match';
import { auth, authSuccess, welcome } from '@/features/auth/routes';

/** The component gallery; left out of production builds. */
const gallery: FeatureRoute[] = process.env.EXPO_PUBLIC_GALLERY
  ? [{ path: '/development', screen: () => import('./development/DevelopmentPage') }]
  : [];

/** The root route table. The first match wins. */
export const routes: FeatureRoute[] = [
  { path: '/', redirect: '/welcome' },
  ...welcome,
  ...auth,
  { screen: () => import('./screens/WithSignedInSlices'), routes: authSuccess },
  ...gallery,
  { path: '/feature-toggle', screen: () => import('./screens/FeatureToggle') },
  { path: '/server-unavailable/*', screen: () => import('./screens/ServerUnavailable') },
  { path: '/redirect-from-push-notification', screen: () => import('./screens/RedirectFromPushNotification') },
  { screen: () => import('./signedIn'), routes: 'lazy' },
];
