import type { FeatureRoute } from '@/core/navigation/match';
import { auth, welcome } from '@/features/auth/routes';
import { home } from '@/features/home/routes';
import { joinDovrel } from '@/features/join-dovrel/routes';
import { leasecard, leasecardTab } from '@/features/leasecard/routes';
import { moveInAddress } from '@/features/move-in/routes';
import { rentalPreferences } from '@/features/rental-preferences/routes';
import { success } from '@/features/success/routes';

/** What needs a signed-in renter: one line for each feature. The page for unknown addresses comes last. */
const signedIn: FeatureRoute[] = [
  ...home(leasecardTab),
  ...leasecard,
  ...success,
  ...joinDovrel,
  ...moveInAddress,
  ...rentalPreferences,
  { path: '/test-settings', screen: () => import('./screens/TestSettings') },
  { screen: () => import('./screens/NotFound') },
];

/** The gallery of all that screens are made of; a build for renters has none. */
const gallery: FeatureRoute[] = process.env.EXPO_PUBLIC_GALLERY
  ? [{ path: '/development', screen: () => import('./development/DevelopmentPage') }]
  : [];

/** Every address of the app. The first entry that matches wins. */
export const routes: FeatureRoute[] = [
  { path: '/', screen: () => import('./screens/RedirectToWelcome') },
  ...welcome,
  ...auth,
  ...gallery,
  { path: '/feature-toggle', screen: () => import('./screens/FeatureToggle') },
  { path: '/server-unavailable/*', screen: () => import('./screens/ServerUnavailable') },
  { path: '/redirect-from-push-notification', screen: () => import('./screens/RedirectFromPushNotification') },
  { screen: () => import('./screens/PrivateRoute'), routes: signedIn },
];
