import { pounds } from '@/core/formatters';
import type { AffordabilityBills, AffordabilityTracker } from '@/state/rentAffordability';
import type { Bills } from './api';
import { DEFAULT_AFFORDABILITY_PERCENTAGE } from './constants';

export const NO_AMOUNT = -1;

export const BILL_KINDS = ['energy', 'gas', 'water', 'councilTax', 'tvMedia', 'internet', 'other'] as const;
export type BillKind = (typeof BILL_KINDS)[number];

/** The seven kinds as they are sent: a zero is no amount. */
export const toBills = (amounts: Bills | AffordabilityBills) =>
  Object.fromEntries(BILL_KINDS.map((kind) => [kind, amounts[kind] > 0 ? amounts[kind] : NO_AMOUNT])) as Bills;

export const totalOf = (bills: Bills) => BILL_KINDS.reduce((sum, kind) => sum + Math.max(bills[kind], 0), 0);

export const haveChanged = (bills: Bills, stored: Bills) => BILL_KINDS.some((kind) => bills[kind] !== stored[kind]);

export const exceedsIncome = (bills: Bills, { incomeMonthly, trackerRentAmount }: AffordabilityTracker) =>
  totalOf(bills) + trackerRentAmount > incomeMonthly;

/** "-£1,200" */
export const getFormattedValue = (amount: number) => pounds(amount, true);

/** What follows from a monthly rent. Shares are in per cent of the income. */
export const figuresOf = (rent: number, income: number, bills: number) => ({
  share: (100 * rent) / income,
  billsShare: (100 * bills) / income,
  trackerPc: Math.round((10_000 * rent) / income) / 100,
  annualCost: (rent + bills) * 12,
  difference: (rent - Math.round((income * DEFAULT_AFFORDABILITY_PERCENTAGE) / 100)) * 12,
});

// The slider's geometry, all in per cent of its width.

/** Keeps the end of the bills clear of the thumb. Nothing from `lastLimit` on. */
const offsetOf = (share: number, lastLimit: number) => {
  const row = [20, 35, 50, 65, 80, lastLimit].findIndex((limit) => share < limit);
  return row < 0 ? 0 : 6 - row;
};

export const realSpendWidth = (share: number, billsShare: number) =>
  Math.min(share + billsShare + offsetOf(share, 95), 100);

/** Centred over the thumb, but inside the slider. */
export const valueBoxLeft = (share: number, width: number) => Math.max(Math.min(share - width / 2, 100 - width), 0);

type LabelWidths = { rent: number; realSpend: number; income: number };

/** Under the end of the bills, but between the labels at both ends. */
export const realSpendLeft = (share: number, billsShare: number, { rent, realSpend, income }: LabelWidths) => {
  const left = share + billsShare + offsetOf(share, 100) - realSpend / 2.5;
  if (left < rent) return rent + 1;
  return left > 100 - income - realSpend ? 99 - income - realSpend : left;
};
