import type { BudgetChange, CategoryChange, NewBudget, OfferAnswer, Reaction } from '@/features/budget-tracker/api';
import type { BudgetingStatus, InsightStories } from '@/state/budgetTracker';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { add, DAY, find, MINUTE, Refusal, SECOND } from '../api.ts';
import { banks } from '../pages/bank.ts';
import { tipsFor } from '../savingTips.ts';
import { MISFILED, monthKey, monthsUntil, spendingOf } from '../spending.ts';
import type { Entry } from '../spending.ts';

const IMPORT_TIME = 5 * SECOND;
const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'];

/** What the middle half of renters spend in a month, in pounds. These categories can carry a budget. */
const usualSpending: Record<string, [low: number, high: number]> = {
  HOUSEHOLD_BILLS: [170, 280],
  TRANSPORT: [60, 160],
  INSURANCE: [20, 55],
  SUBSCRIPTIONS: [15, 40],
  GROCERIES: [150, 240],
};
const SPENDING = ['RENT', ...Object.keys(usualSpending), 'GENERAL'];

/** Holds from one month ("2026-05") until before another, so that a change leaves earlier months as they were. */
type StoredBudget = { id: string; category: string; amount: number; from: string; until?: string };

type Budgeting = {
  run: { startedAt: number; willFail: boolean } | null;
  willFailNext: boolean;
  updatingUntil: number;
  hasManyPayments: boolean;
  /** One transaction by id, or all of a payee by name. The last move that matches holds. */
  moves: { id?: string; name?: string; category: string }[];
  budgets: StoredBudget[];
  reactions: Record<string, Reaction['reaction']>;
  offerId: number | null;
};

export const start = (): Budgeting => ({
  run: null,
  willFailNext: false,
  updatingUntil: 0,
  hasManyPayments: false,
  moves: [],
  budgets: [],
  reactions: {},
  offerId: null,
});

export const finished: Stage = ({ budgeting }, now) => {
  budgeting.run = { startedAt: now.getTime() - 20 * DAY, willFail: false };
  for (const [category, amount] of Object.entries({ GROCERIES: 220, TRANSPORT: 90, SUBSCRIPTIONS: 45 }))
    add(budgeting.budgets, { category, amount, from: monthKey(now, 3) });
};

const statusOf = ({ banks: linked, budgeting: { run } }: Me, now: Date): BudgetingStatus => {
  const hasEnded = run !== null && now.getTime() >= run.startedAt + IMPORT_TIME;
  return {
    isConnected: linked.length > 0,
    budgetingTransactionProcessCompleted: hasEnded && !run.willFail,
    isBudgetingFailed: hasEnded && run.willFail,
    totalProgressBarTime: 20,
  };
};

const startImport = ({ me, now }: Call) => {
  if (!me.banks.length) throw new Refusal(409, 'Please connect a bank first.');
  me.budgeting.run = { startedAt: now.getTime(), willFail: me.budgeting.willFailNext };
  me.budgeting.willFailNext = false;
  return statusOf(me, now);
};

const isImported = (me: Me, now: Date) => statusOf(me, now).budgetingTransactionProcessCompleted;

/** The imported transactions of the accounts that a request names, or of all. */
const entriesOf = ({ me, now, search }: Call) => {
  const accounts = search.getAll('connectionIds[]');
  const entries = isImported(me, now) ? spendingOf(me, now) : [];
  return entries.filter(({ account }) => !accounts.length || accounts.includes(account));
};

const monthOf = ({ query, now }: Call) => {
  if (!query.month) return monthKey(now);
  if (!MONTHS.includes(query.month) || !/^\d{4}$/.test(query.year)) throw new Refusal(400, 'This is not a month.');
  return `${query.year}-${String(MONTHS.indexOf(query.month) + 1).padStart(2, '0')}`;
};

const within = (entries: Entry[], month: string, categories: string[]) =>
  entries.filter(({ date, category }) => date.startsWith(month) && categories.includes(category));

