import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const banks: FeatureRoute[] = [
  { path: '/bank-auth', screen: screen('OpenBankingOAuth') },
  { path: '/bank-connecting', screen: screen('BankConnectingScreen') },
];
