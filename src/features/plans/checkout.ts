import { failureWith, reportUnexpected, showFailure, statusOf } from '@/core/api/failures';
import { once } from '@/core/api/once';
import { poll } from '@/core/api/poll';
import { load, send } from '@/core/api/requests';
import { currentWebAppUrl } from '@/core/links';
import { backTo, push, replace } from '@/core/navigation/actions';
import { path } from '@/core/navigation/match';
import { navigationCount } from '@/core/navigation/router';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction, Thunk } from '@/core/store';
import { errors } from '@/core/texts/errors';
import { openCheckout } from '@/features/checkout/shared/openCheckout';
import { cardChange, orderStatus, setOrderPending, subscriptionOrder, subscriptionUpgrade } from '@/state/rentTrackV3';
import { getSubscriptionDetail, getSubscriptionListApi } from '@/state/shared/plans/actions';
import * as api from '@/state/shared/plans/api';
import { PAYMENT_STATUS, UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID } from '@/state/shared/plans/constants';
import type { FlowType } from '@/state/shared/plans/constants';
import * as paths from '@/state/shared/plans/paths';
import { currentPlan } from '@/state/shared/plans/selectors';
import { getRentTrackingSettings } from '@/state/shared/tracking/api';
import type {
  OrderStatus,
  SubscriptionDetail,
  SubscriptionOrder,
  SubscriptionPrice,
} from '@/state/types/subscriptionRecords';
import { firebaseEventTrigger, logPurchaseAnalyticsEvent } from './events';
import { forgetOrders, isOrderStored, lastOrderFor, progressOf, rememberOrder, settleOrders } from './pendingOrder';
import { describeCard, hasPaidPlan } from './rules';
import { bill as texts } from './texts';

const POLL_INTERVAL_MS = 3000;
/** After this long the renter is told that the payment isn't confirmed yet. */
const POLL_TIMEOUT_MS = 60_000;

const rtSubscriptionApiData = (code: string, productId: string, priceId: string | null, frequency: string) => ({
  successUrl: `${currentWebAppUrl}${paths.paymentSuccessUrl}/${code}/${frequency}`,
  cancelUrl: currentWebAppUrl + paths.paymentCanceledUrl,
  productId,
  ...(priceId !== null && { priceId }),
});

const rtSubscriptionUpgradeData = (start: string, code: string, productId: string, price: SubscriptionPrice) => ({
  ...rtSubscriptionApiData(code, productId, price.id, price.frequency),
  ...(start === 'SETTINGS' && { cancelUrl: currentWebAppUrl + paths.paymentFromSettingsCanceledUrl }),
});

const updateSubscriptionDetailApiData = () => ({
  successUrl: `${currentWebAppUrl}${paths.updatePaymentDetailSuccessUrl}/CURRENT/NONE`,
  cancelUrl: currentWebAppUrl + paths.updatePaymentDetailCanceledUrl,
});

/** The parameters of the processing and success routes. */
export type Purchase = { flowType: string; subscriptionCode: string; frequency: string; subscriptionOrderId?: string };

const successPath = ({ flowType, subscriptionCode, frequency }: Purchase) =>
  path('/rent-track/subscription-success/:flowType/:subscriptionCode/:frequency', {
    flowType,
    subscriptionCode,
    frequency,
  });

const logPurchase =
  ({ subscriptionCode: code, frequency, subscriptionOrderId }: Purchase): Thunk =>
  (_, getState) => {
    firebaseEventTrigger(code);
    logPurchaseAnalyticsEvent(code, frequency, subscriptionOrderId, getState().rentTrackV3.rtSubscriptionList);
  };

const showSuccess =
  (purchase: Purchase, isRTStarted: boolean | undefined, navigate = push): Thunk =>
  (dispatch) => {
    const { subscriptionCode: code } = purchase;
    const tracking = isRTStarted ? 'STARTED' : 'NOT_STARTED';
    if (isRTStarted && code !== 'PREM') dispatch(navigate(successPath(purchase)));
    else dispatch(replace(path('/rent-track/success-screen/:code/:tracking', { code, tracking })));
  };

/** Stores what the return needs and opens the provider's page, unless the renter has left `page` meanwhile. */
const handOff =
  (page: number, url: string | undefined, store: () => Promise<void>): AsyncAction<boolean> =>
  async (dispatch) => {
    if (page !== navigationCount()) return false;
    await store();
    await dispatch(openCheckout(url, '/rent-track/redirect-to-payment/:token'));
    return true;
  };

