/*
 * Samples two sets of pages for editing personal details, one under settings and one under account
 * details. In the second set, the date of birth, name and phone pages are opened as the new
 * account. The confirm page is visited twice, and its retry query changes the expected text.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/account/settings/edit/full-name': { shows: 'Changing your name here' },
  '/account/settings/edit/dob': { shows: 'Changing your date of birth here' },
  '/account/settings/edit/phone': { query: { redirectTo: 'accountPage' }, shows: 'Changing your phone here' },
  '/account/settings/edit/nationality': { shows: 'To help us locate your credit profile' },
  '/account-details/confirm': [
    { shows: '12 / 04 / 1994' },
    { query: { retry: 'true' }, shows: 'Please tell us why you need to run' },
  ],
  '/account-details/edit-dob': { as: 'new@renter.test', shows: 'Confirm date' },
  '/account-details/edit-full-name': { as: 'new@renter.test', shows: 'Middle names' },
  '/account-details/edit-nationality': { shows: 'To help us locate your credit profile' },
  '/account-details/edit-phone': { as: 'new@renter.test', shows: 'Confirm phone' },
  '/account-details/edit-adverse-credit-history': { shows: 'Save and continue' },
};
