/**
 * Date helpers. A calendar day (a birth date, a rent date) is a `Date` at midnight UTC and is formatted the same in
 * every time zone; any other `Date` is an instant and is formatted in local time. Pattern tokens: D DD, M MM MMM MMMM,
 * YY YYYY, ddd, HH, mm and A; other characters are literal.
 */
export const DATE_FORMAT = 'DD/MM/YYYY';
export const DATE_TIME_DASHED_FORMAT = 'DD/MM/YYYY - HH:mm A';
export const DATE_FORMAT_DASHED = 'YYYY-MM-DD';
export const YYYY_MM_DD = DATE_FORMAT_DASHED;
export const DATE_FORMAT_WITH_SPACES = 'DD / MM / YYYY';
export const DD_MMM_YYYY = 'DD MMM YYYY';
export const D_MMM_YYYY = 'D MMM YYYY';
export const DD_MM_YYYY = 'DD-MM-YYYY';
export const MMM_YYYY = 'MMM YYYY';
export const MMMM_YYYY = 'MMMM YYYY';
export const MM_YYYY = 'MM/YYYY';
export const MMM_YY = 'MMM YY';
export const M = 'M';
export const YYYY = 'YYYY';
export const DDD_MMM_DD_YYYY_00_00_00 = 'ddd MMM DD YYYY 00:00:00';

/** The formatted value of an invalid date. */
export const INVALID_DATE = 'Invalid date';

/** A number, or a picker's string value. */
export type DatePart = number | string;
/** Months count from 1. */
export type MonthYear = { month?: DatePart; year?: DatePart };
export type DayMonthYear = MonthYear & { date?: DatePart };
/** A `Date`, a "YYYY-MM-DD" string or an ISO string. */
export type DateValue = Date | string;

const DAY = 86_400_000;
const MINUTE = 60_000;
const monthNames = 'January February March April May June July August September October November December'.split(' ');
const dayNames = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** The months for pickers: `label` and `short` are keys of the month texts, `value` counts from 1. */
export const MONTHS = monthNames.map((name, index) => ({
  label: name.toLowerCase(),
  value: `${index + 1}`,
  short: name.slice(0, 3).toLowerCase(),
}));

/** Shifts a date so that its UTC fields equal the local ones. All calculations use UTC fields. */
const asShown = (date: Date) =>
  date.getTime() % DAY === 0 ? date : new Date(date.getTime() - date.getTimezoneOffset() * MINUTE);

/** Today's local date as a calendar day. */
export const today = () => new Date(Math.floor(asShown(new Date()).getTime() / DAY) * DAY);

/** The calendar day; parts beyond their range roll over into the next month or year. `month` counts from 0. */
export const getDate = (day: DatePart, month: DatePart, year: DatePart) =>
  new Date(Date.UTC(Number(year), Number(month), Number(day)));

/** The calendar day, or an invalid date when there is no such day. `month` counts from 0. */
export const getDateMoment = (day: DatePart, month: DatePart, year: DatePart) => {
  const date = getDate(day, month, year);
  const isReal =
    date.getUTCDate() === Number(day) && date.getUTCMonth() === Number(month) && date.getUTCFullYear() === Number(year);
  return isReal ? date : new Date(NaN);
};

/** This year. A function, since an app can run past New Year. */
export const currentYear = () => today().getUTCFullYear();

/** Parses a day with a numeric pattern, accepting one- and two-digit days and months. Undefined for an empty string. */
export const getDateByFormat = (text: string | null | undefined, pattern: string) => {
  if (!text) return null;
  const numbers = text.match(/\d+/g) ?? [];
  const letters = pattern.match(/D+|M+|Y+/g) ?? [];
  const read = (letter: string, otherwise: DatePart) => {
    const place = letters.findIndex((part) => part.startsWith(letter));
    return place < 0 ? otherwise : (numbers[place] ?? NaN);
  };
  return getDateMoment(read('D', 1), Number(read('M', 1)) - 1, read('Y', currentYear()));
};

/** A date that the back end has left out is an invalid one. */
const toDate = (value?: DateValue | null) => {
  if (typeof value !== 'string') return value ?? new Date(NaN);
  // JavaScript engines differ in how they parse impossible days.
  const isDay = /^\d{4}-\d\d-\d\d$/.test(value);
  return (isDay && getDateByFormat(value, DATE_FORMAT_DASHED)) || new Date(value);
};

const twoDigits = (number: number) => `${number}`.padStart(2, '0');

const written: Record<string, (date: Date) => string | number> = {
  YYYY: (date) => date.getUTCFullYear(),
  YY: (date) => twoDigits(date.getUTCFullYear() % 100),
  MMMM: (date) => monthNames[date.getUTCMonth()],
  MMM: (date) => monthNames[date.getUTCMonth()].slice(0, 3),
  MM: (date) => twoDigits(date.getUTCMonth() + 1),
  M: (date) => date.getUTCMonth() + 1,
  ddd: (date) => dayNames[date.getUTCDay()],
  DD: (date) => twoDigits(date.getUTCDate()),
  D: (date) => date.getUTCDate(),
  HH: (date) => twoDigits(date.getUTCHours()),
  mm: (date) => twoDigits(date.getUTCMinutes()),
  A: (date) => (date.getUTCHours() < 12 ? 'AM' : 'PM'),
};

