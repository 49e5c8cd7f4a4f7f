import { named } from '@/core/named';

/** A subscription's `name` and a product's `code`. `NOPLAN` stands for no plan when plans are compared. */
export const planTypeApi = named('PREM', 'PLUS', 'STD', 'TEST', 'NOPLAN');

/** Lowest first. The chooser offers only the plans after the renter's own. */
export const PLAN_ORDER = ['NOPLAN', 'STD', 'PLUS', 'PREM'] as const;
export type PlanOnSale = Exclude<(typeof PLAN_ORDER)[number], 'NOPLAN'>;

/** The `item_name` in purchase events. */
export const planNameText = { PREM: 'PREMIUM', PLUS: 'PLUS', STD: 'STANDARD' } as const;
/** Test ids of the plans' cards, and of the options in the chooser. */
export const planTypeTestIdApi = { PREM: 'dovrel-premier', PLUS: 'dovrel-plus', STD: 'dovrel-standard' } as const;
export const SUB_LIST_TEST_ID = {
  PREM: 'premium-subscription',
  PLUS: 'plus-subscription',
  STD: 'standard-subscription',
} as const;

/** The back end writes "ANUALLY" with one N. `SAME` asks price formatting not to convert a price. */
export const planDuration = { YEARLY: 'ANUALLY', MONTHLY: 'MONTHLY', SAME: 'SAME' } as const;

/** The kind of checkout (`:flowType`): a higher plan, a first plan, or a change of card. */
export const flowTypeName = named('UPGRADE', 'NORMAL', 'UPDATE');
export type FlowType = keyof typeof flowTypeName;

/** Where a checkout started (`:startNav`). */
export const flowStart = named('RENT_TRACKING', 'HOME', 'SETTINGS');
export type FlowStart = keyof typeof flowStart;

/** What opened the billing page (`:from`) or the tips (`:screenName`). `HW_SCREEN` is the Grow tab. */
export const comingFrom = named('HW_SCREEN', 'RT_SETUP', 'HOME_SCREEN', 'GROW_SUB_SCREEN');
export type ComingFrom = keyof typeof comingFrom;

/** The results of a checkout or an order. */
export const PAYMENT_STATUS = {
  approved: 'PAYMENT_PROCESSED',
  completed: 'COMPLETED',
  requiresPayment: 'REQUIRES_PAYMENT',
  createdRentTracking: 'CREATED_RENT_TRACKING',
  failed: 'FAILED',
  upgraded: 'UPGRADED',
} as const;

/** Storage keys of the order, and of the card change, that waits for the hosted checkout. */
export const SUBSCRIPTION_ORDER_ID = 'SUBSCRIPTION_ORDER_ID';
export const UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID = 'UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID';
