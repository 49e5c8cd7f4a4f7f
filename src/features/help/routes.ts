import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const help: FeatureRoute[] = [
  { path: '/help', screen: screen('Help') },
  { path: '/help/bank-connect', screen: screen('ConnectBankHelp') },
  { path: '/help/open-banking', screen: screen('OpenBankingHelp') },
];
