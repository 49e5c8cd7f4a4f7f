/*
 * Checks the title and the next page for each type of quote, and the two fallbacks: a real quote
 * without an agreement, and a price above the deposit.
 */
import { generateTitle, nextPageOf } from './quote';

/**
 * The saving is 1200 - 180.5 = 1019.50 and keeps its pence, while the real price is rounded from
 * 180.50 to £181.
 */
const quote = { amount: 180.5, cashDepositAmount: 1200 };
const tenancyAgreement = { tenancyId: 'T1' };

test.each([
  ['REAL', 'Your instant Nuvaro™ quote is £181', '/deposit-free/dfi-invite-to-rent/T1'],
  ['DEFAULT', "You're prequalified! Save £1019.50 on your deposit*", '/deposit-free/pre-qualified-for-deposit-free'],
  ['STATIC', 'You could save £1019.50 on your deposit*', '/deposit-free/what-you-need-to-know'],
] as const)('a %s quote has its title and next page', (quoteType, title, nextPage) => {
  expect(generateTitle({ quoteType, quote })).toBe(title);
  expect(nextPageOf({ quoteType, tenancyAgreement })).toBe(nextPage);
});

test('a real quote without an agreement has no invitation to open', () => {
  expect(nextPageOf({ quoteType: 'REAL', quote })).toBe('/deposit-free/what-you-need-to-know');
});

test('a quote above the deposit promises no saving', () => {
  expect(generateTitle({ quoteType: 'DEFAULT', quote: { amount: 300, cashDepositAmount: 200 } })).toBe(
    'Your instant Nuvaro™ quote is £300',
  );
});
