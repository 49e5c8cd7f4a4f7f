/*
 * Visits the address list, search, add and edit screens, with the list opened for a renter with
 * addresses and for one without.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/account/settings/edit/addressHistory': { shows: 'Previous Addresses' },
  '/address-history/list': [{ shows: 'Current Address' }, { as: 'new@renter.test', shows: 'added any yet' }],
  '/address-history/search': { shows: 'Search for your address' },
  '/address-history/add': { shows: 'When did you move into this address?' },
  '/address-history/edit/:addressId': {
    // Read from the visit's own renter, who must have an address.
    params: ({ me }) => ({ addressId: me.addresses[0].id }),
    shows: 'When did you move into this address?',
  },
};
