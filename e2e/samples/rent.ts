import type { Me } from '../../sandbox/api.ts';
import type { Samples } from '../routes/sample.ts';

const params = ({ me }: { me: Me }) => ({ id: me.rent.items[0].id, connection: me.banks[0].id });

export const samples: Samples = {
  '/rent': [{ shows: '£895 per month' }, { as: 'new@renter.test', shows: 'Have you rented in the UK' }],
  '/rent/:id': { params, shows: 'Provide supporting evidence' },
  '/rent/:id/bank': { params, shows: 'Thistle' },
  '/rent/:id/bank/:connection': { params, query: { frequency: 'MONTHLY' }, shows: 'CORNER CAFE' },
};
