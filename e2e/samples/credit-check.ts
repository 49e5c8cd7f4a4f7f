/*
 * Visits the credit check's screens, including outcomes that the default account doesn't have.
 * Those are written into the renter before the page opens.
 */
import type { Sample, Samples } from '../routes/sample.ts';

/**
 * Returns a `prepare` step that replaces the whole result, so nothing of the earlier one remains.
 * Each visit has its own world, so the change doesn't reach the next.
 */
const withStatus =
  (status: 'ERROR' | 'NOT_LIVED_IN_UK'): Sample['prepare'] =>
  ({ me }) =>
    (me.creditCheck.result = { status, error: { experianErrorCode: 'DSAV08' } });

export const samples: Samples = {
  '/credit-check/expired': { shows: 'Redo your credit check' },
  '/credit-check/introduction': { shows: 'Your credit indicator' },
  '/credit-check/non-uk': { shows: 'Current Address', endsAt: '/address-history/list' },
  '/credit-check/overview': [
    { shows: 'Satisfied CCJs' },
    { prepare: withStatus('NOT_LIVED_IN_UK'), shows: 'If your situation has changed' },
  ],
  '/credit-check/submit': [
    { shows: 'found your credit profile' },
    { prepare: withStatus('ERROR'), shows: 'More addresses needed' },
  ],
  '/credit-check/failed/:type': [
    { params: { type: 'NOT_FOUND' }, shows: 'there has been a mistake' },
    { params: { type: 'LIMITS' }, shows: 'reached your credit check limit' },
  ],
  '/credit-check/why-score-diff': { shows: 'Why is my score different?' },
};
