import { isSilent, reportUnexpected, statusOf } from '@/core/api/failures';
import { LocalStorage, readRecord, writeRecord } from '@/core/storage';
import type { AsyncAction } from '@/core/store';
import { setOrderPending } from '@/state/rentTrackV3';
import { updateOrderStatusAPI } from '@/state/shared/plans/api';
import { PAYMENT_STATUS, SUBSCRIPTION_ORDER_ID } from '@/state/shared/plans/constants';
import type { OrderStatus } from '@/state/types/subscriptionRecords';

/** In upper case, since the back end writes either. */
export const progressOf = ({ status }: OrderStatus) => `${status || ''}`.toUpperCase();

/** An order that was taken to the checkout, with its plan. */
type OpenOrder = { id: string; code: string };

const OPEN_ORDERS = 'openOrders';

/** Oldest first. An earlier version of the app stored only the last order, and without its plan. */
const readOrders = async (): Promise<OpenOrder[]> => {
  const stored = await readRecord<OpenOrder[]>(OPEN_ORDERS).catch(reportUnexpected);
  const orders = Array.isArray(stored) ? stored : [];
  const last = await LocalStorage.getItem(SUBSCRIPTION_ORDER_ID).catch(reportUnexpected);
  return !last || orders.some(({ id }) => id === last) ? orders : [...orders, { id: last, code: '' }];
};

/** Stores an order for the return from the checkout. It may be left unpaid, so the earlier ones stay. */
export const rememberOrder = async (order: OpenOrder) => {
  await writeRecord(OPEN_ORDERS, [...(await readOrders()), order]);
  await LocalStorage.setItem(SUBSCRIPTION_ORDER_ID, order.id);
};

/** The last order for a plan. Another plan's checkout may have been opened since, in another tab. */
export const lastOrderFor = async (plan: string) => (await readOrders()).findLast(({ code }) => !code || code === plan);

export const isOrderStored = async (id: string) => (await readOrders()).some((order) => order.id === id);

export const forgetOrders = () => LocalStorage.multiRemove([OPEN_ORDERS, SUBSCRIPTION_ORDER_ID]);

/**
 * Forgets the orders that have failed, or all once one has completed, and returns whether any is left. A checkout that
 * was left by the browser's Back, or with its tab, stays open for good.
 */
export const settleOrders = async (progress: Record<string, string>) => {
  const orders = await readOrders();
  const hasBought = orders.some(({ id }) => progress[id] === PAYMENT_STATUS.completed);
  const open = orders.filter(({ id }) => !hasBought && progress[id] !== PAYMENT_STATUS.failed);
  if (open.length < orders.length) await writeRecord(OPEN_ORDERS, open).catch(reportUnexpected);
  if (open.at(-1) !== orders.at(-1)) await LocalStorage.removeItem(SUBSCRIPTION_ORDER_ID).catch(reportUnexpected);
  return open.length > 0;
};

/** A failed request says nothing about the payment, unless the back end doesn't know the order. */
const progressAfter = (failure: unknown) => {
  if (isSilent(failure)) throw failure;
  return statusOf(failure) === 404 ? PAYMENT_STATUS.failed : '';
};

const readProgress = async ({ id }: OpenOrder) => [id, await updateOrderStatusAPI(id).then(progressOf, progressAfter)];

/**
 * Checks whether an order is still open: the renter may have paid it, and buying again would charge them twice. Load the
 * subscription after this, not alongside, since the order may complete in between.
 */
export const checkPendingOrder = (): AsyncAction<boolean> => async (dispatch) => {
  const progress = await Promise.all((await readOrders()).map(readProgress));
  const isPending = await settleOrders(Object.fromEntries(progress));
  dispatch(setOrderPending(isPending));
  return isPending;
};
