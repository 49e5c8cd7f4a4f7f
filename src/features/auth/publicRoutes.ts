import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./publicScreens'));

/** What follows a sign-up or a new password. These pages read what belongs to a session. */
export const authSuccess: FeatureRoute[] = [
  { path: '/auth/sign-up-success', screen: screen('SignUpSuccess') },
  { path: '/reset-password-success', screen: screen('ResetPasswordSuccessScreen') },
];
