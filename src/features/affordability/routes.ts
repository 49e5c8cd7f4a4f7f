import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const affordability: FeatureRoute[] = [
  { path: '/rent-affordability', screen: screen('RentAffordability') },
  { path: '/rent-affordability/add-bills', screen: screen('AddBills') },
  { path: '/rent-affordability/add-affordability', screen: screen('AffordabilityHome') },
];
