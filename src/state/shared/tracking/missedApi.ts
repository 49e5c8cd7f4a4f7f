import { get, post, put, requireData } from '@/core/api/http';
import { path } from '@/core/navigation/match';
import type { MissedRentPayment, MissedRentTransactions } from '@/state/missingRentPayment';

/** A list that starts with the wanted payment. */
export const getMissedRentPaymentID = (missingRentLogId: string) =>
  get<MissedRentPayment[]>('/rent-tracker/missed', { missingRentLogId });

export const updateNotifiedMissedRentPayment = (id: string) => put(path('/rent-tracker/missed/:id/notified', { id }));

/** Why the rent wasn't paid. */
export type MissedRentOutcome = 'COULDNT_AFFORD' | 'PAYING_LATER' | 'RENTING_NEW_HOUSE' | 'STOPPED_TRACKING';
export type MissedRentAnswer = { actionTaken: MissedRentOutcome };

export const updateStatusMissedRentPayment = (body: MissedRentAnswer, id: string) =>
  put(path('/rent-tracker/missed/:id/action', { id }), body);

export type ManualTrack = {
  transactionIds: string[];
  paymentType: 'SINGLE_PAYMENT' | 'SPLIT_PAYMENT';
  missingRentLogId: string;
  /** Makes the chosen transaction the one that future rents are matched against. */
  savePreference: boolean;
};

/** `status` is false if the transactions don't match the declared rent. */
export const updateStatusTransactionManually = (body: ManualTrack) =>
  post<{ status: boolean }>('/rent-tracker/missed/track/manually', body).then(requireData);

/** `month` counts from 1. */
export const getTransactionList = (month: string, isSplit: boolean, missingRentLogId: string) =>
  get<MissedRentTransactions>('/rent-tracker/transactions', {
    'filter[missedForMonth]': month,
    'filter[split]': `${isSplit}`,
    missingRentLogId,
  });

const FOUND_NOTICE = '/rent-tracker/missed/automatically-tracked/popup';

export const getMissedPaymentStatus = () => get<{ shouldShow: boolean }>(FOUND_NOTICE);
export const updateMissedPaymentStatus = () => put(FOUND_NOTICE);
