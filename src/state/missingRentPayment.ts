import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError, withSlashes } from './helpers/requestCases';

// Amounts are in pence; money out is negative.

/** A rent that was due and wasn't found on the bank account. */
export type MissedRentPayment = {
  id: string;
  /** The due day, as "YYYY-MM-DD". */
  dateMissed: string;
  amount: number;
  frequency: 'MONTHLY' | 'OTHER' | 'TWO_WEEKLY' | 'WEEKLY';
  /** It can still be tracked. */
  trackable: boolean;
  /** The renter has responded. */
  isActionTaken: boolean;
  isNotified: boolean;
};

export type MissedPaymentTransaction = {
  id: string;
  name: string;
  amount: number;
  timestamp: string;
  createdAt?: string;
  bankLogo?: string;
};
/** The reference payment that the tracker matches rent against. */
type TransactionReference = {
  bankLogo?: string;
  transactionName: string;
  transactionAmount: number;
  createdAt: string;
};

export type MissedRentTransactions = {
  transactions?: MissedPaymentTransaction[];
  totalTransactionsCount: number;
  transactionReference: TransactionReference | null;
};

/** The payments that might be the missed rent. */
export const missedRentTransactions = remoteActions<MissedRentTransactions>(withSlashes('TRANSACTION_LISTGET'));
/** Submits the chosen payments; the response's `status` says whether they match. */
export const missedRentSubmission = remoteActions<{ status: boolean | null }>(withSlashes('TRANSACTION_LISTPOST'));
export const restTransactionSubmitResponse = () => missedRentSubmission.success({ status: null });
export const missedRent = remoteActions<MissedRentPayment | null | undefined>(withSlashes('RENT_PAYMENT_MISSEDGET'));
export const setMissedAnswer = createAction('RENT_PAYMENT_MISSEDGET/ANSWER', (missedAns: string | null) => ({
  payload: { missedAns },
}));
export const missedRentNotice = remoteActions(withSlashes('UPDATE_MISS_RENT_PAYMENT_NOTIFIEDPUT'));
export const missedRentAction = remoteActions(withSlashes('UPDATE_MISSED_TRANSACTION_STATUSPUT'));
const renterSituation = remoteActions<{ renter: boolean }>(withSlashes('LIVING_SITUATIONGET'));
/** Whether to tell the renter that the rent was found after all. */
export const missedRentFound = remoteActions<boolean>(withSlashes('MISSING_PAYMENT_STATUSGET'));
/** The delay before that, in milliseconds. The spaces in the action types are intentional. */
export const missedRentTimeout = remoteActions<number>([
  'MISSING_PAYMENT_RESOLVE_TIMEOUTGET/REQUEST ',
  'MISSING_PAYMENT_RESOLVE_TIMEOUTGET/SUCCESS',
  'MISSING_PAYMENT_RESOLVE_TIMEOUTGET/FAILURE ',
]);

type State = {
  isLoading: boolean;
  isConnected: boolean;
  paymentArrayList: MissedPaymentTransaction[];
  transactionReference: TransactionReference | null;
  submitTransactionResult: boolean | null;
  missRentPaymentData?: MissedRentPayment | null;
  isRenter: boolean;
  missedAns: string | null;
  autoResolvePaymentStatus: boolean;
  resolveMissingPaymentTimeout: number | null;
  error?: string;
  totalTransactionsCount?: number;
};

const initialState: State = {
  isLoading: false,
  isConnected: false,
  paymentArrayList: [],
  transactionReference: null,
  submitTransactionResult: null,
  missRentPaymentData: null,
  isRenter: true,
  missedAns: null,
  autoResolvePaymentStatus: false,
  resolveMissingPaymentTimeout: null,
};

export const missingRentPayment = createReducer(initialState, (on) => {
  addRequestCases(on, missedRentTransactions, {
    request: { ...clearError, paymentArrayList: [], submitTransactionResult: null },
    success: ({ transactions, totalTransactionsCount, transactionReference }) => ({
      paymentArrayList: transactions ?? [],
      totalTransactionsCount,
      transactionReference,
    }),
  });
  addRequestCases(on, missedRentSubmission, {
    request: { ...clearError, submitTransactionResult: null },
    success: ({ status }) => ({ submitTransactionResult: status }),
  });
  addRequestCases(on, missedRent, {
    request: { ...clearError, submitTransactionResult: null },
    success: (missRentPaymentData) => ({ missRentPaymentData }),
    failure: () => ({ missRentPaymentData: null }),
  });
  on.addCase(setMissedAnswer, (state, { payload }) => ({
    ...state,
    isLoading: false,
    missedAns: payload.missedAns,
  }));
  addRequestCases(on, missedRentNotice, { request: clearError });
  addRequestCases(on, missedRentAction, { request: clearError });
  addRequestCases(on, renterSituation, { success: ({ renter }) => ({ isRenter: renter }) });
  addRequestCases(on, missedRentFound, { success: (autoResolvePaymentStatus) => ({ autoResolvePaymentStatus }) });
  // Read from local storage, so it needs no loading state.
  addRequestCases(on, missedRentTimeout, {
    request: { isLoading: false },
    success: (resolveMissingPaymentTimeout) => ({ resolveMissingPaymentTimeout }),
  });
});
