import { createReducer } from '@reduxjs/toolkit';
import { bareAction } from './helpers/requestCases';
import type { RentTransaction } from './types/rentRecords';
import type { ConfirmableTransaction } from './simplifiedRT';

/** The payments from which the renter picks one as their rent or income. */
export const saveRecentTransactions = bareAction('rent-income/SET_RECENT', (transactions: RentTransaction[]) => ({
  transactions,
}));
/** Those that look like the picked one. */
export const saveTransactionsForConfirm = bareAction(
  'rent-income/SET_TRANSACTIONS_FOR_SUBMIT',
  (transactions: ConfirmableTransaction[], minIncomePaymentsRequired: unknown) => ({
    transactions,
    minIncomePaymentsRequired,
  }),
);

type State = {
  error: string;
  /** The back end's whole configuration for it, once loaded. */
  minIncomePaymentsRequired: unknown;
  recentTransactions: RentTransaction[];
  transactionsForConfirm: ConfirmableTransaction[];
};

const initialState: State = {
  error: '',
  minIncomePaymentsRequired: 1,
  recentTransactions: [],
  transactionsForConfirm: [],
};

export const rentIncome = createReducer(initialState, (on) => {
  on.addCase(saveRecentTransactions, (state, { transactions }) => ({ ...state, recentTransactions: transactions }));
  on.addCase(saveTransactionsForConfirm, (state, { transactions, minIncomePaymentsRequired }) => ({
    ...state,
    transactionsForConfirm: transactions,
    minIncomePaymentsRequired,
  }));
});
