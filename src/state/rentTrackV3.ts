import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addRequestCases, endingInFailed, pickError, withError } from './helpers/requestCases';
import { addTransactionPages, noTransactions, transactionPages } from './helpers/recentTransactions';
import type { TransactionPages } from './helpers/recentTransactions';
import type { RentTransaction } from './types/rentRecords';
import type {
  MovingDay,
  RentTrackingSession,
  RentTrackingSessionReply,
  SetupStep,
  SetupValues,
} from './types/setupSession';
import type {
  OrderStatus,
  PlanChoice,
  PlanData,
  SubscriptionDetail,
  SubscriptionOrder,
  SubscriptionPayment,
  SubscriptionProduct,
} from './types/subscriptionRecords';
import type { RentTrackingSettings, TrackedMonthRow } from './types/trackedRent';

// Amounts are in pounds.

type Failed = { error: string };

const prefix = 'RENT_TRACKING_V2';
const withMessage = <Result>(name: string) => remoteActions<Result>(`${prefix}${name}`);
const withRecord = <Result>(name: string) => remoteActions<Result, Failed>(`${prefix}${name}`, withError);

// What is tracked.
export const trackingHistory = remoteActions<{ paymentsAll: TrackedMonthRow[] }, Failed>(
  endingInFailed(`${prefix}GET/TRACKING_HISTORY`),
  withError,
);
type Overview = {
  settings: RentTrackingSettings;
  totalAmount: number;
  totalCount?: number;
  isWaitingPayment?: boolean;
  hasReminders?: boolean;
  moveInDate?: string | null;
};
const trackingSettings = remoteActions<Overview | void>(endingInFailed(`${prefix}GET/TRACKING_SETTINGS`));
/** A failure clears the loading flag and keeps the data. */
export const trackingOverview = {
  ...trackingSettings,
  failure: () => trackingSettings.success(),
  isQuiet: true,
};
export const termsStatus = withMessage<{ status: boolean }>('GET/TERMS_CONDITION');
export const termsAcceptance = withRecord('PUT/TERMS_CONDITION');

// The setup.
export const setupSession = withRecord<RentTrackingSessionReply | null>('GET/SESSION');
export const getSessionClear = createAction(`${prefix}GET/SESSION_CLEAR`);
/** The finished setup is being submitted, so it can't be deleted any more. */
export const setSubmittingSetup = createAction<boolean>(`${prefix}SAVE/SUBMITTING_SETUP`);
export const setupSessionRemoval = withRecord('DELETE/SESSION');

/** The entry of the address history that is the tracked home. */
export const setupAddress = createAction<Pick<Setup, 'address' | 'addressId' | 'movingDate'>>(
  `${prefix}SAVE/ADDRESS_IN_STORE_FROM_SESSION`,
);
export const updateAutoSearchAddressSuccess = createAction<Address | null>(`${prefix}SAVE/AUTO_SEARCHED_ADDRESS`);
export const addressSave = withMessage<string>('POST/ADDRESS');
export const reminderSave = withRecord('PUT/REMINDER');
export const updateBankSelected = createAction<string | null>(`${prefix}SAVE/CONNECTED_BANK`);

export const recentTransactions = transactionPages(
  `${prefix}GET/RECENT_TRANSACTION`,
  `${prefix}GET/RECENT_TRANSACTION_SUCCESS`,
);
export const updateTransactionObject = createAction<RentTransaction>(`${prefix}UPDATE/RECENT_TRANSACTION_OBJ_UPDATE`);

