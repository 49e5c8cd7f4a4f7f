/*
 * Samples the guarantor pages from both sides: renters looking at their guarantors, and a
 * guarantor looking at the renters.
 */
import type { Samples } from '../routes/sample.ts';

/**
 * Named so that the two renters entries can use the shorthand property.
 */
const as = 'guarantor@renter.test';

export const samples: Samples = {
  '/connections/guarantor/list': [
    { shows: 'Chidi Okafor' },
    { as: 'new@renter.test', shows: 'You have been requested to provide a guarantor.' },
  ],
  '/connections/guarantor/:id': { params: ({ me }) => ({ id: me.guarantors.list[0].id }), shows: 'chidi@okafor.test' },
  '/connections/guarantor/learn-more': { shows: 'What is a rent guarantor?' },
  '/connections/guarantor/invite': { shows: 'Do you have a guarantor based in the UK?' },
  '/connections/guarantor/invite/housing-hand/apply': { shows: 'Instant Guarantor' },
  '/connections/renters/list': { as, shows: 'Your Guaranteed Renters' },
  '/connections/renters/:id': {
    as,
    // The id comes from another renter's second guarantor entry, not from the signed-in account.
    // Reordering that list, or removing that renter, breaks this sample.
    params: ({ world }) => ({ id: world.renter('finished@renter.test')!.guarantors.list[1].id }),
    shows: 'Fay Okafor',
  },
};
