import { firstPath } from './finishSignUp';
import { getPasswordErrorType, passwordErrorsOf, validateSignUp } from './rules';
import { signUp } from './texts';

test.each([
  ['', 'required'],
  ['abc', 'length,number,uppercase,char'],
  ['Abcdefg1', 'char'],
  ['Abcdef1£', ''],
  ['Äöü45678', 'lowercase,uppercase,char'],
])('a password %j lacks: %s', (password, lacks) => {
  expect(Object.keys(passwordErrorsOf(password)).join()).toBe(lacks);
});

test.each([
  ['untouched', { value: '', wasFocused: false, wasLeft: false }, 'default'],
  ['begun and empty', { value: '', wasFocused: true, wasLeft: false }, 'default'],
  ['left empty', { value: '', wasFocused: true, wasLeft: true }, 'error'],
  ['met', { value: 'abcdefgh', wasFocused: true, wasLeft: false }, 'success'],
  ['not met yet', { value: 'abc', wasFocused: true, wasLeft: false }, 'error'],
  ['filled in by the browser', { value: 'abc', wasFocused: false, wasLeft: false }, 'default'],
])('the chip of a rule that is %s', (_, password, type) => {
  expect(getPasswordErrorType('length', { ...password, errors: passwordErrorsOf(password.value) })).toBe(type);
});

const check = (values: object) => validateSignUp(values, signUp.validationErrors);

test('only missing or invalid fields block a sign-up', () => {
  expect(check({})).toMatchObject({ firstName: 'Is required', email: 'Is required', password: true });
  expect(check({ firstName: '  ', lastName: '-Li', email: 'ada@' })).toMatchObject({
    firstName: 'Invalid First Name',
    lastName: 'Invalid Last Name',
    email: 'Invalid Email',
  });
  const good = { firstName: 'Ada', lastName: "O'Neill-Øster", email: ' Ada@renter.test ', password: 'Letmein-2026' };
  expect(Object.values(check(good)).filter((error) => error && Object.keys(error).length)).toEqual([]);
});

const search = '?guarantor=false&partner=undefined';
const nobody = { partner: 'undefined', hasConnections: false, search };

test.each([
  ['nobody waits', nobody, undefined, '/join-dovrel?redirectTo=%2Fhome'],
  [
    'they came by a link',
    nobody,
    { pathname: '/rent', search: '?a=1&b=2' },
    '/join-dovrel?redirectTo=%2Frent%3Fa%3D1%26b%3D2',
  ],
  [
    'the app began at the e-mail',
    nobody,
    { pathname: '', search: '' },
    `/join-dovrel?redirectTo=${encodeURIComponent(`/home${search}`)}`,
  ],
  ['an agent waits', { ...nobody, hasConnections: true }, { pathname: '/', search: '' }, `/home${search}`],
  ['a partner sent them', { ...nobody, partner: 'rev_eduzi' }, undefined, '/home/dovrel-grow'],
  ['the sale brought them', { ...nobody, partner: 'flash_sale_jan_2023' }, undefined, '/home/dovrel-grow'],
  [
    'a partner pays for them',
    { ...nobody, partner: 'embed_dazovar', hasConnections: true },
    undefined,
    '/rent-track/success-screen/PREM/NOT_STARTED',
  ],
])('where a new renter goes first when %s', (_, arrival, intended, path) => {
  expect(firstPath(arrival, intended)).toBe(path);
});
