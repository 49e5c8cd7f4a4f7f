import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The address that the renter moves to. */
export const moveInAddress: FeatureRoute[] = [
  { path: '/move-in/address-search', screen: screen('MoveInAddressSearch') },
  { path: ['/move-in/address', '/move-in/address/:addressId'], screen: screen('MoveInAddress') },
];
