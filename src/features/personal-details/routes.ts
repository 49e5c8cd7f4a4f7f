import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The same edits serve the account settings and the first step of the credit check. */
export const personalDetails: FeatureRoute[] = [
  {
    screen: screen('AccountDetailsNavigator'),
    routes: [
      { path: '/account/settings/edit/full-name', screen: screen('EditFullName') },
      { path: '/account/settings/edit/dob', screen: screen('EditDOB') },
      { path: '/account/settings/edit/phone', screen: screen('EditPhone') },
      { path: '/account/settings/edit/nationality', screen: screen('EditNationality') },
    ],
  },
  {
    path: '/account-details/*',
    screen: screen('AccountDetailsNavigator'),
    routes: [
      { path: '/account-details/confirm', screen: screen('ConfirmDetails') },
      { path: '/account-details/edit-dob', screen: screen('EditDOB') },
      { path: '/account-details/edit-full-name', screen: screen('EditFullName') },
      { path: '/account-details/edit-nationality', screen: screen('EditNationality') },
      { path: '/account-details/edit-phone', screen: screen('EditPhone') },
      { path: '/account-details/edit-adverse-credit-history', screen: screen('EditAdverseCreditHistory') },
      { path: ['/account-details', '/account-details/*'], redirect: '/account-details/confirm' },
    ],
  },
];