const needsPayment = ({ subscriptionStatus }: SubscriptionOrder) =>
  subscriptionStatus === PAYMENT_STATUS.requiresPayment;
const isNotUpgraded = ({ subscriptionStatus }: SubscriptionOrder) => subscriptionStatus !== PAYMENT_STATUS.upgraded;

/** Fails an order that was refused, or that has to be paid but doesn't say where. */
const checkOrder = (order: SubscriptionOrder, isPaymentDue: boolean, card: SubscriptionDetail['paymentMethod']) => {
  const isRefused = order.subscriptionStatus === PAYMENT_STATUS.failed;
  if (!isRefused && !(isPaymentDue && !order.url)) return;
  const failure = failureWith(errors.unknownError);
  if (isRefused && card) showFailure(failure, { subTitle: texts.declined(describeCard(card)) });
  throw failure;
};

const orderKinds = {
  first: { remote: subscriptionOrder, request: api.postSubscriptionAPI, isPaymentDue: needsPayment },
  upgrade: { remote: subscriptionUpgrade, request: api.postSubscriptionUpgradeAPI, isPaymentDue: isNotUpgraded },
};

/** The outcome of an order, and the period that it is for. */
type PlacedOrder = SubscriptionOrder & { frequency?: string };

/** A card on file may have been charged although the response was lost. Then the renter must not be asked to pay again. */
const findLostOrder = async (code: string): Promise<PlacedOrder | undefined> => {
  const { subscription } = await api.getSubscriptionDataAPI(false);
  // A cancelled plan can be ordered again.
  if (subscription?.name !== code || subscription.subscriptionExpiringAt) return undefined;
  const trackings = await getRentTrackingSettings().catch(reportUnexpected);
  const isRTStarted = trackings?.some(({ deletedAt }) => !deletedAt);
  return { subscriptionStatus: PAYMENT_STATUS.upgraded, isRTStarted, frequency: subscription.frequency };
};

const placeOrder =
  (kind: keyof typeof orderKinds, body: api.PlanOrder, purchase: Purchase): AsyncAction =>
  async (dispatch, getState) => {
    const { remote, request, isPaymentDue } = orderKinds[kind];
    const page = navigationCount();
    const { subscriptionCode: code, frequency } = purchase;
    const place = async (sent: api.PlanOrder): Promise<PlacedOrder> => {
      const order = await once<PlacedOrder, boolean>({
        // Without the price: two prices of a plan must not both be charged.
        key: ['plan', code],
        send: async () => ({ ...(await request(sent)), frequency }),
        // Renewing a free Plus leaves the plan's name as it was, so the name proves nothing.
        before: async () => currentPlan(getState()) !== code,
        check: async (isNewPlan) => isNewPlan && findLostOrder(code),
      });
      const card = kind === 'upgrade' ? getState().rentTrackV3.rtSubscriptionDetail?.paymentMethod : null;
      checkOrder(order, isPaymentDue(order), card);
      return order;
    };
    const order = await dispatch(send(remote, place, body));
    const { subscriptionOrderId = '', url, isRTStarted } = order;
    // The other price was ordered from an earlier page.
    const isForOtherPrice = code !== 'STD' && Boolean(order.frequency) && order.frequency !== frequency;
    if (isPaymentDue(order)) {
      // Nothing is charged before its checkout, which didn't open.
      if (isForOtherPrice && page === navigationCount()) return dispatch(placeOrder(kind, body, purchase));
      const hasOpened = await dispatch(handOff(page, url, () => rememberOrder({ id: subscriptionOrderId, code })));
      // The browser's Back restores the page without a load.
      if (hasOpened) dispatch(setOrderPending(true));
      return undefined;
    }
    // Standard is free, so it says nothing about a payment for another plan.
    if (code !== 'STD') await forgetOrders().catch(reportUnexpected);
    // Its page says which period was bought.
    if (isForOtherPrice) {
      dispatch(backTo('/account/subscription'));
      return undefined;
    }
    dispatch(logPurchase({ ...purchase, subscriptionOrderId }));
    dispatch(showSuccess(purchase, isRTStarted));
    return undefined;
  };

/** Orders a first plan. */
export const postSubscription = (
  flowType: FlowType,
  code: string,
  productId: string,
  priceId: string | null,
  frequency: string,
) =>
  placeOrder('first', rtSubscriptionApiData(code, productId, priceId, frequency), {
    flowType,
    subscriptionCode: code,
    frequency,
  });

