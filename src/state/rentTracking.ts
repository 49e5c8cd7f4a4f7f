import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { AddressHistoryEntry } from './types/address';
import { addRequestCases, endingInFailed, pickError, withError } from './helpers/requestCases';
import type { RentItem } from './types/rentRecords';
import type {
  RentTrackingSettings,
  ScreeningPaymentCell,
  TrackedMonthRow,
  TrackedPaymentView,
} from './types/trackedRent';

const tracking = <Result>(name: string) =>
  remoteActions<Result, { error: string }>(endingInFailed(`rent-tracking/${name}`), withError);

export const rentTrackingCreation = tracking<{ amount: number; isTotalKnown?: boolean }>('CREATE_RENT_TRACKING');
export const availableTrackingAddress = tracking<{ address: AddressHistoryEntry | null }>(
  'GET_AVAILABLE_TRACKING_ADDRESS',
);
export const availableTrackingPayments = tracking<{ verifiedPayments: RentItem[] }>('GET_AVAILABLE_TRACKING_PAYMENTS');
export const trackingHistory = tracking<{ paymentsAll: TrackedMonthRow[] }>('GET_TRACKING_HISTORY');
export const trackedPaymentDetails = tracking<TrackedPaymentView>('GET_TRACKING_HISTORY_DETAILS');
const trackingSettings = tracking<{ settings: RentTrackingSettings }>('GET_TRACKING_SETTINGS');
const trackingData = tracking<Partial<State> | void>('GET_RENT_TRACKING_DATA');
/**
 * Settings, totals and recent months. Starts with the first of its two requests and ends with the second; a failure
 * keeps the data.
 */
export const trackingOverview = {
  request: trackingSettings.request,
  success: trackingData.success,
  failure: () => trackingData.success(),
  isQuiet: true,
};
const currentTrackedPayment = createAction<Partial<State>>('rent-tracking/TRACKING_CURRENT_PAYMENT');
export const resetRentTracking = createAction('rent-tracking/RENT_TRACKING_RESET');

type State = {
  /** The one that can be tracked. */
  address: AddressHistoryEntry | null;
  error: string;
  isWaitingPayment: boolean;
  isLoading: boolean;
  /** The renter has set up a tracking. */
  isSubmitted: boolean;
  payment: TrackedPaymentView | null;
  /** The last six months. */
  payments: ScreeningPaymentCell[];
  paymentsAll: TrackedMonthRow[];
  settings: RentTrackingSettings;
  totalAmount: number;
  totalCount: number;
  /** Rents that aren't tracked yet. */
  verifiedPayments: RentItem[];
};

const initialState: State = {
  address: null,
  error: '',
  isWaitingPayment: false,
  isLoading: false,
  isSubmitted: false,
  payment: null,
  payments: [],
  paymentsAll: [],
  settings: { previous: [] },
  totalAmount: 0,
  totalCount: 0,
  verifiedPayments: [],
};

export const rentTracking = createReducer(initialState, (on) => {
  on.addCase(resetRentTracking, () => initialState);
  addRequestCases(on, rentTrackingCreation, {
    request: { isSubmitted: false },
    success: ({ amount }) => ({ isSubmitted: true, totalAmount: amount }),
    failure: pickError,
  });
  addRequestCases(on, availableTrackingAddress, { success: ({ address }) => ({ address }), failure: pickError });
  addRequestCases(on, availableTrackingPayments, {
    success: ({ verifiedPayments }) => ({ verifiedPayments }),
    failure: pickError,
  });
  addRequestCases(on, trackingHistory, { success: (history) => history, failure: pickError });
  addRequestCases(on, trackedPaymentDetails, {
    request: { payment: null },
    success: (payment) => ({ payment }),
    failure: pickError,
  });
  addRequestCases(on, trackingSettings, { success: ({ settings }) => ({ settings }), failure: pickError });
  addRequestCases(on, trackingData, { success: (overview) => overview ?? {}, failure: pickError });
  on.addCase(currentTrackedPayment, (state, { payload }) => ({ ...state, ...payload }));
});
