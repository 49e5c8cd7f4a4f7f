import { errors } from '@/core/texts/errors';
import { prepareDataForSubmit, validateAnswer } from './answers';
import type { AnswerValues } from './answers';

const contact = { fullName: 'Mo Baker', email: 'mo@baker.test', phoneNumber: '07700900123' };
const tenancy: AnswerValues = {
  ...contact,
  isApproved: 'YES',
  rentAmount: '950.50',
  startDate: { month: '6', year: '2023' },
  isNoticed: 'NO',
  isAnyRentArrears: 'NO',
  isPropertyDamaged: 'NOT_INSPECTED',
  damageDescription: 'Typed before the answer changed',
  isRenterSatisfying: 'YES',
};
const job: AnswerValues = {
  companyName: 'Acme',
  approverFullName: 'Mo Baker',
  approverJobTitle: 'Director',
  approverEmail: 'mo@acme.test',
  approverPhoneNumber: '07700900123',
  isApproved: 'YES',
  jobTitle: 'Clerk',
  annualSalary: '45000',
  employmentStatus: 'FULL_TIME',
  employmentType: 'PERMANENT',
  contractLength: 'MONTHS_3',
  startDate: { day: '15', month: '7', year: '2024' },
};

test.each<['employer' | 'landlord', AnswerValues, object, boolean]>([
  ['landlord', {}, {}, false],
  ['landlord', { email: 'mo' }, { email: errors.invalidEmail }, false],
  ['landlord', { phoneNumber: '' }, { phoneNumber: expect.stringContaining("Ada's tenancy.") }, true],
  ['landlord', { rentAmount: '9.5.0' }, { rentAmount: errors.invalidAmount }, false],
  ['landlord', { rentAmount: '1.100' }, { rentAmount: errors.invalidAmount }, false],
  ['landlord', { endDate: { month: '5' } }, { endDate: { year: errors.required } }, true],
  [
    'landlord',
    { endDate: { month: '5', year: '2023' } },
    { startDate: { month: ' ' }, endDate: { month: ' ' } },
    false,
  ],
  ['landlord', { isPropertyDamaged: 'YES', damageDescription: '' }, { damageDescription: errors.required }, true],
  ['employer', { annualSalary: '0', employmentType: 'ZERO_HOUR_CONTRACT' }, {}, false],
  ['employer', { isApproved: 'NO', annualSalary: '', startDate: {} }, {}, false],
  ['employer', { startDate: { year: '2024' } }, { startDate: { day: errors.required, month: errors.required } }, true],
  [
    'employer',
    { startDate: { day: '1', month: '1', year: '2999' } },
    { commonStartDateError: errors.errorTooFarDate },
    false,
  ],
])('the %s’s answer with %j', (kind, changes, messages, isRequired) => {
  const values = { ...(kind === 'employer' ? job : tenancy), ...changes };
  expect(validateAnswer(kind, values, 'Ada')).toEqual({ messages, isRequired });
});

test('an approval keeps its pence and its days, and drops the answers to hidden questions', () => {
  expect(prepareDataForSubmit('landlord', tenancy, ['file'])).toEqual({
    ...contact,
    isApproved: true,
    additionalInfo: '',
    documents: ['file'],
    rentAmount: 950.5,
    startDate: '2023-06-01T00:00:00.000Z',
    isNoticed: false,
    isAnyRentArrears: false,
    isPropertyDamaged: 'NOT_INSPECTED',
    isRenterSatisfying: true,
  });
  expect(prepareDataForSubmit('employer', job, [])).toMatchObject({
    annualSalary: 45_000,
    startDate: '2024-07-15T00:00:00.000Z',
    contractLength: undefined,
  });
});

test('a "No" sends nothing about the tenancy', () => {
  const sent = prepareDataForSubmit('landlord', { ...tenancy, isApproved: 'NO' }, []);
  expect(sent).toEqual({ ...contact, isApproved: false, additionalInfo: '', documents: [] });
});
