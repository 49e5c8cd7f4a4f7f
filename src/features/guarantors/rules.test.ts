/*
 * Checks the invitation's validation and the list of open requirements. Both tables start from a
 * complete record and change a little of it per row, so that the expected result shows the effect
 * of that change alone.
 */
import { guarantorRequirements, validateInvitation } from './rules';

const valid = {
  firstName: 'Anna Maria',
  lastName: 'Archer',
  phone: '07700900111',
  email: 'anna@archer.test',
  hasConsent: true,
};

test.each([
  [{}, {}],
  [
    { firstName: ' ', lastName: '4' },
    { firstName: 'This field is required', lastName: 'Last name is not correct' },
  ],
  [{ phone: '' }, { phone: 'Phone number is required' }],
  [{ phone: '123' }, { phone: 'Please enter a valid phone number' }],
  [{ email: 'anna' }, { email: 'Email is not correct' }],
  [{ email: 'nell@Archer.test' }, { email: 'Email address cannot be your own email' }],
  [{ hasConsent: false }, { hasConsent: true }],
])('an invitation with %j', (changes, expected) => {
  // Valid fields give `false` or `undefined` and are filtered out. The own address differs from
  // the one typed only in upper and lower case, which proves that case is ignored.
  const errors = Object.entries(validateInvitation({ ...valid, ...changes }, 'Nell@archer.test'));
  expect(Object.fromEntries(errors.filter(([, error]) => error))).toEqual(expected);
});

/**
 * Completes `INSTANT_SCREENING` and `CONNECTIONS`, so that rows built on it list only the group
 * they add.
 */
const screened = {
  rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'HOMEOWNER' },
  creditCheckState: { status: 'AUTO_VERIFIED' },
  guaranteedRentersState: { status: 'DONE' },
} as const;

test.each<[string, Parameters<typeof guarantorRequirements>[0], string[]]>([
  [
    'nothing done',
    { lcStates: {} },
    ['INSTANT_SCREENING INCOMPLETE INCOME,RENT,CREDIT_CHECK', 'CONNECTIONS INCOMPLETE GUARANTEED_RENTER'],
  ],
  [
    'one of two references',
    { fullScreening: true, lcStates: { ...screened, employerReferenceState: { status: 'RETIRED' } } },
    ['FULL_SCREENING IN_PROGRESS LANDLORD_REFERENCE'],
  ],
  [
    'right to rent not started',
    { lcStates: { ...screened, rightToRent: true, rightToRentVerificationStatus: 'NOT_STARTED' } },
    ['EXTRA_REQUIREMENTS INCOMPLETE RIGHT_TO_RENT'],
  ],
  [
    'right to rent in review',
    { lcStates: { ...screened, rightToRent: true, rightToRentVerificationStatus: 'VERIFICATION' } },
    ['EXTRA_REQUIREMENTS IN_PROGRESS RIGHT_TO_RENT'],
  ],
  [
    'right to rent verified',
    { lcStates: { ...screened, rightToRent: true, rightToRentVerificationStatus: 'VERIFIED' } },
    [],
  ],
])('what is open for a guarantor with %s', (_, renter, expected) => {
  // Each open group becomes one string. With the employer reference at `RETIRED`, which counts as
  // done, one of two checks remains: `FULL_SCREENING IN_PROGRESS LANDLORD_REFERENCE`.
  const open = guarantorRequirements(renter).filter(({ status }) => status !== 'COMPLETE');
  expect(open.map(({ name, status, details }) => `${name} ${status} ${details.join(',')}`)).toEqual(expected);
});
