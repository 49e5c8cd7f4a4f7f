import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const banks: FeatureRoute[] = [
  { path: '/account/banks', screen: screen('BankList') },
  { path: '/account/banks/:id', screen: screen('BankPage') },
  { path: '/account/banks/:id/clearStack', screen: screen('BankPage') },
  { path: '/account/banks/:id/:unknown/*', redirect: '/account' },
  { path: '/bank-auth', screen: screen('OpenBankingOAuth') },
  { path: '/bank-connecting', screen: screen('BankConnectingScreen') },
];
