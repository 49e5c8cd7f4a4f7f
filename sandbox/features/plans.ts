import type { PartnerOffer } from '@/state/referralProgram';
import type { Call, Me, Routes, Settings, Stage } from '../api.ts';
import { DAY, daysFrom, Refusal } from '../api.ts';
import type { World } from '../world.ts';
import { codes, isRedeemed } from './partners.ts';

type Code = 'STD' | 'PLUS' | 'PREM';
type Frequency = 'MONTHLY' | 'ANUALLY';

/** An ordered plan; active once its checkout is paid. */
type Bought = { order: string; product: string; price: string; at: number };

/** Free days for a plan from a partner's code. */
const GIFT = 90;

export const start = (): { bought: Bought[]; gift?: Code; giftedAt: number } => ({ bought: [], giftedAt: 0 });

const pricesOf = (code: Code, monthly: number, yearly: number) => [
  {
    id: `${code}-month`,
    frequency: 'MONTHLY' as Frequency,
    price: monthly,
    discountedPrice: monthly,
    trialDuration: 0,
  },
  { id: `${code}-year`, frequency: 'ANUALLY' as Frequency, price: yearly, discountedPrice: yearly, trialDuration: 0 },
];

/** Prices are in pounds. */
const products = [
  { id: 'plan-standard', type: 'NORMAL', code: 'STD' as Code, prices: pricesOf('STD', 0, 0) },
  { id: 'plan-plus', type: 'NORMAL', code: 'PLUS' as Code, prices: pricesOf('PLUS', 4.99, 49.99) },
  { id: 'plan-premium', type: 'NORMAL', code: 'PREM' as Code, prices: pricesOf('PREM', 9.99, 99.99) },
].map((product) => ({ ...product, eligibleForDiscount: false }));

const choiceOf = (productId: string, priceId?: string) => {
  const product = products.find(({ id }) => id === productId);
  const price = product?.prices.find(({ id }) => id === priceId) ?? product?.prices[0];
  if (!product || !price) throw new Refusal(404, 'This plan is not on sale any more.');
  return { product, price };
};

export const finished: Stage = (me, now, world) => {
  const { id } = world.checkout({ title: 'Plus', amount: 499, paid: '/', declined: '/', left: '/' });
  world.orders.find((order) => order.id === id)!.state = 'paid';
  me.plans.bought.push({ order: id, product: 'plan-plus', price: 'PLUS-month', at: now.getTime() - 40 * DAY });
};

const isPaid = (world: World, { order }: Bought) =>
  world.orders.some(({ id, state }) => id === order && state === 'paid');

/** The plan that the renter has now. */
export const planOf = (me: Me, world: World) => {
  const last = me.plans.bought.findLast((one) => isPaid(world, one));
  const { gift, giftedAt: at } = me.plans;
  if (!last) return gift && { code: gift, frequency: 'MONTHLY' as Frequency, at, endsAt: at + GIFT * DAY };
  const { product, price } = choiceOf(last.product, last.price);
  return { code: product.code, frequency: price.frequency, at: last.at, endsAt: undefined };
};

type Purchase = { productId: string; priceId: string; successUrl: string; cancelUrl: string };

const buy = ({ me, body, world, now }: Call<Purchase>) => {
  const { product, price } = choiceOf(body.productId, body.priceId);
  const { id, url } = world.checkout({
    title: `Dovrel Grow ${product.code}`,
    amount: Math.round(price.price * 100),
    paid: body.successUrl,
    declined: body.cancelUrl,
    left: body.cancelUrl,
  });
  me.plans.bought.push({ order: id, product: product.id, price: price.id, at: now.getTime() });
  return { subscriptionStatus: 'REQUIRES_PAYMENT', subscriptionOrderId: id, url, isRTStarted: false };
};

