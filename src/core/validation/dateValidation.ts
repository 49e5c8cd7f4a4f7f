import { DATE_FORMAT, getDate, getDateByFormat, isPastDay, today } from '../dates';
import type { DayMonthYear, MonthYear } from '../dates';
import { dateInFuture } from '../texts/addresses';

/** Parses "1/2/2000"; an invalid date for empty or malformed input. */
const read = (text?: string | null) => getDateByFormat(text, DATE_FORMAT) ?? new Date(NaN);

export const isDateValid = (text?: string | null) => !Number.isNaN(read(text).getTime());

/** Whether somebody born on that date is younger than so many years. */
export const isYoungerThan = (years: number, text?: string | null) => {
  const birthday = read(text);
  birthday.setUTCFullYear(birthday.getUTCFullYear() + years);
  return birthday > today();
};

/** @deprecated True for somebody YOUNGER, whatever the name says. Use `isYoungerThan`. */
export const isElderThan = isYoungerThan;

/** Whether the date lies before today. */
export const isDateExpired = (text?: string | null) => isPastDay(read(text));

/** Whether a month, or the given day of it, has yet to begin in UTC. False until both month and year are set. */
export const isInFuture = ({ date, month, year }: DayMonthYear = {}) =>
  Boolean(month && year) && getDate(date || 1, Number(month) - 1, Number(year)).getTime() > Date.now();

/** The `validate` of a form with a `MonthYearPicker` on `startDate`: nobody has moved in in the future. */
export const validateMoveInDate = ({ startDate }: { startDate?: DayMonthYear }) =>
  isInFuture(startDate) ? { startDate: { month: dateInFuture, year: dateInFuture } } : {};

/** Returns the first result if the start month is after the end month, otherwise the second. */
export const compareStartAndEndDate = <After, Otherwise>({
  startDate,
  endDate,
  whenStartMoreThanEnd,
  whenStartLessThanEnd,
}: {
  startDate?: MonthYear;
  endDate?: MonthYear;
  whenStartMoreThanEnd: After;
  whenStartLessThanEnd: Otherwise;
}) => {
  const [start, end] = [startDate, endDate].map((date) =>
    date?.month && date.year ? Number(date.year) * 12 + Number(date.month) : NaN,
  );
  return start > end ? whenStartMoreThanEnd : whenStartLessThanEnd;
};

/** An error if the start month is after the end month, otherwise ''. */
export const getDateError = ({
  values,
  errors,
}: {
  values?: { startDate?: MonthYear; endDate?: MonthYear };
  errors: { startAndEndDate: string };
}) =>
  compareStartAndEndDate({
    ...values,
    whenStartMoreThanEnd: errors.startAndEndDate,
    whenStartLessThanEnd: '',
  });

/** An optional month and year must be given together. */
export const monthYearValidationIfFieldIsNotRequired = ({ month, year }: MonthYear = {}) =>
  Boolean(month) === Boolean(year) ? {} : { month: 'required', year: 'required' };
