import { RENT_AFFORDABILITY } from './constants';
import { exceedsIncome, figuresOf, realSpendLeft, realSpendWidth, toBills, valueBoxLeft } from './rules';

test.each([
  [800, 2000, 0, { annualCost: 9600, difference: 0, trackerPc: 40 }],
  [700, 2000, 0, { difference: -1200 }],
  [850, 2100, 0, { trackerPc: 40.48 }],
  [800, 2000, 300, { annualCost: 13_200, difference: 0, billsShare: 15 }],
  [500, 1234, 0, { difference: 72 }],
])('a rent of %d on an income of %d with bills of %d', (rent, income, bills, figures) => {
  expect(figuresOf(rent, income, bills)).toMatchObject(figures);
});

test('rent and bills may use up the income, but no more', () => {
  const bills = toBills({ energy: 200, gas: 0, water: -1, councilTax: 0, tvMedia: 0, internet: 0, other: 0 });
  const tracker = { incomeMonthly: 1000, trackerPc: 80, trackerRentAmount: 800, isIndustryStandards: false };
  expect(exceedsIncome(bills, tracker)).toBe(false);
  expect(exceedsIncome(bills, { ...tracker, incomeMonthly: 999 })).toBe(true);
});

test('the slider’s line and labels stay in their room', () => {
  expect([realSpendWidth(40, 15), realSpendWidth(92.5, 2), realSpendWidth(97.5, 2)]).toEqual([59, 95.5, 99.5]);
  expect([0, 50, 100].map((share) => valueBoxLeft(share, 20))).toEqual([0, 40, 80]);
  const widths = { rent: 25, realSpend: 20, income: 15 };
  expect([0, 40, 85].map((share) => realSpendLeft(share, 15, widths))).toEqual([26, 51, 64]);
});

test('the salary table rounds to whole pounds', () => {
  expect(RENT_AFFORDABILITY.RENT_AFFORDABILITY_LIST[11]).toEqual({ salary: '35,000', rent: '1,167' });
});
