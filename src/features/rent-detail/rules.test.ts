import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { describeTenancy, dotOpacity, historyWindow, monthPath, splitPence } from './rules';

test('the strip runs from 365 days back to 90 days ahead', () => {
  expect(historyWindow(new Date('2024-03-01'))).toEqual(['2023-03-02', '2024-05-30']);
});

test.each([
  [123_456, '£1,234', '.56'],
  [5, '£0', '.05'],
])('%d pence read %s and %s', (amount, pounds, pence) => {
  expect(splitPence(amount)).toEqual({ pounds, pence });
});

test('a tenancy’s missing parts stay empty', () => {
  const detail = { address: { line1: '1 Mill Lane', postCode: 'BS6 5QA' }, verifiedPayments: [] };
  expect(describeTenancy(detail)).toMatchObject({
    currentAddress: '1 Mill Lane, BS6 5QA',
    addressDuration: '',
    rent: '',
  });
});

test.each<[Partial<TrackedMonthRow>, string]>([
  [{ status: 'MISSED', rentAmount: 850, missingRentLog: { id: 'm' } }, 'm/MISSED/850/April%202024/30-04-2024'],
  [{ status: 'PAID', id: 'h', amount: 850.5, paymentDate: '2024-04-28' }, 'h/PAID/850.5/April%202024/28-04-2024'],
  [{ status: 'UNTRACKABLE', paymentDay: undefined }, '0/UNTRACKABLE/0/April%202024/0'],
])('the month %j opens %s', (row, end) => {
  const month = { month: 4, year: 2024, paymentDay: 31, status: '', ...row };
  expect(monthPath(month)).toBe(`/missing-rt/details/payment-list/${end}`);
});

test('the dots peak at the card in view', () => {
  expect([0, 1, 2, 3, 7].map((dot) => Number(dotOpacity(dot, 2, 5).toFixed(2)))).toEqual([0.3, 0.65, 1, 0.86, 0.3]);
});
