import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/**
 * The main tabs. The header, tab bar and dialogs stay mounted across tabs. `tabs` are other features' routes; unknown
 * paths redirect to the Leasecard.
 */
export const home = (tabs: readonly FeatureRoute[]): FeatureRoute[] => [
  { path: '/home/rent-tracking', redirect: '/rent-tracking', featureName: 'rentTracking' },
  { path: '/home/hearthwell/*', redirect: '/home/dovrel-grow' },
  {
    path: '/home/*',
    screen: screen('MainTabs'),
    routes: [
      { path: ['/home', '/home/product-reminder/:productSlugs'], screen: screen('HomeScreen') },
      ...tabs,
      { redirect: '/home/my-passport' },
    ],
  },
];
