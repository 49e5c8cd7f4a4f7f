/*
 * Visits the screens around signing in, mostly with `as: null` so that no session exists. Links
 * that carry a token come in two kinds: one minted in the visit's own world, which is accepted,
 * and a made-up or absent one, which ends at an expiry notice or the login page.
 */
import { DAY } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/auth/forgot-password': { as: null, shows: 'Forgot your password?' },
  '/auth/ghost-mode/:token': {
    as: null,
    // Without a session `me` is still the default account, so the token belongs to a real renter
    // of this world.
    params: ({ me, world }) => ({ token: world.secret('ghost', me.account.id, DAY) }),
    endsAt: '/home',
    shows: 'Rent Affordability',
  },
  '/auth/login': { as: null, shows: 'Welcome back.' },
  '/auth/logout': { endsAt: '/auth/login', shows: 'Welcome back.' },
  '/auth/reset-password': { as: null, query: { token: 'sample' }, shows: '8 characters' },
  '/auth/sign-up': { as: null, shows: 'Use your legal name' },
  '/auth/sign-up-success': { shows: 'Your account has been created' },
  '/auth/verify-email': [
    {
      as: null,
      query: ({ me, world }) => ({ token: world.secret('activation', me.account.id, DAY) }),
      endsAt: '/auth/sign-up-success',
      shows: 'Your account has been created',
    },
    { as: null, shows: 'This verification link has expired.' },
  ],
  '/reset-password-success': { as: null, shows: 'Password reset!' },
  '/sign-in-with-token/:token': {
    as: null,
    params: { token: 'sample' },
    endsAt: '/auth/login',
    shows: 'Welcome back.',
  },
  '/welcome': { as: null, shows: 'Our mission' },
};
