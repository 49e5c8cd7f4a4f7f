import { isSilent, reportUnexpected, statusOf } from '@/core/api/failures';
import { load } from '@/core/api/requests';
import { LocalStorage } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { orderStatus, setOrderPending } from '@/state/rentTrackV3';
import { updateOrderStatusAPI } from '@/state/shared/plans/api';
import { PAYMENT_STATUS, SUBSCRIPTION_ORDER_ID } from '@/state/shared/plans/constants';
import type { OrderStatus } from '@/state/types/subscriptionRecords';

/** In upper case, since the back end writes either. */
export const progressOf = ({ status }: OrderStatus) => `${status || ''}`.toUpperCase();

const isOpen = (order: OrderStatus) => {
  const progress = progressOf(order);
  return progress !== PAYMENT_STATUS.completed && progress !== PAYMENT_STATUS.failed;
};

/** A failed request says nothing about the payment, unless the back end doesn't know the order. */
const mayBeOpen = (failure: unknown) => {
  if (isSilent(failure)) throw failure;
  return statusOf(failure) !== 404;
};

/**
 * Checks whether the last checkout's order is still open: the renter may have paid it, and buying again would charge
 * them twice. Load the subscription after this, not alongside, since the order may complete in between.
 */
export const checkPendingOrder = (): AsyncAction<boolean> => async (dispatch) => {
  const id = await LocalStorage.getItem(SUBSCRIPTION_ORDER_ID).catch(reportUnexpected);
  const read = (orderId: string) => dispatch(load({ ...orderStatus, isQuiet: true }, updateOrderStatusAPI, orderId));
  const isPending = id ? await read(id).then(isOpen, mayBeOpen) : false;
  if (id && !isPending) await LocalStorage.removeItem(SUBSCRIPTION_ORDER_ID).catch(reportUnexpected);
  dispatch(setOrderPending(isPending));
  return isPending;
};
