/*
 * Maps the feature's paths to its screens, which are looked up by name in a module that is
 * imported on demand.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits inside a function, so building the route table doesn't by itself load the
 * screens.
 */
const screen = screensOf(() => import('./screens'));

/**
 * The names must match the exports of './screens'. EditAddressPage and ManualAddressPage take what
 * they show from the store, not from their `:type`.
 */
export const kestrumCredit: FeatureRoute[] = [
  { path: '/kestrum-credit', screen: screen('KestrumCredit') },
  { path: '/kestrum-credit/faq-page', screen: screen('KestrumFaqPage') },
  { path: '/kestrum-credit/education/:type', screen: screen('KestrumEducationPage') },
  { path: '/kestrum-credit/confirm-detail', screen: screen('ConfirmDetailPage') },
  { path: '/kestrum-credit/edit-name', screen: screen('EditNamePage') },
  { path: '/kestrum-credit/edit-dob', screen: screen('DobScreen') },
  { path: '/kestrum-credit/search-address', screen: screen('SearchAddressPage') },
  { path: '/kestrum-credit/edit-address/:type', screen: screen('EditAddressPage') },
  { path: '/kestrum-credit/manual-address/:type', screen: screen('ManualAddressPage') },
  { path: '/kestrum-credit/movin-property', screen: screen('MovePropertyPage') },
  { path: '/kestrum-credit/loading/:addId', screen: screen('LoadingPage') },
];
