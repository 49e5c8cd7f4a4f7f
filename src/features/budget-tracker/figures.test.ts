/*
 * Checks the budget tracker's calculations with plain data: ring shares, budget progress, savings,
 * typed amounts and the grouping of months. Thresholds and the current month are passed in, so the
 * results don't depend on the day of the run.
 */
import type { Budget } from '@/state/budgetTracker';
import { cashFlowOf, filterAmount, isAmountInvalid, progressOf, savingOf } from './figures';
import { periodsOf, yearsOf } from './months';

/**
 * A budget of 100 with nothing spent; each test overrides only the fields it is about.
 */
const budget = (fields: Partial<Budget>): Budget => ({
  id: '1',
  category: 'GROCERIES',
  amountSpent: 0,
  budgetAmount: '100.00',
  average: 0,
  ...fields,
});

// With 2000 coming in and 1500 going out the base is 2000: groceries take 500 / 2000 = 25% and
// rent 50%. With 750 coming in the base is 1500, so the income fills only half of its ring.
test.each([
  [2000, 100, [25, 50]],
  [750, 50, [100 / 3, 200 / 3]],
])('with an income of %d the rings are shares of the larger total', (totalIncome, income, spending) => {
  // UNKNOWN belongs to no slice, so its 9 is left out and the total stays 1500.
  const outgoings = Object.entries({ RENT: 1000, GROCERIES: 500, UNKNOWN: 9 }).map(([category, amountSpent]) => ({
    category,
    amountSpent,
  }));
  const { outer, inner, totalSpentValue } = cashFlowOf({ totalIncome, totalSpent: 1500, outgoings, inbound: [] });
  expect(totalSpentValue).toBe(1500);
  expect(outer[0].percent).toBe(income);
  // Categories without spending give slices of 0, which are dropped here. The rest follow the
  // order of `CHART_COLORS`, with groceries before rent.
  expect(inner.map(({ percent }) => percent).filter(Boolean)).toEqual(spending);
});

test.each([
  [74.99, 74.99, /^$/],
  [75, 75, /getting close/],
  ['100.00', 100, /getting close/],
  [100.01, 100, /gone over your Groceries budget/],
])('spending %s of a budget of 100', (amountSpent, percent, text) => {
  const { percentProgress, warning = '' } = progressOf(budget({ amountSpent }), 75);
  expect(percentProgress).toBe(percent);
  expect(warning).toMatch(text);
});

test('a budget above its average lessens the saving, to the penny', () => {
  // In pence: 12010 - 10000 = 2010 and 8090 - 10000 = -1910, which add up to 100, or 1 pound.
  expect(savingOf([budget({ average: 120.1 }), budget({ average: '80.9' })])).toBe(1);
});

test.each([
  ['12.345', '12.34', false],
  ['1a2b.5c', '12.5', false],
  ['1,000', '1000', false],
  ['12,50', '12,50', false],
  ['12,50.', '12,50', false],
  ['12,5,', '12,5', false],
  ['1,234.50', '1234.50', false],
  ['', '', false],
  ['0.99', '0.99', true],
  ['0,99', '0,99', true],
  ['1..', '1..', true],
])('typing "%s", pasted or key by key, leaves "%s"', (typed, text, isInvalid) => {
  // Replays typing: each key is added to the text the filter last returned, and that text is
  // passed as `before`.
  const byKey = [...typed].reduce((before, key) => filterAmount(before + key, before), '');
  expect([filterAmount(typed), byKey, isAmountInvalid(text)]).toEqual([text, text, isInvalid]);
});

test('months stay in their year across a gap, and the current month is always offered', () => {
  const history = [
    { month: 'Nov', year: 2024, totalIncome: 10, totalSpent: 1 },
    { month: 'APR', year: 2025, totalIncome: 20, totalSpent: 2 },
    { month: 'MAY', year: 2025, totalIncome: 30, totalSpent: 3 },
  ];
  // May 2025 doesn't count as May 2026, so the current month is added with zero totals.
  const years = yearsOf(periodsOf(history, { month: 4, year: 2026 }));
  expect(
    years.map(({ year, income, spent, periods }) => [year, income, spent, periods.map(({ month }) => month)]),
  ).toEqual([
    [2026, 0, 0, [4]],
    [2025, 50, 5, [4, 3]],
    [2024, 10, 1, [10]],
  ]);
});
