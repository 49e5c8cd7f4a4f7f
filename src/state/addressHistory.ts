import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address, AddressHistoryEntry } from './types/address';
import { addRequestCases, clearError, pickError, withError } from './helpers/requestCases';

type Failed = { error: string };

export const addressHistoryList = remoteActions<
  { addresses: AddressHistoryEntry[]; UKAddressesMonthRequired?: number },
  Failed
>('address-history/GET_ADDRESS_HISTORY', withError);
export const addressById = remoteActions<{ address: State['address'] }, Failed>(
  'address-history/GET_ADDRESS_BY_ID',
  withError,
);
export const addressAddition = remoteActions<AddressHistoryEntry, Failed>('address-history/ADD_ADDRESS', withError);
export const addressEdit = remoteActions<void, Failed>('address-history/EDIT_ADDRESS', withError);
export const addressRemoval = remoteActions<void, Failed>('address-history/DELETE_ADDRESS', withError);

export const clearAddress = createAction('address-history/ADDRESS_CLEAR');
/** Selects a looked-up or typed address for editing. */
export const addressSelected = createAction<{ address: State['address'] }>(
  'address-history/SELECT_ADDRESS_FROM_LOOKUP',
);

type State = {
  /** The one being looked at or edited. */
  address: Address & { id?: string };
  addresses: AddressHistoryEntry[];
  /** How many months in the UK the credit check asks for; 0 for none, undefined if it failed to load. */
  UKAddressesMonthRequired?: number;
  error: string;
  isLoading: boolean;
};

const initialState: State = {
  address: {},
  addresses: [],
  UKAddressesMonthRequired: 0,
  error: '',
  isLoading: false,
};

export const addressHistory = createReducer(initialState, (on) => {
  addRequestCases(on, addressHistoryList, {
    request: { ...clearError, address: {}, addresses: [] },
    success: ({ addresses, UKAddressesMonthRequired }) => ({ addresses, UKAddressesMonthRequired }),
    failure: pickError,
  });
  addRequestCases(on, addressById, {
    request: { ...clearError, address: {} },
    success: ({ address }) => ({ address }),
    failure: pickError,
  });
  const changeCases = { request: clearError, success: () => ({ address: {} }), failure: pickError };
  addRequestCases(on, addressAddition, changeCases);
  addRequestCases(on, addressEdit, changeCases);
  addRequestCases(on, addressRemoval, changeCases);
  on.addCase(clearAddress, (state) => ({ ...state, address: {} }));
  on.addCase(addressSelected, (state, { payload }) => ({ ...state, address: payload.address }));
});
