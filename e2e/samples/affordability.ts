import type { Samples } from '../routes/sample.ts';

/** Only the gate loads the record, so a link to another page leads there. */
const atGate = { endsAt: '/rent-affordability', shows: 'Check your affordability' };

export const samples: Samples = {
  '/rent-affordability': [{ shows: 'Check your affordability' }, { as: 'new@renter.test', shows: 'Verify Income' }],
  '/rent-affordability/add-bills': atGate,
  '/rent-affordability/add-affordability': atGate,
};
