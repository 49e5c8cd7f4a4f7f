import type { FeatureRoute } from '@/core/navigation/match';

/** The address that the renter moves to. */
export const moveInAddress: FeatureRoute[] = [
  { path: '/move-in/address-search', screen: () => import('./screens/MoveInAddressSearch') },
  { path: ['/move-in/address', '/move-in/address/:addressId'], screen: () => import('./screens/MoveInAddress') },
];
