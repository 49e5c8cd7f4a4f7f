/*
 * Checks the rent rules, mostly as tables of input and expected output: the layout of the
 * evidence, the details that get saved, the dialog's initial answers and the path to a bank's
 * transactions. The functions are called directly, with no store or rendering.
 */
import { layoutOf } from './flows';
import type { Facts } from './flows';
import { transactionsPath } from './paths';
import { initialAnswers, toDetails } from './rules';

/**
 * A fresh draft; the rows below list just the facts that differ from it.
 */
const start: Facts = { status: 'DRAFT', hasPayments: false, hasDocuments: false, isWithoutBank: false };
const short = {
  hasPayments: true,
  evidenceNote: { note: 'Too few', reason: 'NOT_ENOUGH_EVIDENCE', minMonthOfTransactionsRequired: 3 },
};
const declined = { isWithoutBank: true };

// The expected triple is bank block, note button and status. With the same short evidence,
// declining the bank removes the 'withoutBank' button in both flows, but changes the status to
// 'Complete' in SIMPLE alone.
test.each([
  ['EXTENDED', {}, ['start', undefined, undefined]],
  ['EXTENDED', declined, [undefined, 'addTransactions', undefined]],
  ['EXTENDED', short, ['payments', 'withoutBank', 'Under 3 Months']],
  ['EXTENDED', { ...short, ...declined }, ['payments', undefined, 'Under 3 Months']],
  ['EXTENDED', { hasDocuments: true, ...declined }, ['card', undefined, undefined]],
  ['EXTENDED', { status: 'REJECTED' }, ['start', undefined, undefined]],
  ['EXTENDED', { status: 'REJECTED', hasDocuments: true, ...declined }, [undefined, undefined, undefined]],
  ['SIMPLE', {}, ['start', undefined, undefined]],
  ['SIMPLE', declined, [undefined, 'addTransactions', 'Complete']],
  ['SIMPLE', short, ['payments', 'withoutBank', 'Under 3 Months']],
  ['SIMPLE', { ...short, ...declined }, ['payments', undefined, 'Complete']],
  ['SIMPLE', { status: 'SELF_CERTIFIED' }, [undefined, 'addTransactions', undefined]],
  ['SIMPLE', { ...short, status: 'SELF_CERTIFIED' }, ['payments', undefined, undefined]],
] as const)('the %s flow with %j shows %j', (flow, facts, expected) => {
  const { bank, noteButton, status } = layoutOf(flow, { ...start, ...facts });
  expect([bank, noteButton, status]).toEqual(expected);
});

// An amount without a frequency, a zero and a fraction each give undefined, so nothing is saved.
test.each([
  [
    { amount: '5', frequency: 'WEEKLY' },
    { amount: 5, frequency: 'WEEKLY' },
  ],
  [{ amount: '650' }, undefined],
  [{ amount: '0', frequency: 'MONTHLY' }, undefined],
  [{ amount: '12.5', frequency: 'MONTHLY' }, undefined],
] as const)('the details %j are saved as %j', (values, expected) => expect(toDetails(values)).toEqual(expected));

// Without isLivingSituationUpdated even two true answers open as null; with it, a null renter
// turns into the suggestion of yes and no.
test.each([
  [{ renter: true, homeowner: true }, [null, null, false]],
  [{ renter: null, homeowner: null, isLivingSituationUpdated: true }, [true, false, true]],
  [{ renter: false, homeowner: true, isLivingSituationUpdated: true }, [false, true, false]],
])('the situation %j opens the dialog with %j', (situation, expected) => {
  const { answers, isSuggestion } = initialAnswers(situation);
  expect([answers.renter, answers.homeowner, isSuggestion]).toEqual(expected);
});

// The & inside callbackUrl must become %26, or b=2 would be read as a parameter of its own, while
// [ID] stays unencoded.
test('a newly linked bank keeps the frequency and the whole return path', () =>
  expect(transactionsPath({ id: 'a', frequency: 'WEEKLY' }, '/home?a=1&b=2')).toBe(
    '/rent/a/bank/[ID]?frequency=WEEKLY&callbackUrl=%2Fhome%3Fa%3D1%26b%3D2',
  ));
