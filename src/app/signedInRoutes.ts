import type { FeatureRoute } from '@/core/navigation/match';
import { home } from '@/features/home/routes';
import { joinDovrel } from '@/features/join-dovrel/routes';
import { leasecard, leasecardTab } from '@/features/leasecard/routes';
import { moveInAddress } from '@/features/move-in/routes';
import { rentalPreferences } from '@/features/rental-preferences/routes';
import { success } from '@/features/success/routes';

/** What needs a signed-in renter: one line for each feature. The page for unknown addresses comes last. */
export const signedInRoutes: FeatureRoute[] = [
  ...home(leasecardTab),
  ...leasecard,
  ...success,
  ...joinDovrel,
  ...moveInAddress,
  ...rentalPreferences,
  { path: '/test-settings', screen: () => import('./screens/TestSettings') },
  { screen: () => import('./screens/NotFound') },
];