const pounds = (entries: Entry[]) => entries.reduce((total, { pence }) => total + pence, 0) / 100;
const rounded = (amount: number) => Math.round(amount * 100) / 100;

const totalsOf = (entries: Entry[], month: string) => ({
  totalIncome: pounds(within(entries, month, ['INCOME'])),
  totalSpent: pounds(within(entries, month, SPENDING)),
});

/** Over the last six whole months. */
const averageOf = (entries: Entry[], category: string, now: Date) =>
  rounded(pounds([1, 2, 3, 4, 5, 6].flatMap((ago) => within(entries, monthKey(now, ago), [category]))) / 6);

/** Last month's spending by category, highest first. A positive difference means that less was spent than before. */
const lastMonthOf = (entries: Entry[], now: Date) =>
  SPENDING.map((category) => {
    const [amount, before] = [1, 2].map((ago) => pounds(within(entries, monthKey(now, ago), [category])));
    return { category, amount, difference: rounded(before - amount) };
  })
    .filter(({ amount }) => amount > 0)
    .toSorted((one, other) => other.amount - one.amount);

const budgetsIn = ({ budgeting }: Me, month: string) =>
  budgeting.budgets.filter(({ from, until }) => from <= month && (!until || month < until));

const checkAmount = (amount: number) => {
  if (!(amount >= 1)) throw new Refusal(400, 'A budget must be at least £1.');
};

/** Ends a current budget before this month. */
const endBudget = (me: Me, id: string, now: Date) =>
  Object.assign(find(budgetsIn(me, monthKey(now)), id), { until: monthKey(now) });

