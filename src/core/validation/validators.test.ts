import { validate } from './addressValidation';
import * as fields from './fieldValidators';
import { isRequiredWithMessage } from './fieldValidators';
import { nameRegex } from './patterns';
import * as validators from './validators';

const checks = { ...validators };

/** One row per validator: inputs for which it returns true, then false. */
test.each<[Exclude<keyof typeof checks, 'isEmailsEqual'>, string[], string[]]>([
  // These three return true for invalid input.
  ['isEmailValid', ['ann@example', 'ann example@mail.com', 'ann@mail.c'], ['', ' ANN@Mail.com ', 'a.b+c@x-y.co.uk']],
  ['isNameValid', ['-Ann', 'Ann2', 'Ann×'], ['', 'Zoë', "O'Neil-Ng", ' Ann Marie ', 'St. John']],
  ['isInteger', ['12.5', '-3', '1 2', 'x'], ['', '0012']],
  // The rest return true for valid input.
  ['isPasswordLengthValid', ['12345678'], ['1234567', '']],
  ['isPasswordHasLowercaseCharacter', ['AAa'], ['AA1']],
  ['isPasswordHasUppercaseCharacter', ['aaA'], ['aa1']],
  ['isPasswordHasNumericCharacter', ['aa1'], ['aaA']],
  ['isPasswordHasSpecialCharacter', ['a£', 'a]', 'a\\', 'a-', 'a"'], ['aA1 ', 'é']],
  ['isJobTitleValid', ['R&D (Lead), C#/C++'], ['', 'Chef!']],
  ['isPostCodeValid', ['LS1 1AA', 'ec1a1bb'], ['', 'LS1  1AA', 'LS1']],
])('%s classifies its inputs', (name, yes, no) => {
  expect(yes.filter((text) => !checks[name](text))).toEqual([]);
  expect(no.filter((text) => checks[name](text))).toEqual([]);
});

test.each([
  ['07911123456', true],
  ['+447911123456', true],
  ['00447911123456', true],
  ['02079460000', true],
  ['01632960001', true],
  ['08001111', false],
  ['+33612345678', true],
  ['07911 123456', false],
  ['0791112345', false],
  ['06911123456', false],
  ['+07911123456', false],
  ['+', false],
  ['', false],
])('%s is a phone number: %s', (text, expected) => expect(checks.isPhoneValid(text)).toBe(expected));

// A pattern with catastrophic backtracking would hang here.
test('rejects a long string quickly', () => {
  expect(nameRegex.test(`${'a '.repeat(50_000)}1`)).toBe(false);
  expect(checks.isEmailValid(`${'a.'.repeat(50_000)}@`)).toBe(true);
});

test('field validators return their messages', () => {
  expect([0, '', null, 'x'].map(fields.isRequired)).toEqual(['required', 'required', 'required', false]);
  expect(fields.isInteger('12.5')).toBe('The fractional number is not allowed');
  expect(fields.isIncludesDisallowedSymbols("St. John's")).toBe(false);
  expect(fields.isIncludesDisallowedSymbols('a-b')).toBe('Special characters not allowed');
  expect(fields.isValidIncomeName('Café & "Bar" €5')).toBe(false);
  expect(fields.isValidIncomeName('50%')).toBe('Special characters not allowed');
});

const translations = { errorHouse: 'house', errorStreet: 'street', errorTown: 'town', errorPostcode: 'code' };
const home = { houseName: 'Rose Cottage', street: 'Mill Lane', town: 'Ely', postCode: 'ls1 1aa', countryCode: 'GB' };

test.each([
  [{}, {}],
  [{ postCode: ' EC1A 1BB ' }, {}],
  [{ postCode: 'LS11AA' }, { postCode: 'code' }],
  [{ postCode: 'LS1 1AA x' }, { postCode: 'code' }],
  [{ postCode: '75001', countryCode: 'FR' }, {}],
  [{ houseName: ' ' }, { houseName: 'house', houseNumber: 'house' }],
  [
    { street: '', town: null, postCode: undefined },
    { street: 'street', town: 'town', postCode: 'code' },
  ],
])('an address with %j has the errors %j', (changes, errors) =>
  expect(validate({ ...home, ...changes }, { translations })).toEqual(errors),
);

test('a required value with its own message is reported under the name of its field', () => {
  const check = isRequiredWithMessage('Enter a town');
  expect([check('', 'town'), check('Ely', 'town')]).toEqual([{ town: 'Enter a town' }, false]);
});
