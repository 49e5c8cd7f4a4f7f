import { load, send } from '@/core/api/requests';
import { missedRentFound, missedRentNotice } from '@/state/missingRentPayment';
import * as api from './missedApi';

/** Records that the renter has seen the missed-rent popup. */
export const updateNotifyMissedRentPaymentStatus = (paymentId: string) =>
  send(missedRentNotice, api.updateNotifiedMissedRentPayment, paymentId);

const isFound = async () => (await api.getMissedPaymentStatus()).shouldShow;

/** Loads whether a missed rent has been found by itself, into `autoResolvePaymentStatus`. */
export const getMissingPaymentStatus = ({ isQuiet = false } = {}) => load({ ...missedRentFound, isQuiet }, isFound);

const dismissFound = () => api.updateMissedPaymentStatus().then(() => false);

/** Dismisses that notice. */
export const updateMissingPaymentStatus = () => send(missedRentFound, dismissFound);
