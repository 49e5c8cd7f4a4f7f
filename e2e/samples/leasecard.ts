import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/account/public-url-settings': { shows: 'Your Public URL' },
  '/home/my-passport': [
    { shows: 'Your Screening Report' },
    { as: 'halfway@renter.test', shows: 'Useful Tools' },
    { as: 'guarantor@renter.test', shows: /Sections/ },
    // The back end has left out some of the credit check's figures.
    { as: 'premium@renter.test', shows: 'Your Screening Report' },
  ],
  '/passport-details/report': { shows: 'Download' },
};
