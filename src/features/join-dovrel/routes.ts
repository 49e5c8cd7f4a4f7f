import type { FeatureRoute } from '@/core/navigation/match';

/** The question why the renter joined. */
export const joinDovrel: FeatureRoute[] = [{ path: '/join-dovrel/*', screen: () => import('./screens/JoinDovrel') }];
