import * as patterns from './patterns';

type Text = string | null | undefined;

const normalise = (text: string) => text.trim().toLowerCase();

/** True for text that is not an e-mail address; empty text passes. */
export const isInvalidEmail = (text: Text) => Boolean(text) && !patterns.emailRegex.test(normalise(text!));

export const isEmailsEqual = (one: string, other: string) => normalise(one) === normalise(other);

/** True for text that is not a name; empty text passes. */
export const isInvalidName = (text: Text) => Boolean(text) && !patterns.nameRegex.test(normalise(text!));

/** True for a value that is not made of digits alone; an empty one passes. */
export const isNotInteger = (value: Text | number) => !patterns.numberRegex.test(`${value ?? ''}`);

/** @deprecated True for BAD input, whatever the name says. Use `isInvalidEmail`. */
export const isEmailValid = isInvalidEmail;

/** @deprecated True for BAD input, whatever the name says. Use `isInvalidName`. */
export const isNameValid = isInvalidName;

/** @deprecated True for BAD input, whatever the name says. Use `isNotInteger`. */
export const isInteger = isNotInteger;

// Lengths and first digits of the numbering plan, without the leading 0.
const ukNumber =
  /^(1[1-9]\d{7,8}|2[03489]\d{8}|(3[0347]|5[56]|9[018])\d{8}|7\d{9}|8(00\d{6,7}|08\d{7}|4[2-5]\d{7}|7[0-3]\d{7}))$/;
const foreignNumber = /^\+[1-9]\d{6,14}$/;

/** A UK number, or one with a country code: digits only, optionally after "+" or "00". */
export const isPhoneValid = (text: Text) => {
  if (!text || !patterns.phoneRegex.test(text)) return false;
  const number = text.replace(/^00/, '+');
  const isForeign = number.startsWith('+') && !number.startsWith('+44');
  return isForeign ? foreignNumber.test(number) : ukNumber.test(number.replace(/^(\+?44)?0?/, ''));
};

const matches = (pattern: RegExp) => (text: Text) => Boolean(text) && pattern.test(text!);

export const isPasswordLengthValid = matches(patterns.passwordLengthRegex);
export const isPasswordHasLowercaseCharacter = matches(patterns.passwordLowercaseCharacterRegex);
export const isPasswordHasUppercaseCharacter = matches(patterns.passwordUppercaseCharacterRegex);
export const isPasswordHasNumericCharacter = matches(patterns.passwordNumericCharacterRegex);
export const isPasswordHasSpecialCharacter = matches(patterns.passwordSpecialCharacterRegex);
export const isJobTitleValid = matches(patterns.jobTitleRegex);
export const isPostCodeValid = matches(patterns.postCodeRegex);
