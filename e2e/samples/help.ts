/*
 * Names the text expected on the help pages, with no special setup.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/help': { shows: 'Bank holidays: Closed' },
  '/help/bank-connect': { shows: 'Connect bank account' },
  '/help/open-banking': { shows: 'How is my data kept safe?' },
};
