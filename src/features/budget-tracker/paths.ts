import { goBack } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { makeQuery } from '@/core/navigation/query';
import type { BudgetTransaction, DashboardDate } from '@/state/budgetTracker';
import { MONTHS } from './constants';
import { isSameMonth, thisMonth } from './months';

export const ENTRY_PATH = '/budget-tracker';
export const IMPORT_PATH = '/budget-tracker/import-transactions';
export const DASHBOARD_PATH = '/budget-tracker/dashboard';
export const STORIES_PATH = '/budget-tracker/budget-insight';
export const SELECT_TIME_PATH = '/budget-tracker/select-time';

export const categoryPath = (category: string) => path('/budget-tracker/category-transactions/:category', { category });
export const setBudgetPath = (category: string) => path('/budget-tracker/set-budget/:category', { category });
export const editBudgetPath = (category: string) => path('/budget-tracker/edit-budget/:category', { category });

export const budgetDetailPath = (category: string, date = thisMonth()) =>
  path('/budget-tracker/budget-detail/:category', { category }) +
  (isSameMonth(date, thisMonth()) ? '' : makeQuery({ month: MONTHS[date.month], year: date.year }));

/** The month that `budgetDetailPath` put in the query. */
export const monthOfQuery = (query: { month?: string; year?: string }): DashboardDate => {
  const month = MONTHS.findIndex((code) => code === query.month);
  return month >= 0 && /^\d{4}$/.test(query.year ?? '') ? { month, year: Number(query.year) } : thisMonth();
};

export const transactionPath = (category: string, { date, amount, id, name }: BudgetTransaction) =>
  path('/budget-tracker/re-categorization-transaction/:category/:date/:amount/:id/:spentFor', {
    category,
    date,
    amount,
    id,
    spentFor: name ?? '',
  });

/** Goes back one page. After a deep link there is none, and the dashboard opens. */
export const back = () => goBack(1, DASHBOARD_PATH);
