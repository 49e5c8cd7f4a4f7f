import type { FeatureRoute } from '@/core/navigation/match';
import { growTab } from '@/features/grow/tabRoutes';
import { home } from '@/features/home/routes';
import { leasecardTab } from '@/features/leasecard/tabRoutes';
import { servicesTab } from '@/features/marketplace/tabRoutes';
import { canEnter } from './parts/canEnter';
import { publicRoutes } from './publicRoutes';

/** The tabs beside the home screen. Keep the list sorted. */
const tabs: FeatureRoute[] = [...growTab, ...leasecardTab, ...servicesTab];

/** Whatever is inside this entry needs a session. */
export const privateRoute: FeatureRoute = {
  screen: () => import('./screens/PrivateRoute'),
  isOpen: canEnter,
  routes: [...home(tabs), { screen: () => import('./shared'), routes: 'lazy' }],
};

/** The table that comes with the signed-in chunk. */
export const lazyRoutes: FeatureRoute[] = [...publicRoutes, privateRoute];
