import type { IconName } from '@/assets/icons/glyphs';
import { named } from '@/core/named';
import type { colors } from '@/core/theme';

/** The categories that can carry a budget. */
export const BUDGET_CATEGORIES_EDITABLE = [
  'HOUSEHOLD_BILLS',
  'TRANSPORT',
  'INSURANCE',
  'SUBSCRIPTIONS',
  'GROCERIES',
] as const;
export const BUDGET_CATEGORIES_OUT_BOUND = ['RENT', ...BUDGET_CATEGORIES_EDITABLE, 'GENERAL'] as const;
export const BUDGET_CATEGORIES_IN_BOUND = ['INCOME'] as const;
export const BUDGET_CATEGORIES = [...BUDGET_CATEGORIES_OUT_BOUND, ...BUDGET_CATEGORIES_IN_BOUND] as const;
export const BUDGET_CATEGORIES_MAP = named(...BUDGET_CATEGORIES);

export type Category = (typeof BUDGET_CATEGORIES)[number];

/** A value from a link or the back end that isn't one of ours is shown as "General". */
export const asCategory = (value: string): Category => BUDGET_CATEGORIES.find((one) => one === value) ?? 'GENERAL';

export const isBudgetable = (value: string) => BUDGET_CATEGORIES_EDITABLE.some((one) => one === value);

export const BUDGET_CATEGORIES_ICONS: Record<Category, IconName> = {
  RENT: 'key',
  HOUSEHOLD_BILLS: 'bills',
  TRANSPORT: 'transport',
  INSURANCE: 'insurance',
  SUBSCRIPTIONS: 'subscription',
  GROCERIES: 'grocery',
  GENERAL: 'general',
  INCOME: 'income',
};

export type ChartColor = keyof typeof colors;

/** In the order of the donut's slices, which keeps the two of one colour apart. */
export const CHART_COLORS: Record<Category, ChartColor> = {
  GENERAL: 'primaryDark',
  HOUSEHOLD_BILLS: 'primaryDarkLight',
  GROCERIES: 'yellow',
  RENT: 'primaryDarkLight',
  TRANSPORT: 'greenLight01',
  INSURANCE: 'lightSkyBlue',
  SUBSCRIPTIONS: 'redLight01',
  INCOME: 'skyBlueLight',
};

export const BUDGET_RANKS = named('LOWER', 'AVERAGE', 'TOP');
export const BUDGET_PROGRESS = named('NEGATIVE', 'POSITIVE', 'NO_CHANGE');
export const SUGGESTION_OPTIONS = named('LIKE', 'DISLIKE');
export const RE_CATEGORISATION_STATUS = named('YES', 'NO');

/** The back end's month codes, by the month's number from 0. */
export const MONTHS = ['JAN', 'FEB', 'MAR', 'APR', 'MAY', 'JUN', 'JUL', 'AUG', 'SEP', 'OCT', 'NOV', 'DEC'] as const;

/** The percentage of a budget beyond which it is overspent. */
export const OVER_BUDGET_LIMIT = 100;
export const MAX_STROY_CARDS_LIMIT = 4;
export const NO_CATEGORY = 'NO_CATEGORY';
export const LAST_VISITED_DATE_BUDGET_TRACKER = 'LAST_VISITED_DATE_BUDGET_TRACKER';
