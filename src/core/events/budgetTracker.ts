import { log, logs } from './logs';

/** Budget and insight events. */
export const BUDGET_TRACKER_EVENTS = {
  START_BUDGET_EVENT: 'HwBudStartBudgetCTA',
  CANCEL_IMPORT_EVENT: 'BudCancelImportTransaction',
  SKIP_CATEGORIES: 'BudTopCategorySkip',
  SET_BUDGET_HOUSEHOLD: 'BudTopCategoryHousehold',
  SET_BUDGET_INSURANCE: 'BudTopCategoryInsurance',
  SET_BUDGET_GROCERIES: 'BudTopCategoryGroceries',
  SET_BUDGET_SUBSCRIPTIONS: 'BudTopCategorySubscriptions',
  SET_BUDGET_TRANSPORT: 'BudTopCategoryTransport',
  SAVE_BUDGET: 'BudSetBudgetSaveBudget',
  CHANGE_DATE_EVENT: 'BudInsightsChangeDate',
  BUDGET_TAB_CLICKED: 'BudBudgetsDashboard',
  INSIGHTS_TAB_CLICKED: 'BudInsightsDashboard',
  SET_NEW_BUDGET: 'BudInsightsSetNewBudget',
  SET_HOUSEHOLD_BUDGET: 'BudCategoryHouseholdSetBudget',
  SET_TRANSPORT_BUDGET: 'BudCategoryTransportSetBudget',
  SET_SUBSCRIPTIONS_BUDGET: 'BudCategorySubscriptionSetBudget',
  SET_INSURANCE_BUDGET: 'BudCategoryInsuranceSetBudget',
  SET_GROCERIES_BUDGET: 'BudCategoryGroceriesSetBudget',
  INSIGHTS_RENT: 'BudInsightsCategoryRent',
  INSIGHTS_HOUSEHOLD: 'BudInsightsCategoryHousehold',
  INSIGHTS_TRANSPORT: 'BudInsightsCategoryTransport',
  INSIGHTS_SUBSCRIPTION: 'BudInsightsCategorySubscription',
  INSIGHTS_INSURANCE: 'BudInsightsCategoryInsurance',
  INSIGHTS_GROCERIES: 'BudInsightsCategoryGroceries',
  INSIGHTS_GENERAL: 'BudInsightsCategoryOutboundGeneral',
  INSIGHTS_INCOME: 'BudInsightsCategoryIncome',
  EDIT_HOUSEHOLD: 'BudCategoryHouseholdEditBudget',
  EDIT_TRANSPORT: 'BudCategoryTransportEditBudget',
  EDIT_SUBSCRIPTION: 'BudCategorySubscriptionEditBudget',
  EDIT_INSURANCE: 'BudCategoryInsuranceEditBudget',
  EDIT_GROCERIES: 'BudCategoryGroceriesEditBudget',
  ACTIVE_BUDGET_SUBSCRIPTION: 'BudBudgetsSavedSubscriptionBudget',
  ACTIVE_BUDGET_TRANSPORT: 'BudBudgetsSavedTransportBudget',
  ACTIVE_BUDGET_HOUSEHOLD: 'BudBudgetsSavedHouseholdBudget',
  ACTIVE_BUDGET_GROCERIES: 'BudBudgetsSavedGroceriesBudget',
  ACTIVE_BUDGET_INSURANCE: 'BudBudgetsSavedInsuranceBudget',
  SET_NEW_BUDGET_ACTIVE: 'BudBudgetsSetNewBudget',
} as const;

type CategoryCallback =
  | 'categorySetBudget'
  | 'setCategoryBudgetEvent'
  | 'editBudgetEvents'
  | 'activeBudgetEvents'
  | 'insightsEvents';

