/*
 * Lists sample visits to the deposit-free pages: for a route pattern, the text to expect and,
 * where needed, the account, platform, params or a change to the data first. Most agreement pages
 * spread one shared params function, which reads the id of the account's first deposit at the time
 * of the visit. Two insurance samples empty the deposit list instead, so the two helpers are never
 * combined in one sample.
 */
import type { Sample, Samples } from '../routes/sample.ts';

/**
 * Reads index 0 of the deposit list, so it throws for an account whose list is empty.
 */
const ofAgreement: Pick<Sample, 'params'> = { params: ({ me }) => ({ agreementId: me.deposit[0].id }) };

/**
 * Removing from index 0 empties the existing array in place, so other holders of that array see it
 * empty too.
 */
const withoutAgreement: Sample['prepare'] = ({ me }) => me.deposit.splice(0);

export const samples: Samples = {
  '/deposit-free/dfi-invite-to-rent/:agreementId': [
    { ...ofAgreement, shows: 'Accepted invites (1/3)' },
    { ...ofAgreement, as: 'standard@renter.test', shows: 'Cash deposit required' },
  ],
  '/deposit-free/redirect-to-stripe': [
    { only: 'android', shows: 'Secure payment', keepsLoading: true },
    { only: 'web', as: 'new@renter.test', shows: 'You have no deposit to pay', isErrorPage: true },
  ],
  '/deposit-free/:agreementId/processing': { ...ofAgreement, shows: '£288.46' },
  '/deposit-free/:agreementId/canceled': { ...ofAgreement, shows: 'Tenancy terms', endsAt: /dfi-invite-to-rent/ },
  '/deposit-free/declined/:agreementId': {
    ...ofAgreement,
    // The deposit and the new order must carry the same id, here 'declined', for one to lead to
    // the other.
    prepare: ({ me, world }) => {
      me.deposit[0].order = 'declined';
      // The copy takes its remaining fields from the first order. The id and state come after the
      // spread, since placed before it they would be overwritten.
      world.orders.push({ ...world.orders[0], id: 'declined', state: 'declined' });
    },
    shows: 'Payment declined',
  },
  '/deposit-free/still-processing/:agreementId': { ...ofAgreement, shows: 'Check Payment' },
  '/deposit-free/review-accept-paid-invite/:agreementId': [
    { ...ofAgreement, as: 'premium@renter.test', shows: "You're Nuvaro™!" },
    { ...ofAgreement, as: 'standard@renter.test', shows: 'Your tenancy agreement' },
  ],
  '/deposit-free/what-is-deposit-free': { shows: 'Move home for less' },
  '/deposit-free/why-should-pay-trad-deposit': { shows: 'Paying a cash deposit' },
  '/deposit-free/what-happens-accept-invite': { shows: 'You buy your Nuvaro™ policy.' },
  '/deposit-free/no-pay-costly-deposit/:agreementId': { ...ofAgreement, shows: '£288.46' },
  '/deposit-free/how-we-compare': { shows: 'Regulatory Matters' },
  '/deposit-free/what-you-need-to-know': { shows: 'Find your new home.' },
  '/deposit-free/pre-qualified-for-deposit-free': { shows: 'Their company name' },
  '/services/dfi/insurance': [
    { shows: 'Your instant Nuvaro™ quote is £288' },
    { prepare: withoutAgreement, shows: 'Save £1153.84 on your deposit*' },
    { as: 'new@renter.test', shows: 'You could save £954.96' },
  ],
  '/services/dfi/insurance/no-qualified': { prepare: withoutAgreement, shows: 'Learn more about rent tracking' },
  '/services/dfi/insurance/spend-idea': { shows: 'How could you spend your deposit?' },
};
