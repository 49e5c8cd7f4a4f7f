import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const rentalPreferences: FeatureRoute[] = [
  { path: '/change-rental-preferences', screen: screen('RentalPreferencesForm') },
];
