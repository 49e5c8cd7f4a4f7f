/*
 * Samples the grow tab and its sub-pages for accounts on different plans, since the same route
 * shows different text to each. Some samples also change the renter's data first, to reach an
 * unknown credit score or a missed payment.
 */
import { missRent } from '../../sandbox/trackings.ts';
import type { Samples } from '../routes/sample.ts';

const premium = 'premium@renter.test';
/**
 * The webview, the video and the premium account's quiz page are expected to finish here, not on
 * their own paths.
 */
const tab = '/home/dovrel-grow';

export const samples: Samples = {
  '/home/dovrel-grow': [
    { shows: 'DovrelGrow - Plus' },
    { as: premium, shows: 'Your Monthly Roundup' },
    { as: 'standard@renter.test', shows: 'DovrelGrow - Standard' },
    { as: 'new@renter.test', shows: 'Cheaper mortgages', endsAt: '/dovrel-grow/education' },
    { as: premium, prepare: ({ me }) => (me.premium = {}), shows: 'Credit score unknown' },
    {
      as: premium,
      // Order matters: the missed payment has to be recorded before missed[0] can be flagged as
      // notified.
      prepare: ({ me }) => {
        me.account.lastName = 'Newname';
        missRent(me.tracking.settings[0], '2026-05-01');
        me.tracking.settings[0].missed[0].isNotified = true;
      },
      shows: 'You have a missing rent payment',
    },
  ],
  '/dovrel-grow/education': { shows: 'Cheaper mortgages' },
  '/dovrel-grow/webview': { shows: 'Good to know', endsAt: tab },
  '/dovrel-grow/video': { shows: 'Good to know', endsAt: tab },
  '/dovrel-grow/credit-quiz': { shows: 'Credit Quiz' },
  '/dovrel-grow/credit-quiz-premium': [{ shows: '£9.99' }, { as: premium, shows: 'Good to know', endsAt: tab }],
  '/dovrel-grow/monthly-roundup': [
    { as: premium, shows: 'View Credit Report' },
    { shows: 'Nothing to see here', isErrorPage: true },
  ],
};
