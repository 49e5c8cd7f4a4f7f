import { reportUnexpected } from '@/core/api/failures';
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

const ORDER_STATUS_SUCCESS = new Set(['APPROVED', 'PAID', 'TRANSFERRED']);

export const paymentAction = (sessionId: string) =>
  openCheckout(checkoutUrl(sessionId), '/address-changer/redirect-to-payment/:token');

/** Creates an order and opens its checkout. The request is stored first, because the browser leaves the app. */
export const requestSaveSlothData =
  (move: CompleteMove): AsyncAction =>
  async (dispatch) => {
    const visit = navigationCount();
    const request = toRequest(move, await requirePrice());
    await LocalStorage.setItem('ADDRESS_CHANGER_REQUEST_DATA', JSON.stringify(request));
    const { orderId, stripeSession } = await dispatch(send(addressChangerOrder, api.postSlothData, request));
    await LocalStorage.setItem('ADDRESS_CHANGER_ORDER_ID', orderId);
    if (navigationCount() === visit) await dispatch(paymentAction(stripeSession));
  };

/** Empties the steps behind a paid order, which Back would open to order it again. */
const forgetPaidMove =
  (paidId: string): AsyncAction =>
  async (dispatch) => {
    // Without this id, the renter has begun another move.
    if ((await LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID')) !== paidId) return;
    dispatch(clearSlotMove());
    await LocalStorage.removeItem('ADDRESS_CHANGER_REQUEST_DATA');
  };

/** The back end refuses this for an order that isn't paid. */
const approve =
  (orderId: string): AsyncAction =>
  async (dispatch) => {
    await dispatch(send(orderUpdate, api.updateOrderStatus, { orderId, status: 'APPROVED' }));
    await dispatch(forgetPaidMove(orderId)).catch(reportUnexpected);
  };

/** Without an order, there is nothing to wait for. */
export const approveOrder = (): AsyncAction => async (dispatch) => {
  const visit = navigationCount();
  const orderId = await LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID');
  if (!orderId) {
    dispatch(replace(LANDING_PATH));
    return;
  }
  await dispatch(approve(orderId));
  if (navigationCount() === visit) dispatch(replace('/address-changer/payment-success', { isApproved: true }));
};

/** Settles the stored order, if any: a paid one goes on to its approval, any other has failed. Resolves to "is paid". */
export const requestGetOrderStatus = (): AsyncAction<boolean> => async (dispatch) => {
  const visit = navigationCount();
  const orderId = await LocalStorage.getItem('ADDRESS_CHANGER_ORDER_ID');
  if (!orderId) return false;
  // Back can restore a page from before the order was approved, with its store.
  if (!(await LocalStorage.getItem('ADDRESS_CHANGER_REQUEST_DATA'))) dispatch(clearSlotMove());
  const { status } = await dispatch(load(orderStatus, api.getOrderStatus, orderId));
  if (!ORDER_STATUS_SUCCESS.has(status)) {
    dispatch(send(orderUpdate, api.updateOrderStatus, { orderId, status: 'FAILED' })).catch(reportUnexpected);
    return false;
  }
  if (navigationCount() === visit) dispatch(replace(paymentSuccessUrl));
  // The renter has gone back to a step.
  else await dispatch(approve(orderId));
  return true;
};
