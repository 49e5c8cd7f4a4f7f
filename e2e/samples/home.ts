/*
 * Samples the home page for two accounts, plus the reminder route, which expects the same text as
 * home.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/home': [{ shows: 'Rent Affordability' }, { as: 'halfway@renter.test', shows: 'Broadband for renters' }],
  '/home/product-reminder/:productSlugs': {
    params: { productSlugs: 'pennywise-savings' },
    shows: 'Rent Affordability',
  },
};
