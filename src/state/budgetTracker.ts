import { createAction, createReducer } from '@reduxjs/toolkit';
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, withError, withSlashes } from './helpers/requestCases';
import type { RequestActions } from './helpers/requestCases';

// Amounts are in pounds; categories are keys of the back end.

export type CategoryAmount = { category: string; amount: number };
/** `month` counts from 0. */
export type DashboardDate = { month: number; year: number };
/** `month` is a three-letter name. */
export type MonthTotals = { month: string; year: number; totalIncome: number; totalSpent: number };
/** The back end sends some amounts as strings. */
export type Budget = {
  id: string;
  category: string;
  amountSpent: number | string;
  budgetAmount: number | string;
  average: number | string;
};
/** `date` is "YYYY-MM-DD". */
export type BudgetTransaction = { id: string; date: string; name: string; amount: number };
/** A tip for saving in a category. */
export type BudgetSuggestion = {
  id: string;
  heading: string;
  shortDescription: string;
  longDescription?: string | null;
  link?: string | null;
  reaction?: 'DISLIKE' | 'LIKE' | null;
};
export type BudgetingAccount = { id: string; accountName: string; accountNumbers?: string[] };
/** How the renter's spending in a category compares with that of others. */
export type BudgetRank = '' | 'AVERAGE' | 'LOWER' | 'TOP';
/** An amount with its change against the month before. */
export type AmountChange = { amount: number; difference: number };

export type BudgetingStatus = {
  isConnected: boolean;
  /** The estimated duration of the transaction import, in seconds. */
  totalProgressBarTime: number;
  isBudgetingFailed: boolean;
  budgetingTransactionProcessCompleted: boolean;
};
/** "unconfirmed": a response was lost, and the import may be going well. */
export type ImportFailure = 'failed' | 'unconfirmed';
export type BudgetInsights = {
  totalIncome: number;
  totalSpent: number;
  outgoings: { category: string; amountSpent: number }[];
  inbound: CategoryAmount[];
};
export type TopCategories = { topCategories: CategoryAmount[]; otherCategories: CategoryAmount[] };
export type CategoryAverage = { averageSpent: number; category: string };
type Stories = {
  income: AmountChange;
  outgoing: AmountChange;
  topSpendingCategories: (CategoryAmount & { difference: number })[];
};
export type InsightStories = { cashFlow: Pick<Stories, 'income' | 'outgoing'> } & Pick<
  Stories,
  'topSpendingCategories'
>;

export const budgetingStatus = remoteActions<Partial<BudgetingStatus>>(withSlashes('BT/GET'));
export const dashboardInsights = remoteActions<BudgetInsights>(withSlashes('INSIGHTSGET'));
export const dashboardBudgets = remoteActions<Budget[]>(withSlashes('BUDGETGET'));
export const monthTotals = remoteActions<MonthTotals[]>(withSlashes('TRANSACTION_HISTORYGET'));
export const categoryTransactions = remoteActions<{ totalSpent: number; transactions: BudgetTransaction[] }>(
  withSlashes('BY_CATEGORY_HISTORYGET'),
);
export const transactionCategoryUpdate = remoteActions(withSlashes('TRANSACTION_CATEGORYPUT'));
export const budgetRemoval = remoteActions<unknown, { error: string }>(
  ['DELETE_BUDGET/DELETE_BUDGET_REQUEST', 'DELETE_BUDGETDELETE_BUDGET_SUCCESS', 'DELETE_BUDGET/DELETE_BUDGET_FAILURE'],
  withError,
);
export const budgetSave = remoteActions(withSlashes('SAVE_BUDGETPOST'));
export const importRetry = remoteActions(withSlashes('RETRYPOST'));
export const importCancellation = remoteActions(withSlashes('CANCELPOST'));
export const categoryAverage = remoteActions<CategoryAverage>(withSlashes('BUDGET_AVGGET'));
export const spendingCategories = remoteActions<TopCategories>(withSlashes('TOP_CATEGORYGET'));
export const importStatus = remoteActions<{ isTxnImportInProgress: boolean }>(withSlashes('IMPORT_STATUSGET'));
export const suggestionReaction = remoteActions<object>(withSlashes('SUGGESTION_REACTIONPOST'));
export const categorySuggestions = remoteActions<BudgetSuggestion[]>(withSlashes('BUDGET_DETAILGET'));
export const budgetingAccounts = remoteActions<BudgetingAccount[]>(withSlashes('ALL_ACCOUNTSGET'));
export const categoryRank = remoteActions<{ rank: BudgetRank }>(withSlashes('BUDGET_RANKGET'));
/** The back end offers to move similar transactions too. */
export const reCategorisationOffer = remoteActions<{ status: boolean; recategorisationId: number }>(
  withSlashes('RE_CATEGORISATION_STATUSGET'),
);
export const reCategorisationAnswer = remoteActions(withSlashes('RE_CATEGORISATION_STATUSPOST'));
export const insightStories = remoteActions<InsightStories>(withSlashes('INSIGHTS_STORIESGET'));

