/*
 * Tests the address rules at their limits. The clock is faked because the newest address counts up
 * to today, so the results would otherwise change from day to day.
 */
import { checkUKMonthValidity, validateAddressHistory, withinMonth } from './rules';

const since = (year: number, month: number, countryCode = 'GB') => ({ countryCode, startDate: { year, month } });
const setDaysAfter2020 = (days: number) => jest.useFakeTimers({ now: new Date(2020, 0, 1 + days, 12) });

afterEach(() => jest.useRealTimers());

// 1094 / 365 is 2.997, which rounds to 3.00 years, while 1093 gives 2.99. The UK rule doesn't
// round: 1094 days make 35.97 months, and 1095 make exactly 36.
test.each([
  [1093, false, false],
  [1094, true, false],
  [1095, true, true],
])('%i days at one address: three years %s, 36 UK months %s', (days, isLong, isUKLong) => {
  setDaysAfter2020(days);
  expect(validateAddressHistory([since(2020, 1)])).toBe(isLong);
  expect(checkUKMonthValidity(36, [since(2020, 1)])).toBe(isUKLong);
});

test.each([
  ['no rule', 0, [since(2020, 1, 'FR')], true],
  ['only abroad', 6, [since(2020, 1, 'FR')], false],
  ['a move abroad ends the count', 6, [since(2020, 4, 'FR'), since(2020, 1)], false],
  ['years abroad in between are left out', 18, [since(2023, 1), since(2020, 4, 'FR'), since(2020, 1)], false],
  ['UK periods add up', 14, [since(2023, 1), since(2020, 4, 'FR'), since(2020, 1)], true],
  ['an undated address is skipped', 6, [since(2023, 1), { countryCode: 'GB', startDate: {} }], true],
])('UK months: %s', (_, required, addresses, expected) => {
  // This is 1 January 2024. The UK periods are then 365 days (12 months) and 91 days (2.99
  // months), together 14.99, which passes 14 but not 18.
  setDaysAfter2020(4 * 365 + 1);
  expect(checkUKMonthValidity(required, addresses)).toBe(expected);
});

test('an edited start date stays in the chosen month', () => {
  expect(withinMonth({ date: 31, month: '2', year: '2023' }).date).toBe(28);
  expect(withinMonth({ date: 15, month: '2', year: '2023' }).date).toBe(15);
});
