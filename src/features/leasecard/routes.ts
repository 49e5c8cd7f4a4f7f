import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const leasecard: FeatureRoute[] = [
  { path: '/account/public-url-settings', screen: screen('PublicLeasecard') },
  { path: '/passport-details/report', screen: screen('PDFReport') },
];
