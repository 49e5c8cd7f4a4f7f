import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The question why the renter joined. */
export const joinDovrel: FeatureRoute[] = [{ path: '/join-dovrel/*', screen: screen('JoinDovrel') }];
