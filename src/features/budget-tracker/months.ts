import { getDate, today } from '@/core/dates';
import { months } from '@/core/texts/months';
import type { DashboardDate, MonthTotals } from '@/state/budgetTracker';
import { MONTHS } from './constants';

/** Read at each use, because a phone keeps the app running for weeks. */
export const thisMonth = (): DashboardDate => {
  const day = today();
  return { month: day.getUTCMonth(), year: day.getUTCFullYear() };
};

/** This month as `lastVisitedDate` holds it. */
export const thisMonthKey = () => {
  const { month, year } = thisMonth();
  return `${month}-${year}`;
};

/** The percentage of a budget from which its row warns. It is higher in the month's last week. */
export const warningThreshold = () => {
  const { month, year } = thisMonth();
  return getDate(0, month + 1, year).getUTCDate() - today().getUTCDate() > 7 ? 75 : 90;
};

export const isSameMonth = (one: DashboardDate, other: DashboardDate) =>
  one.month === other.month && one.year === other.year;

export const monthName = ({ month }: DashboardDate) => months.camelCase[MONTHS[month]];
export const monthAndYear = (date: DashboardDate) => `${monthName(date)} ${date.year}`;

export type Period = DashboardDate & { income: number; spent: number };

/** The months on offer, oldest first: the history, and the current month even if nothing has happened in it yet. */
export const periodsOf = (history: MonthTotals[], current: DashboardDate): Period[] => {
  const periods = history
    .map(({ month, year, totalIncome, totalSpent }) => ({
      month: MONTHS.findIndex((code) => code === month.toUpperCase()),
      year,
      income: totalIncome,
      spent: totalSpent,
    }))
    .filter(({ month }) => month >= 0);
  const isComplete = !periods.length || periods.some((period) => isSameMonth(period, current));
  return isComplete ? periods : [...periods, { ...current, income: 0, spent: 0 }];
};

/** The periods grouped by year with each year's totals, newest first. */
export const yearsOf = (periods: Period[]) => {
  const newestFirst = [...periods].reverse();
  return [...new Set(newestFirst.map(({ year }) => year))].map((year) => {
    const own = newestFirst.filter((period) => period.year === year);
    const total = (field: 'income' | 'spent') => own.reduce((sum, period) => sum + period[field], 0);
    return { year, income: total('income'), spent: total('spent'), periods: own };
  });
};
