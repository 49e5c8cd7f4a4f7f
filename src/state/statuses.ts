import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/requests';
import type {
  GuaranteedRenter,
  GuarantorRequest,
  PassportStatuses,
  RightToRentPendingRequest,
} from './passportStatuses';

type Loaded = { passport: PassportStatuses };

const withError = (error: string) => ({ error });

/** A failed load leaves the last record on screen, so it says nothing. */
export const passportStatuses = {
  ...remoteActions<Loaded, { error: string }>('statuses/PASSPORT_STATUSES', withError),
  isQuiet: true,
};
/** The copy on the device; it comes in as the back end's record does. */
export const storedPassportStatuses = {
  ...remoteActions<Loaded, { error: string }>('statuses/GET_DATA_FROM_STORAGE', withError),
  success: (loaded: Loaded) => passportStatuses.success(loaded),
  isQuiet: true,
};
export const updatePassportState = createAction('statuses/UPDATE_PASSPORT_STATE', (passport: PassportStatuses) => ({
  payload: { passport },
}));

/** The renter has seen an agent's wish for a guarantor. Gives the wishes that are left. */
export const guarantorRequestReview = remoteActions<GuarantorRequest[], { error: string }>(
  ['statuses/GUARANTOR_REQUEST', 'statuses/GUARANTOR_REQUEST_SUCCESS', 'statuses/GUARANTOR_REQUEST_FAILURE'],
  withError,
);
export const clearGuarantorRequestsList = createAction('statuses/GUARANTOR_REQUESTS_CLEAR');
/** A guarantor declines a renter. */
export const guarantorDecline = remoteActions<void, { error: string }>('statuses/GUARANTOR_DECLINE', withError);
/** A guarantor has seen a renter's request. Gives the whole list. */
export const guaranteedRenterReview = remoteActions<GuaranteedRenter[], { error: string }>(
  'statuses/CONNECTION_REVIEW',
  withError,
);
/** The renter has seen an agent's wish to see the right to rent. Gives the whole list. */
export const rightToRentReview = remoteActions<RightToRentPendingRequest[]>('statuses/REVIEW_RTR');

/** Whether the renter is to be asked to connect a bank. */
export const pushToConnectBank = {
  ...remoteActions<unknown, { error: string }>('statuses/GET_PUSH_TO_CONNECT_BANK_SETTINGS', withError),
  isQuiet: true,
};
/** Gives the address of the screening report. */
export const pdfReport = remoteActions<string>('statuses/GET_PDF');

type State = {
  error: string | { error: string };
  isLoading: boolean;
  /** A guarantor's answer to a renter is under way. */
  isDialogLoading: boolean;
  isPushToConnectLoading: boolean;
  pushToConnectBankData: unknown;
  pdfPassportReport: { url: string };
  passport: PassportStatuses;
};

export const initialState: State = {
  error: '',
  isLoading: true,
  isDialogLoading: false,
  isPushToConnectLoading: true,
  pushToConnectBankData: false,
  pdfPassportReport: { url: '' },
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

const beginDialog = (state: State): State => ({ ...state, error: '', isDialogLoading: true });
/** Changes some members of the record and keeps the others. */
const change = (state: State, members: Partial<PassportStatuses>): State => ({
  ...state,
  passport: { ...state.passport, ...members },
});

export const statuses = createReducer(initialState, (on) =>
  on
    .addCase(passportStatuses.request, (state, { payload }) => ({
      ...state,
      error: '',
      isLoading: !payload?.isBackground,
    }))
    .addCase(passportStatuses.success, (state, { payload }) => ({
      ...state,
      isLoading: false,
      passport: payload.passport,
    }))
    .addCase(passportStatuses.failure, (state, { payload }) => ({ ...state, error: payload.error, isLoading: false }))
    .addCase(storedPassportStatuses.request, (state) => ({ ...state, error: '', isLoading: true }))
    .addCase(storedPassportStatuses.failure, (state, { payload }) => ({
      ...state,
      error: payload.error,
      isLoading: false,
    }))
    .addCase(updatePassportState, (state, { payload }) => ({ ...state, isLoading: false, passport: payload.passport }))

    .addCase(guarantorRequestReview.request, (state) => ({ ...state, error: '', isLoading: true }))
    .addCase(guarantorRequestReview.success, (state, { payload }) => ({
      ...change(state, { guarantorRequests: payload }),
      isLoading: false,
    }))
    .addCase(guarantorRequestReview.failure, (state, { payload }) => ({
      ...change(state, { guarantorRequests: [] }),
      error: payload.error,
      isLoading: false,
    }))
    .addCase(clearGuarantorRequestsList, (state) => ({
      ...change(state, { guarantorRequests: [] }),
      isLoading: false,
    }))

    .addCase(guarantorDecline.request, beginDialog)
    .addCase(guarantorDecline.success, (state) => ({ ...state, isDialogLoading: false }))
    .addCase(guarantorDecline.failure, (state, { payload }) => ({
      ...state,
      error: payload.error,
      isDialogLoading: false,
    }))
    .addCase(guaranteedRenterReview.request, beginDialog)
    .addCase(guaranteedRenterReview.success, (state, { payload }) => ({
      ...change(state, { guaranteedRenters: payload }),
      isDialogLoading: false,
    }))
    .addCase(guaranteedRenterReview.failure, (state, { payload }) => ({
      ...change(state, { guaranteedRenters: [] }),
      error: payload.error,
      isDialogLoading: false,
    }))

    .addCase(rightToRentReview.request, (state) => ({ ...state, isLoading: true }))
    .addCase(rightToRentReview.success, (state, { payload }) => ({
      ...change(state, { rightToRentPendingRequests: payload }),
      isLoading: false,
    }))
    .addCase(rightToRentReview.failure, (state, { payload }) => ({ ...state, error: payload, isLoading: false }))

    .addCase(pushToConnectBank.request, (state, { payload }) => ({
      ...state,
      isPushToConnectLoading: !payload?.isBackground,
    }))
    .addCase(pushToConnectBank.success, (state, { payload }) => ({
      ...state,
      isPushToConnectLoading: false,
      pushToConnectBankData: payload,
    }))
    // Here the whole payload is kept, not only its text.
    .addCase(pushToConnectBank.failure, (state, { payload }) => ({
      ...state,
      error: payload,
      isPushToConnectLoading: false,
    }))

    .addCase(pdfReport.request, (state) => ({ ...state, isLoading: true }))
    .addCase(pdfReport.success, (state, { payload }) => ({
      ...state,
      isLoading: false,
      pdfPassportReport: { url: payload },
    }))
    .addCase(pdfReport.failure, (state, { payload }) => ({ ...state, error: payload, isLoading: false })),
);
