/*
 * Maps the income URLs to their screens, which are picked by name from one module that is imported
 * on demand.
 */
import type { FeatureRoute } from '@/core/navigation/match';
import { screensOf } from '@/core/navigation/screensOf';

const screen = screensOf(() => import('./screens'));

/**
 * The parameter names are a contract with the screens: the edit screen reads id, the details and
 * bank screens read incomeId. The patterns also have to agree with the builders in paths.ts.
 */
export const income: FeatureRoute[] = [
  { path: '/income', screen: screen('IncomeList') },
  { path: '/income/sources/no-income', screen: screen('NoIncome') },
  { path: '/income/sources/add', screen: screen('AddIncome') },
  { path: '/income/sources/edit/:id', screen: screen('EditIncome') },
  { path: '/income/:incomeId', screen: screen('IncomeDetails') },
  { path: '/income/:incomeId/bank', screen: screen('IncomeBank') },
  { path: '/income/:incomeId/bank/:connection', screen: screen('SelectIncomeTransactions') },
  { path: '/income-info/employment-situation', screen: screen('IncomeEmploymentSituation') },
  { path: '/income-info/:incomeId/seed-less-transactions/:connectionId', screen: screen('SeedLessIncomeTransactions') },
];
