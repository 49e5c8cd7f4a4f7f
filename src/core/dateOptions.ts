import { CURRENT_YEAR, MONTHS } from './dates';

/** An option of a select. */
export type Option = { label: string; value: string };

const countTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

export const getDays = (count = 31): Option[] =>
  countTo(count).map((day) => ({ label: `${day}`.padStart(2, '0'), value: `${day}` }));

/** Month options with full names; the texts are keyed by `label`. */
export const getMonths = (names: Record<string, string>) =>
  MONTHS.map((month) => ({ ...month, label: names[month.label] }));

/** Month options such as "Jan"; the texts are keyed by `short`. */
export const getMonthsShort = (names: Record<string, string>) =>
  MONTHS.map((month) => {
    const name = names[month.short];
    return { ...month, label: name.slice(0, 1).toUpperCase() + name.slice(1).toLowerCase() };
  });

/** Years counted down from the start year. */
export const getYears = (count = 120, startYear = CURRENT_YEAR): Option[] =>
  countTo(count).map((place) => ({ label: `${startYear - place + 1}`, value: `${startYear - place + 1}` }));

/** Years from `count - 1` ahead down to this one. */
export const getYearsFuture = (count = 2) => getYears(count, CURRENT_YEAR + count - 1);
