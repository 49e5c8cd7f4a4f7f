import type { FeatureRoute } from '@/core/navigation/match';

/** The first page of whoever has no session. */
export const welcome: FeatureRoute[] = [{ path: '/welcome', screen: () => import('./screens/Welcome') }];

/** Through these a session begins and ends; none of them needs one. */
export const auth: FeatureRoute[] = [
  { path: '/auth', redirect: '/auth/login' },
  { path: '/auth/login', screen: () => import('./screens/SignIn') },
  { path: '/auth/logout', screen: () => import('./screens/SignOut') },
  { path: '/auth/sign-up', screen: () => import('./screens/SignUp') },
  { path: '/auth/verify-email', screen: () => import('./screens/VerifyEmail') },
  { path: '/auth/forgot-password', screen: () => import('./screens/ForgottenPasswordForm') },
  { path: '/auth/reset-password', screen: () => import('./screens/ResetPassword') },
  { path: '/auth/ghost-mode/:token', screen: () => import('./screens/GhostSignIn') },
  { path: '/sign-in-with-token/:token', screen: () => import('./screens/SignInWithToken') },
];

/** What follows a sign-up or a new password. These pages read what belongs to a session. */
export const authSuccess: FeatureRoute[] = [
  { path: '/auth/sign-up-success', screen: () => import('./screens/SignUpSuccess') },
  { path: '/reset-password-success', screen: () => import('./screens/ResetPasswordSuccessScreen') },
];
