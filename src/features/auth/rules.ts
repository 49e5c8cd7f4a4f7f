import type { FormErrors } from '@/core/forms/forms';
import type { ValidationResult } from '@/core/forms/state';
import {
  isInvalidEmail,
  isInvalidName,
  isPasswordHasLowercaseCharacter,
  isPasswordHasNumericCharacter,
  isPasswordHasSpecialCharacter,
  isPasswordHasUppercaseCharacter,
  isPasswordLengthValid,
} from '@/core/validation/validators';
import type { SignUpRecord } from './api';

/** The password rules, in display order. */
export const passwordRules = {
  length: isPasswordLengthValid,
  number: isPasswordHasNumericCharacter,
  lowercase: isPasswordHasLowercaseCharacter,
  uppercase: isPasswordHasUppercaseCharacter,
  char: isPasswordHasSpecialCharacter,
};

export type PasswordRule = keyof typeof passwordRules;
export type PasswordErrors = { readonly [Rule in PasswordRule | 'required']?: true };

const rules = Object.keys(passwordRules) as PasswordRule[];

export const passwordErrorsOf = (password?: string): PasswordErrors =>
  password
    ? Object.fromEntries(rules.filter((rule) => !passwordRules[rule](password)).map((rule) => [rule, true]))
    : { required: true };

/** The password's validation errors. The field shows no message, since the rules below it do. */
export const checkPassword = (password?: string) => {
  const passwordErrors = passwordErrorsOf(password);
  return { passwordErrors, ...(Object.keys(passwordErrors).length > 0 && { password: true as const }) };
};

type Password = { value?: string; errors: PasswordErrors; wasFocused: boolean; wasLeft: boolean };

/** A rule's display state. No error shows before the renter starts typing. */
export const getPasswordErrorType = (rule: PasswordRule, { value, errors, wasFocused, wasLeft }: Password) => {
  if (value && !errors[rule]) return 'success';
  if (!wasFocused) return 'default';
  return errors[rule] || (wasLeft && errors.required) ? 'error' : 'default';
};

type ErrorTexts = Record<'isRequired' | 'invalidFirstName' | 'invalidLastName' | 'invalidEmail', string>;

/** These validators return true for invalid input. */
const check = (isWrong: (text?: string) => boolean, value: string | undefined, required: string, wrong: string) =>
  value ? isWrong(value) && wrong : required;

export const validateSignUp = (
  { firstName, lastName, email, password }: Partial<SignUpRecord>,
  texts: ErrorTexts,
): FormErrors<SignUpRecord> & { passwordErrors: PasswordErrors } => ({
  firstName: check(isInvalidName, firstName, texts.isRequired, texts.invalidFirstName),
  lastName: check(isInvalidName, lastName, texts.isRequired, texts.invalidLastName),
  email: check(isInvalidEmail, email, texts.isRequired, texts.invalidEmail),
  ...checkPassword(password),
});

/** Validates a form with only an e-mail field. */
export const validateEmail = (
  email: string | undefined,
  texts: { isRequired: string; invalidEmail: string },
): ValidationResult => check(isInvalidEmail, email, texts.isRequired, texts.invalidEmail);

/** Trims a sign-up's names and e-mail. */
export const formatUserData = (user: SignUpRecord): SignUpRecord => ({
  ...user,
  email: user.email.trim(),
  firstName: user.firstName.trim(),
  lastName: user.lastName.trim(),
  ...(user.middleName && { middleName: user.middleName.trim() }),
});
