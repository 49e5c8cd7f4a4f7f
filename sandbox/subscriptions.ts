// The plans on sale, and what follows from a renter's orders: their plan, their card and their payments.
import type { PlanFrequency } from '@/state/types/subscriptionRecords';
import type { Me } from './api.ts';
import { DAY } from './api.ts';
import type { World } from './world.ts';

export const codesInOrder = ['STD', 'PLUS', 'PREM'] as const;
export type Code = (typeof codesInOrder)[number];
export const names = { STD: 'Standard', PLUS: 'Plus', PREM: 'Premium' };

export const FLASH_SALE = 'flash_sale_jan_2023';
/** How long a plan from a partner's code is free. */
export const GIFT_DAYS = 90;

/** An ordered plan. Times are in milliseconds. */
export type Purchase = {
  order: string;
  code: Code;
  frequency: PlanFrequency;
  /** Pence for each period. */
  amount: number;
  trialDays: number;
  at: number;
  /** Set by a cancellation. */
  endsAt?: number;
};

export type Plans = {
  purchases: Purchase[];
  /** The orders of the card sessions. */
  cardChanges: string[];
  isCardDeclined: boolean;
  gift?: Code;
  giftedAt: number;
  interest?: Record<string, number>;
};

/** Gives a free plan, as a partner's code does. */
export const give = ({ plans }: Me, gift: Code, giftedAt: number) => void Object.assign(plans, { gift, giftedAt });

/** In pounds. `sale` applies in the flash sale. */
const priceList: Record<Code, { regular: number[]; sale?: number[]; trialDays?: number }> = {
  STD: { regular: [0, 0] },
  PLUS: { regular: [4.99, 49.99] },
  PREM: { regular: [9.99, 99.99], sale: [6.99, 69.99], trialDays: 30 },
};
const frequencies: PlanFrequency[] = ['MONTHLY', 'ANUALLY'];

export const productsFor = (me: Me, type = 'NORMAL') =>
  codesInOrder.map((code) => {
    const { regular, sale, trialDays = 0 } = priceList[code];
    return {
      id: `plan-${names[code].toLowerCase()}`,
      type,
      code,
      eligibleForDiscount: sale !== undefined && me.account.partner === FLASH_SALE,
      prices: frequencies.map((frequency, index) => ({
        id: `${code}-${index ? 'year' : 'month'}`,
        frequency,
        price: regular[index],
        discountedPrice: (sale ?? regular)[index],
        trialDuration: trialDays,
      })),
    };
  });

const isPaid = (world: World, order: string) => world.orders.some(({ id, state }) => id === order && state === 'paid');

/** Standard doesn't count beside a paid plan: it may have been taken while that plan's payment was pending. */
const paidPurchases = (me: Me, world: World) => {
  const placed = me.plans.purchases.filter(({ order }) => isPaid(world, order));
  const paid = placed.filter(({ amount }) => amount > 0);
  return paid.length > 0 ? paid : placed;
};

/** Whether the renter has ever bought a paid plan. */
export const hasPaid = (me: Me, world: World) => paidPurchases(me, world).some(({ amount }) => amount > 0);

const cards = [
  { brand: 'visa', last4Digit: '4242' },
  { brand: 'mastercard', last4Digit: '4444' },
];

/** The card on file. Each change swaps it for the other one. */
export const cardOf = (me: Me, world: World) => {
  if (!hasPaid(me, world)) return null;
  const changes = me.plans.cardChanges.filter((order) => isPaid(world, order)).length;
  return { ...cards[changes % cards.length], expMonth: 11, expYear: world.now().getUTCFullYear() + 2 };
};

/** When the charge with this index is due. The 31st becomes the last day of a shorter month. */
const chargeAt = ({ at, trialDays, frequency }: Purchase, index: number) => {
  const date = new Date(at + trialDays * DAY);
  const day = date.getUTCDate();
  date.setUTCMonth(date.getUTCMonth() + index * (frequency === 'MONTHLY' ? 1 : 12));
  if (date.getUTCDate() !== day) date.setUTCDate(0);
  return date.getTime();
};

const chargesUntil = (purchase: Purchase, time: number) => {
  const times: number[] = [];
  while (chargeAt(purchase, times.length) <= time) times.push(chargeAt(purchase, times.length));
  return times;
};

type Plan = {
  code: Code;
  at: number;
  purchase?: Purchase;
  renewsAt?: number;
  trialEndsAt?: number;
  isGift?: boolean;
  giftEndsAt?: number;
};

/** The plan that the renter has now. One that has ended leaves them on Standard. */
export const planOf = (me: Me, world: World): Plan | undefined => {
  const now = world.now().getTime();
  const purchase = paidPurchases(me, world).at(-1);
  if (!purchase) {
    const { gift, giftedAt } = me.plans;
    const giftEndsAt = giftedAt + GIFT_DAYS * DAY;
    if (!gift) return undefined;
    return giftEndsAt > now ? { code: gift, at: giftedAt, isGift: true, giftEndsAt } : { code: 'STD', at: giftEndsAt };
  }
  const { code, at, amount, trialDays, endsAt } = purchase;
  if (endsAt !== undefined && endsAt <= now) return { code: 'STD', at: endsAt };
  const renews = amount > 0 && endsAt === undefined;
  return {
    code,
    at,
    purchase,
    renewsAt: renews ? chargeAt(purchase, chargesUntil(purchase, now).length) : undefined,
    trialEndsAt: trialDays ? chargeAt(purchase, 0) : undefined,
  };
};

/** Every charge so far, oldest first. A plan is charged until it ends or the next one starts. */
export const paymentsOf = (me: Me, world: World) =>
  paidPurchases(me, world).flatMap((purchase, index, all) => {
    const end = Math.min(purchase.endsAt ?? Infinity, all[index + 1]?.at ?? Infinity);
    const times = purchase.amount ? chargesUntil(purchase, Math.min(world.now().getTime(), end - 1)) : [];
    return times.map((time) => ({ date: new Date(time).toISOString(), amount: purchase.amount }));
  });
