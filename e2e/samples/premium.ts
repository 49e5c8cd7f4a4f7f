import type { Samples } from '../routes/sample.ts';

const as = 'premium@renter.test';

export const samples: Samples = {
  '/dovrel-prem/cc-details/faq/:type': { as, params: { type: 'FAQ_CREDIT_REPORT' }, shows: 'FAQs' },
};
