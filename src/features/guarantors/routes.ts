/*
 * Maps the connection paths to screens. The guarantor screens are nested in `GuarantorNavigator`,
 * whose load they share; the renter screens stand alone. Keep the literal paths above `:id`, whose
 * pattern would also fit `list` or `invite`.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits in a function, so the screens' code isn't loaded along with the routes.
 */
const screen = screensOf(() => import('./screens'));

/** Both sides: the renter's guarantors, and the renters whom the user guarantees. */
export const guarantors: FeatureRoute[] = [
  {
    screen: screen('GuarantorNavigator'),
    routes: [
      { path: '/connections/guarantor/learn-more', screen: screen('GuarantorLearnMore') },
      { path: '/connections/guarantor/invite/housing-hand/apply', screen: screen('ApplyPage') },
      { path: '/connections/guarantor/invite', screen: screen('InviteGuarantor') },
      { path: '/connections/guarantor/list', screen: screen('GuarantorList') },
      { path: '/connections/guarantor/:id', screen: screen('GuarantorDetails') },
    ],
  },
  { path: '/connections/guarantor', redirect: '/connections/guarantor/list' },
  { path: '/connections/renters/list', screen: screen('GuaranteedRentersList') },
  { path: '/connections/renters/:id', screen: screen('GuaranteedRenterDetails') },
  { path: '/connections/renters', redirect: '/connections/renters/list' },
];
