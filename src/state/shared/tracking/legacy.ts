import { isRefusal, isSilent, reportUnexpected } from '@/core/api/failures';
import { once } from '@/core/api/once';
import { load, send } from '@/core/api/requests';
import { addMonths, formatDate, today, YYYY_MM_DD } from '@/core/dates';
import * as slice from '@/state/rentTracking';
import { divideDateOnMonthAndYear } from '../addresses/format';
import { getAllPayments } from './actions';
import * as api from './api';
import { formatDetails, formatPayments, formatScreeningPayments, formatSettings } from './format';

// The `rentTracking` slice. Its loads show no toast, except that of the rents: the screen shows the failure.

const getOverview = async () => {
  const list = await api.getRentTrackingSettings();
  const settings = formatSettings(list);
  if (list.length === 0) return { settings, payments: [], totalAmount: 0, totalCount: 0 };
  const [total, months] = await Promise.all([
    api.getTotalTrackedAmount(),
    api.getTrackingHistory(formatDate(addMonths(today(), -6), YYYY_MM_DD), formatDate(today(), YYYY_MM_DD)),
  ]);
  const payments = formatScreeningPayments(formatPayments(months));
  return { settings, payments, totalAmount: total.amount / 100, totalCount: total.count };
};

/** Loads the trackings, their total and the last six months. */
export const requestLegacyTracking = () => load(slice.trackingOverview, getOverview);

/** Loads every tracked month into `paymentsAll`. */
export const requestLegacyHistory = () => load({ ...slice.trackingHistory, isQuiet: true }, getAllPayments);

const getPayment = async (id: string) => formatDetails(await api.getTrackingHistoryDetails(id));

export const requestHistoryDetails = (id: string) =>
  load({ ...slice.trackedPaymentDetails, isQuiet: true }, getPayment, id);

const getAddress = async () => {
  const { id, ...address } = await api.getAvailableTrackingAddress();
  return { address: id ? divideDateOnMonthAndYear([{ id, ...address }])[0] : null };
};

export const requestAvailableTrackingAddress = () =>
  load({ ...slice.availableTrackingAddress, isQuiet: true }, getAddress);

const getRents = async () => ({ verifiedPayments: await api.getAvailableTrackingPayments() });

export const requestTrackingPayments = () => load(slice.availableTrackingPayments, getRents);

const isCreated = async ({ addressId, rentIds }: api.NewTracking) => {
  const [settings, unused] = await Promise.all([api.getRentTrackingSettings(), api.getAvailableTrackingPayments()]);
  return formatSettings(settings).active?.address?.id === addressId && !unused.some(({ id }) => rentIds.includes(id));
};

const create = async (values: api.NewTracking) => {
  try {
    await api.createTrackingSettings(values);
  } catch (failure) {
    // A rent is refused when it is tracked already: a restart may have followed a lost response.
    if (isSilent(failure) || !isRefusal(failure) || !(await isCreated(values))) throw failure;
  }
};

/** Resolves with the tracked total in pounds. A failed total is no failure, or a retry would create a second tracking. */
export const createTracking = async (values: api.NewTracking) => {
  await once({
    key: ['tracking', values],
    send: () => create(values).then(() => true),
    check: () => isCreated(values),
  });
  const total = await api.getTotalTrackedAmount().catch(reportUnexpected);
  return { amount: (total?.amount ?? 0) / 100, isTotalKnown: total !== undefined };
};

export const requestCreateLegacyTracking = (values: api.NewTracking) =>
  send(slice.rentTrackingCreation, createTracking, values);
