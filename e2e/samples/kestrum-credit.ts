/*
 * Samples the credit reporting pages, chiefly as the premium account, with a few samples for other
 * accounts to show the upgrade and empty texts. Pages opened without their previous step share one
 * expectation: they finish on the confirm page.
 */
import type { Samples } from '../routes/sample.ts';

const as = 'premium@renter.test';
/** For the pages that need the one before them. */
const backToConfirm = { as, endsAt: '/kestrum-credit/confirm-detail', shows: 'Current Address' };

/**
 * The property entry uses backToConfirm itself, while the two routes with a path param spread it
 * and add their own params. Changing its text or end path therefore affects three entries.
 */
export const samples: Samples = {
  '/kestrum-credit': [
    { as, shows: 'Yippee! Your subscription is being reported' },
    { shows: 'Inactive. Upgrade to reactivate' },
    { as, prepare: ({ me }) => (me.kestrum.activatedAt = 0), shows: 'Included in your plan' },
  ],
  '/kestrum-credit/faq-page': { shows: 'FAQs' },
  '/kestrum-credit/education/:type': [
    { params: { type: 'NO_PREM' }, shows: 'Upgrade to Premium' },
    { as, params: { type: 'NO_PREM' }, shows: 'Get Started' },
    {
      as,
      // The expected agreement text goes with this partner value, so the two should change
      // together.
      prepare: ({ me }) => (me.account.partner = 'rovedev_oraver'),
      params: { type: 'PREM' },
      shows: 'a credit agreement between you, DazoVar, and Dovrel.',
    },
  ],
  '/kestrum-credit/confirm-detail': [
    { as, shows: 'Current Address' },
    { as: 'new@renter.test', shows: "You haven't added anything yet" },
  ],
  '/kestrum-credit/edit-name': { as, shows: 'Confirm your full name' },
  '/kestrum-credit/edit-dob': { as, shows: 'Date of birth' },
  '/kestrum-credit/search-address': { as, shows: 'Enter address manually' },
  '/kestrum-credit/manual-address/:type': { as, params: { type: 'NOT_SELECTED' }, shows: 'Manual Address' },
  '/kestrum-credit/edit-address/:type': { ...backToConfirm, params: { type: 'EDIT' } },
  '/kestrum-credit/movin-property': backToConfirm,
  '/kestrum-credit/loading/:addId': { ...backToConfirm, params: ({ me }) => ({ addId: me.addresses[0].id }) },
};
