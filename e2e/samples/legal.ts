/*
 * Names the text expected on the legal pages, with no special setup.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/account/settings/legal': { shows: 'Terms & Conditions' },
  '/account/settings/legal/privacy': { shows: 'Close' },
  '/account/settings/legal/terms': { shows: 'Close' },
};
