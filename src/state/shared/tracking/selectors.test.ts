import type { RootState } from '@/core/store';
import type { MissedRentPayment } from '@/state/missingRentPayment';
import { latestMissed } from './dashboard';
import { selectCardStatus } from './selectors';

type Case = { status?: string; banks?: object[]; missed?: object };

const stateOf = ({ status, banks, missed }: Case) =>
  ({
    simplifiedRT: { trackerSettingsData: status ? [{ trackingStatus: status, connectionId: 'c' }] : [] },
    plaidConnections: { data: banks ?? [], isLoaded: Boolean(banks) },
    missingRentPayment: { missRentPaymentData: missed },
  }) as RootState;

const lapsed = [{ id: 'c', status: 'EXPIRED', warning: 'WARNING_1' }];
const missed = { trackable: true, isActionTaken: false };

test.each<[string, Case]>([
  ['INACTIVE', {}],
  ['INACTIVE', { status: 'STOPPED', banks: lapsed }],
  ['EXPIRED', { status: 'ACTIVE', banks: lapsed }],
  ['WARNING_7', { status: 'ACTIVE', banks: [{ id: 'c', warning: 'WARNING_7' }] }],
  ['EXPIRED', { status: 'ACTIVE', banks: [] }],
  // The banks haven't loaded.
  ['ACTIVE', { status: 'ACTIVE' }],
  ['ACTIVE', { status: 'ACTIVE', banks: [{ id: 'other', status: 'EXPIRED' }] }],
  ['MISSED', { status: 'STOPPED', banks: lapsed, missed }],
  ['ACTIVE', { status: 'ACTIVE', missed: { ...missed, isActionTaken: true } }],
  ['ACTIVE', { status: 'ACTIVE', missed: { ...missed, trackable: false } }],
  ['INACTIVE', { missed }],
])('the card is %s for %j', (expected, given) => {
  expect(selectCardStatus(stateOf(given))).toBe(expected);
});

test('the latest missed payment is the first of the latest day', () => {
  const list = ['2024-02-01', '2024-03-01', 'unknown', '2024-03-01'].map((dateMissed) => ({ dateMissed }));
  expect(latestMissed(list as MissedRentPayment[])).toBe(list[1]);
});
