/*
 * Checks the rules behind the tab without rendering anything: the next step, the dial's status,
 * the rent card with its dates, the finance card and the roundup. Most tests are tables in which a
 * row names just what differs from a settled base case, and the changes are spread over that base.
 * To add a case, state the difference and the expected outcome.
 */
import type { RentTrackerSetting } from '@/state/types/rentRecords';
import type { TrackedMonthRow } from '@/state/types/trackedRent';
import { cardCreditStatus, nextStepOf } from './nextStep';
import type { Progress } from './nextStep';
import { getRentPayDates, rentButtonText, rentCardState, trackedText } from './rentCard';
import type { RentFacts } from './rentCard';
import { roundUpCards } from './roundup';
import { financeCardOf, smallDialBand } from './toolCards';
import type { FinanceFacts } from './toolCards';

/**
 * The base for a finished credit setup; begin is its untouched counterpart, with every step still
 * to do.
 */
const complete = { idVerification: 'COMPLETE', creditCheck: 'COMPLETE', creditScore: 700 } as const;
const begin = { idVerification: 'BEGIN', creditCheck: 'BEGIN', bankConnection: 'BEGIN' } as const;
const tracked = { isTracking: true, hasReminders: false, hasAcceptedTerms: true };
const untracked = { isTracking: false, hasReminders: false, hasAcceptedTerms: false };

// The rows also fix the precedence. An unstarted Kestrum Credit comes before untracked rent, but
// an inactive one gives way to it, and rent comes before credit. Without Premium, a lost bank and
// an unfinished credit setup are both passed over, and untracked rent is still offered.
test.each<[Partial<Progress>, string | undefined]>([
  [{}, undefined],
  [{ bankDisconnected: true }, 'Reconnect bank /account/banks?from=%2Fhome%2Fdovrel-grow'],
  [{ kestrumCredit: {} }, undefined],
  [{ kestrumCredit: {}, rent: untracked }, "Let's go /kestrum-credit/education/PREM"],
  [{ kestrumCredit: { status: 'INACTIVE' }, rent: untracked, credit: begin }, "Let's go /rent-track"],
  [{ rent: { ...tracked, hasReminders: true } }, 'Continue setup /rent-track'],
  [{ credit: begin, finance: { status: 'no_customer' } }, "Let's go /dovrel-prem/cc-details/edu-credit/PREM"],
  [{ credit: { ...begin, bankConnection: 'COMPLETE' } }, 'Continue setup /dovrel-prem/cc-details/edu-credit/PREM'],
  [{ finance: { status: 'no_score' } }, "Let's go /dovrel-prem/cc-details/edu-finance/PREM"],
  [{ rent: undefined, credit: undefined, finance: undefined }, undefined],
  [{ isPremium: false, bankDisconnected: true, credit: begin }, undefined],
  [{ isPremium: false, kestrumCredit: {}, rent: untracked }, "Let's go /rent-track"],
])('the next step with %j is %s', (changes, expected) => {
  // The changes come last, so an explicit undefined also replaces its base value. That is how the
  // row with three undefined facts stands for data that hasn't loaded.
  const step = nextStepOf({
    isPremium: true,
    rent: tracked,
    credit: complete,
    finance: { status: 'success' },
    ...changes,
  });
  // Text and path are joined into one string to keep the rows short. Where no step is due, the
  // undefined step itself is compared.
  expect(step && `${step.btnText} ${step.path}`).toBe(expected);
});

// A failed bank connection leaves the credit dial complete, whereas trouble with the identity or
// the credit check asks for a new connection. A score of 0 counts as not started, even with both
// checks complete.
test.each([
  [{ bankConnection: 'ERROR' }, 'COMPLETE'],
  [{ idVerification: 'FRAUD' }, 'RE_CONNECT'],
  [{ creditCheck: 'ERROR' }, 'RE_CONNECT'],
  [{ creditScore: 0 }, 'NOT_STARTED'],
] as const)('the dial with %j is %s', (changes, dial) => {
  expect(cardCreditStatus({ ...complete, ...changes })).toBe(dial);
});

const accepted: RentTrackerSetting = {
  id: '1',
  status: 'ACCEPTED',
  connectionStatus: 'CONNECTED',
  updatedAt: '2024-01-01',
};
/**
 * Changed a month after the accepted one, so it wins when both are previous settings, although it
 * stands second in the list.
 */
const lost: RentTrackerSetting = { ...accepted, connectionStatus: 'DISCONNECTED', updatedAt: '2024-02-01' };
const running = (active: RentTrackerSetting) => ({ settings: { active, previous: [] } });

// A reminder is ignored while nothing is tracked, and a lost bank does no harm while another is
// connected. Once the tracking has stopped, the setting's last connection decides between error
// and disconnected.
test.each<[string, Partial<RentFacts>, string, string]>([
  ['nothing tracked', { settings: { previous: [] }, hasReminders: true }, 'default', 'Get setup'],
  ['a reminder', { hasReminders: true }, 'reminder', 'Get setup'],
  ['an accepted proof', {}, 'success', 'View'],
  ['a pending proof', running({ ...accepted, status: 'PENDING' }), 'info', ''],
  ['a missed rent', { hasOpenMissedPayment: true }, 'missed', 'View'],
  ['a lost bank and another', running(lost), 'success', 'View'],
  ['no bank left', { ...running(lost), hasBanks: false }, 'disconnected', 'View'],
  ['a stopped tracking', { settings: { previous: [accepted] } }, 'error', 'Resolve issue'],
  ['the latest one disconnected', { settings: { previous: [accepted, lost] } }, 'disconnected', 'View'],
])('the rent card with %s', (_name, changes, type, button) => {
  // A row's settings replace the base's as a whole, so a row that gives only previous ones has no
  // running tracking. The terms count as not accepted, which is why the setup button reads "Get
  // setup".
  const facts = { ...running(accepted), hasReminders: false, hasOpenMissedPayment: false, hasBanks: true, ...changes };
  expect([rentCardState(facts).type, rentButtonText(facts, false)]).toEqual([type, button]);
});

