/*
 * Maps the budget tracker's URL paths to its screens, which are picked by name from one
 * dynamically imported module. Where an entry lists several paths, they open the same screen, and
 * that screen must cope with parameters that only some of them carry.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

/**
 * The import sits inside a function, so evaluating this table does not start it; screensOf decides
 * when to call it.
 */
const screen = screensOf(() => import('./screens'));

export const budgetTracker: FeatureRoute[] = [
  { path: '/budget-tracker', screen: screen('BudgetTracker') },
  { path: '/budget-tracker/import-transactions', screen: screen('ImportTransactions') },
  { path: '/budget-tracker/import-transactions-success', screen: screen('BudgetCategories') },
  { path: '/budget-tracker/dashboard', screen: screen('BudgetDashboardContainer') },
  { path: '/budget-tracker/category-transactions/:category', screen: screen('CategoryTransactions') },
  {
    path: [
      '/budget-tracker/re-categorization-transaction/:category/:date/:amount/:id/:spentFor/*',
      // A transaction may have no name.
      '/budget-tracker/re-categorization-transaction/:category/:date/:amount/:id',
    ],
    screen: screen('ReCategorization'),
  },
  { path: '/budget-tracker/select-time', screen: screen('SelectTime') },
  {
    path: ['/budget-tracker/set-budget/:category', '/budget-tracker/edit-budget/:category'],
    screen: screen('SetBudget'),
  },
  { path: '/budget-tracker/budget-detail/:category', screen: screen('BudgetDetail') },
  { path: '/budget-tracker/budget-insight', screen: screen('BudgetInsight') },
];
