import { useId, useState } from 'react';
import { View } from 'react-native';
import { fieldOf } from '@/core/forms/Form';
import { selectFieldError, selectFieldValue, selectIsTouched } from '@/core/forms/forms';
import type { FormName } from '@/core/forms/forms';
import { useAppSelector } from '@/core/store';
import { CTA } from '@/core/texts/CTA';
import { validation } from '@/core/texts/validation';
import { Input } from '@/ui/forms/Input';
import { createStyles } from '@/ui/theme';
import { getPasswordErrorType, passwordRules } from '../rules';
import type { PasswordErrors, PasswordRule } from '../rules';
import { FieldValidation } from './FieldValidation';

/** A form that validates its `password` field with `checkPassword`. */
type PasswordForm = FormName<{ password: string }, { passwordErrors: PasswordErrors }>;

const useStyles = createStyles(() => ({ rules: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } }));

const Field = fieldOf<{ password: string }>();
const order = Object.keys(passwordRules) as PasswordRule[];
const none: PasswordErrors = {};
const marks = {
  success: { icon: 'tick', words: CTA.done },
  error: { icon: 'close', words: CTA.required },
  default: { icon: 'rt-circle', words: '' },
} as const;

/** The password rules, which turn green as they are met. */
const Rules = ({ id, form, wasFocused }: { id: string; form: PasswordForm; wasFocused: boolean }) => {
  const value = useAppSelector((state) => selectFieldValue(state, form, 'password'));
  const errors = useAppSelector((state) => selectFieldError(state, form, 'passwordErrors')) ?? none;
  const wasLeft = useAppSelector((state) => selectIsTouched(state, form, 'password'));
  return (
    <View id={id} role="list" style={useStyles().rules}>
      {order.map((rule) => {
        const text = validation.password[rule];
        const type = getPasswordErrorType(rule, { value, errors, wasFocused, wasLeft });
        const { icon, words } = marks[type];
        const label = [text, words].filter(Boolean).join(', ');
        return <FieldValidation key={rule} text={text} type={type} icon={icon} label={label} />;
      })}
    </View>
  );
};

type Props = {
  form: PasswordForm;
  label: string;
  placeholder: string;
  testID: string;
  onPasswordAccesotyClick?: (isShown: boolean) => void;
  /** What the return key does. */
  onSubmitEditing: () => void;
};

/** The new-password field, with its rules below. */
export const NewPassword = ({ form, ...input }: Props) => {
  const id = useId();
  const [wasFocused, setFocused] = useState(false);
  return (
    <View>
      <Field
        name="password"
        control={Input}
        isRequired
        password
        autoComplete="new-password"
        textContentType="newPassword"
        rules={{ id, text: order.map((rule) => validation.password[rule]).join(', ') }}
        onFocus={() => setFocused(true)}
        {...input}
      />
      <Rules id={id} form={form} wasFocused={wasFocused} />
    </View>
  );
};
