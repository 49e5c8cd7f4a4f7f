/*
 * Samples the older rent tracking pages for active, stopped and empty tracking. The stopped state
 * is made by preparation, and ids are read from the account's data, not written out.
 */
import { historyOf, stopTracking } from '../../sandbox/trackings.ts';
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/rent-tracking': [
    { shows: 'Start new tenancy' },
    { prepare: ({ me, now }) => stopTracking(me, now), shows: 'Previously tracked' },
  ],
  '/rent-tracking/education': { shows: 'Estimated 5 mins to complete' },
  '/rent-tracking/add': [
    { shows: 'Current Address' },
    { as: 'new@renter.test', shows: "You don't have any addresses yet" },
  ],
  '/rent-tracking/details': [
    { state: ({ me }) => ({ id: me.tracking.settings[0].id, mode: 'active' }), shows: 'Stop tracking' },
    {
      // Works on the same first setting that state reads below, so that setting has to stay at
      // index 0 after tracking stops.
      prepare: ({ me, now }) => stopTracking(me, now),
      // The mode has to agree with the preparation: 'previous' goes with stopped tracking,
      // 'active' with the untouched setting.
      state: ({ me }) => ({ id: me.tracking.settings[0].id, mode: 'previous' }),
      shows: 'Tenancy agreement.pdf',
    },
  ],
  '/rent-tracking/payments': [
    { shows: 'Next payment expected' },
    { as: 'new@renter.test', shows: 'No rent has been tracked yet.' },
  ],
  '/rent-tracking/payment-processing/:paymentId': {
    // Index 1 must be an entry that has a history record, as the assertion isn't checked at run
    // time.
    params: ({ me, now }) => ({ paymentId: historyOf(me, now)[1].history!.id }),
    shows: 'Payment successful',
  },
  // It needs the details page before it.
  '/rent-tracking/update-tenancy': { endsAt: '/rent-tracking', shows: 'Total rent tracked' },
};
