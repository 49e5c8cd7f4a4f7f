import type { FeatureRoute } from '@/core/navigation/match';

/** Stands among the main tabs. */
export const leasecardTab: FeatureRoute[] = [
  { path: '/home/my-passport', screen: () => import('./screens/MyPassport') },
];

export const leasecard: FeatureRoute[] = [
  { path: '/account/public-url-settings', screen: () => import('./screens/PublicLeasecard') },
  { path: '/passport-details/report', screen: () => import('./screens/PDFReport') },
];
