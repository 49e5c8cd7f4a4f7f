/*
 * Checks the texts derived for income cards and headings, and how an amount of 0 passes between
 * the form and the record. The income helper builds a minimal item, and each case adds just the
 * fields that its rule looks at.
 */
import type { IncomeEmployment, IncomeItem } from '@/state/incomeDetails';
import { toAmountValues, toDetails } from './amountForm';
import { cardOf, detectedCardOf, headingOf } from './rules';

/**
 * The source is set on both the item and its employment, because some rules read one and some the
 * other. The second argument is spread last, so it can replace the defaults.
 */
const income = (employment: Partial<IncomeEmployment>, fields: Partial<IncomeItem> = {}): IncomeItem => {
  const { source = 'EMPLOYED' } = employment;
  return { id: 'a', source, employment: { id: 'e', source, ...employment }, ...fields };
};

// An amount of 0 gives a pension no second line. The students have no amount, so their line names
// whichever of grants and loan is absent.
test.each([
  [income({ employmentStatus: 'FULL_TIME' }, { amount: 32_000 }), 'Employed - Full-time', '£32,000 per annum'],
  [income({ source: 'RETIRED' }, { amount: 0 }), 'Pensions', undefined],
  [income({ source: 'STUDENT', grants: false, loans: true }), 'Student', 'No grants or bursaries'],
  [income({ source: 'STUDENT', grants: true, loans: false }), 'Student', 'No maintenance loan'],
])('the lines of a card (%#)', (item, primaryDescription, secondaryDescription) =>
  expect(cardOf(item)).toMatchObject({ primaryDescription, secondaryDescription }),
);

// The loan starts in August, before the September start, so the earlier month is shown. A job
// without a date has no caption.
test.each([
  [income({ source: 'STUDENT', startDate: '2023-09-01', loanStartDate: '2023-08-01' }), 'Since 08/2023'],
  [income({ source: 'STUDENT', grants: false, loans: false }), 'Student'],
  [income({}), undefined],
])('the caption of a heading (%#)', (item, caption) => expect(headingOf(item).caption).toBe(caption));

// The same "0" is accepted in both directions for zero hours, but gives no details for a permanent
// job.
test('0 is an amount only on a zero-hours contract', () => {
  const values = { amount: '0', frequency: 'WEEKLY' } as const;
  const zeroHours = income({ employmentBasis: 'ZERO_HOUR_CONTRACT' }, { amount: 0, frequency: 'WEEKLY' });
  expect(toDetails(values, zeroHours)).toEqual({ amount: 0, frequency: 'WEEKLY' });
  expect(toAmountValues(zeroHours)).toEqual(values);
  expect(toDetails(values, income({ employmentBasis: 'PERMANENT' }))).toBeUndefined();
});

// Two payments of 125,000 pence make 250,000, shown as £2,500.
test('a detected income shows its sum and the date of its last transaction', () => {
  const transactions = ['2024-01-28', '2024-02-28'].map((timestamp) => ({ id: timestamp, amount: 125_000, timestamp }));
  expect(detectedCardOf({ name: 'ACME PAY', transactions })).toMatchObject({
    title: 'Acme Pay',
    description: '£2,500 - 28/02/2024',
    text: '2 Transactions Found',
  });
});
