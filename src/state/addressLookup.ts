import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';
import type { FoundAddress } from './address';
import { addCourse, afresh, messageOf, withError } from './course';

/** The addresses of a postcode. */
export const addressLookupResults = remoteActions<{ addresses: FoundAddress[] }, { error: unknown }>(
  'address-lookup/ADDRESS_LOOKUP',
  withError,
);
export const clearLookupAddresses = createAction('address-lookup/LOOKUP_ADDRESSES_CLEAR');

type State = { addresses: FoundAddress[]; error: unknown; isLoading: boolean };

const initialState: State = { addresses: [], error: '', isLoading: false };

export const addressLookup = createReducer(initialState, (on) => {
  addCourse(on, addressLookupResults, {
    request: { ...afresh, addresses: [] },
    success: ({ addresses }) => ({ addresses }),
    failure: messageOf,
  });
  on.addCase(clearLookupAddresses, (state) => ({ ...state, addresses: [] }));
});
