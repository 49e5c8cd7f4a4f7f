/*
 * Samples the move-in pages, including the dialog with and without its query, and the form once it
 * has been submitted.
 */
import type { Samples } from '../routes/sample.ts';

export const samples: Samples = {
  '/move-in': [
    { shows: 'Bills not included' },
    { as: 'new@renter.test', shows: 'Select details' },
    { prepare: ({ me, now }) => (me.moving.submittedAt = now.getTime()), shows: 'a smoother move' },
  ],
  '/move-in/tenancy-details': { shows: 'Are you moving into a shared household?' },
  '/move-in-dialog': [
    { query: { alreadyMovedIn: 'true' }, shows: 'Thanks for confirming' },
    { shows: 'For your move' },
  ],
  '/move-in/address': { shows: 'Address Details' },
  '/move-in/address/:addressId': {
    // Spreading makes a copy, so clearing the start date leaves the saved address as it was.
    prepare: ({ me }) => (me.moving.address = { ...me.addresses[0], startDate: undefined }),
    // Must name the same address that prepare copied.
    params: ({ me }) => ({ addressId: me.addresses[0].id }),
    shows: 'Address Details',
  },
  '/move-in/address-search': { shows: 'Start typing your UK Postcode' },
};
