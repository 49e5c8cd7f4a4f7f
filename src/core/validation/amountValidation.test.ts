import { checkAmount, checkSalary } from './amountValidation';

const fractional = 'The fractional number is not allowed';
const invalid = 'Amount is not valid';
const minimum = 'Enter a salary of £100 or more, or choose Zero Hour Contract below';

test.each([
  ['650', undefined],
  [99_999_999, undefined],
  [undefined, 'This field is required'],
  ['950.50', fractional],
  ['.', fractional],
  ['0.5', invalid],
  [0, invalid],
  ['100000000', invalid],
])('the amount %p gives %p', (amount, message) => {
  expect(checkAmount(amount)).toBe(message);
});

test.each([
  ['', minimum, 'Enter a salary of £0 or more'],
  [0, minimum, undefined],
  ['99', minimum, undefined],
  ['100', undefined, undefined],
  ['12.5', minimum, fractional],
  ['150.5', fractional, fractional],
  ['100000000', invalid, undefined],
])('the salary %p gives %p, and on a zero-hours contract %p', (amount, usual, zeroHours) => {
  expect([checkSalary(amount, false), checkSalary(amount, true)]).toEqual([usual, zeroHours]);
});
