/*
 * Checks the app-wide screens. '/test-settings' is visited twice, since staff see the settings
 * while the default account gets an error page that `isErrorPage` permits.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/feature-toggle': { shows: 'Feature toggle' },
  '/redirect-from-push-notification': {
    state: { redirectFromPushNotification: '/feature-toggle' },
    endsAt: '/feature-toggle',
    shows: 'Feature toggle',
  },
  '/server-unavailable/*': { isErrorPage: true, shows: 'something went wrong' },
  '/test-settings': [
    { as: 'staff@dovrel.example', shows: 'Use Test Services' },
    { isErrorPage: true, shows: 'Nothing to see here' },
  ],
};
