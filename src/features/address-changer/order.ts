import { reportUnexpected, statusOf } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { replace } from '@/core/navigation/actions';
import { navigationCount } from '@/core/navigation/router';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { checkoutUrl, openCheckout } from '@/features/checkout/shared/openCheckout';
import { addressChangerOrder, clearSlotMove, orderStatus, orderUpdate } from '@/state/services';
import * as api from './api';
import { LANDING_PATH, paymentSuccessUrl } from './paths';
import { requirePrice } from './price';
import { toRequest } from './request';
import type { CompleteMove } from './request';
import { resetSlotMoveRequest } from './steps';

const ORDER_STATUS_SUCCESS = new Set(['APPROVED', 'PAID', 'TRANSFERRED']);
const UNKNOWN = 'UNKNOWN';

export const paymentAction = (sessionId: string) =>
  openCheckout(checkoutUrl(sessionId), '/address-changer/redirect-to-payment/:token');

/**
 * Saving a step or beginning anew removes the order's id. The order can still be paid, in another tab or once the provider
 * confirms it, so it also stays stored as open until it is approved.
 */
const readOrderId = async () =>
  (await LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID')) ?? LocalStorage.getItem('ADDRESS_CHANGER_OPEN_ORDER_ID');

/** An approved order leaves only its id behind. Earlier versions of the app stored the request, but no open order. */
const isOrderOpen = async () =>
  Boolean(
    (await LocalStorage.getItem('ADDRESS_CHANGER_REQUEST_DATA')) ??
    (await LocalStorage.getItem('ADDRESS_CHANGER_OPEN_ORDER_ID')),
  );

/** Creates an order and opens its checkout. The request is stored first, because the browser leaves the app. */
export const requestSaveSlothData =
  (move: CompleteMove): AsyncAction =>
  async (dispatch) => {
    const visit = navigationCount();
    const request = toRequest(move, await requirePrice());
    await LocalStorage.setItem('ADDRESS_CHANGER_REQUEST_DATA', JSON.stringify(request));
    const { orderId, stripeSession } = await dispatch(send(addressChangerOrder, api.postSlothData, request));
    await LocalStorage.multiSet([
      ['ADDRESS_CHANGER_ORDER_ID', orderId],
      ['ADDRESS_CHANGER_OPEN_ORDER_ID', orderId],
    ]);
    if (navigationCount() === visit) await dispatch(paymentAction(stripeSession));
  };

/** Empties the steps behind a paid order, which Back would open to order it again. */
const forgetPaidMove =
  (paidId: string): AsyncAction =>
  async (dispatch) => {
    // With another id, the renter has ordered another move.
    if ((await readOrderId()) !== paidId) return;
    dispatch(clearSlotMove());
    // By its id, another tab learns that the move is paid for.
    await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', paidId);
    await LocalStorage.multiRemove(['ADDRESS_CHANGER_REQUEST_DATA', 'ADDRESS_CHANGER_OPEN_ORDER_ID']);
  };

/** The back end refuses this for an order that isn't paid. */
const approve =
  (orderId: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(orderUpdate, api.updateOrderStatus, { orderId, status: 'APPROVED' }));
    await dispatch(forgetPaidMove(orderId)).catch(reportUnexpected);
  };

/** Without an order there is nothing to wait for: somebody else may have signed in during the checkout. */
export const approveOrder = (): AsyncAction => async (dispatch) => {
  const visit = navigationCount();
  const orderId = await readOrderId();
  if (!orderId) {
    dispatch(replace(LANDING_PATH, { isPaymentMissing: true }));
    return;
  }
  await dispatch(approve(orderId));
  if (navigationCount() === visit) dispatch(replace('/address-changer/payment-success', { isApproved: true }));
};

/** An order that the back end no longer knows must not block the next one for good. */
const readStatus = (orderId: string) =>
  api.getOrderStatus(orderId).catch((failure: unknown) => {
    if (statusOf(failure) === 404) return { status: UNKNOWN };
    throw failure;
  });

/** Settles the stored order, if any: a paid one goes on to its approval, any other has failed. Resolves to "is paid". */
export const requestGetOrderStatus = (): AsyncAction<boolean> => async (dispatch) => {
  const visit = navigationCount();
  const orderId = await readOrderId();
  if (!orderId) return false;
  // Back can restore a page from before the order was approved, with its store.
  if (!(await isOrderOpen())) dispatch(clearSlotMove());
  const { status } = await dispatch(load(orderStatus, readStatus, orderId));
  if (status === UNKNOWN) return false;
  if (!ORDER_STATUS_SUCCESS.has(status)) {
    dispatch(send(orderUpdate, api.updateOrderStatus, { orderId, status: 'FAILED' })).catch(reportUnexpected);
    return false;
  }
  if (navigationCount() === visit) dispatch(replace(paymentSuccessUrl));
  // The renter has gone back to a step.
  else await dispatch(approve(orderId));
  return true;
};

/**
 * For the landing page: goes on with an order that has been paid for, since the way back from its checkout may never have
 * loaded. Any other stays until the renter begins anew: it may just be being paid in another tab.
 */
export const resumePaidOrder = (): AsyncAction => async (dispatch) => {
  const visit = navigationCount();
  const orderId = await readOrderId();
  if (!orderId || !(await isOrderOpen())) return;
  const { status } = await dispatch(load(orderStatus, readStatus, orderId));
  if (ORDER_STATUS_SUCCESS.has(status) && navigationCount() === visit) dispatch(replace(paymentSuccessUrl));
};

/** Starts a new request, unless the last one has been paid for by now. Resolves to whether it has. */
export const startRequest = (): AsyncAction<boolean> => async (dispatch) => {
  if ((await isOrderOpen()) && (await dispatch(requestGetOrderStatus()))) return false;
  await dispatch(resetSlotMoveRequest());
  return true;
};
