/*
 * Pins down groupFlags with four flags: 30 ahead of 5 shows that input order beats numeric order.
 */
import { groupFlags } from './flags';

test('flags are grouped in the order of the response, without the unknown ones', () => {
  const { doingRight, toWatch } = groupFlags([30, 21, 99, 5].map((number) => ({ flag: `flag${number}` })));
  expect(doingRight.map(({ title }) => title)).toEqual(['Loan repayments', 'Large disposable income']);
  expect(toWatch.map(({ title }) => title)).toEqual(['Debt management payments']);
});
