import { currentYear, MONTHS } from './dates';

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

/** How many years are offered for when a job, a tenancy or living at an address began. */
export const YEARS_OFFERED = 72;

/** Years counted down from the start year. Call it while rendering: a list made on import is out of date after New Year. */
export const getYears = (count = 120, startYear = currentYear()): Option[] =>
  countTo(count).map((place) => ({ label: `${startYear - place + 1}`, value: `${startYear - place + 1}` }));

/** Years from `count - 1` ahead down to this one. */
export const getYearsFuture = (count = 2) => getYears(count, currentYear() + count - 1);
