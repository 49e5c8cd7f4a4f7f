import { formatValue, pounds } from '@/core/formatters';
import { splitAmount } from '@/core/typedAmount';
import type { Budget, BudgetingAccount, BudgetInsights } from '@/state/budgetTracker';
import { asCategory, CHART_COLORS, OVER_BUDGET_LIMIT } from './constants';
import type { Category, ChartColor } from './constants';
import { warningThreshold } from './months';
import { budgetCategories, texts } from './texts';

export const labelOf = (category: string) => budgetCategories[asCategory(category)];

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** A part of a ring, in percent. What the slices leave of the ring stays empty. */
export type Slice = { percent: number; color: ChartColor };

/** A month's amounts by category and their totals, and the two rings, which are shares of the larger total. */
export const cashFlowOf = ({ outgoings, inbound, totalIncome, totalSpent }: BudgetInsights) => {
  const categories = Object.keys(CHART_COLORS) as Category[];
  const spentOn = (category: Category) =>
    sum(outgoings.filter((entry) => entry.category === category).map(({ amountSpent }) => amountSpent));
  const base = Math.max(totalIncome, totalSpent) > 0 ? Math.max(totalIncome, totalSpent) : 1;
  const slice = (amount: number, color: ChartColor): Slice => ({ percent: (Math.max(amount, 0) * 100) / base, color });
  return {
    spentOn,
    totalSpentValue: sum(categories.map(spentOn)),
    totalIncomeValue: sum(inbound.filter(({ category }) => category === 'INCOME').map(({ amount }) => amount)),
    outer: [slice(totalIncome, 'lightSteel')],
    inner: categories.map((category) => slice(spentOn(category), CHART_COLORS[category])),
  };
};

// Whole pence keep sums and comparisons exact.
const pence = (amount: number | string) => Math.round(Number(amount) * 100);

/** What keeping to these budgets saves in a month, against the usual spending. It may be negative. */
export const savingOf = (budgets: Budget[]) =>
  sum(budgets.map(({ average, budgetAmount }) => pence(average) - pence(budgetAmount) || 0)) / 100;

export const progressOf = ({ category, amountSpent, budgetAmount }: Budget, warnFrom = warningThreshold()) => {
  const [spent, budget] = [pence(amountSpent), pence(budgetAmount)];
  const percent = (spent * 100) / budget || 0;
  const warning = percent > OVER_BUDGET_LIMIT ? texts.overBudget : texts.closeToBudget;
  return {
    percentProgress: Math.min(percent, 100),
    spendAmount: pounds(spent / 100),
    totalAmountText: texts.outOf(pounds(budget / 100)),
    warning: percent >= warnFrom ? warning(labelOf(category)) : undefined,
  };
};

export const budgetOf = (budgets: Budget[], category: string) =>
  budgets.filter((budget) => budget.category === category).pop();

export const selectedAccountText = (accounts: BudgetingAccount[], selectedIds: string[]) => {
  const selected = accounts.filter(({ id }) => selectedIds.includes(id));
  if (selected.length > 1) return texts.accountsSelected(selected.length);
  return selected[0]?.accountName ?? texts.allAccounts;
};

export const incomeText = (amount: number) => `+ ${formatValue(amount)}`;
export const spentText = (amount: number) => `- ${formatValue(amount)}`;

/** Keeps the digits of what was typed, up to two places after the first point or decimal comma. */
export const filterAmount = (typed: string, before?: string) => {
  const amount = splitAmount(typed, before);
  return (amount.pounds + amount.pence).replace(/([.,].{2}).+/, '$1');
};

/** Reads the filtered text; NaN if it isn't a number. */
export const amountOf = (text: string) => Number(text.replace(',', '.'));

/** An empty field shows no error. */
export const isAmountInvalid = (text: string) => text !== '' && !(amountOf(text) >= 1);
