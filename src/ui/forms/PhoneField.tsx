import { Field } from '@/core/forms/Form';
import { Input } from './Input';
import type { InputFieldProps } from './Input';

const formatPhone = (text: string) => text.replace(/[^\d +]/g, '');
const removeSpaces = (text: string) => text.replace(/ /g, '');

/** A phone number field: spaces can be typed, but only digits and "+" are stored. */
export const PhoneField = <Values extends object = Record<string, string>>(props: InputFieldProps<string, Values>) => (
  <Field
    keyboardType="phone-pad"
    {...(props as InputFieldProps<string>)}
    control={Input}
    formatText={formatPhone}
    normalise={removeSpaces}
  />
);
