import { today } from '@/core/dates';
import { depositAnswers, depositQuestions, resumePath, validateRentPayment, validateRtMoveInDate } from './rules';
import type { DepositValues } from './rules';

test.each([
  ['ADDRESS_PAGE', null, '/rent-track/rt-address-list'],
  ['DEPOSIT_PAGE', 'c1', '/rent-track/rt-transaction-list/c1/INITIAL'],
  ['TRANSACTION_SELECT', null, '/rent-track/rt-add-bank/INITIAL'],
  ['FINALISED', 'c1', undefined],
] as const)('a session at %s with the bank %s continues at %s', (step, connectionId, expected) => {
  expect(resumePath(step, connectionId)).toBe(expected);
});

test.each([
  ['', 'This field is required'],
  ['0', 'Amount is not valid'],
  ['0450', undefined],
  ['500000', undefined],
  ['500001', 'Amount is not valid'],
  ['0.5', 'Please round up or down to the nearest pound'],
  ['1,200', 'Please round up or down to the nearest pound'],
])('a rent of "%s": %s', (tellRentAmount, expected) => {
  expect(validateRentPayment({ tellRentAmount }).tellRentAmount).toBe(expected);
});

const inDays = (days: number) => {
  const date = new Date(today().getTime() + days * 86_400_000);
  return { day: date.getUTCDate(), month: date.getUTCMonth() + 1, year: date.getUTCFullYear() };
};

test.each([
  ['a leap day', { day: '29', month: '2', year: '2024' }, undefined],
  ['29 February of a common year', { day: '29', month: '2', year: '2023' }, 'Please enter'],
  ['today', inDays(0), undefined],
  ['tomorrow', inDays(1), 'Oops, that l'],
])('moving in on %s', (_name, day, expected) => {
  expect(validateRtMoveInDate(day)._error?.slice(0, 12)).toBe(expected);
});

describe('the deposit step', () => {
  const fits = { doesTransactionAmountMatch: true, doesTransactionDateMatch: true };
  const late = { ...fits, verifyRentMonth: { status: true, months: ['April 2026', 'May 2026'] } };
  const all: DepositValues = { deposit: 'YES', month: 'May 2026', day: '22' };

  test.each([
    ['sends nothing that was not asked', fits, all, {}],
    ['asks about amount and day without a verdict', undefined, all, { depositIncluded: true, paymentDate: 22 }],
    ['waits for every answer', undefined, { ...all, day: null }, undefined],
    ['sends the whole month', late, all, { initialRentTrackingMonth: 'May 2026' }],
    ['does not take a month of an earlier verdict', late, { month: 'March 2026' }, undefined],
  ])('%s', (_name, verdict, values, expected) => {
    expect(depositAnswers(depositQuestions(verdict), values)).toEqual(expected);
  });
});
