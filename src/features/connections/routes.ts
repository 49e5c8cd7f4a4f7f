/*
 * Maps the connection paths to screens nested in `ConnectionsNavigator`, which gives them one
 * shared load, and redirects other paths under `/connections/` to the list.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The names passed to `screen` must be exports of `./screens`.
 */
const screen = screensOf(() => import('./screens'));

/** The agents and landlords who may see the Leasecard. */
export const connections: FeatureRoute[] = [
  {
    screen: screen('ConnectionsNavigator'),
    routes: [
      { path: '/connections/create', screen: screen('Create') },
      { path: '/connections/list', screen: screen('Connections') },
      { path: '/connections/:connectionId/details', screen: screen('AgentConnectionDetails') },
    ],
  },
  { path: '/connections/*', redirect: '/connections/list' },
];
