/*
 * Describes the budgeting endpoints: their paths, parameters and the types of their answers. It
 * keeps no state; the store actions call these functions and handle results and failures.
 * Endpoints that take accounts get their filter as a ready-made query string, while the others
 * pass parameters as an object or a body. Answering a recategorisation offer is the one call that
 * goes through `once`, with a check of whether the answer has already been taken.
 */
import { del, get, post, put, qs, requireData } from '@/core/api/http';
import { once } from '@/core/api/once';
import { path } from '@/core/navigation/match';
import type {
  Budget,
  BudgetingAccount,
  BudgetingStatus,
  BudgetInsights,
  BudgetRank,
  BudgetSuggestion,
  BudgetTransaction,
  CategoryAverage,
  InsightStories,
  MonthTotals,
  TopCategories,
} from '@/state/budgetTracker';

/**
 * Carries the old category along with the new one, so the caller has to know both before sending.
 */
export type CategoryChange = {
  transactionName: string;
  newCategory: string;
  previousCategory: string;
  transactionId: string;
  /** Also moves the payee's past and future transactions. */
  editFutureTransaction: boolean;
};
export type NewBudget = { amount: number; category: string };
/**
 * There is no category here: an existing budget is found by its id, and only its amount is sent.
 */
export type BudgetChange = { amount: number; id: string };
export type Reaction = { id: string; reaction: 'LIKE' | 'DISLIKE' };
/**
 * The id ties the answer to one particular offer; the check in `postReCategorisationStatus` relies
 * on it.
 */
export type OfferAnswer = { recategorisationId: number; status: 'YES' | 'NO' };

/** The account filter as a whole query. The back end expects literal brackets; no ids means all accounts. */
const formatURLWithIndex = (ids: string[]) => ids.map((id) => `connectionIds[]=${encodeURIComponent(id)}`).join('&');

/** The account filter, to follow other parameters. */
const formatURL = (ids: string[]) => (ids.length ? `&${formatURLWithIndex(ids)}` : '');

/**
 * Only reads the status. A POST to the same path starts the import.
 */
export const getStatus = () => get<BudgetingStatus>('/budgeting');
/** Starts the import. */
export const updateStatus = () => post<BudgetingStatus>('/budgeting').then(requireData);
export const getTransaction = () => get<BudgetingStatus>('/budgeting/transaction-status');
export const postRetry = () => post('/budgeting/retry');
export const postCancel = () => post('/budgeting/cancel');
export const getImportStatus = () => get<{ isTxnImportInProgress: boolean }>('/budgeting/txn/import-status');
export const getAccounts = () => get<BudgetingAccount[]>('/budgeting/connections/list');

/**
 * The filter is appended after the `qs` part because it brings its own leading "&": ids 'a' and
 * 'b' add "&connectionIds[]=a&connectionIds[]=b", and no ids add nothing.
 */
export const getDashBoardInsights = (month: string, year: number, ids: string[]) =>
  get<BudgetInsights>('/budgeting/insights' + qs({ month, year }) + formatURL(ids));
/**
 * The accounts are the only parameters here, so the "?" is part of the path and the variant
 * without a leading "&" is used. With no ids the query is simply empty.
 */
export const getTransactionHistory = (ids: string[]) =>
  get<MonthTotals[]>('/budgeting/amounts?' + formatURLWithIndex(ids));
export const getTransactionByCategory = (month: string, year: number, category: string, ids: string[]) =>
  get<{ totalSpent: number; transactions: BudgetTransaction[] }>(
    '/budgeting/transactions' + qs({ month, year, category }) + formatURL(ids),
  );
export const updateTransactionCategory = (body: CategoryChange) => put('/budgeting/transactions', body);
export const getTopCategory = () => get<TopCategories>('/budgeting/top-categories');
export const getInsightStories = () => get<InsightStories>('/budgeting/insights/stories');

/**
 * Takes no account ids, so the budgets are the same whichever accounts are selected.
 */
export const getDashBoardBudgets = (month: string, year: number) => get<Budget[]>('/budgeting/budget', { month, year });
export const saveBudget = (body: NewBudget) => post('/budgeting/budget', body);
export const updateBudget = (body: BudgetChange) => put('/budgeting/budget', body);
/**
 * The id is filled into the path's `:id` placeholder, and no body is sent.
 */
export const deleteBudget = (id: string) => del(path('/budgeting/budget/:id', { id }));

export const getBudgetAvgByCategory = (category: string) =>
  get<CategoryAverage>('/budgeting/category/average', { category });
export const getBudgetRank = (category: string) =>
  get<{ rank: BudgetRank }>('/budgeting/category/spending/rank', { category });
export const getBudgetDetails = (category: string) => get<BudgetSuggestion[]>('/budgeting/suggestions', { category });
export const postSuggestionReaction = (body: Reaction) => post<object>('/budgeting/suggestions/reaction', body);

export const getReCategorisationStatus = () =>
  get<{ status: boolean; recategorisationId: number }>('/budgeting/recategorisation/status');
/** An offer is gone once it has been answered. */
export const postReCategorisationStatus = (body: OfferAnswer) =>
  once<unknown>({
    key: body,
    send: () => post('/budgeting/recategorisation/request', body),
    // Tells whether the answer has already arrived, by loading the current offer again.
    check: async () => {
      const offer = await getReCategorisationStatus();
      // A different offer also proves that this one is closed. For an answer to offer 7, an open
      // offer 7 gives false, while an open offer 8, or no open offer, gives true.
      return !offer.status || offer.recategorisationId !== body.recategorisationId;
    },
  });