export const updateDashboardDate = createAction('SELECTED_DATE/SET', ({ month, year }: DashboardDate) => ({
  payload: { month, year },
}));
export const updateDashboardIndex = createAction<0 | 1>('SELECTED_INDEX/SET');
export const startFailureSet = createAction<ImportFailure | undefined>('START_FAILURE/SET');
export const visitedDateSet = createAction<string | null | undefined>('VISITED_DATE/SET');
export const updateSelectedAccounts = createAction(
  'SELECTED_ACCOUNTS/SET',
  ({ allSelectedAccounts }: { allSelectedAccounts: string[] }) => ({ payload: allSelectedAccounts }),
);

type State = BudgetingStatus &
  BudgetInsights &
  TopCategories & {
    isLoading: boolean;
    /** What became of the request that starts the import, if it didn't succeed. */
    startFailure?: ImportFailure;
    /** Unset until a month is picked, so that the dashboard follows the calendar. */
    dashboardDate?: DashboardDate;
    /** 0 shows the insights, 1 the budgets. */
    dashboardIndex: 0 | 1;
    isLoadingInsights: boolean;
    transactionHistory: MonthTotals[];
    budgetList: Budget[];
    totalSpentOfCategory: number;
    transactionsOfCategory: BudgetTransaction[];
    averageSpentModel: CategoryAverage;
    budgetRankModel: { rank: BudgetRank };
    isTxnImportInProgress: boolean;
    budgetDetailSuggestions: BudgetSuggestion[];
    /** The month in which the insights were last looked at: its number from 0, a hyphen and the year. */
    lastVisitedDate?: string | null;
    accountsData: BudgetingAccount[];
    isLoadingAccounts: boolean;
    /** The ids of the accounts to which the dashboard is limited; none means all. */
    selectedAccounts: string[];
    reCategorisationStatus: boolean;
    /** -1 for none. */
    reCategorisationId: number;
    isLoadingStories: boolean;
    insightStoriesModel: Stories;
    error?: string;
  };

// The empty values, used until data has loaded.
const noCategories: TopCategories = { topCategories: [], otherCategories: [] };
const noTransactions = { totalSpentOfCategory: 0, transactionsOfCategory: [] };
const noAverage = { averageSpentModel: { averageSpent: 0, category: '' } };
const noRank = { budgetRankModel: { rank: '' as const } };
const noOffer = { reCategorisationStatus: false, reCategorisationId: -1 };
const noStories = {
  insightStoriesModel: {
    income: { amount: 0, difference: 0 },
    outgoing: { amount: 0, difference: 0 },
    topSpendingCategories: [],
  },
};