/** The event that each spending category logs for each callback, if any. */
export const BUDGET_CATEGORY_EVENTS: Record<string, Partial<Record<CategoryCallback, string>> | undefined> = {
  HOUSEHOLD_BILLS: {
    categorySetBudget: BUDGET_TRACKER_EVENTS.SET_BUDGET_HOUSEHOLD,
    setCategoryBudgetEvent: BUDGET_TRACKER_EVENTS.SET_HOUSEHOLD_BUDGET,
    editBudgetEvents: BUDGET_TRACKER_EVENTS.EDIT_HOUSEHOLD,
    activeBudgetEvents: BUDGET_TRACKER_EVENTS.ACTIVE_BUDGET_HOUSEHOLD,
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_HOUSEHOLD,
  },
  TRANSPORT: {
    categorySetBudget: BUDGET_TRACKER_EVENTS.SET_BUDGET_TRANSPORT,
    setCategoryBudgetEvent: BUDGET_TRACKER_EVENTS.SET_TRANSPORT_BUDGET,
    editBudgetEvents: BUDGET_TRACKER_EVENTS.EDIT_TRANSPORT,
    activeBudgetEvents: BUDGET_TRACKER_EVENTS.ACTIVE_BUDGET_TRANSPORT,
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_TRANSPORT,
  },
  SUBSCRIPTIONS: {
    categorySetBudget: BUDGET_TRACKER_EVENTS.SET_BUDGET_SUBSCRIPTIONS,
    setCategoryBudgetEvent: BUDGET_TRACKER_EVENTS.SET_SUBSCRIPTIONS_BUDGET,
    editBudgetEvents: BUDGET_TRACKER_EVENTS.EDIT_SUBSCRIPTION,
    activeBudgetEvents: BUDGET_TRACKER_EVENTS.ACTIVE_BUDGET_SUBSCRIPTION,
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_SUBSCRIPTION,
  },
  INSURANCE: {
    categorySetBudget: BUDGET_TRACKER_EVENTS.SET_BUDGET_INSURANCE,
    setCategoryBudgetEvent: BUDGET_TRACKER_EVENTS.SET_INSURANCE_BUDGET,
    editBudgetEvents: BUDGET_TRACKER_EVENTS.EDIT_INSURANCE,
    activeBudgetEvents: BUDGET_TRACKER_EVENTS.ACTIVE_BUDGET_INSURANCE,
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_INSURANCE,
  },
  GROCERIES: {
    categorySetBudget: BUDGET_TRACKER_EVENTS.SET_BUDGET_GROCERIES,
    setCategoryBudgetEvent: BUDGET_TRACKER_EVENTS.SET_GROCERIES_BUDGET,
    editBudgetEvents: BUDGET_TRACKER_EVENTS.EDIT_GROCERIES,
    activeBudgetEvents: BUDGET_TRACKER_EVENTS.ACTIVE_BUDGET_GROCERIES,
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_GROCERIES,
  },
  RENT: {
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_RENT,
  },
  GENERAL: {
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_GENERAL,
  },
  INCOME: {
    insightsEvents: BUDGET_TRACKER_EVENTS.INSIGHTS_INCOME,
  },
};

/**
 * Callbacks set to `log` take the event name as their argument: a category's from the table above, or a dashboard
 * tab's.
 */
export const budgetTrackerLogs = {
  ...logs({
    startBudgeting: BUDGET_TRACKER_EVENTS.START_BUDGET_EVENT,
    cancelImportTransactions: BUDGET_TRACKER_EVENTS.CANCEL_IMPORT_EVENT,
    skipCategories: BUDGET_TRACKER_EVENTS.SKIP_CATEGORIES,
    saveBudgetEvent: BUDGET_TRACKER_EVENTS.SAVE_BUDGET,
    changeBudgetDateEvent: BUDGET_TRACKER_EVENTS.CHANGE_DATE_EVENT,
    setBudgetEvent: BUDGET_TRACKER_EVENTS.SET_NEW_BUDGET,
    setNewActiveBudgetEvent: BUDGET_TRACKER_EVENTS.SET_NEW_BUDGET_ACTIVE,
  }),
  categorySetBudget: log,
  dashboardSegmentEvent: log,
  setCategoryBudgetEvent: log,
  insightsEvents: log,
  editBudgetEvents: log,
  activeBudgetEvents: log,
};
