/*
 * Maps the address history paths to screens that are imported on demand. Both list paths share one
 * screen, adding and editing share another, and the closing wildcard redirects to the list.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const addressHistory: FeatureRoute[] = [
  { path: '/address-history/list', screen: screen('AddressSelect') },
  { path: '/account/settings/edit/addressHistory', screen: screen('AddressSelect') },
  { path: '/address-history/search', screen: screen('AddressHistorySearch') },
  { path: ['/address-history/add', '/address-history/edit/:addressId'], screen: screen('AddressHistoryForm') },
  { path: '/address-history/*', redirect: '/address-history/list' },
];
