import * as dates from './dates';
import { getDays, getMonths, getMonthsShort, getYears, getYearsFuture } from './dateOptions';
import * as validation from './validation/dateValidation';

const { addMonths, formatDate, getDate } = dates;

// 10:00, so that it is the same day in every developer's time zone.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 18, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['a day', () => dates.formatDateToSlash('2024-03-05'), '05 / 03 / 2024'],
  ['a day at midnight UTC', () => dates.formatDateToSlash('2024-07-05T00:00:00.000Z'), '05 / 07 / 2024'],
  ['a moment', () => formatDate(new Date(2024, 6, 5, 23, 7), 'DD/MM/YYYY - HH:mm A'), '05/07/2024 - 23:07 PM'],
  ['names', () => formatDate('2024-05-01', 'ddd D MMM YY, MMMM'), 'Wed 1 May 24, May'],
  ['a chart value', () => formatDate('2024-03-05', dates.DDD_MMM_DD_YYYY_00_00_00), 'Tue Mar 05 2024 00:00:00'],
  ['a heading', () => dates.formatDateDashToMonthYear('2023-05-31'), 'May 2023'],
  ['a year', () => dates.getYearFromDate('2019-01-01T00:00:00Z'), '2019'],
  ['no date', () => dates.formatDateToSlash(null), 'None'],
  ['a day that the back end has left out', () => formatDate(null, 'YYYY'), ''],
  ['no day', () => dates.formatDateDashToSlash(''), ''],
  ['an impossible day', () => dates.formatDateToSlash('2024-02-31'), 'Invalid date'],
  ['no date at all', () => dates.formatDateToSlash('soon'), 'Invalid date'],
  ['31 June', () => dates.formatDayMonthYearToSlash(31, 5, 2020), 'Invalid date'],
  ['a month not chosen', () => dates.formatDayMonthYearToDash(3, -1, 2020), 'Invalid date'],
  ['picker values', () => dates.formatDayMonthYearToDash('3', 0, '2020'), '2020-01-03'],
  ['31 June rolled over', () => formatDate(getDate(31, 5, 2020), 'D MMM YYYY'), '1 Jul 2020'],
  ['a typed date', () => dates.formatDateSlashToDash('1/2/2000'), '2000-02-01'],
  ['a date with hyphens', () => formatDate(dates.getDateByFormat('05-03-2024', 'DD-MM-YYYY')!, 'M'), '3'],
  ['a month later', () => formatDate(addMonths('2024-01-31', 1), 'YYYY-MM-DD'), '2024-02-29'],
  ['months before', () => formatDate(addMonths(new Date(2024, 7, 31, 23), -6), 'YYYY-MM-DD'), '2024-02-29'],
])('formats %s', (_, write, expected) => expect(write()).toBe(expected));

test("round-trips days through the back end's format", () => {
  expect(dates.formatDateToISOString({ date: '1', month: '2', year: '2000' })).toBe('2000-02-01T00:00:00.000Z');
  expect(dates.formatDateToISOString({ month: 7, year: 2000 })).toBe('2000-07-01T00:00:00.000Z');
  expect(dates.formatDateToISOString({ date: 31, month: 6, year: 2000 })).toBe('');
  expect(dates.formatISOStringToDate('2000-07-01T00:00:00.000Z')).toEqual({ date: 1, month: 7, year: 2000 });
  expect(dates.formatISOStringToDate('')).toEqual({ date: NaN, month: NaN, year: NaN });
  expect(dates.parseAndGetTime('1970-01-01T00:01:00.900')).toBe(60);
  expect(dates.parseAndGetTime('1970-01-01T01:01:00+01:00')).toBe(60);
});

test('formats the move-in month', () => {
  const names = { mar: 'MAR' };
  expect(dates.formatAddressDate({ startDate: { month: 3, year: 2019 } }, names)).toBe('mar 2019');
  expect(dates.formatAddressDate({ startDate: dates.formatISOStringToDate(null) }, names)).toBe('');
  expect(dates.formatAddressDate({}, names)).toBe('');
});

