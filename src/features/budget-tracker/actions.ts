/*
 * Turns the budget tracker's requests into store actions. Reads go through `load` and changes
 * through `send`, which tie a function of `api` to an entry of the slice. Dashboard dates hold the
 * month as a number from 0, and it becomes the back end's code here. Actions that save wait for
 * the request before they show a toast and navigate, so a rejected request does neither.
 */
import { isUnanswered, reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import { backTo, replace } from '@/core/navigation/actions';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { successMessages } from '@/core/texts/messages';
import { ToastController } from '@/core/toasts';
import * as slice from '@/state/budgetTracker';
import type { DashboardDate } from '@/state/budgetTracker';
import * as api from './api';
import { LAST_VISITED_DATE_BUDGET_TRACKER, MONTHS } from './constants';
import { back, budgetDetailPath, DASHBOARD_PATH, ENTRY_PATH } from './paths';
import { texts } from './texts';

/** The screens show a failed load in its place, with a retry. */
const quiet = <Result>(remote: Remote<Result>): Remote<Result> => ({ ...remote, isQuiet: true });

export const requestBudgetStatus = () => load(quiet(slice.budgetingStatus), api.getStatus);
/**
 * Shares its slice entry with `requestBudgetStatus`, so either answer updates the same budgeting
 * status.
 */
export const requestImportTransaction = () => load(quiet(slice.budgetingStatus), api.getTransaction);

/** Starts the import. The import screen, which opens meanwhile, reports a failure. */
export const updateBudgetStatus = (): AsyncAction => async (dispatch) => {
  // Sets no failure first, so that one from an earlier attempt isn't shown during this one.
  dispatch(slice.startFailureSet());
  const start = () =>
    api.updateStatus().catch((failure: unknown) => {
      // Without an answer the back end may still have received the request and begun the import,
      // so this case is kept apart from a definite failure.
      dispatch(slice.startFailureSet(isUnanswered(failure) ? 'unconfirmed' : 'failed'));
      // Thrown again so that `send` sees the failure too; swallowing it here would look like a
      // success without data.
      throw failure;
    });
  await dispatch(send(quiet(slice.budgetingStatus), start));
};

export const requestRetry = () => send(slice.importRetry, api.postRetry);

export const requestCancel = (): AsyncAction => async (dispatch) => {
  try {
    await dispatch(send(slice.importCancellation, api.postCancel));
  } finally {
    // Runs whether or not the cancellation succeeds, so a failed request doesn't hold the user on
    // the screen. The failure still reaches the caller afterwards.
    dispatch(replace(ENTRY_PATH));
  }
};

/**
 * `MONTHS` is indexed from 0, so { month: 3, year: 2025 } asks for 'APR' and 2025.
 */
export const requestDashboardInsights = ({ month, year }: DashboardDate, accounts: string[]) =>
  load(quiet(slice.dashboardInsights), api.getDashBoardInsights, MONTHS[month], year, accounts);

export const requestDashboardBudgets = ({ month, year }: DashboardDate) =>
  load(quiet(slice.dashboardBudgets), api.getDashBoardBudgets, MONTHS[month], year);

export const requestTransactionHistory = (accounts: string[]) =>
  load(quiet(slice.monthTotals), api.getTransactionHistory, accounts);

/** The dashboard has usually loaded the history for these accounts already. */
export const ensureTransactionHistory =
  (accounts: string[]): AsyncAction =>
  async (dispatch, getState) => {
    // An empty list counts as not loaded and leads to a request.
    if (!getState().budgetTracker.transactionHistory.length) await dispatch(requestTransactionHistory(accounts));
  };

/** Loads the dashboard's segment: 0 is the insights, 1 the budgets. */
export const requestSegment =
  (index: 0 | 1, date: DashboardDate, accounts: string[]): AsyncAction<unknown> =>
  (dispatch) => {
    if (index !== 0) return dispatch(requestDashboardBudgets(date));
    // The three requests start without waiting for one another. The caller gets the promise of the
    // insights alone, so the other two need their own `catch`: their failures are reported and
    // don't fail the segment.
    dispatch(requestReCategorisationStatus()).catch(reportUnexpected);
    const insights = dispatch(requestDashboardInsights(date, accounts));
    dispatch(requestTransactionHistory(accounts)).catch(reportUnexpected);
    return insights;
  };

export const requestTransactionByCategory = ({ month, year }: DashboardDate, category: string, accounts: string[]) =>
  load(quiet(slice.categoryTransactions), api.getTransactionByCategory, MONTHS[month], year, category, accounts);

export const requestBudgetAvgByCategory = (category: string) =>
  load(quiet(slice.categoryAverage), api.getBudgetAvgByCategory, category);
export const requestBudgetRank = (category: string) => load(quiet(slice.categoryRank), api.getBudgetRank, category);
export const requestBudgetDetail = (category: string) =>
  load(quiet(slice.categorySuggestions), api.getBudgetDetails, category);
export const requestTopCategory = () => load(quiet(slice.spendingCategories), api.getTopCategory);
export const requestInsightStoriesStatus = () => load(quiet(slice.insightStories), api.getInsightStories);
const requestReCategorisationStatus = () => load(quiet(slice.reCategorisationOffer), api.getReCategorisationStatus);

/** Tells the renter, once, if the back end is still bringing in transactions. */
export const requestImportStatus = (): AsyncAction => async (dispatch) => {
  const { isTxnImportInProgress } = await dispatch(load(quiet(slice.importStatus), api.getImportStatus));
  if (!isTxnImportInProgress) return;
  ToastController.showNormal({ title: texts.updatingTransactions });
  // Overwrites the loaded true with false, so that the stored status doesn't prompt the same
  // message again.
  dispatch(slice.importStatus.success({ isTxnImportInProgress: false }));
};

/** Loads the accounts, and drops from the filter those that are no longer linked. */
export const requestAllAccounts = (): AsyncAction => async (dispatch, getState) => {
  // The filter is read after this wait, so it includes a choice made while the accounts were
  // loading.
  const accounts = await dispatch(load(quiet(slice.budgetingAccounts), api.getAccounts));
  const { selectedAccounts } = getState().budgetTracker;
  const allSelectedAccounts = selectedAccounts.filter((id) => accounts.some((account) => account.id === id));
  // Filtering can only shorten the list, so a shorter one means that an account has gone. With 'a'
  // and 'b' selected and only 'a' still linked, ['a'] is stored; if none is left the list is
  // empty, which stands for all accounts.
  if (allSelectedAccounts.length < selectedAccounts.length)
    dispatch(slice.updateSelectedAccounts({ allSelectedAccounts }));
};

export const updateReCategorisationStatus = (answer: api.OfferAnswer) =>
  send(slice.reCategorisationAnswer, api.postReCategorisationStatus, answer);

export const requestSuggestionRequest = (reaction: api.Reaction) =>
  send(slice.suggestionReaction, api.postSuggestionReaction, reaction);

export const requestUpdateTransactionCategory =
  (change: api.CategoryChange): AsyncAction =>
  async (dispatch) => {
    // A rejection ends the action here, so the screen stays open with the user's choice and no
    // success is shown.
    await dispatch(send(slice.transactionCategoryUpdate, api.updateTransactionCategory, change));
    ToastController.showSuccess({ title: successMessages.categoryUpdated });
    dispatch(back());
  };

export const requestSaveBudget =
  (budget: api.NewBudget): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.budgetSave, api.saveBudget, budget));
    ToastController.showSuccess({ title: successMessages.budgetSave });
    dispatch(backTo(budgetDetailPath(budget.category)));
  };

/**
 * The change identifies the budget by id alone, so the category is passed separately, just to
 * build the path to return to. Creating and updating share the `budgetSave` entry.
 */
export const requestUpdateBudget =
  (change: api.BudgetChange, category: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.budgetSave, api.updateBudget, change));
    ToastController.showSuccess({ title: successMessages.budgetUpdate });
    dispatch(backTo(budgetDetailPath(category)));
  };

export const requestDeleteBudget =
  (id: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(slice.budgetRemoval, api.deleteBudget, id));
    ToastController.showSuccess({ title: successMessages.budgetDeleted });
    // Selects the budgets segment before returning, so the dashboard opens on the list from which
    // the budget has gone.
    dispatch(slice.updateDashboardIndex(1));
    dispatch(backTo(DASHBOARD_PATH));
  };

/** Marks a month's stories as seen. */
export const setLastVisitedDate =
  (month: string): AsyncAction =>
  async (dispatch) => {
    // The state is set before the write, so the screens follow at once. A failed write is reported
    // and doesn't reject the action.
    dispatch(slice.visitedDateSet(month));
    await LocalStorage.setItem(LAST_VISITED_DATE_BUDGET_TRACKER, month).catch(reportUnexpected);
  };
