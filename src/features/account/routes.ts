import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

export const account: FeatureRoute[] = [
  {
    screen: screen('AccountNavigator'),
    routes: [
      { path: '/account', screen: screen('AccountMenu') },
      { path: ['/account/settings', '/account/settings/isPartnerFlow'], screen: screen('AccountDetails') },
      { path: '/account/settings/notification', screen: screen('Notifications') },
    ],
  },
  { path: '/dovrel-prem/cc-settings', screen: screen('AccountDetails') },
  { path: '/delete-user', screen: screen('DeleteDetails') },
  { path: '/delete-user/confirm', screen: screen('DeleteConfirm') },
  { path: '/delete-user/unable-to-delete', screen: screen('CantDelete') },
];