/** '' for a date that the back end has left out. */
export const formatDate = (value: DateValue | null | undefined, pattern: string) => {
  if (value === null || value === undefined) return '';
  const date = asShown(toDate(value));
  if (Number.isNaN(date.getTime())) return INVALID_DATE;
  return pattern.replace(/YYYY|YY|MMMM|MMM|MM|M|ddd|DD|D|HH|mm|A/g, (letters) => `${written[letters](date)}`);
};

const formatter = (pattern: string, empty: string) => (value?: DateValue | null) =>
  value ? formatDate(value, pattern) : empty;

export const formatDateDashToSlash = formatter(DATE_FORMAT_WITH_SPACES, '');
export const formatDateToSlash = formatter(DATE_FORMAT_WITH_SPACES, 'None');
export const formatDateStringMonth = formatter(DD_MMM_YYYY, 'None');
export const formatDateDashToMonthYear = formatter(MMMM_YYYY, '');
export const getYearFromDate = formatter(YYYY, '');

/** "1/2/2000" to "2000-02-01". */
export const formatDateSlashToDash = (text?: string | null) =>
  formatter(DATE_FORMAT_DASHED, '')(getDateByFormat(text, DATE_FORMAT));

export const formatDayMonthYearToSlash = (day: DatePart, month: DatePart, year: DatePart) =>
  formatDate(getDateMoment(day, month, year), DATE_FORMAT_WITH_SPACES);
export const formatDayMonthYearToDash = (day: DatePart, month: DatePart, year: DatePart) =>
  formatDate(getDateMoment(day, month, year), DATE_FORMAT_DASHED);

/** The day in the back end's format, at midnight UTC. A missing day defaults to the 1st; an invalid date gives ''. */
export const formatDateToISOString = ({ date, month, year }: DayMonthYear) => {
  const day = getDateMoment(Number(date) || 1, Number(month) - 1, Number(year));
  return Number.isNaN(day.getTime()) ? '' : day.toISOString();
};

/** The parts of an ISO string, with months from 1. All NaN if it is invalid. */
export const formatISOStringToDate = (text?: string | null) => {
  const date = asShown(toDate(text ?? ''));
  return { date: date.getUTCDate(), month: date.getUTCMonth() + 1, year: date.getUTCFullYear() };
};

/** Unix time in whole seconds; a time without an offset is UTC. */
export const parseAndGetTime = (text: string) => {
  const lacksOffset = text.includes(':') && !/(Z|[+-]\d\d:?\d\d)$/i.test(text);
  return Math.floor(new Date(lacksOffset ? `${text}Z` : text).getTime() / 1000);
};

/** Formats a move-in date as "mar 2019"; '' if unknown. */
export const formatAddressDate = (
  address: { startDate?: DayMonthYear | null },
  shortMonths: Record<string, string>,
) => {
  const { month, year } = address.startDate ?? {};
  const start = MONTHS.find(({ value }) => value === `${Number(month)}`);
  return start ? `${shortMonths[start.short]} ${year}`.toLowerCase() : '';
};

/** Whole days from one date to another, by default to now; negative when the first is the later one. */
export const daysBetween = (from: DateValue, to: DateValue = new Date()) =>
  Math.trunc((asShown(toDate(to)).getTime() - asShown(toDate(from)).getTime()) / DAY);

/** Whether the day lies before today. */
export const isPastDay = (day: DateValue) => daysBetween(day) >= 1;

/** The same calendar day of a later (or earlier) month, or that month's last day when it is shorter. */
export const addMonths = (value: DateValue, count: number) => {
  const date = asShown(toDate(value));
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + count];
  return getDate(Math.min(date.getUTCDate(), getDate(0, month + 1, year).getUTCDate()), month, year);
};

/** Whole days since a date; '' without one. */
export const getDaysBetween2Dates = (value?: DateValue | null) => (value ? daysBetween(value) : '');

/** Whether the date has passed. True for a missing date. */
export const checkDateExpire = (value?: DateValue | null) => !value || asShown(new Date()) > asShown(toDate(value));

/** Whether the month begins after today. */
export const checkIsFutureDateByYearAndMonth = ({ year, month }: MonthYear) =>
  Boolean(year && month) && getDateMoment(1, Number(month) - 1, Number(year)) > today();

/** Whether the day has begun, given a start date with 3 added to its year: 29 February counts as 1 March then. */
export const checkDateIs3YearOld = (day: DatePart, month: DatePart, year: DatePart) => {
  const isLeapDay = Number(day) === 29 && Number(month) === 1;
  return (isLeapDay ? getDate : getDateMoment)(day, month, year) <= today();
};