// Plans.
export const subscriptionProducts = withRecord<SubscriptionProduct[]>('GET/SUBSCRIPTION_LIST');
export const subscriptionDescription = withMessage<object>('GET/GET_SUBSCRIPTION_DESCRIPTION');
export const updateRtUpdateSubPriceList = createAction<SubscriptionProduct>(`${prefix}SAVE/SUB_PRICE_LIST`);
export const updateRtUpdateSubPriceSelected = createAction<PlanChoice>(`${prefix}SAVE/SUB_PRICE_SELECTED`);
export const subscriptionOrder = remoteActions<SubscriptionOrder, Failed>(
  // The space in the action type is intentional.
  [`${prefix}POST/SUBSCRIPTION_REQUEST`, `${prefix}POST/SUBSCRIPTION_SUCCESS `, `${prefix}POST/SUBSCRIPTION_FAILURE`],
  withError,
);
export const subscriptionUpgrade = withRecord<SubscriptionOrder>('POST/SUBSCRIPTION_UPGRADE');
/** An order was taken to the checkout, and whether it was paid isn't known yet. */
export const setOrderPending = createAction<boolean>(`${prefix}SAVE/ORDER_PENDING`);
/** The reducer ignores these two. */
export const orderStatus = withMessage<OrderStatus>('POST/UPDATE_ORDER');
export const cardChange = withRecord<{ id: string; url: string }>('POST/UPDATE_SUBSCRIPTION_DETAILS');
export const subscriptionDetail = withRecord<SubscriptionDetail>('GET/GET_SUBSCRIPTION_DETAILS');
export const subscriptionPayments = withRecord<SubscriptionPayment[]>('GET/GET_PAYMENT_HISTORY');
export const subscriptionCancellation = withRecord('POST/CANCEL_SUBSCRIPTION');
export const subscriptionResumption = withRecord('POST/RESUME_SUBSCRIPTION');

/** Reset with the session. */
type Setup = SetupValues & {
  nextStep: SetupStep | null;
  /** The address as it was typed or found. */
  rtAddress: Address | null;
  movingDate: MovingDay | null;
  /** The payment that the renter picked as their rent. */
  transactionObj: RentTransaction | null;
  rtSessionData: RentTrackingSessionReply | null;
};

type State = Setup &
  TransactionPages &
  Pick<RentTrackingSession, 'id' | 'selectedPlanData' | 'state'> & {
    settings: RentTrackingSettings & { isLoading?: boolean; error?: string };
    isSubmittingSetup: boolean;
    /** The renter wants a reminder about rent tracking when they move in. */
    hasReminders: boolean;
    moveInDate: string | null;
    paymentsAll: TrackedMonthRow[];
    totalAmount: number;
    totalCount: number;
    isWaitingPayment: boolean;
    /** The renter has accepted the terms. */
    tAndCStatus: boolean;
    rtSubscriptionList: SubscriptionProduct[];
    rtSubscriptionDescription: object;
    rtSubscriptionPrice: SubscriptionProduct | null;
    rtSubscriptionPriceSelected: PlanChoice | null;
    rtSubscriptionDetail: SubscriptionDetail | null;
    isLoadingSubscription: boolean;
    isOrderPending: boolean;
    isLoadingSubscriptionList: boolean;
    rtSubPaymentHistoryList: SubscriptionPayment[];
    /** The plan that was chosen in the setup. */
    rtSubscriptionData: PlanData | null;
    isLoading?: boolean;
    error?: string | Failed;
  };

const noSetup: Setup = {
  nextStep: null,
  rtAddress: null,
  addressId: null,
  address: null,
  movingDate: null,
  rentAmount: null,
  paymentFrequency: null,
  paymentDate: null,
  payeeName: null,
  connectionId: null,
  transactionId: null,
  transactionObj: null,
  documentRefs: null,
  rtSessionData: null,
};

const initialState: State = {
  settings: { isLoading: false, error: '', previous: [] },
  isSubmittingSetup: false,
  hasReminders: false,
  moveInDate: null,
  paymentsAll: [],
  totalAmount: 0,
  totalCount: 0,
  isWaitingPayment: false,
  tAndCStatus: false,
  ...noSetup,
  ...noTransactions,
  rtSubscriptionList: [],
  rtSubscriptionDescription: {},
  rtSubscriptionPrice: null,
  rtSubscriptionPriceSelected: null,
  rtSubscriptionDetail: null,
  isLoadingSubscription: false,
  isOrderPending: false,
  isLoadingSubscriptionList: false,
  rtSubPaymentHistoryList: [],
  rtSubscriptionData: null,
};

