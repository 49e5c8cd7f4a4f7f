/*
 * Samples the rent detail and payments pages, with paused tracking for the new account.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/simplified-rt/rent-detail': [{ shows: 'Due on' }, { as: 'new@renter.test', shows: 'Rent Tracking paused' }],
  '/simplified-rt/rent-payments': { shows: 'Next payment due' },
};
