import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/change-rental-preferences': { shows: 'When is your move in date?' },
};
