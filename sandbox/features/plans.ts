import type { PartnerOffer } from '@/state/referralProgram';
import type { PlanOrder, ReturnUrls } from '@/state/shared/plans/api';
import type { SubscriptionDetail, SubscriptionOrder } from '@/state/types/subscriptionRecords';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { DAY, find, Refusal } from '../api.ts';
import type { Code, Plans, Purchase } from '../subscriptions.ts';
import {
  cardOf,
  codesInOrder,
  FLASH_SALE,
  GIFT_DAYS,
  give,
  hasPaid,
  names,
  paymentsOf,
  planOf,
  productsFor,
} from '../subscriptions.ts';
import { isTracking } from '../trackings.ts';
import type { Order, World } from '../world.ts';
import { isReporting } from './kestrum.ts';
import { codes, isRedeemed } from './partners.ts';
import { financeScoreOf, hasCreditProfile } from './premium.ts';

export { planOf };
export { settings } from '../planTexts.ts';

export const start = (): Plans => ({ purchases: [], cardChanges: [], isCardDeclined: false, giftedAt: 0 });

const iso = (time: number | undefined) => (time === undefined ? null : new Date(time).toISOString());

const openOrder = (world: World, title: string, amount: number, { successUrl, cancelUrl }: ReturnUrls) =>
  world.checkout({ title, amount, paid: successUrl, declined: cancelUrl, left: cancelUrl });

/** Orders a plan. It starts once the order is paid. */
const order = (me: Me, world: World, terms: Omit<Purchase, 'order'>, urls: ReturnUrls) => {
  const { id, url } = openOrder(world, `Dovrel Grow ${names[terms.code]}`, terms.trialDays ? 0 : terms.amount, urls);
  me.plans.purchases.push({ ...terms, order: id });
  return { placed: find(world.orders, id), url };
};

const subscribed =
  (code: Code, amount: number, daysAgo: number): Stage =>
  (me, now, world) => {
    const terms = { code, amount, frequency: 'MONTHLY' as const, trialDays: 0, at: now.getTime() - daysAgo * DAY };
    order(me, world, terms, { successUrl: '/', cancelUrl: '/' }).placed.state = 'paid';
  };

export const standard = subscribed('STD', 0, 20);
export const finished = subscribed('PLUS', 499, 375);
export const premium = subscribed('PREM', 999, 200);

const termsOf = ({ me, world, now, body }: Call<PlanOrder>) => {
  const { code, prices, eligibleForDiscount } = find(productsFor(me), body.productId);
  const price = code === 'STD' ? prices[0] : find(prices, body.priceId ?? '');
  const plan = planOf(me, world);
  const isRenewal = plan?.isGift && code === plan.code;
  if (plan && !isRenewal && codesInOrder.indexOf(code) <= codesInOrder.indexOf(plan.code)) {
    throw new Refusal(409, `You are already on ${names[plan.code]}.`);
  }
  return {
    code,
    frequency: price.frequency,
    amount: Math.round((eligibleForDiscount ? price.discountedPrice : price.price) * 100),
    trialDays: hasPaid(me, world) ? 0 : price.trialDuration,
    at: now.getTime(),
  };
};

/** `done` is the status of an order that needs no hosted checkout. */
const buy = (call: Call<PlanOrder>, done: string): SubscriptionOrder => {
  const { me, world, body } = call;
  const terms = termsOf(call);
  // Standard is free, and can be taken meanwhile.
  if (terms.amount) world.closeCheckouts(me.plans.purchases.map((purchase) => purchase.order));
  const { placed, url } = order(me, world, terms, body);
  const answer = { subscriptionOrderId: placed.id, isRTStarted: isTracking(me) };
  if (terms.amount && !cardOf(me, world)) return { ...answer, subscriptionStatus: 'REQUIRES_PAYMENT', url };
  const isDeclined = terms.amount > 0 && me.plans.isCardDeclined;
  me.plans.isCardDeclined = false;
  placed.state = isDeclined ? 'declined' : 'paid';
  return { ...answer, subscriptionStatus: isDeclined ? 'FAILED' : done };
};

const orderStatuses: Record<Order['state'], string> = {
  open: 'PENDING',
  pending: 'PENDING',
  paid: 'COMPLETED',
  declined: 'FAILED',
  left: 'FAILED',
};

const statusOf = (world: World, own: string[], id: string) =>
  orderStatuses[find(world.orders, own.includes(id) ? id : '').state];