/** Orders a higher plan. A card on file is charged at once. */
export const postSubscriptionUpgradeApi = (start: string, code: string, productId: string, price: SubscriptionPrice) =>
  placeOrder('upgrade', rtSubscriptionUpgradeData(start, code, productId, price), {
    flowType: 'UPGRADE',
    subscriptionCode: code,
    frequency: price.frequency,
  });

/** Starts a change of card. */
export const updateSubscriptionDetail = (): AsyncAction => async (dispatch) => {
  const page = navigationCount();
  const body = updateSubscriptionDetailApiData();
  const { id, url } = await dispatch(send(cardChange, api.updateSubscriptionDetailAPI, body));
  await dispatch(handOff(page, url, () => LocalStorage.setItem(UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID, id)));
};

/** `done` also stands for "nothing to wait for". In both cases the route has been replaced. */
export type Outcome = 'done' | 'failed' | 'notFound' | 'unconfirmed';

const hasFailed = (order: OrderStatus) => progressOf(order) === PAYMENT_STATUS.failed;
const isCompleted = (status: string) => status === PAYMENT_STATUS.completed;

/** Polls until `isComplete`, which gets the status in upper case, or until the order has failed. */
const waitFor =
  (
    id: string,
    request: (id: string) => Promise<OrderStatus>,
    isComplete: (status: string) => boolean,
    signal: AbortSignal,
  ): AsyncAction<OrderStatus | 'notFound' | 'unconfirmed'> =>
  async (dispatch) => {
    const check = () => dispatch(load({ ...orderStatus, isQuiet: true }, request, id));
    try {
      const order = await poll(check, POLL_INTERVAL_MS, {
        immediate: true,
        timeout: POLL_TIMEOUT_MS,
        signal,
      }).untilOrTimeout((result) => hasFailed(result) || isComplete(progressOf(result)));
      return order ?? 'unconfirmed';
    } catch (failure) {
      reportUnexpected(failure);
      // Any other failed request says nothing about the payment.
      return statusOf(failure) === 404 ? 'notFound' : 'unconfirmed';
    }
  };

const showSubscription = (): Thunk<Outcome> => (dispatch) => {
  dispatch(replace('/account/subscription'));
  return 'done';
};

/** No order is stored once it has completed, but also if somebody else has signed in during the checkout. */
const explainNoOrder = (): AsyncAction<Outcome> => async (dispatch) => {
  const detail = await dispatch(getSubscriptionDetail(false, true)).catch(reportUnexpected);
  if (!detail) return 'unconfirmed';
  return hasPaidPlan(detail) ? dispatch(showSubscription()) : 'notFound';
};

/** Polls an order until it completes, fails or takes too long. */
export const requestUpdateStatus =
  (purchase: Purchase, signal: AbortSignal): AsyncAction<Outcome> =>
  async (dispatch) => {
    const { flowType, subscriptionCode, subscriptionOrderId } = purchase;
    // Only for the amount in the purchase event.
    await dispatch(getSubscriptionListApi(flowType, true)).catch(reportUnexpected);
    const id = subscriptionOrderId || (await lastOrderFor(subscriptionCode))?.id;
    if (!id) return dispatch(explainNoOrder());
    const order = await dispatch(waitFor(id, api.updateOrderStatusAPI, isCompleted, signal));
    if (typeof order === 'string') return order;
    // The page may be opened again, from the history or by a reload, but a purchase is logged once.
    const isNew = await isOrderStored(id);
    await settleOrders({ [id]: progressOf(order) }).catch(reportUnexpected);
    if (hasFailed(order)) return 'failed';
    if (isNew) dispatch(logPurchase({ ...purchase, subscriptionOrderId: id }));
    dispatch(showSuccess(purchase, order.isRTStarted, replace));
    return 'done';
  };

/** Polls a change of card in the same way. It is no purchase, so nothing is logged. */
export const requestUpdateStatusUpdatePaymentDetails =
  (purchase: Purchase, signal: AbortSignal): AsyncAction<Outcome> =>
  async (dispatch) => {
    const id = await LocalStorage.getItem(UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID).catch(reportUnexpected);
    if (!id) return dispatch(showSubscription());
    const change = await dispatch(waitFor(id, api.getStatusUpdateSubscriptionDetailAPI, Boolean, signal));
    if (change === 'notFound') return dispatch(showSubscription());
    if (typeof change === 'string') return change;
    await LocalStorage.removeItem(UPDATE_SUBSCRIPTION_DETAIL_REQUEST_ID).catch(reportUnexpected);
    if (hasFailed(change)) return 'failed';
    dispatch(replace(successPath(purchase)));
    return 'done';
  };
