import type { FeatureRoute } from '@/core/navigation/match';
import { auth, authSuccess, welcome } from '@/features/auth/routes';

/** The gallery of all that screens are made of; a build for renters has none. */
const gallery: FeatureRoute[] = process.env.EXPO_PUBLIC_GALLERY
  ? [{ path: '/development', screen: () => import('./development/DevelopmentPage') }]
  : [];

/** Every address of the app. The first entry that matches wins. */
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