const detailOf = ({ me, world }: Call): SubscriptionDetail => {
  const plan = planOf(me, world);
  return {
    subscription: plan
      ? {
          name: plan.code,
          startedAt: new Date(plan.at).toISOString(),
          frequency: plan.purchase?.frequency ?? 'MONTHLY',
          renewalDate: iso(plan.renewsAt),
          trialEndsAt: iso(plan.trialEndsAt),
          subscriptionExpiringAt: iso(plan.purchase?.endsAt),
          endingAt: iso(plan.giftEndsAt),
          isExistingUser: plan.isGift === true,
        }
      : null,
    paymentMethod: cardOf(me, world),
    isUpgradeAvailable: plan?.code !== 'PREM',
    eligibleForFreeTrial: !hasPaid(me, world),
  };
};

export const routes: Routes = {
  'GET /subscription': detailOf,
  'GET /subscription/products': ({ me, query }) => productsFor(me, query.type),
  'GET /subscription/payments': ({ me, world }) => paymentsOf(me, world),
  'POST /subscription/v2': (call: Call<PlanOrder>) => buy(call, 'COMPLETED'),
  'POST /subscription/upgrade': (call: Call<PlanOrder>) => buy(call, 'UPGRADED'),
  'GET /subscription/order/:id': ({ me, world, id }) => {
    const own = me.plans.purchases.map((purchase) => purchase.order);
    return { status: statusOf(world, own, id), isRTStarted: isTracking(me) };
  },
  'POST /subscription/downgrade': ({ me, world }) => {
    const { purchase, renewsAt } = planOf(me, world) ?? {};
    if (!purchase?.amount) throw new Refusal(409, 'You have no paid plan to cancel.');
    purchase.endsAt ??= renewsAt;
  },
  'POST /subscription/undo/downgrade': ({ me, world }) => {
    const { purchase } = planOf(me, world) ?? {};
    if (!purchase?.amount) throw new Refusal(409, 'Your plan has already ended.');
    delete purchase.endsAt;
  },
  'POST /payments/card-session': ({ me, world, body }: Call<ReturnUrls>) => {
    const { id, url } = openOrder(world, 'Your new card', 0, body);
    me.plans.cardChanges.push(id);
    return { id, url };
  },
  'GET /payments/card-session/:id': ({ me, world, id }) => {
    const status = statusOf(world, me.plans.cardChanges, id);
    return { status: status === 'PENDING' ? '' : status };
  },

  'PUT /dovrel-plus/interest': ({ me, body }: Call<Plans['interest']>) => {
    me.plans.interest = body;
    return { success: true };
  },
  'GET /dovrel-plus/dovrel-grow': ({ me, now, world }) => ({
    subscription: planOf(me, world)?.code ?? '',
    rentTracking: isTracking(me),
    kestrumCredit: isReporting(me, world),
    equifaxCreditCheck: hasCreditProfile(me, world),
    equifaxFhi: financeScoreOf(me, now, world).status === 'success',
  }),
  // An offer code from a partner's link, redeemed once the renter has signed in. Their gift is Plus; only a new renter,
  // who signs up with the code, gets Premium.
  'POST /dovrel-plus/partner/embed': ({ me, world, body, now }: Call<PartnerOffer>) => {
    if (!codes.includes(body.code)) return { statusCode: 'code_not_found' };
    if (planOf(me, world)) return { statusCode: me.plans.gift ? 'embed_subscription_found' : 'subscription_found' };
    if (isRedeemed(world.renters, body.code) && me.account.partnerCode !== body.code) {
      return { statusCode: 'code_already_redeemed' };
    }
    Object.assign(me.account, { partner: body.partner, partnerCode: body.code });
    give(me, 'PLUS', now.getTime());
    return { statusCode: 'subscription_activated' };
  },
};

export const controls = {
  declineCard: {
    label: 'The bank will decline the card on file at the next upgrade',
    appliesTo: (me, _now, world) => cardOf(me, world) !== null && !me.plans.isCardDeclined,
    run: (me) => void (me.plans.isCardDeclined = true),
  },
  periodEnds: {
    label: 'Time passes, for everyone, until the plan renews or ends',
    appliesTo: (me, _now, world) => (planOf(me, world)?.code ?? 'STD') !== 'STD',
    run: (me, now, world) => {
      const plan = planOf(me, world);
      world.advance((plan?.renewsAt ?? plan?.purchase?.endsAt ?? plan?.giftEndsAt ?? now.getTime()) - now.getTime());
    },
  },
  flashSale: {
    label: 'Our team adds the renter to the flash sale: 30% off Premium',
    appliesTo: (me, _now, world) => !me.account.partner && planOf(me, world)?.code !== 'PREM',
    run: (me) => void (me.account.partner = FLASH_SALE),
  },
  giveFreePlus: {
    label: 'A partner gave the renter free Plus, which ends in a week',
    appliesTo: (me, _now, world) => !planOf(me, world),
    run: (me, now) => give(me, 'PLUS', now.getTime() - (GIFT_DAYS - 7) * DAY),
  },
} satisfies Controls;
