/*
 * One sample stands for the whole wildcard route, without params.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/join-dovrel/*': { shows: 'why did you join Dovrel?' },
};
