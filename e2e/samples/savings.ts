import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

const params = ({ me }: { me: Me }) => ({ savingId: me.savings[0].id, connectionId: me.banks[0].id });

export const samples: Samples = {
  '/savings': { shows: 'Rainy day' },
  '/savings/:savingId': { params, shows: 'Bank transactions' },
  '/savings/:savingId/bank': { params, query: { savingsType: 'CURRENT_ACCOUNT' }, shows: 'Thistle' },
  '/savings/:savingId/bank/:connectionId': { params, shows: 'Maximum amount you can use' },
};
