/*
 * Samples choosing, paying for and managing a plan. Shared param objects fill the common path
 * segments, and each route adds what it lacks. The payment redirect differs by platform: Android
 * stays loading on the payment page, while the web finishes on the subscription page.
 */
import type { Sample, Samples } from '../routes/sample.ts';

/**
 * Leaves out the last segments on purpose; the entries add catSelect, or planName and perhaps
 * from.
 */
const start = { startNav: 'HOME', flowType: 'NORMAL' };
/**
 * Fills the three segments that the processing and success routes share.
 */
const plus = { flowType: 'NORMAL', subscriptionCode: 'PLUS', frequency: 'MONTHLY' };
/**
 * Not a visit by itself: it is spread into samples that start on another path and finish here.
 */
const subscriptionPage: Sample = { endsAt: '/account/subscription', shows: 'Billed monthly' };

export const samples: Samples = {
  '/rent-track/rt-plan-list/:startNav/:flowType/:catSelect': [
    { as: 'new@renter.test', params: { ...start, catSelect: 'PREM' }, shows: '30 days free' },
    { as: 'premium@renter.test', params: { ...start, catSelect: 'PREM' }, shows: 'our highest plan' },
  ],
  '/rent-track/rt-probill/:startNav/:flowType/:planName': {
    params: { ...start, planName: 'PREM' },
    shows: 'Pay £9.99 with Visa 4242',
  },
  '/rent-track/rt-probill/:startNav/:flowType/:planName/:from': {
    as: 'standard@renter.test',
    params: { ...start, planName: 'PREM', from: 'GROW_SUB_SCREEN' },
    shows: 'First charge',
  },
  '/rent-track/redirect-to-payment/:token': [
    { only: 'android', params: { token: 'sample' }, shows: 'Secure payment', keepsLoading: true },
    { only: 'web', params: { token: 'sample' }, ...subscriptionPage },
  ],
  '/rent-track/payment-processing/:flowType/:subscriptionCode/:frequency': { params: plus, ...subscriptionPage },
  '/rent-track/payment-processing/:flowType/:subscriptionCode/:frequency/:subscriptionOrderId': {
    // Declines the order behind the account's first purchase. If no order has that id, nothing
    // changes and no error is raised.
    prepare: ({ me, world }) => {
      for (const order of world.orders) if (order.id === me.plans.purchases[0].order) order.state = 'declined';
    },
    // Uses the same purchase as prepare, so the path points to the order that was just declined.
    params: ({ me }) => ({ ...plus, subscriptionOrderId: me.plans.purchases[0].order }),
    shows: 'Your payment didn’t go through',
  },
  '/rent-track/subscription-success/:flowType/:subscriptionCode/:frequency': { params: plus, shows: 'You’re on Plus' },
  '/account/subscription': [{ shows: 'Visa 4242' }, { as: 'new@renter.test', shows: 'You don’t have a plan yet' }],
  '/account/subscription-cancel': { shows: 'Cancel Plus?' },
  '/account/payment-history': [{ shows: '£4.99' }, { as: 'new@renter.test', shows: 'No payments yet' }],
  '/dovrel-prem/education/:subscriptionCode': { params: { subscriptionCode: 'PREM' }, shows: 'Choose Premium' },
  '/dovrel-plus/*': { shows: 'What would you pay?' },
};
