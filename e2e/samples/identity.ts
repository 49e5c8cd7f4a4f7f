/*
 * Names the text expected on the identity check pages. The redirect entry also checks where it
 * finishes: its pattern is anchored at the start, so '/home' and longer paths under it match.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/identity-verification/choose-id-verification': { shows: 'Passport - GB' },
  '/identity-verification/introduction': { shows: 'Please choose type of Photo ID' },
  '/identity-verification/manual': { shows: 'Tell your Agent why' },
  '/identity-verification/manual/success': { shows: 'Thanks for confirming' },
  '/identity-verification/overview': { shows: 'Identity Check Status' },
  '/redirect-from-idnow': { endsAt: /^\/home/, shows: 'Leasecard' },
};
