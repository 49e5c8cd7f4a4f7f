import { reportUnexpected } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import { push } from '@/core/navigation/actions';
import type { AsyncAction } from '@/core/store';
import { termsAcceptance, termsStatus, trackingHistory, trackingOverview } from '@/state/rentTrackV3';
import { getTAndC, getTotalTrackedAmount, getTrackingHistory, getTrackingSettings, putTAndC } from './api';
import { formatPayments, formatSettings } from './format';

const getOverview = async () => {
  const totalRequest = getTotalTrackedAmount();
  // Awaited below only if there is a tracking.
  totalRequest.catch(reportUnexpected);
  const { settings, hasReminders = false, moveInDate } = await getTrackingSettings();
  const total = settings.length ? await totalRequest : { amount: 0, count: 0 };
  return {
    settings: formatSettings(settings),
    totalAmount: total.amount / 100,
    totalCount: total.count,
    hasReminders,
    moveInDate: moveInDate?.date ?? null,
  };
};

/** Loads the tracked tenancies, their total and the move-in reminder. A failure shows no toast and keeps the data. */
export const requestRentTracking = () => load(trackingOverview, getOverview);

export const getAllPayments = async () => ({ paymentsAll: formatPayments(await getTrackingHistory()) });

/** Loads every tracked month. A failure shows no toast. */
export const requestGetHistory = () => load({ ...trackingHistory, isQuiet: true }, getAllPayments);

export const getRentTAndC = () => load(termsStatus, getTAndC);

/** Accepts the terms and opens the guided setup's first step. `tAndCStatus` changes with the next `getRentTAndC`. */
export const putTermsAndCondition = (): AsyncAction => async (dispatch) => {
  await dispatch(send(termsAcceptance, putTAndC));
  dispatch(push('/rent-track/rt-address-list'));
};
