import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { formatDetails, formatPayments, formatScreeningPayments, formatSettings } from './format';

test('the first running tenancy is active, ended ones are reversed, and amounts keep their pence', () => {
  const { active, previous } = formatSettings([
    { id: 'a', deletedAt: '2024-01-01' },
    { id: 'b', deletedAt: null, payment: { amount: 89_550, frequency: 'MONTHLY' } },
    { id: 'c' },
    { id: 'd', deletedAt: '2025-01-01' },
  ]);
  expect(active).toMatchObject({ id: 'b', payment: { amount: 895.5 } });
  expect(previous.map(({ id }) => id)).toEqual(['d', 'a']);
});

test('a matched month has its payment and an unmatched one its rent, both in pounds', () => {
  const month = { month: 3, year: 2024, paymentDay: 5, rentAmount: 85_000 };
  const [paid, missed] = formatPayments([
    { ...month, status: 'PAID', history: { id: 'h', paymentDate: '2024-03-06', amount: 85_040 } },
    { ...month, status: 'MISSED', missingRentLog: { id: 'm' } },
  ]);
  expect([paid.id, paid.amount, paid.rentAmount]).toEqual(['h', 850.4, undefined]);
  expect([missed.missingRentLog?.id, missed.amount, missed.rentAmount]).toEqual(['m', undefined, 850]);
});

const row = (more: Partial<TrackedMonthRow>) => ({ month: 2, year: 2024, status: 'PENDING', ...more });

describe('the last six months, on 29 February 2024', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2024-02-29T12:00:00Z') }));
  afterEach(() => jest.useRealTimers());

  test('run from the oldest, across the year’s end', () => {
    expect(formatScreeningPayments([]).map(({ month }) => month)).toEqual(['Sep', 'Oct', 'Nov', 'Dec', 'Jan', 'Feb']);
  });

  test.each<[TrackedMonthRow[], string | undefined]>([
    [[row({ paymentDay: 31 })], 'Due 29th'],
    [[row({ paymentDay: 12 })], 'Due 12th'],
    [[row({ paymentDay: 22 })], 'Due 22nd'],
    [[row({ status: 'PAID', amount: 1000.4 }), row({ amount: 250 })], '£1,250'],
    [[row({ status: 'MISSED', rentAmount: 850 })], '£0'],
    [[row({ status: 'SEARCHING', paymentDay: 1 })], undefined],
  ])('%j reads %s', (rows, subtext) => {
    expect(formatScreeningPayments(rows)[5].subtext).toBe(subtext);
  });
});

test('a payment’s details need no verified payment', () => {
  const view = formatDetails({ amount: 125_000, paymentDate: '2024-03-05', payment: { verifiedPayment: null } });
  expect(view).toMatchObject({
    comment: '£1,250',
    date: 'March 2024',
    details: { amount: '£1,250.00', paid: '05 / 03 / 2024' },
  });
});
