import { errors } from '@/core/texts/errors';
import {
  employmentValuesOf,
  requireNewEmail,
  toEmployerRequest,
  validateChangedEmployment,
  validateChangedReferee,
  validateEmployment,
  validateReferee,
} from './forms';
import type { Values } from './forms';
import { checkStartDate } from './startDate';
import { cardText } from './summary';

const referee = { firstName: 'Mo', lastName: 'Baker', email: 'mo@acme.test', phoneNumber: '07700900123' };
const job: Values = employmentValuesOf({
  companyName: 'Acme',
  jobTitle: 'Clerk',
  employmentType: 'PERMANENT',
  contractLength: 'MONTHS_3',
  annualSalary: 30_000,
  startDate: '2021-06-01T00:00:00+00:00',
});

test.each([
  ['mo@acme.test', ' MO@acme.test', undefined],
  ['mo@acme.test', 'jo@acme.test', ' '],
  ['mo@acme', 'jo@acme.test', errors.invalidEmail],
  ['me@renter.test ', 'me@renter.test', errors.errorOwnEmail],
])('the e-mail "%s", confirmed as "%s", gives %j', (email, emailConfirm, error) => {
  const found = validateReferee({ referee: { ...referee, email, emailConfirm } }, 'Me@Renter.test');
  expect((found.referee as { email?: string }).email).toBe(error);
});

test.each([
  ['99', 'PERMANENT', 'Enter a salary of £100 or more, or choose Zero Hour Contract below'],
  ['100', 'PERMANENT', undefined],
  ['0', 'ZERO_HOUR_CONTRACT', undefined],
  ['950.50', 'PERMANENT', errors.errorInteger],
] as const)('a salary of %s on a %s basis gives %j', (annualSalary, employmentType, error) => {
  expect(validateEmployment({ ...job, annualSalary, employmentType }).annualSalary).toBe(error);
});

test('a job may start up to six months from today', () => {
  jest.useFakeTimers({ now: new Date('2024-08-15T12:00:00Z') });
  const starts = [{ month: 2 }, { month: 3 }, { day: 15, month: 2 }, { day: 16, month: 2 }];
  expect(starts.map((start) => !checkStartDate({ ...start, year: 2025 }))).toEqual([true, false, true, false]);
  jest.useRealTimers();
});

test('a declined request needs a changed employment, a phone number and another e-mail address', () => {
  expect(validateChangedEmployment({ ...job, referee }, job)).toMatchObject({ _error: true });
  expect(validateChangedEmployment({ ...job, companyName: 'Apex' }, job)).toMatchObject({ _error: false });
  const withoutPhone = { referee: { ...referee, phoneNumber: '' } };
  expect(validateChangedReferee(withoutPhone, { referee })).toMatchObject({
    referee: { phoneNumber: errors.invalidPhone },
  });
  expect(() => requireNewEmail('employer', { referee: { email: 'MO@acme.test' } }, { referee })).toThrow('refused');
});

test('a request leaves out what only the form needs', () => {
  const values = { ...job, hasConsented: true, referee: { ...referee, emailConfirm: referee.email } };
  expect(toEmployerRequest(values, '')).toEqual({
    id: null,
    companyName: 'Acme',
    jobTitle: 'Clerk',
    employmentType: 'PERMANENT',
    annualSalary: 30_000,
    startDate: '2021-06-01T00:00:00+00:00',
    referee,
  });
});

test.each([
  ['REFEREE', 'PENDING', 1, 'Request sent'],
  ['REFEREE', 'PENDING', 3, 'New request sent'],
  ['USER', 'ACCEPTED', 2, 'Details updated'],
  ['USER', 'PENDING', 0, ''],
] as const)('the step %s %s at %i is titled "%s"', (step, status, index, title) => {
  expect(cardText({ step, status }, index)).toBe(title);
});
