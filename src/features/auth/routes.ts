import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/** The signed-out landing page. It has its own chunk, to keep the first download small. */
export const welcome: FeatureRoute[] = [{ path: '/welcome', screen: () => import('./screens/Welcome') }];

/** The public routes for signing in, up and out. */
export const auth: FeatureRoute[] = [
  { path: '/auth', redirect: '/auth/login' },
  { path: '/auth/login', screen: screen('SignIn') },
  { path: '/auth/logout', screen: screen('SignOut') },
  { path: '/auth/sign-up', screen: screen('SignUp') },
  { path: '/auth/verify-email', screen: screen('VerifyEmail') },
  { path: '/auth/forgot-password', screen: screen('ForgottenPasswordForm') },
  { path: '/auth/reset-password', screen: screen('ResetPassword') },
  { path: '/auth/ghost-mode/:token', screen: screen('GhostSignIn') },
  { path: '/sign-in-with-token/:token', screen: screen('SignInWithToken') },
];
