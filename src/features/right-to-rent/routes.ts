import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const rightToRent: FeatureRoute[] = [
  { path: '/right-to-rent', redirect: '/right-to-rent/overview' },
  {
    screen: screen('RightToRent'),
    routes: [
      { path: '/right-to-rent/allow-access', screen: screen('AllowAccess') },
      { path: '/right-to-rent/choose-id-verification', screen: screen('RightToRentChooseIdVerification') },
      { path: '/right-to-rent/introduction', screen: screen('RightToRentIntroduction') },
      { path: '/right-to-rent/manual', screen: screen('RightToRentManual') },
      { path: '/right-to-rent/manual/:evidenceType', screen: screen('OtherEvidence') },
      { path: '/right-to-rent/overview', screen: screen('OverviewPage') },
    ],
  },
];
