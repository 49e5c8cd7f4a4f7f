import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, addLoadingCases, noAction } from './helpers/requestCases';
import { upsertItem, withoutItem } from './helpers/itemsById';
import type { ItemsById } from './helpers/itemsById';
import type { VerifiableItem } from './types/rentRecords';

export type SavingsType = 'CURRENT_ACCOUNT' | 'ISA' | 'OTHER' | 'SAVINGS_ACCOUNT';

/** Money that a renter would put towards their rent. */
export type SavingsItem = VerifiableItem & { type?: SavingsType };

/** What a bank account held at the end of a month, in pounds. */
export type SavingsBalance = { amount: number; date: string };

/** Also clears the savings item's evidence. */
export const clearSavings = createAction('savings-list/CLEAR');
export const savingsList = remoteActions<ItemsById<SavingsItem>>([
  'savings-list/REQUEST',
  'savings-list/SUCCESS',
  'savings-list/FAILURE',
]);
/** One item as it was loaded, created or changed. */
export const savingsItem = {
  request: noAction,
  success: createAction<SavingsItem>('savings-list/GET_SUCCESS'),
  failure: createAction<string>('savings-list/GET_FAILURE'),
};
export const savingsBalances = remoteActions<SavingsBalance[]>('savings-list/LIST');
export const clearBalances = createAction('savings-list/CLEAR_BALANCES');
/** The payload is the removed item's id. */
export const savingsRemoval = remoteActions<string>('savings-list/REMOVE');

type State = {
  items: ItemsById<SavingsItem>;
  error: string;
  balances: SavingsBalance[];
  isBalancesLoading: boolean;
  isLoading: boolean;
  isDeleting: boolean;
};

const initialState: State = {
  items: { byId: {}, allIds: [] },
  error: '',
  balances: [],
  isBalancesLoading: false,
  isLoading: true,
  isDeleting: false,
};

export const savings = createReducer(initialState, (on) => {
  on.addCase(clearSavings, () => initialState);
  addLoadingCases(on, savingsList, { success: (items) => ({ items }) });
  on.addCase(savingsItem.success, (state, { payload }) => ({
    ...state,
    isLoading: false,
    items: upsertItem(state.items, payload),
  }));
  addLoadingCases(on, savingsBalances, { flag: 'isBalancesLoading', success: (balances) => ({ balances }) });
  on.addCase(clearBalances, (state) => ({ ...state, balances: [], error: '', isBalancesLoading: false }));
  addRequestCases(on, savingsRemoval, {
    flag: 'isDeleting',
    success: (id, { items }) => ({ items: withoutItem(items, id) }),
  });
});
