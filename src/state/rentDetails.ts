import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases } from './helpers/requestCases';
import { upsertItem, withoutItem } from './helpers/itemsById';
import type { ItemsById } from './helpers/itemsById';
import type { RentItem } from './types/rentRecords';

export const rentItems = remoteActions<ItemsById<RentItem>>(['rent/REQUEST', 'rent/SUCCESS', 'rent/FAILURE']);
/** One item as it was loaded, created or changed. */
export const updateRentById = createAction<RentItem>('rent/UPDATE_ID');
/** No reducer handles this one. */
export const rentItemFailure = createAction<string>('rent/_BY_ID_FAILURE');
/** The payload is the removed item's id. */
export const rentItemRemoval = remoteActions<string>('rent/REMOVE_ID');
/** Also clears the living situation. */
export const clearRent = createAction('rent/CLEAR');

type State = { items: ItemsById<RentItem>; isLoading: boolean; isItemDeleting: boolean };

const initialState: State = { items: { byId: {}, allIds: [] }, isLoading: false, isItemDeleting: false };

export const rentDetails = createReducer(initialState, (on) => {
  on.addCase(clearRent, () => initialState);
  addLoadingCases(on, rentItems, { success: (items) => ({ items }) });
  on.addCase(updateRentById, (state, { payload }) => ({ ...state, items: upsertItem(state.items, payload) }));
  addLoadingCases(on, rentItemRemoval, {
    flag: 'isItemDeleting',
    success: (id, { items }) => ({ items: withoutItem(items, id) }),
  });
});
