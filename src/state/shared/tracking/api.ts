import { deleteOnce } from '@/core/api/deleteOnce';
import { get, getOrEmpty, put, post, qs } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { MissedRentPayment } from '@/state/missingRentPayment';
import type { AddressHistoryEntry } from '@/state/types/address';
import type {
  RentItem,
  RentTrackerSetting,
  RentTrackingHistoryMonth,
  RentTransaction,
  TrackedPaymentDetail,
} from '@/state/types/rentRecords';

// Amounts in responses are in pence, except those of rent items. Days in queries are "YYYY-MM-DD".

export type TrackingSettingsReply = {
  settings: RentTrackerSetting[];
  hasReminders?: boolean;
  moveInDate?: { date?: string | null } | null;
};

/** The trackings with the move-in reminder. */
export const getTrackingSettings = () => get<TrackingSettingsReply>('/rent-tracker/v2/settings');
/** The trackings alone; the first is the current one. */
export const getRentTrackingSettings = () => get<RentTrackerSetting[]>('/rent-tracker/settings');
export const getSettingsDetail = (id: string) => get<RentTrackerSetting>(path('/rent-tracker/settings/:id', { id }));

/** `documents` are the reference ids of uploaded files. */
export type TenancyDocuments = { documents: string[] };
export type NewTracking = Partial<TenancyDocuments> & { addressId: string; rentIds: string[] };

export const createTrackingSettings = (body: NewTracking) => post('/rent-tracker/settings', body);
/** Stops this tracking. The request would also end that of the renter's next home, if it runs by now. */
export const stopTracking = (id?: string) =>
  deleteOnce(
    '/rent-tracker/settings',
    async () => (await getRentTrackingSettings()).find(({ deletedAt }) => !deletedAt)?.id,
    id,
  );
export const submitTenancyDetails = (id: string, body: TenancyDocuments) =>
  put<void>(path('/rent-tracker/settings/:id/documents', { id }), body);

/** Without an `id` if there is no address to track. */
export const getAvailableTrackingAddress = () =>
  getOrEmpty<Omit<AddressHistoryEntry, 'startDate'> & { startDate: string }>('/rent-tracker/address');
/** The rents that no tracking uses yet. */
export const getAvailableTrackingPayments = () => get<RentItem[]>('/rent-tracker/unused-rent');

/** Newest first. Without dates, the whole history. */
export const getTrackingHistory = (startDate?: string, endDate?: string) =>
  get<RentTrackingHistoryMonth[]>('/rent-tracker/history' + (qs({ startDate, endDate }) || '?'));
/** The same with the months still to come. */
export const getSettingsHistory = (startDate: string, endDate: string) =>
  get<RentTrackingHistoryMonth[]>('/rent-tracker/history', { startDate, endDate, futureMonthsNeeded: 'YES' });
export const getTrackingHistoryDetails = (id: string) =>
  get<TrackedPaymentDetail>(path('/rent-tracker/history/:id', { id }));
export const getTotalTrackedAmount = () => get<{ amount: number; count: number }>('/rent-tracker/history/total-amount');

export const getMissedPayments = () => get<MissedRentPayment[]>('/rent-tracker/missed');

/** Whether the renter has accepted the rent-tracking terms. */
export type Terms = { status: boolean };

export const getTAndC = () => get<Terms>('/rent-tracker/crain');
/** Accepts the terms, with or without a body. */
export const putTAndC = (body?: Terms) => put<Terms>('/rent-tracker/crain', body);

/** "D/M/YYYY", without leading zeros. */
export type TrackingReminder = { reminderDate: string };

export const putSetReminderApi = (body: TrackingReminder) => put('/renter-moving/reminder/rent-tracking', body);

/** `amount` is the rent in pounds. Pages count from 1. */
export type TransactionSearch = {
  connectionId: string;
  amount: number;
  paymentDay: number | string;
  page: number;
  limit: number;
};

const searchTransactions = async (
  url: string,
  { amount, paymentDay, connectionId, page, limit }: TransactionSearch,
) => {
  const query = { amount: Math.round(amount * 100), paymentDay, connectionId };
  const paging = { 'paginate[page]': page, 'paginate[limit]': limit };
  return (await get<{ transactions: RentTransaction[] }>(url, { ...query, ...paging })).transactions;
};

/** The transactions that could be the rent, for the guided setup. */
export const getTransactionsListWithFilters = (search: TransactionSearch) =>
  searchTransactions('/rent-tracker/rent-transactions/v2', search);
/** The same for the short setup. */
export const getNewRecentPlaidTransactionsWithFilters = (search: TransactionSearch) =>
  searchTransactions('/rent-tracker/rent-transactions', search);
