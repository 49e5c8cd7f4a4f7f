import { incomeNameRegex, jobTitleRegex, notAllowedSymbolsRegex } from './patterns';
import { isNotInteger } from './validators';

/** Field validators: each returns an error or a falsy value. */
export const isRequired = (value: unknown) => !value && 'required';

/** For a form's `validate`: the check answers with `{ [name]: message }` when the value is empty. */
export const isRequiredWithMessage = (message: string) => (value: unknown, name: string) =>
  !value && { [name]: message };

export const isInteger = (value: string | number | null | undefined) =>
  isNotInteger(value) && 'The fractional number is not allowed';

const validator = (isInvalid: (text: string) => boolean) => (text: string | null | undefined) =>
  Boolean(text) && isInvalid(text!) && 'Special characters not allowed';

export const isIncludesDisallowedSymbols = validator((text) => notAllowedSymbolsRegex.test(text));
export const isValidJobTitle = validator((text) => !jobTitleRegex.test(text));
export const isValidIncomeName = validator((text) => !incomeNameRegex.test(text));
