import { DOVREL_COMMON_EVENTS as common, DOVREL_SUB_CARD_EVENTS as events } from '@/core/events/subscriptions';
import { Analytics } from '@/core/services/analytics';
import { FacebookAnalytics } from '@/core/services/socialAds';
import { isWeb } from '@/platform/os';
import { planNameText } from '@/state/shared/plans/constants';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import type { SubscriptionPrice, SubscriptionProduct } from '@/state/types/subscriptionRecords';
import { priceOf } from '@/state/shared/plans/prices';

const signUps = {
  STD: events.DOVREL_STD_SUBSCRIPTION_SIGN_UP,
  PLUS: events.DOVREL_PLUS_SUBSCRIPTION_SIGN_UP,
  PREM: events.DOVREL_PREM_SUBSCRIPTION_SIGN_UP,
};
const views = {
  STD: events.DOVREL_SUB_STD_PLAN_VIEW,
  PLUS: events.DOVREL_SUB_PLUS_PLAN_VIEW,
  PREM: events.DOVREL_SUB_PREM_PLAN_VIEW,
};

const isOnSale = (code: string): code is PlanOnSale => Object.hasOwn(planNameText, code);
const itemOf = (code: string) => ({ item_id: code, ...(isOnSale(code) && { item_name: planNameText[code] }) });

export const logPlanList = () =>
  void Analytics.logEvent(common.DOVREL_SUB_VIEW_ITEM_LIST, { item_name: [planNameText.PREM, planNameText.PLUS] });

export const logViewItem = (code: PlanOnSale) => void Analytics.logEvent(common.DOVREL_SUB_VIEW_ITEM, itemOf(code));

export const logPlanSelected = (code: PlanOnSale) => {
  void Analytics.logEvent(views[code]);
  if (code === 'STD') logViewItem(code);
};

export const logReviewPaidPlans = () => void Analytics.logEvent(events.DOVREL_SUB_STANDARD_REVIEW_PLUS_PREM_TAP);

export const logBeginCheckout = (code: PlanOnSale, { price, frequency }: SubscriptionPrice) =>
  void Analytics.logEvent(common.DOVREL_SUB_BEING_CHECKOUT, { amount: `${price}`, frequency, ...itemOf(code) });

export const firebaseEventTrigger = (code: string) => {
  if (isOnSale(code)) void Analytics.logEvent(signUps[code]);
};

export const logPurchaseAnalyticsEvent = (
  code: string,
  frequency = 'MONTHLY',
  orderId = '',
  products: SubscriptionProduct[] = [],
) => {
  const product = products.filter((one) => one.code === code).pop();
  const amount = `${priceOf(product, frequency)?.price || 0}`;
  const isPaid = code !== 'STD';
  if (isWeb || isPaid)
    void FacebookAnalytics.logPurchase(Number(amount), 'GBP', { ContentType: `Subscription-${code}` });
  if (isPaid)
    void Analytics.logEvent(common.DOVREL_SUB_PURCHASE, { order_id: orderId, amount, frequency, ...itemOf(code) });
};