test.each([
  ['yesterday', () => dates.getDaysBetween2Dates('2026-12-17'), 1],
  ['today', () => dates.getDaysBetween2Dates('2026-12-18'), 0],
  ['23 hours', () => dates.getDaysBetween2Dates(new Date(2026, 11, 17, 11)), 0],
  ['25 hours ahead', () => dates.getDaysBetween2Dates(new Date(2026, 11, 19, 11)), -1],
  ['a spring day of 23 hours', () => dates.daysBetween('2026-03-29', new Date(2026, 2, 30, 0, 30)), 1],
  ['no date', () => dates.getDaysBetween2Dates(null), ''],
  ['an hour ago', () => dates.checkDateExpire(new Date(2026, 11, 18, 9)), true],
  ['in an hour', () => dates.checkDateExpire(new Date(2026, 11, 18, 11)), false],
  ['never', () => dates.checkDateExpire(), true],
  ['three years today', () => dates.checkDateIs3YearOld(18, 11, 2026), true],
  ['three years tomorrow', () => dates.checkDateIs3YearOld(19, 11, 2026), false],
  ['a leap day and three years', () => dates.checkDateIs3YearOld(29, 1, 2023), true],
  ['31 June', () => dates.checkDateIs3YearOld(31, 5, 2023), false],
])('calculates %s', (_, reckon, expected) => expect(reckon()).toBe(expected));

test('detects future months', () => {
  expect(dates.checkIsFutureDateByYearAndMonth({ month: 12, year: 2026 })).toBe(false);
  expect(dates.checkIsFutureDateByYearAndMonth({ month: '1', year: 2027 })).toBe(true);
  expect(dates.checkIsFutureDateByYearAndMonth({ month: '', year: 9999 })).toBe(false);
});

test('lists day, month and year options', () => {
  expect(getDays().slice(8, 10)).toEqual([
    { label: '09', value: '9' },
    { label: '10', value: '10' },
  ]);
  expect(getDays()).toHaveLength(31);
  const names = Object.fromEntries(
    dates.MONTHS.flatMap(({ label, short }) => [label, short].map((key) => [key, 'MAY'])),
  );
  expect(getMonths(names)[0]).toEqual({ label: 'MAY', value: '1', short: 'jan' });
  expect(getMonthsShort(names)[11]).toEqual({ label: 'May', value: '12', short: 'dec' });
  expect(getYears(120, 2026).at(-1)).toEqual({ label: '1907', value: '1907' });
  expect(getYearsFuture(3).map(({ value }) => value)).toEqual(['2028', '2027', '2026']);
});

test.each([
  ['31/4/2021', false],
  ['29/2/2023', false],
  ['29/2/2024', true],
  ['1/2/2000', true],
  ['1/13/2000', false],
  ['undefined/2/2000', false],
  ['', false],
])('%s is a date: %s', (text, expected) => expect(validation.isDateValid(text)).toBe(expected));

test.each([
  ['18/12/2010', false],
  ['19/12/2010', true],
  ['31/4/2021', false],
])('born on %s is under 16: %s', (text, expected) => expect(validation.isElderThan(16, text)).toBe(expected));

test.each([
  ['17/12/2026', true],
  ['18/12/2026', false],
  ['19/12/2026', false],
  ['31/4/2021', false],
])('%s has passed: %s', (text, expected) => expect(validation.isDateExpired(text)).toBe(expected));

test.each([
  [{ month: '3', year: '2020' }, { month: '2', year: '2020' }, 'after'],
  [{ month: '3', year: '2020' }, { month: '10', year: '2020' }, ''],
  [{ month: '3', year: '2020' }, { month: '3', year: '2020' }, ''],
  [{ month: '3', year: '2020' }, { month: '2' }, ''],
  [undefined, undefined, ''],
])('compares the start %j with the end %j', (startDate, endDate, expected) =>
  expect(validation.getDateError({ values: { startDate, endDate }, errors: { startAndEndDate: 'after' } })).toBe(
    expected,
  ),
);

test('requires both parts of an optional month', () => {
  const check = validation.monthYearValidationIfFieldIsNotRequired;
  expect(check({ month: '3' })).toEqual({ month: 'required', year: 'required' });
  expect(check()).toEqual({});
});
