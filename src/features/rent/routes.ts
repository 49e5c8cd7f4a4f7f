import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const rent: FeatureRoute[] = [
  {
    path: '/rent/*',
    screen: screen('RentNavigator'),
    routes: [
      { path: '/rent', screen: screen('RentList') },
      { path: '/rent/:id', screen: screen('RentDetails') },
      { path: '/rent/:id/bank', screen: screen('Bank') },
      { path: '/rent/:id/bank/:connection', screen: screen('SelectRentTransactions') },
    ],
  },
];