/** Stores the whole response, and copies its session's fields to the top level of the slice. */
const mirror = (response: RentTrackingSessionReply | null): Partial<State> => ({
  nextStep: response?.nextStep ?? null,
  rtSubscriptionData: response?.session?.selectedPlanData ?? null,
  rtSessionData: response,
  ...response?.session,
});

export const rentTrackV3 = createReducer(initialState, (on) => {
  addRequestCases(on, trackingHistory, { success: (history) => history, failure: pickError });
  on.addCase(trackingSettings.request, (state) => ({ ...state, isLoading: true }));
  on.addCase(trackingSettings.success, (state, { payload }) => ({ ...state, isLoading: false, ...payload }));
  addRequestCases(on, termsStatus, { success: ({ status }) => ({ tAndCStatus: status }) });
  addRequestCases(on, termsAcceptance);

  addRequestCases(on, setupSession, { success: mirror });
  on.addCase(setSubmittingSetup, (state, { payload }) => ({ ...state, isSubmittingSetup: payload }));
  on.addCase(getSessionClear, (state) => ({ ...state, ...noSetup, isLoading: false }));
  addRequestCases(on, setupSessionRemoval, { success: () => noSetup });
  on.addCase(setupAddress, (state, { payload }) => ({ ...state, ...payload }));
  on.addCase(updateAutoSearchAddressSuccess, (state, { payload }) => ({ ...state, rtAddress: payload }));
  addRequestCases(on, addressSave);
  addRequestCases(on, reminderSave);
  on.addCase(updateBankSelected, (state, { payload }) => ({ ...state, isLoading: false, connectionId: payload }));
  addTransactionPages(on, recentTransactions);
  on.addCase(updateTransactionObject, (state, { payload }) => ({
    ...state,
    isLoading: false,
    transactionObj: payload,
  }));

  addRequestCases(on, subscriptionProducts, {
    request: { isLoadingSubscriptionList: true },
    success: (rtSubscriptionList) => ({ rtSubscriptionList, isLoadingSubscriptionList: false }),
    failure: () => ({ isLoadingSubscriptionList: false }),
  });
  // Loading the plans clears this flag, so don't set it once they are loaded.
  on.addCase(subscriptionDescription.request, (state) => ({
    ...state,
    isLoadingSubscriptionList: !state.rtSubscriptionList.length,
  }));
  on.addCase(subscriptionDescription.success, (state, { payload }) => ({
    ...state,
    rtSubscriptionDescription: payload,
  }));
  on.addCase(subscriptionDescription.failure, (state, { payload }) => ({ ...state, error: payload }));
  on.addCase(updateRtUpdateSubPriceList, (state, { payload }) => ({
    ...state,
    isLoading: false,
    rtSubscriptionPrice: payload,
  }));
  on.addCase(updateRtUpdateSubPriceSelected, (state, { payload }) => ({
    ...state,
    isLoading: false,
    rtSubscriptionPriceSelected: payload,
  }));
  on.addCase(setOrderPending, (state, { payload }) => ({ ...state, isOrderPending: payload }));
  addRequestCases(on, subscriptionOrder);
  addRequestCases(on, subscriptionUpgrade);
  addRequestCases(on, subscriptionDetail, {
    request: { isLoadingSubscription: true },
    success: (rtSubscriptionDetail) => ({ rtSubscriptionDetail, isLoadingSubscription: false }),
    failure: () => ({ isLoadingSubscription: false }),
  });
  addRequestCases(on, subscriptionPayments, { success: (rtSubPaymentHistoryList) => ({ rtSubPaymentHistoryList }) });
  on.addCase(subscriptionCancellation.failure, (state, { payload }) => ({
    ...state,
    error: payload,
    isLoading: false,
  }));
  addRequestCases(on, subscriptionResumption);
});
