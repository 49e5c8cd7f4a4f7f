import type { FeatureRoute } from '@/core/navigation/match';

export const accountDeleted: FeatureRoute[] = [
  { path: '/delete-complete/*', screen: () => import('./screens/DeleteComplete') },
];
