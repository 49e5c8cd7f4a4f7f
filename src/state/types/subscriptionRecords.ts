/** Plans and subscriptions. Amounts are in pounds unless noted; dates are strings. */

export type PlanCode = 'PLUS' | 'PREM' | 'STD' | 'TEST';
export type PlanFrequency = 'ANUALLY' | 'MONTHLY';

export type SubscriptionPrice = {
  id: string;
  frequency: PlanFrequency;
  price: number | string;
  discountedPrice?: number | string;
  /** In days; 0 for no trial. */
  trialDuration?: number;
};

export type SubscriptionProduct = {
  id: string;
  type: string;
  code: PlanCode;
  prices: SubscriptionPrice[];
  eligibleForDiscount?: boolean;
};

/** The plan that was picked; the free one has an empty price. */
export type PlanData = {
  product: Pick<SubscriptionProduct, 'code' | 'id' | 'type'>;
  price: SubscriptionPrice | Record<string, never>;
};
export type PlanChoice = { state: 'CHOOSE_PLAN'; selectedPlanData: PlanData };

export type SubscriptionDetail = {
  /** Null without a plan. */
  subscription: {
    name: PlanCode;
    startedAt?: string;
    frequency?: PlanFrequency;
    renewalDate?: string | null;
    trialEndsAt?: string | null;
    /** The plan was cancelled and ends then. */
    subscriptionExpiringAt?: string | null;
    endingAt?: string | null;
    isExistingUser?: boolean;
  } | null;
  paymentMethod?: { brand?: string | null; last4Digit?: string | null; expMonth: number; expYear: number } | null;
  isUpgradeAvailable?: boolean;
  eligibleForFreeTrial?: boolean;
};

/** The response to an order. */
export type SubscriptionOrder = {
  subscriptionStatus?: 'FAILED' | 'REQUIRES_PAYMENT' | 'UPGRADED' | (string & {});
  /** The hosted checkout. */
  url?: string;
  subscriptionOrderId?: string;
  isRTStarted?: boolean;
};

/** The status of an order or a card change. */
export type OrderStatus = { status?: string | null; isRTStarted?: boolean };

/** The amount is in pence. */
export type SubscriptionPayment = { date: string | null; amount: number };
