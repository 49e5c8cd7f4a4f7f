import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The hand-off of a move to Just Move In, and the answer to "Have you moved in?". Only links lead here. */
export const moveIn: FeatureRoute[] = [
  { path: '/move-in', screen: screen('MoveInDetails') },
  { path: '/move-in/tenancy-details', screen: screen('MoveInTenancyDetails') },
  { path: '/move-in/address-search', screen: screen('MoveInAddressSearch') },
  { path: ['/move-in/address', '/move-in/address/:addressId'], screen: screen('MoveInAddress') },
  { path: '/move-in-dialog', screen: screen('MoveInDialogPage') },
];
