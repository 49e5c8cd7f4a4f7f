import type { MissedRentPayment } from '@/state/missingRentPayment';
import { candidatesPath, describeMonth } from './rules';

const short = { paymentId: '7', rentFlag: '', amount: '', date: '', fullDate: '' };
const missed = { dateMissed: '2024-03-07', amount: -85_099, frequency: 'MONTHLY' } as MissedRentPayment;

test.each([
  ['', '', '', '£850 - Payment not tracked'],
  ['PAID', '1250.5', '', '£1,250.50'],
  ['MISSED', '-850', '', '£850.00'],
  ['LATE', '850', '05-03-2024', 'Late - Due 05 / 03 / 2024'],
  ['LATE', '850', '0', ''],
  ['PENDING', '850', '', '£850 - Not due yet'],
  ['NONE', '', '', ''],
])('the amount line of status "%s", amount "%s", due "%s"', (rentFlag, amount, fullDate, amountLine) => {
  expect(describeMonth({ ...short, rentFlag, amount, fullDate }, missed).amountLine).toBe(amountLine);
});

test.each([
  [missed, 'single-payment-list/payment-list/7/3'],
  [{ ...missed, frequency: 'WEEKLY' as const }, 'multi-payment-list/payment-list/7/3'],
  [undefined, 'multi-payment-list/payment-list/7/11'],
])('the transactions of %j', (payment, end) => {
  expect(candidatesPath({ ...short, fullDate: '05-11-2024' }, payment)).toBe(`/missing-rt/${end}`);
});
