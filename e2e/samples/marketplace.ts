/*
 * Samples the services page and the pages of single offers. Routes with an offer identifier are
 * visited twice, either with one offer under two accounts or with two offers under one account.
 */
import type { Samples } from '../routes/sample.ts';

/**
 * The keys are literal paths, including the underscore that ends the short-term car insurance one.
 * Tidying a key would turn it into a different path.
 */
export const samples: Samples = {
  '/home/services': [
    { shows: 'Something missing?' },
    { as: 'guarantor@renter.test', query: { category: 'insurance' }, shows: 'Pet insurance' },
  ],
  '/dovrel-grow/pillar-edu/:offerIdentifier': [
    { params: { offerIdentifier: 'pillar' }, shows: 'Upgrade to Premium' },
    { as: 'premium@renter.test', params: { offerIdentifier: 'pillar' }, shows: 'See if I’m eligible' },
  ],
  '/services/common-service/:offerIdentifier': [
    { params: { offerIdentifier: 'brightwire-broadband' }, shows: 'See broadband deals' },
    { params: { offerIdentifier: '_dovrelpremium' }, shows: 'See the plans' },
  ],
  '/services/bicycle_insurance': { shows: '£10 credit when you follow our link' },
  '/services/charity': { shows: 'Causes we care about' },
  '/services/community': { shows: 'Shape the future of Dovrel' },
  '/services/commuter_club': { shows: 'Get Signed Up' },
  '/services/custom_service': { shows: 'Get personalised quotes' },
  '/services/energy': { shows: 'Browse deals' },
  '/services/pet_insurance': { shows: '£15k vet fees' },
  '/services/short_term_car_insurance_': { shows: '1 hour to 28 days' },
  '/services/travel_insurance': { shows: '30 seconds' },
};
