import { DATE_FORMAT, daysBetween, getDateByFormat, today } from '../dates';
import type { MonthYear } from '../dates';

/** A typed "1/2/2000"; an invalid date for an empty or unreadable text. */
const read = (text?: string | null) => getDateByFormat(text, DATE_FORMAT) ?? new Date(NaN);

export const isDateValid = (text?: string | null) => !Number.isNaN(read(text).getTime());

/** Whether somebody born on that date is YOUNGER than so many years, whatever the name says. */
export const isElderThan = (years: number, text?: string | null) => {
  const birthday = read(text);
  birthday.setUTCFullYear(birthday.getUTCFullYear() + years);
  return birthday > today();
};

/** Whether the date lies before today. */
export const isDateExpired = (text?: string | null) => daysBetween(read(text)) >= 1;

/** Hands back the first result when the start month lies after the end month, else the second. */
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

/** The error of a form whose start month lies after its end month, else the empty text. */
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

/** An optional month and year need each other. */
export const monthYearValidationIfFieldIsNotRequired = ({ month, year }: MonthYear = {}) =>
  Boolean(month) === Boolean(year) ? {} : { month: 'required', year: 'required' };
