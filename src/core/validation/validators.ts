import * as patterns from './patterns';

type Text = string | null | undefined;

const normalise = (text: string) => text.trim().toLowerCase();

/** True if the text is NOT an e-mail address, despite the name. Empty input passes. */
export const isEmailValid = (text: Text) => Boolean(text) && !patterns.emailRegex.test(normalise(text!));

export const isEmailsEqual = (one: string, other: string) => normalise(one) === normalise(other);

/** True if the text is NOT a name, despite the name. Empty input passes. */
export const isNameValid = (text: Text) => Boolean(text) && !patterns.nameRegex.test(normalise(text!));

/** True if the value is NOT all digits, despite the name. Empty input passes. */
export const isInteger = (value: Text | number) => !patterns.numberRegex.test(`${value ?? ''}`);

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