const initialState: State = {
  isLoading: false,
  isConnected: false,
  totalProgressBarTime: 60,
  isBudgetingFailed: false,
  budgetingTransactionProcessCompleted: true,
  ...noCategories,
  dashboardIndex: 0,
  isLoadingInsights: false,
  totalIncome: 0,
  totalSpent: 0,
  outgoings: [],
  inbound: [],
  transactionHistory: [],
  budgetList: [],
  ...noTransactions,
  ...noAverage,
  ...noRank,
  isTxnImportInProgress: false,
  budgetDetailSuggestions: [],
  accountsData: [],
  isLoadingAccounts: false,
  selectedAccounts: [],
  ...noOffer,
  isLoadingStories: false,
  ...noStories,
};

/** Adds a request whose field is empty while loading and after a failure. */
const addPart = <Result>(
  on: ActionReducerMapBuilder<State>,
  remote: RequestActions<Result>,
  empty: Partial<State>,
  success: (result: Result) => Partial<State>,
  flag?: 'isLoadingAccounts' | 'isLoadingStories',
) => addRequestCases(on, remote, { flag, request: { ...clearError, ...empty }, success, failure: () => empty });

export const budgetTracker = createReducer(initialState, (on) => {
  addRequestCases(on, budgetingStatus, { request: clearError, success: (status) => status });
  addRequestCases(on, dashboardInsights, {
    flag: 'isLoadingInsights',
    request: clearError,
    success: (insights) => insights,
  });
  addRequestCases(on, suggestionReaction, { request: clearError, success: (response) => response });
  addRequestCases(on, transactionCategoryUpdate, { request: clearError });

  addPart(on, dashboardBudgets, { budgetList: [] }, (budgetList) => ({ budgetList }));
  addPart(on, monthTotals, { transactionHistory: [] }, (transactionHistory) => ({ transactionHistory }));
  addPart(on, categoryTransactions, noTransactions, ({ totalSpent, transactions }) => ({
    totalSpentOfCategory: totalSpent,
    transactionsOfCategory: transactions,
  }));
  addPart(on, categoryAverage, noAverage, ({ averageSpent, category }) => ({
    averageSpentModel: { averageSpent, category },
  }));
  addPart(on, spendingCategories, noCategories, ({ topCategories, otherCategories }) => ({
    topCategories,
    otherCategories,
  }));
  addPart(on, importStatus, { isTxnImportInProgress: false }, ({ isTxnImportInProgress }) => ({
    isTxnImportInProgress,
  }));
  addPart(on, categorySuggestions, { budgetDetailSuggestions: [] }, (budgetDetailSuggestions) => ({
    budgetDetailSuggestions,
  }));
  addPart(on, budgetingAccounts, { accountsData: [] }, (accountsData) => ({ accountsData }), 'isLoadingAccounts');
  addPart(on, categoryRank, noRank, ({ rank }) => ({ budgetRankModel: { rank } }));
  addPart(on, reCategorisationOffer, noOffer, ({ status, recategorisationId }) => ({
    reCategorisationStatus: status,
    reCategorisationId: recategorisationId,
  }));
  addPart(on, reCategorisationAnswer, noOffer, () => noOffer);
  addPart(
    on,
    insightStories,
    noStories,
    ({ cashFlow: { income, outgoing }, topSpendingCategories }) => ({
      insightStoriesModel: { income, outgoing, topSpendingCategories },
    }),
    'isLoadingStories',
  );

  // These two navigate on success, and stay loading until the next screen's request ends.
  for (const remote of [importRetry, importCancellation]) {
    addRequestCases(on, remote, { request: { isLoading: false }, success: () => ({ ...clearError, isLoading: true }) });
  }
  on.addCase(updateDashboardDate, (state, { payload }) => ({ ...state, ...clearError, dashboardDate: payload }));
  on.addCase(updateDashboardIndex, (state, { payload }) => ({ ...state, ...clearError, dashboardIndex: payload }));
  on.addCase(visitedDateSet, (state, { payload }) => ({ ...state, ...clearError, lastVisitedDate: payload }));
  on.addCase(startFailureSet, (state, { payload }) => ({ ...state, startFailure: payload }));
  on.addCase(updateSelectedAccounts, (state, { payload }) => ({ ...state, selectedAccounts: payload }));
});
