import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The partner firms that may share the Leasecard with agents. */
export const partners: FeatureRoute[] = [
  { path: '/partners/list', screen: screen('PartnerRequestList') },
  { path: '/partners/:partnerId/details', screen: screen('PartnerDetails') },
  { path: '/partners/*', redirect: '/partners/list' },
];
