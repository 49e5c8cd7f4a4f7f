/*
 * Checks which plans `offerOf` offers to a renter, and the words on their buttons.
 */
import type { SubscriptionProduct } from '@/state/types/subscriptionRecords';
import { offerOf } from './walkthrough';

const plans = ['PREM', 'PLUS', 'STD'] as const;
/**
 * One price is a string and one a number, and both must come out with two decimals. The yearly
 * price stands first, so picking a price by position would show up.
 */
const products = plans.map((code, index) => ({
  code,
  prices: [
    { frequency: 'ANUALLY', price: 50 },
    { frequency: 'MONTHLY', price: ['7.99', 4.5, 0][index] },
  ],
})) as SubscriptionProduct[];

const [premium, plus, standard] = ['Go Premium from £7.99 /pm', 'Go Plus from £4.50 /pm', 'Get started for free!'];

test.each([
  ['NOPLAN', [premium, plus, standard]],
  ['STD', [premium, plus]],
  ['PLUS', [premium]],
  ['PREM', []],
  ['TEST', []],
  [undefined, []],
])('a renter on %s is offered only higher plans', (current, expected) => {
  // `?? []` makes `flatMap` drop the plans without an offer.
  expect(plans.flatMap((plan) => offerOf(plan, current, products) ?? [])).toEqual(expected);
});

test('a plan that is not on sale is not offered', () => {
  expect(offerOf('STD', 'NOPLAN', products.slice(0, 2))).toBeUndefined();
});
