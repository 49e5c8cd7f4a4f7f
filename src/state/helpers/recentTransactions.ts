/*
 * Builds the actions of a list that loads page by page, and the reducer cases that store it.
 * Loading code dispatches `success` with the items and their page, and that picks `first` or
 * `more`. The picker has no `type` to register a case for, so the reducer listens to those two
 * instead.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { bareAction } from './requestCases';
import type { RentTransaction } from '../types/rentRecords';

/** Which page of the list an action carries. */
type Page = { page: number; limit: number };

const pageAction = (type: string) =>
  bareAction(type, (payload: RentTransaction[], { page, limit }: Page) => ({ payload, page, limit }));

/** Paginated bank transactions. Trailing spaces in the action types are intentional. */
export const transactionPages = (name: string, successType: string) => {
  const first = pageAction(successType);
  const more = pageAction(`${name}_UPDATE `);
  // Page 1 gives `first`, so a reload starts the list over; page 2 gives `more`.
  const success = (found: RentTransaction[], page: Page) => (page.page === 1 ? first : more)(found, page);
  return { ...remoteActions<RentTransaction[]>(name), success, first, more };
};

/**
 * Page 0 means that nothing has loaded, as the first page is 1.
 */
export const noTransactions = {
  recentTransactions: [] as RentTransaction[],
  recentTransactionsPage: 0,
  recentTransactionsLimit: 0,
};

export type TransactionPages = typeof noTransactions;

/** Adds the cases to a slice: the first page replaces the list, later pages are appended. */
export const addTransactionPages = <State extends TransactionPages & { isLoading?: boolean; error?: unknown }>(
  on: ActionReducerMapBuilder<State>,
  { request, first, more, failure }: ReturnType<typeof transactionPages>,
) => {
  const keep = (state: State, { payload, page, limit }: ReturnType<typeof first>): State => ({
    ...state,
    isLoading: false,
    recentTransactions: payload,
    recentTransactionsPage: page,
    recentTransactionsLimit: limit,
  });
  on.addCase(request, (state) => ({ ...(state as State), isLoading: true }));
  on.addCase(first, (state, action) => keep(state as State, action));
  // With 20 items stored, a page of 10 makes 30. Nothing is matched by id, so each page must be
  // dispatched once.
  on.addCase(more, (state, action) =>
    keep(state as State, { ...action, payload: [...(state as State).recentTransactions, ...action.payload] }),
  );
  on.addCase(failure, (state, { payload }) => ({ ...(state as State), error: payload, isLoading: false }));
};
