import type { RootState } from '@/core/store';
import { creditFindings } from '@/core/texts/creditCheck';
import type { PassportStatuses } from '@/state/types/passportStatuses';
import { initialState } from '@/state/statuses';
import { addLeasecardCompletedFlag, formatCreditCheck } from './formatters';
import { getActiveRequirements, getNewGuaranteedRenter, statusesSelector } from './selectors';

const record = initialState.passport;
const shown = (passport: Partial<PassportStatuses>, selfCertified = false) =>
  statusesSelector({
    statuses: { passport: { ...record, ...passport } },
    auth: { user: { selfCertified } },
  } as unknown as RootState);

test('self-declared sections only count for self-certified renters', () => {
  const pending: Partial<PassportStatuses> = {
    creditCheckState: { status: 'MANUAL_REVIEW' },
    rentAndIncomeState: { incomeStatus: 'PENDING', rentStatus: 'PENDING' },
    leasecardInstantState: { status: 'PASS' },
    savingsState: { status: 'PENDING' },
  };
  const own = 'SELF_CERTIFIED';
  expect(shown(pending, true)).toMatchObject({
    creditCheckStatus: own,
    incomeStatus: own,
    rentStatus: own,
    instantStatus: own,
    savingsStatus: own,
  });
  expect(shown(pending)).toMatchObject({
    creditCheckStatus: 'MANUAL_REVIEW',
    incomeStatus: 'PENDING',
    rentStatus: 'PENDING',
    instantStatus: 'PASS',
    savingsStatus: 'PENDING',
  });
  expect(shown({ rentAndIncomeState: { incomeStatus: 'SUBMITTED' } }, true).incomeStatus).toBe('DONE');
  expect(shown({ rentAndIncomeState: { rentStatus: own } }).rentStatus).toBe('DONE');
  expect(shown({ rentAndIncomeState: { rentStatus: 'HOMEOWNER' } }).rentStatus).toBe('DONE');
});

test.each<[Partial<PassportStatuses>, landlord?: string, profile?: string]>([
  [{ guaranteedRentersState: { status: 'NO' } }, 'NO', 'NO'],
  [{ guaranteedRentersState: { status: 'DONE' } }, 'OPTIONAL', 'NO'],
  [{ guaranteedRentersState: { status: 'DONE' }, fullReferencing: true }, 'NO', 'NO'],
  [{ guaranteedRentersState: { status: 'NO' }, isGuarantor: true }, 'NO', 'OPTIONAL'],
])('with %j landlord and profile are %s and %s', (situation, landlordStatus, rentalPreferencesStatus) => {
  const sections = { landlordReferenceState: { status: 'NO' }, rentalPreferences: { status: 'NO' } } as const;
  expect(shown({ ...sections, ...situation })).toMatchObject({ landlordStatus, rentalPreferencesStatus });
});

test.each([
  [
    { lastCheck: '2023-01-01', nextCheck: '2023-01-02' },
    { lastCheck: '01/01/2023', nextCheck: '1 day' },
  ],
  [{ lastCheck: '2023-01-01', nextCheck: '2023-04-01' }, { nextCheck: '90 days' }],
  [{ insolvency: 2 }, { insolvency: 'Bankruptcy' }],
  [{ insolvency: 7 }, { insolvency: '-' }],
  [{ insolvency: 3, bankruptcy: true }, { insolvency: 'Yes' }],
  [{ insolvency: false, bankruptcy: false }, { insolvency: 'None' }],
  [
    { satisfiedCCJ: null, satisfiedCCJValue: 250, activeCCJ: 3, activeCCJValue: 0 },
    { satisfiedCCJ: '0: £250', activeCCJ: 0 },
  ],
  [undefined, { nextCheck: '0 day', insolvency: '-', activeCCJ: 0, satisfiedCCJ: 0 }],
])('credit figures %j are shown as %j', (figures, words) => {
  expect(formatCreditCheck(figures, creditFindings)).toMatchObject(words);
});

test('the Leasecard is complete when everything is verified', () => {
  const done = {
    creditCheckState: { status: 'AUTO_VERIFIED' },
    rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'DONE' },
    rentalPreferences: { status: 'DONE' },
  } as const;
  expect(addLeasecardCompletedFlag(done).leasecardCompleted).toBe('DONE');
  const submitted = { ...done, creditCheckState: { status: 'SUBMITTED' } } as const;
  expect(addLeasecardCompletedFlag(submitted).leasecardCompleted).toBe('NO');
  const homeowner = { ...done, rentAndIncomeState: { incomeStatus: 'DONE', rentStatus: 'HOMEOWNER' } } as const;
  expect(addLeasecardCompletedFlag(homeowner).leasecardCompleted).toBe('NO');
});

test("requests shown in dialogs include the requester's name", () => {
  const agentName = { firstName: 'Jane', lastName: 'Smith' };
  const connection = { id: 'c', companyName: 'Keys & Co', branch: { name: 'Ely' }, agentName };
  const user = { firstName: 'Ada', lastName: 'Byron', email: 'ada@renter.test', id: 'user' };
  const wishes = {
    ...record,
    guarantorRequests: [{ id: 'r', connection }],
    guaranteedRenters: [
      { id: 'seen', wasViewed: true, user },
      { id: 'new', wasViewed: false, user },
    ],
  };
  const requirement = { id: 'r', companyName: 'Keys & Co', branchName: 'Ely', agentName: 'Jane Smith' };
  expect(getActiveRequirements(wishes)).toMatchObject(requirement);
  expect(getActiveRequirements(record)).toBeNull();
  expect(getNewGuaranteedRenter(wishes)).toEqual({ ...user, id: 'new' });
  expect(getNewGuaranteedRenter(record)).toBeUndefined();
});
