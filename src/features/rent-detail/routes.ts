import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const rentDetail: FeatureRoute[] = [
  { path: '/simplified-rt/rent-detail', screen: screen('RentDetail') },
  { path: '/simplified-rt/rent-payments', screen: screen('RentPaymentList') },
];
