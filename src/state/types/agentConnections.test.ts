/*
 * Checks how `setStatuses` turns a back-end response into group statuses, a theme for each agent
 * and the shapes that screens use. The table starts from a Leasecard with everything done and
 * changes one aspect per row, so that a row shows what that change alone does. The last test
 * checks the names, dates and order of the output.
 */
import { setStatuses } from './agentConnections';
import type { AgentConnectionsResponse } from './agentConnections';

type LeasecardStatus = AgentConnectionsResponse['leasecardStatus'];

/**
 * The baseline, complete in each group. `savingsState` is empty on purpose: savings are optional
 * and mustn't hold anything back.
 */
const done: LeasecardStatus = {
  rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'DONE' },
  creditCheckState: { status: 'AUTO_VERIFIED' },
  rentalPreferences: { status: 'DONE' },
  employerReferenceState: { status: 'DONE' },
  landlordReferenceState: { status: 'DONE' },
  guarantorsState: { status: 'DONE' },
  identityVerificationStatus: 'VERIFIED',
  rightToRentVerificationStatus: 'VERIFIED',
  savingsState: {},
};
const agentName = { firstName: 'Ana', lastName: 'Lee' };

/**
 * The merge is shallow, so a changed section replaces the whole one. `{ rentAndIncomeState: {
 * incomeStatus: 'NO' } }` therefore also removes the rent status. The two agents differ only in
 * `fullReferencing`, which decides whether missing references concern them.
 */
const read = (changes: Partial<LeasecardStatus>, selfCertified = false) =>
  setStatuses(
    {
      new: [],
      active: [
        { id: 'plain', agentName },
        { id: 'full', agentName, fullReferencing: true },
      ],
      leasecardStatus: { ...done, ...changes },
    },
    selfCertified,
  );

// Each row holds a name, the changes, whether the renter is self-certified, and the expected text:
// the instant, reference and extra groups in that order, then both agents. With a pending landlord
// reference, the second group is `REQUIRED` and only `full` turns to `required`. An extra under
// way affects its group but neither agent.
test.each<[string, Partial<LeasecardStatus>, boolean, string]>([
  ['everything is done', {}, false, 'COMPLETE COMPLETE COMPLETE, plain success, full success'],
  [
    'an income waits for its check',
    { rentAndIncomeState: { incomeStatus: 'PENDING', rentStatus: 'DONE' } },
    false,
    'REQUIRED COMPLETE COMPLETE, plain required, full required',
  ],
  [
    'a self-certified renter has handed in an income and no rent',
    { rentAndIncomeState: { incomeStatus: 'PENDING', rentStatus: 'NO' } },
    true,
    'COMPLETE COMPLETE COMPLETE, plain success, full success',
  ],
  [
    'a self-certified renter has no income',
    { rentAndIncomeState: { incomeStatus: 'NO' } },
    true,
    'REQUIRED COMPLETE COMPLETE, plain required, full required',
  ],
  [
    'a credit check has no status',
    { creditCheckState: {} },
    false,
    'COMPLETE COMPLETE COMPLETE, plain success, full success',
  ],
  [
    'a credit check is a draft',
    { creditCheckState: { status: 'DRAFT' } },
    false,
    'REQUIRED COMPLETE COMPLETE, plain required, full required',
  ],
  [
    'a reference is missing',
    { landlordReferenceState: { status: 'PENDING' } },
    false,
    'COMPLETE REQUIRED COMPLETE, plain success, full required',
  ],
  [
    'no extra was asked for',
    { guarantorsState: { status: 'NO' }, identityVerificationStatus: 'NO', rightToRentVerificationStatus: 'NO' },
    false,
    'COMPLETE COMPLETE COMPLETE, plain success, full success',
  ],
  [
    'an extra is under way',
    { rightToRentVerificationStatus: 'IN_PROGRESS' },
    false,
    'COMPLETE COMPLETE REQUIRED, plain success, full success',
  ],
])('outstanding requirements when %s', (_name, changes, selfCertified, expected) => {
  const { activeConnections, passportRequirements: groups } = read(changes, selfCertified);
  const agents = activeConnections.map(({ id, themeStatus }) => `${id} ${themeStatus}`);
  // The order here must match that of the words in the table's expected texts.
  const statuses = [groups.instantScreeningStatus, groups.referenceScreeningStatus, groups.extraRequirementsStatus];
  expect([statuses.join(' '), ...agents].join(', ')).toBe(expected);
});

test('connections are shaped for the screens', () => {
  const { activeConnections, newConnections, passportRequirements } = setStatuses(
    {
      new: [{ id: 'n', agentName, companyName: 'Nest' }],
      active: [
        { id: 'a', agentName, acceptanceDate: '2026-03-07T12:00:00.000Z' },
        { id: 'b', agentName },
      ],
      leasecardStatus: done,
    },
    false,
  );
  expect(newConnections).toEqual([{ id: 'n', agentName: 'Ana Lee', companyName: 'Nest' }]);
  // Noon UTC is still 7 March in time zones from UTC-12 to UTC+11, so the expected day holds
  // there. The second agent has no date and gets an empty string.
  expect(activeConnections.map(({ acceptanceDate }) => acceptanceDate)).toEqual(['07/03/2026', '']);
  // `Object.values` follows the order in which `requirementsOf` writes its properties, so moving
  // one there breaks this test. Wrapping and flattening spreads the four lists into single
  // requirements and leaves the three status strings whole.
  expect(Object.values(passportRequirements).flatMap((group) => [group].flat())).toEqual([
    { label: 'income', status: 'DONE' },
    { label: 'rent', status: 'DONE' },
    { label: 'creditCheck', status: 'AUTO_VERIFIED' },
    { label: 'rentalPreferences', status: 'DONE' },
    { label: 'employerReference', status: 'DONE' },
    { label: 'landlordReference', status: 'DONE' },
    { label: 'guarantors', status: 'DONE' },
    { label: 'idVerification', status: 'VERIFIED' },
    { label: 'rightToRent', status: 'VERIFIED' },
    { label: 'savings' },
    'COMPLETE',
    'COMPLETE',
    'COMPLETE',
  ]);
});
