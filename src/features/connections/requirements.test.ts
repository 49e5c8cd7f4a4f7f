/*
 * Checks the open sections and the progress state together, starting from raw statuses as a
 * response would hold them. Each case passes through `setStatuses`, whose `passportRequirements`
 * feed `filterPassportRequirements`, whose result feeds `getProgressState`. The fixtures build on
 * each other by spreading, so a change to `untouched` reaches the later ones.
 */
import { setStatuses } from '@/state/types/agentConnections';
import type { AgentConnectionsResponse } from '@/state/types/agentConnections';
import { filterPassportRequirements, getProgressState } from './requirements';

const untouched = {
  rentAndIncomeState: { incomeStatus: 'NO', rentStatus: 'NO' },
  creditCheckState: { status: 'NO' },
  rentalPreferences: { status: 'NO' },
  employerReferenceState: { status: 'NO' },
  landlordReferenceState: { status: 'NO' },
  guarantorsState: { status: 'REQUIRED' },
  identityVerificationStatus: 'REQUIRED',
  rightToRentVerificationStatus: 'NOT_STARTED',
  savingsState: {},
};
/**
 * The four instant sections need nothing more: a submitted credit check counts as finished for the
 * renter, though it isn't "DONE".
 */
const screened = {
  ...untouched,
  rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'DONE' },
  creditCheckState: { status: 'SUBMITTED' },
  rentalPreferences: { status: 'DONE' },
};
/**
 * "RETIRED" and "HOMEOWNER" close the two references without anyone giving one.
 */
const homeowner = {
  ...screened,
  employerReferenceState: { status: 'RETIRED' },
  landlordReferenceState: { status: 'HOMEOWNER' },
};
const extras = { guarantorRequired: true, idVerification: true, rightToRent: true };
/**
 * The names are joined by spaces in the order in which the filter returns them, so the cases check
 * order as well as content.
 */
const instant = 'INCOME RENT CREDIT_CHECK RENTAL_PROFILE';

/**
 * The demands double as the one active connection. The cast is needed because the fixtures hold
 * just a part of the response type.
 */
const shape = (leasecardStatus: object, demands: object, selfCertified: boolean) =>
  setStatuses({ new: [], active: [demands], leasecardStatus } as unknown as AgentConnectionsResponse, selfCertified);

// Columns: title, statuses, demands, self-certified, expected open names, expected progress. The
// expired check stays "IN_PROGRESS" although all 4 of 4 sections are open, because "EXPIRED" shows
// earlier activity. In the extras case 1 of 4 + 3 = 7 sections is open.
test.each([
  ['a new file', untouched, {}, false, instant, 'NOT_STARTED'],
  ['a new self-certified file', untouched, {}, true, 'INCOME CREDIT_CHECK RENTAL_PROFILE', 'NOT_STARTED'],
  [
    'a new file and every demand',
    untouched,
    { ...extras, fullReferencing: true },
    false,
    `${instant} EMPLOYER_REFERENCE LANDLORD_REFERENCE GUARANTOR ID_VERIFICATION RIGHT_TO_RENT`,
    'NOT_STARTED',
  ],
  [
    'an expired credit check',
    { ...untouched, creditCheckState: { status: 'EXPIRED' } },
    {},
    false,
    instant,
    'IN_PROGRESS',
  ],
  [
    'a credit check in review',
    { ...untouched, creditCheckState: { status: 'MANUAL_REVIEW' } },
    {},
    false,
    'INCOME RENT RENTAL_PROFILE',
    'IN_PROGRESS',
  ],
  [
    'extras that are done or do not apply',
    { ...screened, guarantorsState: { status: 'NO' }, identityVerificationStatus: 'COMPLETE' },
    extras,
    false,
    'RIGHT_TO_RENT',
    'IN_PROGRESS',
  ],
  ['a screened file', screened, {}, false, '', 'COMPLETE'],
  ['a screened self-certified file', screened, {}, true, '', 'RENT_READY'],
  ['a retired homeowner', homeowner, { fullReferencing: true }, false, '', 'COMPLETE'],
])('%s', (_, file, demands, selfCertified, names, progress) => {
  // The filter isn't told about self-certification, so the missing "RENT" in the self-certified
  // case comes from `setStatuses`.
  const open = filterPassportRequirements(demands, shape(file, demands, selfCertified).passportRequirements);
  expect(open.map(({ name }) => name).join(' ')).toBe(names);
  expect(getProgressState(demands, open, selfCertified)).toBe(progress);
});

// `themeStatus` is worked out by `setStatuses`, apart from `getProgressState`, so the two could
// drift. The same homeowner gives "COMPLETE" in the table above.
test('the list agrees with the details about a homeowner', () => {
  expect(shape(homeowner, { fullReferencing: true }, false).activeConnections[0].themeStatus).toBe('success');
});
