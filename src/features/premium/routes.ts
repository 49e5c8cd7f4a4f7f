import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const premium: FeatureRoute[] = [
  // The credit profile
  { path: '/dovrel-prem/cc-details/faq/:type', screen: screen('FaqPage') },
];