export const routes: Routes = {
  'GET /budgeting': ({ me, now }) => statusOf(me, now),
  'GET /budgeting/transaction-status': ({ me, now }) => statusOf(me, now),
  'POST /budgeting': startImport,
  'POST /budgeting/retry': startImport,
  'POST /budgeting/cancel': ({ me }) => void (me.budgeting.run = null),
  'GET /budgeting/txn/import-status': ({ me, now }) => ({
    isTxnImportInProgress: now.getTime() < me.budgeting.updatingUntil,
  }),
  'GET /budgeting/connections/list': ({ me }) =>
    me.banks.map(({ id, bank }) => ({ id, accountName: banks[bank].name, accountNumbers: ['31926819'] })),

  'GET /budgeting/insights': (call) => {
    const [entries, month] = [entriesOf(call), monthOf(call)];
    const totals = totalsOf(entries, month);
    return {
      ...totals,
      outgoings: SPENDING.map((category) => ({ category, amountSpent: pounds(within(entries, month, [category])) })),
      inbound: [{ category: 'INCOME', amount: totals.totalIncome }],
    };
  },
  'GET /budgeting/amounts': (call) => {
    const entries = entriesOf(call);
    return (entries.length ? monthsUntil(call.now) : []).map((month) => ({
      month: MONTHS[Number(month.slice(5)) - 1],
      year: Number(month.slice(0, 4)),
      ...totalsOf(entries, month),
    }));
  },
  'GET /budgeting/transactions': (call) => {
    const entries = within(entriesOf(call), monthOf(call), [call.query.category]);
    return {
      totalSpent: pounds(entries),
      transactions: entries.map(({ id, date, name, pence }) => ({ id, date, name, amount: pence / 100 })),
    };
  },
  'PUT /budgeting/transactions': (call: Call<CategoryChange>) => {
    const { transactionId, newCategory: category, editFutureTransaction } = call.body;
    const { id, name } = find(entriesOf(call), transactionId);
    if (!SPENDING.includes(category)) throw new Refusal(400, 'This is not a spending category.');
    call.me.budgeting.moves.push(editFutureTransaction ? { name, category } : { id, category });
  },
  'GET /budgeting/top-categories': (call) => {
    const budgetable = lastMonthOf(entriesOf(call), call.now).filter(({ category }) => category in usualSpending);
    const listed = budgetable.map(({ category, amount }) => ({ category, amount }));
    return { topCategories: listed.slice(0, 2), otherCategories: listed.slice(2) };
  },
  'GET /budgeting/insights/stories': (call): InsightStories => {
    const entries = entriesOf(call);
    const [last, before] = [1, 2].map((ago) => totalsOf(entries, monthKey(call.now, ago)));
    const change = (total: keyof typeof last) => ({
      amount: last[total],
      difference: rounded(last[total] - before[total]),
    });
    return {
      cashFlow: { income: change('totalIncome'), outgoing: change('totalSpent') },
      topSpendingCategories: lastMonthOf(entries, call.now),
    };
  },

  'GET /budgeting/budget': (call) => {
    const [entries, month] = [entriesOf(call), monthOf(call)];
    return budgetsIn(call.me, month).map(({ id, category, amount }) => ({
      id,
      category,
      budgetAmount: amount.toFixed(2),
      amountSpent: pounds(within(entries, month, [category])),
      average: averageOf(entries, category, call.now),
    }));
  },
  'POST /budgeting/budget': ({ me, now, body: { amount, category } }: Call<NewBudget>) => {
    checkAmount(amount);
    if (budgetsIn(me, monthKey(now)).some((budget) => budget.category === category))
      throw new Refusal(409, 'This category already has a budget.');
    add(me.budgeting.budgets, { category, amount, from: monthKey(now) });
  },
  'PUT /budgeting/budget': ({ me, now, body: { amount, id } }: Call<BudgetChange>) => {
    checkAmount(amount);
    add(me.budgeting.budgets, { category: endBudget(me, id, now).category, amount, from: monthKey(now) });
  },
  'DELETE /budgeting/budget/:id': ({ me, now, id }) => void endBudget(me, id, now),

  'GET /budgeting/category/average': (call) => ({
    averageSpent: averageOf(entriesOf(call), call.query.category, call.now),
    category: call.query.category,
  }),
  'GET /budgeting/category/spending/rank': (call) => {
    const average = averageOf(entriesOf(call), call.query.category, call.now);
    const [low, high] = usualSpending[call.query.category] ?? [0, Infinity];
    return { rank: average < low ? 'LOWER' : average > high ? 'TOP' : 'AVERAGE' };
  },
  'GET /budgeting/suggestions': ({ me, query }) =>
    tipsFor(query.category).map((tip) => ({ ...tip, reaction: me.budgeting.reactions[tip.id] })),
  'POST /budgeting/suggestions/reaction': ({ me, body }: Call<Reaction>) =>
    void (me.budgeting.reactions[body.id] = body.reaction),

  'GET /budgeting/recategorisation/status': ({ me: { budgeting } }) => ({
    status: budgeting.offerId !== null,
    recategorisationId: budgeting.offerId ?? -1,
  }),
  'POST /budgeting/recategorisation/request': ({ me: { budgeting }, body }: Call<OfferAnswer>) => {
    if (body.recategorisationId !== budgeting.offerId) throw new Refusal(404, 'This offer has ended.');
    budgeting.offerId = null;
    if (body.status === 'YES') budgeting.moves.push(MISFILED);
  },
};

export const controls = {
  failNextImport: {
    label: 'The budget tracker’s next import will fail',
    run: (me) => void (me.budgeting.willFailNext = true),
  },
  forgetImport: {
    label: 'Support resets the budget tracker, so that it imports again',
    appliesTo: isImported,
    run: (me) => void (me.budgeting = start()),
  },
  update: {
    label: 'The bank sends new transactions, which takes a minute',
    appliesTo: isImported,
    run: (me, now) => void (me.budgeting.updatingUntil = now.getTime() + MINUTE),
  },
  offerRecategorisation: {
    label: 'We find transactions that belong in another category',
    appliesTo: isImported,
    run: (me) => void (me.budgeting.offerId = me.budgeting.moves.length + 1),
  },
  manyPayments: {
    label: 'The bank reports 500 small payments a month',
    appliesTo: (me, now) => isImported(me, now) && !me.budgeting.hasManyPayments,
    run: (me) => void (me.budgeting.hasManyPayments = true),
  },
} satisfies Controls;
