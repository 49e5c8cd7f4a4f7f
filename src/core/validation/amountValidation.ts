import { amountMin, zeroHourContractAmountMin } from '../domain/statuses';
import { formatPayment } from '../formatters';
import { errors } from '../texts/errors';
import { isNotInteger } from './validators';

/** Typed text, or a number from the back end. */
type Amount = string | number | null | undefined;

const MAX_LENGTH = 8;

const textOf = (amount: Amount) => `${amount ?? ''}`;

const checkWhole = (amount: Amount) => (isNotInteger(amount) ? errors.errorInteger : undefined);

/** A field check: whole pounds, above 0, of at most eight digits. */
export const checkAmount = (amount: Amount) => {
  const text = textOf(amount);
  if (!text) return errors.required;
  if (text.length > MAX_LENGTH || Number.parseInt(text, 10) <= 0) return errors.invalidAmount;
  return checkWhole(text);
};

/** Requires an annual salary of at least `amountMin`; on a zero-hours contract, any salary, 0 included. */
const checkMinimumSalary = (amount: Amount, isZeroHours: boolean) => {
  const text = textOf(amount);
  if (isZeroHours)
    return text
      ? undefined
      : `${errors.errorEnterSalaryPart1} ${formatPayment(zeroHourContractAmountMin)} ${errors.errorEnterSalaryPart2}`;
  if (Number(text) < amountMin)
    return `${errors.errorIncomeMinOrContractPart1} ${formatPayment(amountMin)} ${errors.errorIncomeMinOrContractPart2}`;
  return undefined;
};

/** The full check of an annual income. */
export const checkSalary = (amount: Amount, isZeroHours: boolean) =>
  checkMinimumSalary(amount, isZeroHours) ?? (isZeroHours ? checkWhole(amount) : checkAmount(amount));
