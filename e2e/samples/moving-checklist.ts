/*
 * Samples the checklist and two of its offers. The pattern for a finished offer is anchored at
 * both ends, so longer text such as '1/6 Completed' doesn't match it.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/moving-in-checklist': [{ shows: '1/6 Completed' }, { as: 'new@renter.test', shows: "Don't know" }],
  '/moving-in-checklist/:offerKey': [
    { params: { offerKey: 'brightwire-broadband' }, shows: 'Mark as complete' },
    { params: { offerKey: 'fernhill-energy' }, shows: /^Complete$/ },
  ],
};