export const routes: Routes = {
  'GET /subscription': ({ me, world, now }) => {
    const plan = planOf(me, world);
    if (!plan)
      return { subscription: null, paymentMethod: null, isUpgradeAvailable: true, eligibleForFreeTrial: false };
    const days = plan.frequency === 'MONTHLY' ? 30 : 365;
    const daysUsed = Math.floor((now.getTime() - plan.at) / DAY);
    return {
      subscription: {
        name: plan.code,
        startedAt: new Date(plan.at).toISOString(),
        frequency: plan.frequency,
        renewalDate: daysFrom(now, days - (daysUsed % days)),
        isExistingUser: plan.endsAt !== undefined,
        ...(plan.endsAt && { endingAt: new Date(plan.endsAt).toISOString() }),
      },
      paymentMethod: { brand: 'visa', last4Digit: '4242', expMonth: 11, expYear: now.getUTCFullYear() + 2 },
      isUpgradeAvailable: plan.code !== 'PREM',
      eligibleForFreeTrial: false,
    };
  },
  'GET /subscription/products': ({ query }) => products.map((one) => ({ ...one, type: query.type ?? one.type })),
  'POST /subscription/v2': buy,
  'POST /subscription/upgrade': buy,
  'GET /subscription/order/:id': ({ world, id }) => {
    const order = world.orders.find((one) => one.id === id);
    const status =
      order?.state === 'paid'
        ? 'COMPLETED'
        : order?.state === 'open' || order?.state === 'pending'
          ? 'PENDING'
          : 'FAILED';
    return { status, isRTStarted: false };
  },
  'GET /subscription/payments': ({ me, world }) =>
    me.plans.bought
      .filter((one) => isPaid(world, one))
      .map(({ order, at }) => ({
        date: new Date(at).toISOString(),
        amount: world.orders.find(({ id }) => id === order)?.amount,
      })),

  'GET /dovrel-plus/dovrel-grow': ({ me, world }) => ({
    subscription: planOf(me, world)?.code ?? '',
    rentTracking: false,
    kestrumCredit: false,
    equifaxCreditCheck: false,
    equifaxFhi: false,
  }),
  // An offer code from a partner's link, redeemed once the renter has signed in.
  'POST /dovrel-plus/partner/embed': ({ me, world, body, now }: Call<PartnerOffer>) => {
    if (!codes.includes(body.code)) return { statusCode: 'code_not_found' };
    if (planOf(me, world)) return { statusCode: me.plans.gift ? 'embed_subscription_found' : 'subscription_found' };
    if (isRedeemed(world, body.code) && me.account.partnerCode !== body.code) {
      return { statusCode: 'code_already_redeemed' };
    }
    Object.assign(me.account, { partner: body.partner, partnerCode: body.code });
    Object.assign(me.plans, { gift: 'PLUS', giftedAt: now.getTime() });
    return { statusCode: 'subscription_activated' };
  },
};

export const settings: Settings = ({ url }) => {
  const overview = {
    subTitle: 'Choose the plan that suits you. Change or stop it whenever you like.',
    linkText: 'How Dovrel Grow works',
    link: url('/sandbox/partner/dovrel-grow'),
    flashOffer: { show: false, urlWeb: '', urlMobile: '' },
    stdPointData: [{ heading: 'Your Leasecard, ready to share' }, { heading: 'A monthly look at your credit score' }],
    plusPointData: [
      { heading: 'Everything in Standard' },
      {
        heading: 'Your rent reported to credit agencies',
        title: 'Rent that counts',
        content: 'Each rent payment made on time is added to your credit file, as a mortgage payment would be.',
      },
      { heading: 'A budget that fills itself in' },
    ],
    premPointData: [
      { heading: 'Everything in Plus' },
      { heading: 'A credit line that builds your score' },
      { heading: 'Cover for a missed rent payment' },
    ],
    plusPoints: [{ heading: 'Your rent reported to credit agencies' }, { heading: 'A budget that fills itself in' }],
    premPoints: [{ heading: 'Everything in Plus' }, { heading: 'A credit line that builds your score' }],
    btnStandTxt: { title: 'Stay with Standard' },
    btnPlusTxt: { title: 'Choose Plus', titleSupFee: 'Start with Plus' },
    btnPremTxt: { title: 'Choose Premium', titleSupFee: 'Start with Premium' },
    stdDialog: {
      included: ['Your Leasecard', 'A monthly look at your credit score'],
      notIncluded: ['Rent reported to credit agencies', 'Budget tracker'],
    },
  };

  return {
    suppress_free: false,
    subscription_overview_screen: overview,
    suppress_free_subscription_overview: overview,
    subscription_description: {},
    sub_bill_page_content: {},
  };
};
