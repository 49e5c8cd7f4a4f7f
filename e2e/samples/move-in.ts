import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/move-in/address': { shows: 'Address Details' },
  '/move-in/address/:addressId': {
    prepare: ({ me }) => (me.moving.address = { ...me.addresses[0], startDate: undefined }),
    params: ({ me }) => ({ addressId: me.addresses[0].id }),
    shows: 'Address Details',
  },
  '/move-in/address-search': { shows: 'Start typing your UK Postcode' },
};
