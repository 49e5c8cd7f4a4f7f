import type { FeatureRoute } from '@/core/navigation/match';

export const rentalPreferences: FeatureRoute[] = [
  { path: '/change-rental-preferences', screen: () => import('./screens/RentalPreferencesForm') },
];
