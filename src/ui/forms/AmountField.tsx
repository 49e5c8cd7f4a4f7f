import { Field } from '@/core/forms/Form';
import type { ControlInput } from '@/core/forms/Form';
import { isWeb } from '@/platform/os';
import { Input } from './Input';
import type { InputFieldProps, InputProps } from './Input';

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

/** "1234.5" becomes "1,234.5". The point stays so that validation can refuse it: dropped, 950.50 would be 95,050. */
const formatAmount = (text: string, before = '') =>
  removeDigit(text, before)
    .replace(/[^\d.]/g, '')
    .replace(/^\d+/, (pounds) => pounds.replace(/\B(?=(\d{3})+$)/g, ','));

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
      onChange: (text) => input.onChange(withoutCommas(text) || undefined),
    }}
  />
);

/** A money field: shows "25,000" and stores "25000". Validate it with `checkAmount` or `checkSalary`. */
export const AmountField = <Values extends object = Record<string, Amount>>(props: InputFieldProps<Amount, Values>) => (
  <Field {...(props as InputFieldProps<Amount>)} control={AmountInput} />
);
