/*
 * Steps through the Sky enquiry. Two visits redirect: a new renter goes from the address step to
 * the add-address form, and '/services/sky/sky-load' opened directly returns to the personal
 * details. `selected` is the string 'false' because it becomes part of the URL.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/services/sky': { shows: 'Endless entertainment' },
  '/services/sky/sky-personal': { shows: 'Your personal details' },
  '/services/sky/sky-address': [
    { shows: 'Current Address' },
    { as: 'new@renter.test', endsAt: '/services/sky/sky-add-address', shows: 'Enter your address for Sky' },
  ],
  '/services/sky/sky-add-address': { shows: 'Enter your address for Sky' },
  '/services/sky/sky-address-manual/:selected': {
    params: { selected: 'false' },
    shows: 'This address is only for Sky',
  },
  '/services/sky/sky-date': { shows: 'Select a date to discuss' },
  '/services/sky/sky-load': { endsAt: '/services/sky/sky-personal', shows: 'Your personal details' },
};
