/*
 * Tests the rules without rendering or a store: where each step's row leads for a given status,
 * and what an address history looks like when sent to the agency.
 */
import type { PremiumStatus } from '@/state/types/premiumRecords';
import { pathOf, stateOf, toAddressesBody } from './rules';
import type { Step } from './rules';

// 'BEGIN' has no entry in the state map and so counts as open. The two `creditCheck` rows that
// have it differ only in the identity status, which shows that the lock comes from there.
test.each<[Step, PremiumStatus, string | undefined]>([
  ['idVerification', {}, '/dovrel-prem/cc-id'],
  ['idVerification', { idVerification: 'ERROR' }, '/dovrel-prem/cc-id'],
  ['idVerification', { idVerification: 'FRAUD' }, undefined],
  ['idVerification', { idVerification: 'VERIFICATION' }, undefined],
  ['idVerification', { idVerification: 'COMPLETE' }, undefined],
  ['bankConnection', { bankConnection: 'COMPLETE' }, '/dovrel-prem/cc-bank'],
  ['creditCheck', { idVerification: 'BEING_VERIFIED', creditCheck: 'BEGIN' }, undefined],
  ['creditCheck', { idVerification: 'COMPLETE', creditCheck: 'BEGIN' }, '/dovrel-prem/cc-confirm'],
  ['creditCheck', { idVerification: 'COMPLETE', creditCheck: 'ERROR' }, '/dovrel-prem/cc-reject'],
])('the %s row with %j leads to %s', (step, status, path) => {
  expect(pathOf(step, stateOf(step, status))).toBe(path);
});

// `toEqual` ignores undefined properties, so the empty `startDate` of the second address may be
// absent from the expected value.
test('addresses go to the agency with plain days and without our ids', () => {
  const history = [
    { id: 'a', postCode: 'M1 1AA', startDate: { date: 5, month: 3, year: 2022 } },
    { id: 'b', postCode: 'LS1 1AA', startDate: {} },
  ];
  expect(toAddressesBody(history)).toEqual({
    currentAddress: { postCode: 'M1 1AA', startDate: '2022-03-05' },
    previousAddresses: [{ postCode: 'LS1 1AA' }],
  });
});
