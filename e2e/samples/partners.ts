/*
 * Samples the partner list and one partner's details.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/partners/list': { shows: 'CONNECTION REQUESTS' },
  '/partners/:partnerId/details': {
    // Needs at least one permission on the account.
    params: ({ me }) => ({ partnerId: me.partnerPermissions[0].partnerId }),
    shows: 'Stop Connecting',
  },
};
