import { checkDateExpire, D_MMM_YYYY, formatDate } from '@/core/dates';
import type { DateValue } from '@/core/dates';
import { capitalize } from '@/core/formatters';
import type { RootState } from '@/core/store';
import { PLAN_ORDER } from '@/state/shared/plans/constants';
import type { PlanOnSale } from '@/state/shared/plans/constants';
import type { SubscriptionOverviewConfig, SubscriptionPoint } from '@/state/types/growRecords';
import type { SubscriptionDetail, SubscriptionPrice, SubscriptionProduct } from '@/state/types/subscriptionRecords';
import { amountDue, priceOf } from '@/state/shared/plans/prices';
import { chooser, plan, planNames } from './texts';

type Detail = SubscriptionDetail | null;
export type Offer = SubscriptionProduct & { code: PlanOnSale };

export const formatDay = (date: DateValue | null) => formatDate(date, D_MMM_YYYY);
export const describeCard = ({ brand, last4Digit }: NonNullable<SubscriptionDetail['paymentMethod']>) =>
  `${capitalize(brand || 'card')} ${last4Digit ?? ''}`.trim();

/** The products above the renter's plan, lowest first. */
export const plansOnOffer = (products: SubscriptionProduct[], detail: Detail, isFreeSuppressed = false) => {
  const current = PLAN_ORDER.findIndex((code) => code === detail?.subscription?.name);
  return PLAN_ORDER.slice(Math.max(current, 0) + 1)
    .map((code) => products.find((product) => product.code === code))
    .filter((product): product is Offer => product !== undefined)
    .filter(({ code, prices }) => (code === 'STD' ? !isFreeSuppressed : prices.length > 0));
};

/** A plan that is free until it ends, as partners give it to their customers. */
export const isGift = (detail: Detail) => {
  const { isExistingUser, endingAt } = detail?.subscription ?? {};
  return Boolean(isExistingUser && endingAt);
};

/** False for Standard and for a gift, which are free. */
export const hasPaidPlan = (detail: Detail) => {
  const { name } = detail?.subscription ?? {};
  return Boolean(name) && name !== 'STD' && !isGift(detail);
};

const isFreePlus = (detail: Detail) => detail?.subscription?.name === 'PLUS' && isGift(detail);

/** The product that the billing page may sell: a paid plan on offer, or the renewal of a free Plus. */
export const payablePlan = (products: SubscriptionProduct[], detail: Detail, planCode: string) =>
  plansOnOffer(products, isFreePlus(detail) ? null : detail, true).find(({ code }) => code === planCode);

/** The length of the free trial that this renter would get; 0 for none. */
export const trialDaysOf = (price: SubscriptionPrice | undefined, detail: Detail) =>
  detail?.eligibleForFreeTrial ? Math.max(price?.trialDuration ?? 0, 0) : 0;

/** What a renter agrees to by paying on the billing page. */
export const termsOf = ({ rentTrackV3 }: RootState, { code }: Offer, { frequency }: SubscriptionPrice) => {
  const { rtSubscriptionList, rtSubscriptionDetail: detail, isOrderPending } = rentTrackV3;
  const product = payablePlan(rtSubscriptionList, detail, code);
  const price = priceOf(product, frequency);
  const amount = product && price && amountDue(product, price);
  const card = detail?.paymentMethod && describeCard(detail.paymentMethod);
  return [amount, trialDaysOf(price, detail), card, isOrderPending];
};

/** What happens next to the renter's plan, and when. */
export const nextDateOf = (detail: Detail) => {
  const { name, subscriptionExpiringAt, endingAt, trialEndsAt, renewalDate } = detail?.subscription ?? {};
  const end = subscriptionExpiringAt || (isGift(detail) && endingAt);
  if (name === 'STD') return undefined;
  if (end) return { kind: 'ends', date: end } as const;
  if (trialEndsAt && !checkDateExpire(trialEndsAt)) return { kind: 'trialEnds', date: trialEndsAt } as const;
  return renewalDate ? ({ kind: 'renews', date: renewalDate } as const) : undefined;
};

/** The day until which the plan would stay if it were cancelled now; undefined if there is nothing to cancel. */
export const endIfCancelled = (detail: Detail) => {
  const next = nextDateOf(detail);
  return next?.kind === 'ends' ? undefined : next?.date;
};

/** What the pages say on which the renter's plan is cancelled or kept. */
export const currentTerms = ({ rentTrackV3: { rtSubscriptionDetail: detail } }: RootState) => {
  const { name, frequency } = detail?.subscription ?? {};
  const next = nextDateOf(detail);
  return [name, frequency, next?.kind, next && formatDay(next.date)];
};

const DEFAULT_POINT_COUNT = { STD: 3, PLUS: 4, PREM: 6 };

/** A plan's points and button text, from remote config or our own. */
export const contentOf = (code: PlanOnSale, config: SubscriptionOverviewConfig | null, isFreeSuppressed: boolean) => {
  const { stdPointData, plusPointData, premPointData, plusPoints, premPoints } = config ?? {};
  const title = isFreeSuppressed ? 'titleSupFee' : 'title';
  const { points, button } = {
    STD: { points: stdPointData, button: config?.btnStandTxt?.title },
    PLUS: { points: isFreeSuppressed ? plusPoints : plusPointData, button: config?.btnPlusTxt?.[title] },
    PREM: { points: isFreeSuppressed ? premPoints : premPointData, button: config?.btnPremTxt?.[title] },
  }[code];
  const defaults = plan.points.slice(0, DEFAULT_POINT_COUNT[code]).map((heading): SubscriptionPoint => ({ heading }));
  return { points: points?.length ? points : defaults, button: button || chooser.choose(planNames[code]) };
};

export const standardTerms = (config: SubscriptionOverviewConfig | null) => ({
  included: config?.stdDialog?.included ?? plan.points.slice(0, DEFAULT_POINT_COUNT.STD),
  notIncluded: config?.stdDialog?.notIncluded ?? plan.points.slice(DEFAULT_POINT_COUNT.STD),
});

/** The price that stands for a plan: the monthly one, if it has one. */
export const listPriceOf = (product: SubscriptionProduct): SubscriptionPrice | undefined =>
  priceOf(product, 'MONTHLY') ?? product.prices[0];
