/*
 * Samples the pages about missed rent with two builders. One records a missed April payment and
 * uses its id, the other builds an id for April without changing any data. The long details route
 * mixes both, to show one month under different rent flags.
 */
import { missRent } from '../../sandbox/trackings.ts';
import type { Sample, Samples } from '../routes/sample.ts';

/**
 * The extra params are spread last, so they can replace a default: passing month '5' gives a path
 * for May while the missed payment is still April's.
 */
const missedApril = (shows: string, params: Record<string, string> = {}): Sample => ({
  shows,
  prepare: ({ me }) => missRent(me.tracking.settings[0], '2026-04-01'),
  // Reads the missed list when called, so it relies on prepare having recorded the payment first.
  params: ({ me }) => ({ paymentId: me.tracking.settings[0].missed[0].id, month: '4', ...params }),
});

/**
 * Three forms of the same month; fullDate puts the day first.
 */
const april = { amount: '895', date: 'April 2026', fullDate: '01-04-2026' };

/**
 * Has no prepare. With a setting id of 'a', the payment id is 'a', an underscore and the first of
 * April in year-month-day order.
 */
const month = (rentFlag: string, shows: string): Sample => ({
  shows,
  params: ({ me }) => ({ paymentId: `${me.tracking.settings[0].id}_2026-04-01`, rentFlag, ...april }),
});

export const samples: Samples = {
  '/missing-rt/single-payment-list/dovrel-grow/:paymentId/:month': missedApril('Choose one'),
  '/missing-rt/multi-payment-list/dovrel-grow/:paymentId/:month': missedApril('TRANSFER TO LANDLORD'),
  '/missing-rt/single-payment-list/payment-list/:paymentId/:month': missedApril('No transactions', { month: '5' }),
  '/missing-rt/multi-payment-list/payment-list/:paymentId/:month': missedApril('TRANSFER TO LANDLORD'),
  '/missing-rt/details/dovrel-grow/:paymentId': missedApril('£895 - Payment not tracked'),
  '/missing-rt/details/payment-list/:paymentId': { params: { paymentId: '0' }, shows: 'Nothing to resolve' },
  '/missing-rt/details/payment-list/:paymentId/:rentFlag': month('LATE', 'Have we got this wrong?'),
  '/missing-rt/details/payment-list/:paymentId/:rentFlag/:amount/:date/:fullDate': [
    month('PAID', 'MARLOW LETTINGS RENT'),
    missedApril('Missing Payment', { rentFlag: 'MISSED', ...april }),
    month('PENDING', '£895 - Not due yet'),
    month('SEARCHING', 'Searching For Transactions'),
    month('READY_TO_TRACK', 'We have identified a possible rent transaction'),
    month('UNTRACKABLE', 'Advice for rent appears'),
  ],
  '/missing-rt/loading-page/:paymentId/:month/:option': {
    ...missedApril('Won’t be a mo…', { option: 'One payment' }),
    keepsLoading: true,
  },
};
