import { Field } from '@/core/forms/Form';
import type { ControlInput } from '@/core/forms/Form';
import { splitAmount } from '@/core/typedAmount';
import { isWeb } from '@/platform/os';
import { Input } from './Input';
import type { InputFieldProps, InputProps } from './Input';

const DECIMALS = /[.,](\d{0,2})$/;

const withoutCommas = (text: string) => text.replace(/,/g, '');

/**
 * On phones, Backspace behind a comma removes the digit before it, or the comma would just come back. In browsers the
 * caret passes over it.
 */
const removeDigit = (text: string, before: string) => {
  if (isWeb || text.length >= before.length || withoutCommas(text) !== withoutCommas(before)) return text;
  const place = [...before].findIndex((char, index) => char !== text[index]);
  return text.slice(0, place - 1) + text.slice(place);
};

/** "1234.5" becomes "1,234.5". The pence stay so that validation can refuse them: dropped, 950.50 would be 95,050. */
const formatAmount = (text: string, before = '') => {
  // Pence go with their comma or point: joined to the pounds, they would make them a hundred times as much.
  const isJoined = text === before.replace(DECIMALS, '$1');
  const edited = isJoined ? before.replace(DECIMALS, '') : removeDigit(text, before);
  const { pounds, pence } = splitAmount(edited, before);
  return pounds.replace(/^\d+/, (digits) => digits.replace(/\B(?=(\d{3})+$)/g, ',')) + pence;
};

type Amount = string | number | null | undefined;

/** The control of `AmountField`, for use outside a form. */
const AmountInput = ({ input, ...props }: Omit<InputProps, 'input'> & { input: ControlInput<Amount> }) => (
  <Input
    keyboardType="numeric"
    {...props}
    formatText={formatAmount}
    input={{
      ...input,
      // The number 0 is the back end's "no amount yet". A typed "0" is an answer, and shows.
      value: `${input.value || ''}`,
      onChange: (text) => input.onChange(withoutCommas(text.replace(DECIMALS, '.$1')) || undefined),
    }}
  />
);

/**
 * A money field: shows "25,000" and stores "25000", or "950.50" for "950,50". Validate it with `checkAmount` or
 * `checkSalary`.
 */
export const AmountField = <Values extends object = Record<string, Amount>>(props: InputFieldProps<Amount, Values>) => (
  <Field {...(props as InputFieldProps<Amount>)} control={AmountInput} />
);
