/** A bank transaction; `amount` is in pence, negative for money out. */
export type Transaction = { id: string; name: string; amount: number; timestamp: string; currency: 'GBP' };

type Habit = { name: string; amount: number; day: number };

/** The recurring monthly payments. */
const monthlyPayments: Habit[] = [
  { name: 'MARLOW LETTINGS RENT', amount: -89_500, day: 1 },
  { name: 'BRIGHTWIRE BROADBAND', amount: -2_400, day: 4 },
  { name: 'GREEN GROCER', amount: -6_340, day: 7 },
  { name: 'FERNHILL ENERGY', amount: -7_120, day: 11 },
  { name: 'CITY TRANSPORT', amount: -4_800, day: 15 },
  { name: 'CORNER CAFE', amount: -1_265, day: 19 },
  { name: 'GREEN GROCER', amount: -5_875, day: 22 },
  { name: 'HOLLOWAY DESIGN SALARY', amount: 241_600, day: 28 },
];

/** A deterministic year of transactions up to now, newest first. */
export const transactionsUntil = (now: Date): Transaction[] =>
  Array.from({ length: 12 }, (_, month) =>
    monthlyPayments.map(({ name, amount, day }) => {
      const date = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - month, day));
      const timestamp = date.toISOString().slice(0, 10);
      return { id: `${timestamp}-${day}`, name, amount, timestamp, currency: 'GBP' as const };
    }),
  )
    .flat()
    .filter(({ timestamp }) => timestamp <= now.toISOString().slice(0, 10))
    .toSorted((one, other) => other.timestamp.localeCompare(one.timestamp));
