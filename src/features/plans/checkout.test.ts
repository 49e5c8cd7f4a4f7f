import { stripeUrl, webAppUrl } from '@/core/config';
import { push } from '@/core/navigation/actions';
import { Analytics } from '@/core/services/analytics';
import { FacebookAnalytics } from '@/core/services/socialAds';
import { LocalStorage } from '@/core/storage';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import { subscriptionDetail } from '@/state/rentTrackV3';
import type { SubscriptionPrice } from '@/state/types/subscriptionRecords';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import * as checkout from './checkout';
import { checkPendingOrder } from './pendingOrder';

const START = '/account/payment-history';
const price = { id: 'month', frequency: 'MONTHLY', price: 4.99 } as const;
const first = () => checkout.postSubscription('NORMAL', 'PLUS', 'plus', 'month', 'MONTHLY');
const upgrade = (code = 'PLUS', chosen: SubscriptionPrice = price) =>
  checkout.postSubscriptionUpgradeApi('SETTINGS', code, 'plus', chosen);

const setUp = () => {
  const { dispatch, getState } = inStore();
  dispatch(push(START));
  const logEvent = jest.spyOn(Analytics, 'logEvent').mockClear();
  const logPurchase = jest.spyOn(FacebookAnalytics, 'logPurchase').mockClear();
  return { dispatch, calls: fakeBackEnd(), logEvent, logPurchase, pathname: () => getState().router.location.pathname };
};

test.each([
  [first, { subscriptionStatus: 'FAILED' }],
  [first, { subscriptionStatus: 'REQUIRES_PAYMENT' }],
  [upgrade, { subscriptionStatus: 'FAILED', url: `${stripeUrl}cs_1` }],
  [upgrade, { subscriptionStatus: 'OTHER' }],
])('%p answered %j fails in place', async (order, answer) => {
  const { dispatch, calls, logEvent, pathname } = setUp();
  const failure = dispatch(order()).catch((error: unknown) => error);
  await respond(calls, '/subscription', answer);
  expect(await failure).toEqual({ error: { message: 'Something went wrong' } });
  expect([pathname(), logEvent.mock.calls]).toEqual([START, []]);
});

test.each([
  [{ subscriptionStatus: 'FAILED' }, 200, 'Visa 4242 was declined. Your plan hasn’t changed. You can try again.'],
  [{ subscriptionStatus: 'REQUIRES_PAYMENT' }, 200, ''],
  [null, 409, ''],
])('an order with a known card that is answered %j (%p) adds "%s"', async (answer, status, subTitle) => {
  const { dispatch, calls } = setUp();
  const showError = jest.spyOn(ToastController, 'showError').mockClear();
  const paymentMethod = { brand: 'visa', last4Digit: '4242', expMonth: 1, expYear: 2030 };
  dispatch(subscriptionDetail.success({ subscription: null, paymentMethod }));
  const order = dispatch(upgrade()).catch(() => 'failed');
  await respond(calls, '/subscription/upgrade', answer, status);
  expect(await order).toBe('failed');
  expect(showError.mock.calls).toEqual([[expect.objectContaining({ subTitle })]]);
});

test.each([
  ['PLUS', true, '/rent-track/subscription-success/UPGRADE/PLUS/MONTHLY'],
  ['PLUS', false, '/rent-track/success-screen/PLUS/NOT_STARTED'],
  ['PREM', true, '/rent-track/success-screen/PREM/STARTED'],
])('an upgrade to %s, tracking: %p, ends at %s', async (code, isRTStarted, path) => {
  const { dispatch, calls, pathname } = setUp();
  const work = dispatch(upgrade(code));
  await respond(calls, '/subscription/upgrade', { subscriptionStatus: 'UPGRADED', isRTStarted });
  await work;
  expect(pathname()).toBe(path);
});

test('Standard is ordered without a price, and phones log no purchase for it', async () => {
  const { dispatch, calls, logEvent, logPurchase } = setUp();
  const work = dispatch(checkout.postSubscription('NORMAL', 'STD', 'std', null, 'NONE'));
  const { body } = await respond(calls, '/subscription/v2', { subscriptionStatus: 'COMPLETED' });
  await work;
  expect(body).toEqual({
    productId: 'std',
    successUrl: `${webAppUrl}/rent-track/payment-processing/NORMAL/STD/NONE`,
    cancelUrl: `${webAppUrl}/home/dovrel-grow/`,
  });
  expect([logEvent.mock.calls, logPurchase.mock.calls]).toEqual([[['StdSubscriptionSignUp']], []]);
});

