import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { FoundAddress } from './types/address';
import { addRequestCases, clearError, pickError, withError } from './helpers/requestCases';

/** The addresses of a postcode. */
export const addressLookupResults = remoteActions<{ addresses: FoundAddress[] }, { error: string }>(
  'address-lookup/ADDRESS_LOOKUP',
  withError,
);
export const clearLookupAddresses = createAction('address-lookup/LOOKUP_ADDRESSES_CLEAR');

type State = { addresses: FoundAddress[]; error: string; isLoading: boolean };

const initialState: State = { addresses: [], error: '', isLoading: false };

export const addressLookup = createReducer(initialState, (on) => {
  addRequestCases(on, addressLookupResults, {
    request: { ...clearError, addresses: [] },
    success: ({ addresses }) => ({ addresses }),
    failure: pickError,
  });
  on.addCase(clearLookupAddresses, (state) => ({ ...state, ...clearError, addresses: [] }));
});
