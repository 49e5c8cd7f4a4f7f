import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';
import { accountDeleted } from '@/features/account/publicRoutes';
import { authSuccess } from '@/features/auth/publicRoutes';
import { referees } from '@/features/references/publicRoutes';

const screen = screensOf(() => import('./screens'));

/** The gallery of components; a build for renters has none. */
const gallery: FeatureRoute[] = process.env.EXPO_PUBLIC_GALLERY
  ? [{ path: '/development', screen: () => import('./development/DevelopmentPage') }]
  : [];

/** Pages that need no session, and may read every slice. One line for each feature, sorted by name. */
export const publicRoutes: FeatureRoute[] = [
  ...accountDeleted,
  ...authSuccess,
  ...gallery,
  ...referees,

  { path: '/feature-toggle', screen: screen('FeatureToggle') },
  { path: '/redirect-from-push-notification', screen: screen('RedirectFromPushNotification') },
  { path: '/server-unavailable/*', screen: screen('ServerUnavailable') },
];