const due = { subscriptionStatus: 'REQUIRES_PAYMENT', subscriptionOrderId: 'o1', url: `${stripeUrl}cs_1` };

const confirm = (subscriptionOrderId?: string) => {
  const purchase = { flowType: 'NORMAL', subscriptionCode: 'PLUS', frequency: 'MONTHLY', subscriptionOrderId };
  return checkout.requestUpdateStatus(purchase, new AbortController().signal);
};

test('a phone pays in its web view, and the return logs the stored order once', async () => {
  const { dispatch, calls, logEvent, pathname } = setUp();
  const work = dispatch(first());
  await respond(calls, '/subscription/v2', due);
  await work;
  expect(pathname()).toBe('/rent-track/redirect-to-payment/cs_1');

  for (const id of [undefined, 'o1']) {
    dispatch(push(START));
    const outcome = dispatch(confirm(id));
    await respond(calls, '/subscription/products', [{ code: 'PLUS', prices: [price] }]);
    await respond(calls, '/subscription/order/o1', { status: 'completed' });
    expect([await outcome, pathname()]).toEqual(['done', '/rent-track/success-screen/PLUS/NOT_STARTED']);
  }
  expect(logEvent.mock.calls).toEqual([
    ['PlusSubscriptionSignUp'],
    ['purchase', { order_id: 'o1', amount: '4.99', frequency: 'MONTHLY', item_id: 'PLUS', item_name: 'PLUS' }],
  ]);
  expect(await LocalStorage.getItem('SUBSCRIPTION_ORDER_ID')).toBeNull();
});

test('the return from a paid checkout asks for its own order, though another plan’s was opened later', async () => {
  const { dispatch, calls, pathname } = setUp();
  for (const [code, subscriptionOrderId] of [
    ['PLUS', 'o1'],
    ['PREM', 'o2'],
  ]) {
    const work = dispatch(checkout.postSubscription('NORMAL', code, code, 'month', 'MONTHLY'));
    await respond(calls, '/subscription/v2', { ...due, subscriptionOrderId });
    await work;
  }
  const outcome = dispatch(confirm());
  await respond(calls, '/subscription/products', []);
  await respond(calls, '/subscription/order/o1', { status: 'completed' });
  await outcome;
  expect(pathname()).toBe('/rent-track/success-screen/PLUS/NOT_STARTED');
  expect(await dispatch(checkPendingOrder())).toBe(false);
});

test.each([
  [{ subscription: null }, 200, 'notFound', START],
  [{ subscription: { name: 'STD' } }, 200, 'notFound', START],
  [{ subscription: { name: 'PLUS' } }, 200, 'done', '/account/subscription'],
  [null, 500, 'unconfirmed', START],
])('a return without a stored order to an account with %j (%p) is %s', async (answer, status, expected, endsAt) => {
  const { dispatch, calls, pathname } = setUp();
  const outcome = dispatch(confirm());
  await respond(calls, '/subscription/products', []);
  await respond(calls, '/subscription', answer, status);
  expect([await outcome, pathname()]).toEqual([expected, endsAt]);
});

test('an order that the back end doesn’t know is not found, and no longer asked for', async () => {
  const { dispatch, calls } = setUp();
  const outcome = dispatch(confirm('gone'));
  await respond(calls, '/subscription/products', []);
  await respond(calls, '/subscription/order/gone', null, 404);
  expect([await outcome, calls]).toEqual(['notFound', []]);
});

