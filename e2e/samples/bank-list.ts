/*
 * Shows the bank list when full and when empty, then one bank's pages. `prepare` changes the
 * renter's banks before `params` reads the first one's id.
 */
import { controls } from '../../sandbox/features/banks.ts';
import type { Sample, Samples } from '../routes/sample.ts';

const firstBank: Sample['params'] = ({ me }) => ({ id: me.banks[0].id });

export const samples: Samples = {
  '/account/banks': [
    { prepare: ({ me, now }) => controls.linkEveryState.run(me, now), shows: 'Still being set up' },
    { as: 'halfway@renter.test', shows: 'No bank accounts connected' },
  ],
  '/account/banks/:id': { params: firstBank, shows: 'You refreshed your bank connection on' },
  '/account/banks/:id/clearStack': {
    // Sets the last refresh 100 days back, 8,640,000,000 ms before the sandbox's clock.
    prepare: ({ me, now }) => void (me.banks[0].refreshedAt = now.getTime() - 100 * 24 * 3_600_000),
    params: firstBank,
    shows: 'Reconnect bank',
  },
};
