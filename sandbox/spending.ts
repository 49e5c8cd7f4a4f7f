import type { Me } from './api.ts';
import { transactionsUntil } from './transactions.ts';

/** A transaction as the budget tracker sees it. `pence` is positive for income and spending alike. */
export type Entry = { id: string; date: string; name: string; pence: number; category: string; account: string };

/** Payee, category, usual amount in pence, days of the month, and by what share the amount varies. */
type Habit = [name: string, category: string, pence: number, days: number[], spread?: number];

/** The categories of the payments that the rest of the sandbox knows too. */
const categoryByPayee: Record<string, string> = {
  'MARLOW LETTINGS RENT': 'RENT',
  'BRIGHTWIRE BROADBAND': 'HOUSEHOLD_BILLS',
  'FERNHILL ENERGY': 'HOUSEHOLD_BILLS',
  'GREEN GROCER': 'GROCERIES',
  'CITY TRANSPORT': 'TRANSPORT',
  'HOLLOWAY DESIGN SALARY': 'INCOME',
};

/** A payee that the back end files under "General" until the renter accepts its offer to recategorise. */
export const MISFILED = { name: 'BAKER & DAUGHTERS', category: 'GROCERIES' };

const mainAccount: Habit[] = [
  ['BOROUGH COUNCIL TAX', 'HOUSEHOLD_BILLS', 11_800, [1]],
  ['RIVERSIDE WATER', 'HOUSEHOLD_BILLS', 2_650, [8]],
  ['LARKFIELD SUPERMARKET', 'GROCERIES', 3_400, [2, 9, 16, 24], 0.45],
  ['WESTLINE RAIL', 'TRANSPORT', 1_900, [3, 12, 25], 0.6],
  ['NESTWELL CONTENTS', 'INSURANCE', 850, [5]],
  ['PEDALSAFE BIKE COVER', 'INSURANCE', 625, [17]],
  ['FLICKER STREAMING', 'SUBSCRIPTIONS', 1_099, [6]],
  ['IRONWORKS GYM', 'SUBSCRIPTIONS', 2_900, [2]],
  ['TUNEBOX MUSIC', 'SUBSCRIPTIONS', 999, [21]],
  [MISFILED.name, 'GENERAL', 780, [6, 20], 0.4],
  ['THE FOX & HOUNDS', 'GENERAL', 2_800, [10, 23], 0.6],
  ['24/7 PHARMACY', 'GENERAL', 1_150, [12], 0.5],
  ['THREADS 100% COTTON', 'GENERAL', 5_500, [26], 0.8],
  ['PRINT SHOP SALES', 'INCOME', 14_000, [5], 0.5],
];

const otherAccount: Habit[] = [
  ['MARKET HALL', 'GROCERIES', 1_500, [4, 18], 0.5],
  ['NIGHT OWL TAXIS', 'TRANSPORT', 1_400, [8], 0.5],
  ['PAGETURNER BOOKS', 'GENERAL', 1_800, [11], 0.6],
];

/** A number from -1 to 1 that is always the same for a text. */
const noise = (text: string) => {
  let hash = 7;
  for (let index = 0; index < text.length; index += 1) hash = (hash * 131 + text.charCodeAt(index)) % 1_000_003;
  return Math.sin(hash);
};

/** "2026-05", so many months before `now`. */
export const monthKey = (now: Date, monthsAgo = 0) =>
  new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - monthsAgo)).toISOString().slice(0, 7);

/** The months with transactions, oldest first. */
export const monthsUntil = (now: Date) => Array.from({ length: 12 }, (_, index) => monthKey(now, 11 - index));

const entriesOf = (habits: Habit[], account: string, bankIndex: number, now: Date): Entry[] =>
  monthsUntil(now).flatMap((month) =>
    habits.flatMap(([name, category, pence, days, spread = 0], habit) =>
      days.map((day, turn) => {
        const date = `${month}-${String(day).padStart(2, '0')}`;
        const id = `${date}-${bankIndex}-${habit}-${turn}`;
        return { id, date, name, category, account, pence: Math.round(pence * (1 + spread * noise(id))) };
      }),
    ),
  );

const manyPayments: Habit = ['CORNER KIOSK', 'GENERAL', 180, Array.from({ length: 500 }, () => 1), 0.5];

/** A year of transactions on all the renter's banks, newest first, in the categories to which they were moved. */
export const spendingOf = ({ banks, budgeting }: Me, now: Date): Entry[] => {
  if (!banks.length) return [];
  const shared = transactionsUntil(now).map(({ id, name, amount, timestamp }) => ({
    id,
    name,
    date: timestamp,
    pence: Math.abs(amount),
    category: categoryByPayee[name] ?? 'GENERAL',
    account: banks[0].id,
  }));
  const main = budgeting.hasManyPayments ? [...mainAccount, manyPayments] : mainAccount;
  return [...shared, ...banks.flatMap(({ id }, index) => entriesOf(index ? otherAccount : main, id, index, now))]
    .filter(({ date }) => date <= now.toISOString().slice(0, 10))
    .map((entry) => {
      const move = budgeting.moves.findLast(({ id, name }) => id === entry.id || name === entry.name);
      return { ...entry, category: move?.category ?? entry.category };
    })
    .toSorted((one, other) => other.date.localeCompare(one.date));
};
