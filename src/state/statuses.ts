import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, addLoadingCases, clearError, pickError, withError } from './helpers/requestCases';
import type {
  GuaranteedRenter,
  GuarantorRequest,
  PassportStatuses,
  RightToRentPendingRequest,
} from './types/passportStatuses';

type Loaded = { passport: PassportStatuses; isCached?: boolean };

/** A failed load keeps the last statuses on screen and shows no error. */
export const passportStatuses = {
  ...remoteActions<Loaded, { error: string }>('statuses/PASSPORT_STATUSES', withError),
  isQuiet: true,
};
/** The cached statuses, handled like a response. */
export const storedPassportStatuses = {
  ...remoteActions<Loaded, { error: string }>('statuses/GET_DATA_FROM_STORAGE', withError),
  success: (loaded: Loaded) => passportStatuses.success({ ...loaded, isCached: true }),
  isQuiet: true,
};
export const updatePassportState = createAction('statuses/UPDATE_PASSPORT_STATE', (passport: PassportStatuses) => ({
  payload: { passport },
}));

/** An agent's guarantor request was seen. The payload is the remaining requests. */
export const guarantorRequestReview = remoteActions<GuarantorRequest[], { error: string }>(
  ['statuses/GUARANTOR_REQUEST', 'statuses/GUARANTOR_REQUEST_SUCCESS', 'statuses/GUARANTOR_REQUEST_FAILURE'],
  withError,
);
export const clearGuarantorRequestsList = createAction('statuses/GUARANTOR_REQUESTS_CLEAR');
/** A guarantor declines a renter. */
export const guarantorDecline = remoteActions<void, { error: string }>('statuses/GUARANTOR_DECLINE', withError);
/** A guarantor has seen a renter's request. The payload is the whole list. */
export const guaranteedRenterReview = remoteActions<GuaranteedRenter[], { error: string }>(
  'statuses/CONNECTION_REVIEW',
  withError,
);
/** An agent's right-to-rent request was seen. The payload is the whole list. */
export const rightToRentReview = remoteActions<RightToRentPendingRequest[]>('statuses/REVIEW_RTR');
export const dismissRtrRequest = createAction<string>('statuses/DISMISS_RTR');

/** Whether the renter is to be asked to connect a bank. */
export const pushToConnectBank = {
  ...remoteActions<unknown, { error: string }>('statuses/GET_PUSH_TO_CONNECT_BANK_SETTINGS', withError),
  isQuiet: true,
};
/** The payload is the screening report's URL. */
export const pdfReport = remoteActions<string>('statuses/GET_PDF');

type State = {
  error: string | { error: string };
  isLoading: boolean;
  /** `passport` is the copy from the device: the back end hasn't answered yet. */
  isCached: boolean;
  /** A guarantor's answer to a renter is under way. */
  isDialogLoading: boolean;
  isPushToConnectLoading: boolean;
  pushToConnectBankData: unknown;
  pdfPassportReport: { url: string };
  /** Right-to-rent requests whose dialog was closed, so that it doesn't reopen if marking them as seen fails. */
  dismissedRtrRequests: string[];
  passport: PassportStatuses;
};

export const initialState: State = {
  error: '',
  isLoading: true,
  isCached: false,
  isDialogLoading: false,
  isPushToConnectLoading: true,
  pushToConnectBankData: false,
  pdfPassportReport: { url: '' },
  dismissedRtrRequests: [],
  passport: {
    creditCheckState: {},
    depositAgreement: {},
    employerReferenceState: {},
    fullReferencing: false,
    fullReferencingState: {},
    guaranteedRenters: [],
    guaranteedRentersState: {},
    guarantorRequests: [],
    guarantorsState: {},
    isGuarantor: false,
    isEligibleForFDI: false,
    isEligibleForRentTracking: false,
    landlordReferenceState: {},
    openBankingConnections: 0,
    pendingConnections: 0,
    rentalPreferences: {},
    rentAndIncomeState: {},
    leasecardCompleted: '',
    leasecardFullState: {},
    leasecardGlobalState: {},
    leasecardInstantState: {},
    savingsState: {},
    rightToRentPendingRequests: [],
    rightToRent: false,
  },
};

export const statuses = createReducer(initialState, (on) => {
  addLoadingCases(on, passportStatuses, {
    request: clearError,
    success: ({ passport, isCached = false }) => ({ passport, isCached }),
    failure: pickError,
  });
  on.addCase(storedPassportStatuses.request, (state) => ({ ...state, ...clearError, isLoading: true }));
  on.addCase(storedPassportStatuses.failure, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));
  on.addCase(updatePassportState, (state, { payload }) => ({ ...state, ...payload, isLoading: false }));

  addLoadingCases(on, guarantorRequestReview, {
    request: clearError,
    success: (guarantorRequests, { passport }) => ({ passport: { ...passport, guarantorRequests } }),
    failure: ({ error }, { passport }) => ({ error, passport: { ...passport, guarantorRequests: [] } }),
  });
  on.addCase(clearGuarantorRequestsList, (state) => ({
    ...state,
    isLoading: false,
    passport: { ...state.passport, guarantorRequests: [] },
  }));
  addLoadingCases(on, guarantorDecline, { flag: 'isDialogLoading', request: clearError, failure: pickError });
  addLoadingCases(on, guaranteedRenterReview, {
    flag: 'isDialogLoading',
    request: clearError,
    success: (guaranteedRenters, { passport }) => ({ passport: { ...passport, guaranteedRenters } }),
    failure: ({ error }, { passport }) => ({ error, passport: { ...passport, guaranteedRenters: [] } }),
  });
  on.addCase(dismissRtrRequest, (state, { payload }) => ({
    ...state,
    dismissedRtrRequests: [...state.dismissedRtrRequests, payload],
  }));
  addRequestCases(on, rightToRentReview, {
    success: (rightToRentPendingRequests, { passport }) => ({ passport: { ...passport, rightToRentPendingRequests } }),
  });

  // Here `error` takes the whole payload of a failure, not only its text.
  addRequestCases(on, pushToConnectBank, {
    flag: 'isPushToConnectLoading',
    success: (pushToConnectBankData) => ({ pushToConnectBankData }),
  });
  addRequestCases(on, pdfReport, { success: (url) => ({ pdfPassportReport: { url } }) });
});
