import { formName } from '@/core/forms/forms';
import type { FormErrors } from '@/core/forms/forms';
import { errors } from '@/core/texts/errors';
import { checkSalary } from '@/core/validation/amountValidation';
import type { IncomeFrequency, IncomeItem } from '@/state/incomeDetails';
import { hasAmount, isZeroHours } from './rules';

export type AmountValues = { amount?: string; frequency?: IncomeFrequency };

/** One form for each income, as it can be kept between visits. */
export const amountFormOf = ({ id }: IncomeItem) => formName<AmountValues>(`incomeData/${id}`);

export const toAmountValues = (item: IncomeItem): AmountValues => ({
  amount: hasAmount(item) ? `${item.amount}` : undefined,
  frequency: item.frequency ?? undefined,
});

export const validateAmount = ({ amount, frequency }: AmountValues, item: IncomeItem): FormErrors<AmountValues> => ({
  amount: checkSalary(amount, isZeroHours(item)),
  frequency: !frequency && errors.required,
});

/** What is saved of the values; nothing while they are invalid. */
export const toDetails = (values: AmountValues, item: IncomeItem) =>
  Object.values(validateAmount(values, item)).some(Boolean)
    ? undefined
    : { amount: Number(values.amount), frequency: values.frequency };
