import { Field } from '@/core/forms/Form';
import { Input } from './Input';
import type { InputFieldProps } from './Input';

const formatPhone = (text: string) => text.replace(/[^\d +]/g, '');
/** Also drops the 0 of "+44 (0)7700 900123", which isn't dialled after the country code. */
const normalisePhone = (text: string) => text.replace(/ /g, '').replace(/^(\+44|0044)0/, '$1');

/** A phone number field: spaces can be typed, but only digits and "+" are stored. */
export const PhoneField = <Values extends object = Record<string, string>>(props: InputFieldProps<string, Values>) => (
  <Field
    keyboardType="phone-pad"
    {...(props as InputFieldProps<string>)}
    control={Input}
    formatText={formatPhone}
    normalise={normalisePhone}
  />
);
