import { pounds } from '@/core/formatters';
import type { SavingsBalance } from '@/state/savings';

/** Savings count once they have been in the account for this many months. */
const MONTHS = 3;

/** What an account proves: the lowest of its latest balances. The rows that hold it are the main ones. */
export const assess = (balances: readonly SavingsBalance[]) => {
  const counted = balances.slice(0, MONTHS).map(({ amount }) => amount);
  const minimum = counted.length > 0 ? Math.min(...counted) : 0;
  return {
    minimum,
    look: minimum > 0 ? ('info' as const) : ('error' as const),
    rows: balances.map((balance, index) => ({
      ...balance,
      isCounted: index < MONTHS,
      isMain: index < MONTHS && balance.amount === minimum,
    })),
  };
};

/** An overdraft shows as no savings. */
export const formatBalance = (amount: number) => pounds(Math.max(amount, 0));
