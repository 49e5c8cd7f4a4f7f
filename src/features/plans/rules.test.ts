import type { SubscriptionDetail, SubscriptionProduct } from '@/state/types/subscriptionRecords';
import { filterAmount, interestOf } from './interest';
import { contentOf, describeCard, endIfCancelled, nextDateOf, payablePlan, plansOnOffer, trialDaysOf } from './rules';
import { amountDue, yearlySaving } from '@/state/shared/plans/prices';

const price = { id: 'p', frequency: 'MONTHLY', price: '9.99', discountedPrice: '6.99', trialDuration: 14 } as const;
const products = (['PREM', 'TEST', 'STD', 'PLUS'] as const).map((code): SubscriptionProduct => ({
  id: code,
  type: 'NORMAL',
  code,
  prices: [price],
}));
const none = { subscription: null };
const on = (subscription: SubscriptionDetail['subscription']) => ({ subscription });
const PAST = '2001-01-01';
const SOON = '2098-01-01';
const LATER = '2099-01-01';
const freePlus = on({ name: 'PLUS', isExistingUser: true, endingAt: SOON, renewalDate: LATER });

test.each([
  [none, false, ['STD', 'PLUS', 'PREM']],
  [none, true, ['PLUS', 'PREM']],
  [on({ name: 'STD' }), false, ['PLUS', 'PREM']],
  [freePlus, false, ['PREM']],
  [on({ name: 'PREM' }), false, []],
])('with %j and the free plan suppressed: %p, the chooser offers %p', (detail, isSuppressed, codes) => {
  expect(plansOnOffer(products, detail, isSuppressed).map(({ code }) => code)).toEqual(codes);
});

test.each([
  [none, 'PLUS', true],
  [none, 'STD', false],
  [on({ name: 'PLUS' }), 'PLUS', false],
  [freePlus, 'PLUS', true],
  [on({ name: 'PREM' }), 'PLUS', false],
])('with %j, %s can be paid for: %p', (detail, code, isPayable) => {
  expect(payablePlan(products, detail, code) !== undefined).toBe(isPayable);
});

test.each([
  [on({ name: 'STD', renewalDate: SOON }), undefined, undefined],
  [on({ name: 'PLUS', renewalDate: LATER, trialEndsAt: PAST }), 'renews', LATER],
  [on({ name: 'PREM', renewalDate: LATER, trialEndsAt: SOON }), 'trialEnds', SOON],
  [on({ name: 'PREM', renewalDate: LATER, subscriptionExpiringAt: SOON }), 'ends', undefined],
  [freePlus, 'ends', undefined],
  [on({ name: 'PREM', isExistingUser: true, endingAt: SOON }), 'ends', undefined],
])('%j: next it %s, and a cancellation would end it on %s', (detail, kind, end) => {
  expect([nextDateOf(detail)?.kind, endIfCancelled(detail)]).toEqual([kind, end]);
});

test.each([
  [{ brand: 'visa', last4Digit: '4242' }, 'Visa 4242'],
  [{ brand: null, last4Digit: '4242' }, 'Card 4242'],
  [{ brand: 'visa', last4Digit: null }, 'Visa'],
])('the card %j reads "%s"', (card, text) => {
  expect(describeCard({ ...card, expMonth: 1, expYear: 2030 })).toBe(text);
});

test('a trial and a discount apply only to an eligible renter', () => {
  expect([true, false].map((is) => trialDaysOf(price, { ...none, eligibleForFreeTrial: is }))).toEqual([14, 0]);
  expect([true, false].map((is) => amountDue({ ...products[0], eligibleForDiscount: is }, price))).toEqual([
    6.99, 9.99,
  ]);
});

test.each([
  [4.99, '49.99', 17],
  [4.15, 39.84, 20],
  [0, 0, 0],
])('%p a month against %p a year saves %p percent', (monthly, yearly, percent) => {
  expect(yearlySaving(monthly, yearly)).toBe(percent);
});

test("a plan's texts follow the suppress flag, and fall back to our own", () => {
  const config = { plusPoints: [{ heading: 'Only paid' }], btnPlusTxt: { titleSupFee: 'Start' } };
  expect(contentOf('PLUS', config, true)).toEqual({ points: config.plusPoints, button: 'Start' });
  expect(contentOf('PLUS', config, false)).toMatchObject({ points: { length: 4 }, button: 'Choose Plus' });
});

test('the interest holds the amounts that were filled in', () => {
  expect(
    interestOf({
      rentTrackAmount: filterAmount('£2,509'),
      financialFitnessAmount: filterAmount('1.2.3'),
      lockKeyAmount: '.',
      tenantLiabilityAmount: '',
      wholePackageAmount: '0',
    }),
  ).toEqual({ rentTrackAmount: 2.5, financialFitnessAmount: 1.2, wholePackageAmount: 0 });
});
