/*
 * Checks the connection screens, with the list seen by three accounts at different stages.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/connections/create': { shows: 'Invite a landlord or estate agent to connect' },
  '/connections/list': [
    { shows: 'Harbourside Homes' },
    { as: 'halfway@renter.test', shows: 'Sent a connect request' },
    { as: 'new@renter.test', shows: 'Connect your Leasecard' },
  ],
  '/connections/:connectionId/details': {
    // The first agent must be the one whose address is expected below.
    params: ({ me }) => ({ connectionId: me.connections.agents[0].id }),
    shows: 'priya@marlow-lettings.test',
  },
};
