import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/bank-auth': { shows: 'Nearly Done!' },
  // It needs the widget's hand-off, so the journeys cover its content.
  '/bank-connecting': { endsAt: '/home', shows: 'Rent Affordability', expectedCrashes: /neither token/ },
};