/**
 * Each month falls due on the 15th of 2024 unless a payment date says otherwise.
 */
const row = (status: TrackedMonthRow['status'], month: number, paymentDate?: string) => ({
  status,
  month,
  year: 2024,
  paymentDay: 15,
  paymentDate,
});

// The first row counts 32 days from 14 May to 15 June, 6 of them gone by 20 May. Day 31 is brought
// back to 28 February, and day 30 rolls over into January. For the missed April, 35 days against a
// total of 30 show that progress may exceed the total once the next rent is late.
test.each<[TrackedMonthRow[], number | undefined, string, unknown[]]>([
  [[row('PAID', 5, '2024-05-14T23:30:00Z')], 15, '2024-05-20', ['14 / 05 / 2024', '15 / 06 / 2024', 32, 6]],
  [[], 15, '2024-05-10', ['-', '15 / 05 / 2024']],
  [[], 15, '2024-05-15', ['-', '15 / 05 / 2024']],
  [[], 31, '2023-02-10', ['-', '28 / 02 / 2023']],
  [[], 30, '2023-12-31', ['-', '30 / 01 / 2024']],
  [[], undefined, '2024-05-10', ['-', '-']],
  [
    [row('PENDING', 6), row('SEARCHING', 5), row('MISSED', 4)],
    15,
    '2024-05-20',
    ['Could not find', '15 / 05 / 2024', 30, 35],
  ],
  [[row('READY_TO_TRACK', 5, '2024-05-14')], 15, '2024-05-20', ['14 / 05 / 2024', '14 / 06 / 2024']],
])('the pay dates of %j, due on day %p, on %s', (payments, day, now, expected) => {
  // Relies on the order of the properties in the result: last date, next date, total, progress.
  // Reordering them there would break these rows. Rows with two values also check that the day
  // counts are absent.
  expect(Object.values(getRentPayDates(payments, day, new Date(now)))).toEqual(expected);
});

test('the tracked periods are counted in the rent’s own unit', () => {
  const counted = [trackedText(1, 'MONTHLY'), trackedText(3, 'WEEKLY'), trackedText(3, 'TWO_WEEKLY'), trackedText(3)];
  expect(counted).toEqual(['1 month', '3 weeks', '3 two weeks', '3']);
});

// For instance 438 is still Poor and 439 is Fair; likewise 810 and 811 at the top.
test('a band’s upper edge belongs to it on the small dial', () => {
  expect([438, 439, 810, 811].map(smallDialBand)).toEqual(['Poor', 'Fair', 'Very Good', 'Excellent']);
});

/**
 * One expired connection is enough to ask for a repair, even beside an active one.
 */
const expired = [{ status: 'ACTIVE' }, { status: 'EXPIRED' }];

// An expired bank matters only to a renter with Premium who has finance data: without a customer
// the card offers setup, and without Premium the upgrade. A score that is still in progress is
// shown as 0, even though the record already holds 4.
test.each<[Partial<FinanceFacts>, object]>([
  [{}, { buttonText: 'View', score: 5, doingRight: '1 result', holdingBack: '0 results' }],
  [{ banks: [] }, { buttonText: 'Get setup', isFHIdone: false }],
  [{ banks: expired }, { buttonText: 'Resolve issue', isFHIdone: true, score: 0, doingRight: '...' }],
  [
    { banks: expired, finance: { status: 'no_customer' } },
    { buttonText: 'Get setup', isDisconnected: false },
  ],
  [{ banks: expired, isPremium: false }, { buttonText: 'Upgrade' }],
  [{ finance: { status: 'in_progress', score: 4 } }, { buttonText: 'View', score: 0 }],
])('the finance card with %j', (changes, expected) => {
  const finance: FinanceFacts['finance'] = {
    status: 'success',
    score: 5,
    flags: [{ flag: 'flag1', level: 'Positive' }],
  };
  // The base is a renter with Premium, one active bank and a successful score of 5 with a single
  // positive flag. toMatchObject lets each row check just the fields it is about.
  const facts = { isPremium: true, banks: [{ status: 'ACTIVE' }], status: complete, finance, ...changes };
  expect(financeCardOf(facts)).toMatchObject(expected);
});

// The last row lists the finance score first in its data, yet Kestrum Credit comes out first,
// because the order is that of the rules.
test.each<[Parameters<typeof roundUpCards>[0], string[]]>([
  [{ creditCheck: { state: 'POSITIVE', value: 0 } }, [' Credit Score ']],
  [{ creditCheck: { state: 'POSITIVE', value: '1' } }, [' 1 point ']],
  [{ creditCheck: { state: 'NEGATIVE', value: -4 } }, []],
  [{ rentTrackingAmount: { state: 'POSITIVE', value: 125_000 } }, [' £1,250.00 worth of rent ']],
  [{ insightsPositive: { state: 'DISABLED', value: 0 } }, []],
  [{ insightsPositive: { state: 'DISABLED' } }, [' credit insights ']],
  [{ fhi: { state: 'NEGATIVE' }, kestrumCredit: { state: 'POSITIVE', value: 3 } }, [' 3 months ', ' Finance Score ']],
])('the roundup of %j stresses %j', (detail, expected) => {
  // The stressed part alone identifies the card and shows the formatted number, so the rest of a
  // sentence can be reworded without touching the rows.
  expect(roundUpCards(detail).map(({ sentence }) => sentence[1])).toEqual(expected);
});
