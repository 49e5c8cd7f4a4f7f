import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const savings: FeatureRoute[] = [
  {
    path: '/savings/*',
    screen: screen('SavingsNavigator'),
    routes: [
      { path: '/savings', screen: screen('SavingsList') },
      { path: '/savings/:savingId', screen: screen('SavingsDetails') },
      { path: '/savings/:savingId/bank', screen: screen('SavingsBank') },
      { path: '/savings/:savingId/bank/:connectionId', screen: screen('AvailableSavings') },
      { path: '/savings/:savingId/:unknown/*', redirect: '/savings' },
    ],
  },
];
