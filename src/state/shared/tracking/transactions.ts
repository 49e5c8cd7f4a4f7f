import { load } from '@/core/api/requests';
import type { AsyncAction } from '@/core/store';
import type { transactionPages, TransactionPages } from '@/state/helpers/recentTransactions';
import * as guided from '@/state/rentTrackV3';
import * as short from '@/state/simplifiedRT';
import type { RentTransaction } from '@/state/types/rentRecords';
import { getNewRecentPlaidTransactionsWithFilters, getTransactionsListWithFilters } from './api';
import type { TransactionSearch } from './api';

const PAGE_SIZE = 4;

const pager =
  (pages: ReturnType<typeof transactionPages>, search: (query: TransactionSearch) => Promise<RentTransaction[]>) =>
  (query: Omit<TransactionSearch, 'limit' | 'page'>, page = 1): AsyncAction =>
  async (dispatch) => {
    // Another bank's transactions must not stay on offer if this load fails.
    if (page === 1) dispatch(pages.first([], { page: 0, limit: PAGE_SIZE }));
    await dispatch(load(pages, search, { ...query, page, limit: PAGE_SIZE }));
  };

/** Loads a page of the transactions that could be the rent into `rentTrackV3`. Page 1 replaces the list. */
export const loadRecentTransactions = pager(guided.recentTransactions, getTransactionsListWithFilters);
/** The same for the short setup, into `simplifiedRT`. */
export const loadShortSetupTransactions = pager(short.recentTransactions, getNewRecentPlaidTransactionsWithFilters);

/** The page after the last one received; undefined unless that one was full. Takes either slice. */
export const nextTransactionPage = (pages: TransactionPages) => {
  const { recentTransactions: list, recentTransactionsPage: page, recentTransactionsLimit: limit } = pages;
  return page > 0 && list.length === page * limit ? page + 1 : undefined;
};
