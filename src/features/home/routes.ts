import type { FeatureRoute } from '@/core/navigation/match';

/**
 * The main tabs. Header, tab bar and what may appear above any tab stay while the tab changes. `tabs` are those of other
 * features; what nobody knows leads to the Leasecard.
 */
export const home = (tabs: readonly FeatureRoute[]): FeatureRoute[] => [
  { path: '/home/rent-tracking', redirect: '/rent-tracking', featureName: 'rentTracking' },
  { path: '/home/hearthwell/*', redirect: '/home/dovrel-grow' },
  {
    path: '/home/*',
    screen: () => import('./screens/MainTabs'),
    routes: [
      { path: ['/home', '/home/product-reminder/:productSlugs'], screen: () => import('./screens/HomeScreen') },
      ...tabs,
      { path: ['/home/dovrel-grow', '/home/services'], screen: () => import('./screens/ComingTab') },
      { redirect: '/home/my-passport' },
    ],
  },
];