describe('an order for the year, left while it is slow, and then one for the month', () => {
  const year = { id: 'year', frequency: 'ANUALLY', price: 49.99 } as const;
  const payAgain = (times = 1) => {
    const app = setUp();
    const orders = [app.dispatch(upgrade('PREM', year)).catch(() => 'failed')];
    for (let time = 0; time < times; time += 1) {
      app.dispatch(push('/home'));
      app.dispatch(push(START));
      orders.push(app.dispatch(upgrade('PREM')).catch(() => 'failed'));
    }
    return { ...app, all: Promise.all(orders) };
  };

  test('the year was charged: nothing more is ordered, and no month is confirmed', async () => {
    const { calls, all, logEvent, pathname } = payAgain();
    await respond(calls, '/subscription/upgrade', { subscriptionStatus: 'UPGRADED', isRTStarted: true });
    await all;
    expect([calls, pathname()]).toEqual([[], '/account/subscription']);
    const purchases = logEvent.mock.calls.filter(([name]) => name === 'purchase');
    expect(purchases).toEqual([['purchase', expect.objectContaining({ frequency: 'ANUALLY' })]]);
  });

  test.each([1, 2])(
    'the year was not paid: the month, chosen %i times, is ordered, and its checkout opens',
    async (times) => {
      const { calls, all, pathname } = payAgain(times);
      await respond(calls, '/subscription/upgrade', due);
      const { body } = await respond(calls, '/subscription/upgrade', { ...due, url: `${stripeUrl}cs_2` });
      await all;
      expect(body).toMatchObject({ priceId: 'month' });
      expect([calls, pathname()]).toEqual([[], '/rent-track/redirect-to-payment/cs_2']);
    },
  );
});

test('a year that was charged although its response was lost is not confirmed as the month', async () => {
  const { dispatch, calls, logEvent, pathname } = setUp();
  const year = dispatch(upgrade('PREM', { ...price, frequency: 'ANUALLY' })).catch(() => 'failed');
  await respond(calls, '/subscription/upgrade', null, 504);
  await respond(calls, '/subscription', { subscription: null });
  expect(await year).toBe('failed');

  // The back end completes it only after the next look.
  const month = dispatch(upgrade('PREM'));
  await respond(calls, '/subscription', { subscription: null });
  await respond(calls, '/subscription/upgrade', null, 409);
  await respond(calls, '/subscription', { subscription: { name: 'PREM', frequency: 'ANUALLY' } });
  await respond(calls, '/rent-tracker/settings', []);
  await month;
  expect([pathname(), logEvent.mock.calls]).toEqual(['/account/subscription', []]);
});

test('a purchase with the card on file settles a checkout that was left open', async () => {
  const { dispatch, calls } = setUp();
  const left = dispatch(first());
  await respond(calls, '/subscription/v2', due);
  await left;
  const bought = dispatch(upgrade('PREM'));
  await respond(calls, '/subscription/upgrade', { subscriptionStatus: 'UPGRADED' });
  await bought;
  expect(await dispatch(checkPendingOrder())).toBe(false);
});

test('an order that an earlier version of the app has stored still warns', async () => {
  const { dispatch, calls } = setUp();
  await LocalStorage.setItem('SUBSCRIPTION_ORDER_ID', 'o0');
  await LocalStorage.setItem('openOrders', '{}');
  const check = dispatch(checkPendingOrder());
  await respond(calls, '/subscription/order/o0', { status: 'pending' });
  expect(await check).toBe(true);
});

test('a renter who has left is not taken to the checkout', async () => {
  const { dispatch, calls } = setUp();
  await LocalStorage.removeItem('SUBSCRIPTION_ORDER_ID');
  const work = dispatch(first());
  dispatch(push('/home'));
  await respond(calls, '/subscription/v2', due);
  await work;
  expect(await LocalStorage.getItem('SUBSCRIPTION_ORDER_ID')).toBeNull();
});

test.each([
  [{ status: true }, 200, 'done'],
  [{ status: 'FAILED' }, 200, 'failed'],
  [null, 404, 'done'],
  [null, 500, 'unconfirmed'],
])('a card change answered %j (%p) is %s, and is no purchase', async (answer, status, expected) => {
  const { dispatch, calls, logEvent, logPurchase } = setUp();
  await LocalStorage.setItem('UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID', 'c1');
  const change = { flowType: 'UPDATE', subscriptionCode: 'CURRENT', frequency: 'NONE' };
  const outcome = dispatch(checkout.requestUpdateStatusUpdatePaymentDetails(change, new AbortController().signal));
  await respond(calls, '/payments/card-session/c1', answer, status);
  expect([await outcome, logEvent.mock.calls, logPurchase.mock.calls]).toEqual([expected, [], []]);
});
