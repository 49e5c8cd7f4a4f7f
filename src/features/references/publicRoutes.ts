import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';
import { refereePaths } from './refereePaths';

const screen = screensOf(() => import('./publicScreens'));

export const referees: FeatureRoute[] = [
  {
    path: refereePaths,
    screen: screen('RefereeNavigator'),
    routes: [
      { path: '/references/employer-submit/:token', screen: screen('RefereeSubmit') },
      { path: '/references/employer-submit/:token/reject', screen: screen('UnableSupplyRef') },
      { path: '/references/landlord-submit/:token', screen: screen('RefereeSubmit') },
      { path: '/references/landlord-submit/:token/reject', screen: screen('UnableSupplyRef') },
    ],
  },
];
