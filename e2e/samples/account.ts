import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/account': { shows: 'Public URL Settings' },
  '/account/settings': { shows: '12/04/1994' },
  '/account/settings/isPartnerFlow': { as: 'new@renter.test', shows: 'Your addresses' },
  '/account/settings/notification': { shows: 'Marketing emails' },
  '/dovrel-prem/cc-settings': { shows: 'Account Details' },
  '/delete-user': { as: 'halfway@renter.test', shows: 'Created account by mistake' },
  '/delete-user/confirm': { as: 'halfway@renter.test', shows: 'Keep my account' },
  '/delete-user/unable-to-delete': { shows: 'You cannot delete your account' },
  '/delete-complete/*': { as: null, shows: 'Thank you for using Dovrel.' },
};
