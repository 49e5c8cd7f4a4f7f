import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const creditCheck: FeatureRoute[] = [
  {
    path: '/credit-check/*',
    screen: screen('CreditCheckRoot'),
    routes: [
      { path: '/credit-check/expired', screen: screen('Expired') },
      { path: '/credit-check/introduction', screen: screen('CreditCheckIntroduction') },
      { path: '/credit-check/non-uk', screen: screen('NonUK') },
      { path: '/credit-check/overview', screen: screen('CreditCheckOverview') },
      { path: '/credit-check/submit', screen: screen('CreditCheckSubmit') },
      { path: '/credit-check/failed/:type', screen: screen('CreditCheckFailed') },
      { path: '/credit-check/why-score-diff', screen: screen('WhyCreditScoreDiff') },
      { redirect: '/credit-check/overview' },
    ],
  },
];
