import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { RootState } from '@/core/store';
import type { Address, AddressHistoryEntry } from './types/address';
import { addRequestCases, endingInFailed, withSlashes } from './helpers/requestCases';
import { addTransactionPages, noTransactions, transactionPages } from './helpers/recentTransactions';
import type { TransactionPages } from './helpers/recentTransactions';
import type {
  AutomaticVerificationItem,
  LivingSituation,
  RentItem,
  RentTrackerSetting,
  RentTrackingHistoryMonth,
  RentTransaction,
} from './types/rentRecords';

/** A payment that the renter confirms or leaves out. */
export type ConfirmableTransaction = RentTransaction & { excluded: boolean };

// Trailing spaces in these action types are intentional.
const prefix = 'SIMPLIFIED_RENT';

export const updateSelectedAccount = createAction<string | null | undefined>(`${prefix}/BANK_ACCOUNTSAVE/ACCOUNT`);
export const updateSelectedTransaction = createAction<string | null>(`${prefix}/BANK_ACCOUNTSAVE/TRANSACTION`);
export const updateAutoSearchAddress = createAction<Address | null>(`${prefix}/ADDRESSSAVE/SAVE_AUTO_SEARCH_ADDRESS`);
export const updateSelectedAddress = createAction<AddressHistoryEntry>(`${prefix}/ADDRESSSAVE/SELECTED_ADDRESS`);
/** The next home is a new one, not a correction of the home that was added last. */
export const startNewAddress = createAction(`${prefix}/ADDRESSRESET/ADDED_ADDRESS`);
/** Lets the renter choose another rent for the same address. */
export const resetRent = createAction(`${prefix}/RENTRESET/RESET_RENT`);
/** The renter ticked the consent box. It is sent to the back end once the tracking is created. */
export const giveConsent = createAction(`${prefix}/RENTSAVE/CONSENT`);
/** The tracking runs, but the back end has still to be told of the consent. */
export const setConsentUnsent = createAction<boolean>(`${prefix}RENTSAVE/CONSENT_UNSENT`);
/** Clears the setup's answers. */
export const resetFlowData = createAction(`${prefix}/RENTRESET/RESET_FLOW`);
export const updateRentTrackingOfferStatus = createAction<boolean>(`${prefix}SET/RENT_TRACKING_OFFER_POPUP_ACTIVE `);

export const unusedRents = remoteActions<{
  responseAvailableTrackingPayments: RentItem[];
  responseLivingSituation: LivingSituation | null;
}>(withSlashes(`${prefix}GET`));
export const rentTrackingCreation = remoteActions<{ amount: number }>(
  endingInFailed(`${prefix}/ADDRESSPOST/CREATE_RENT_TRACKING`),
);
export const rentTrackingDeletion = remoteActions(endingInFailed(`${prefix}/ADDRESSPOST/DELETE_RENT_TRACKING`));
export const addressAddition = remoteActions<AddressHistoryEntry>(`${prefix}/ADDRESSPOST/ADD_ADDRESS`);
export const rentCreation = remoteActions<RentItem | null>(`${prefix}/RENTPOST/CREATE_RENT`);
/** Submits the payments found for the rent. */
export const rentUpdate = remoteActions<AutomaticVerificationItem | null>(`${prefix}/RENTPOST/UPDATE_RENT`);
export const setConfirmation = createAction<State['confirmation']>(`${prefix}/RENTSAVE/CONFIRMATION`);
export const rentVerification = remoteActions(`${prefix}/RENTPOST/VERIFY_RENT`);
export const termsStatus = remoteActions<{ status: boolean }>(`${prefix}/RENTGET/T_AND_C`);
/** The amount is in pence. */
export const totalTracked = remoteActions<{ amount: number; count: number }>(`${prefix}/RENTGET/TOTAL_TRACKED`);
export const settingDetails = remoteActions<Partial<RentTrackerSetting>>(`${prefix}/RENTPOST/SETTING_DETAILS`);

const transactions = `${prefix}/TRANSACTIONSGET`;
const getTypes = (name: string) =>
  [`${transactions}/${name}_REQUEST`, `${transactions}/${name}_SUCCESS `, `${transactions}/${name}_FAILURE`] as const;

export const recentTransactions = transactionPages(
  `${transactions}/RECENT_TRANSACTION`,
  `${transactions}/RECENT_TRANSACTION_SUCCESS `,
);
export const transactionsForConfirmation = remoteActions<ConfirmableTransaction[]>(
  getTypes('CONFIRMATION_TRANSACTION'),
);
export const trackerSettings = remoteActions<RentTrackerSetting[]>(getTypes('TRACKER_SETTINGS'));
export const trackerHistory = remoteActions<RentTrackingHistoryMonth[]>(getTypes('TRACKER_HISTORY'));

type State = TransactionPages & {
  isLoading: boolean;
  isLoadingTrackingData: boolean;
  selectedAddress: AddressHistoryEntry | null;
  /** The entry that this setup added to the address history. A retry or a correction changes it. */
  addedAddressId: string | null;
  autoSearchAddress: Address | null;
  selectedBankAccountId?: string | null;
  selectedBankTransactionId: string | null;
  rentData: RentItem | null;
  /** The last submitted rent data; a retry deletes it first. */
  rentTransactionData: AutomaticVerificationItem | null;
  /** Which payments are attached to the rent, and whether it was submitted with them: where a retry continues. */
  confirmation: { selection: string; isSubmitted: boolean } | null;
  unUsedRentData: RentItem[];
  livingSituation: LivingSituation | null;
  transactionsForConfirm: ConfirmableTransaction[];
  tAndCStatus: boolean;
  hasConsented: boolean;
  isConsentUnsent: boolean;
  /** In pence. */
  amount: '' | number;
  count: '' | number;
  settingsData: Partial<RentTrackerSetting>;
  trackerSettingsData: RentTrackerSetting[];
  /** An empty record until it is loaded: read it through `selectTrackedMonths`. */
  trackerHistoryData: RentTrackingHistoryMonth[] | Record<string, never>;
  rentTrackingOfferPopupStatus: boolean;
  error?: string;
};

const initialState: State = {
  isLoading: false,
  isLoadingTrackingData: false,
  selectedAddress: null,
  addedAddressId: null,
  autoSearchAddress: null,
  selectedBankAccountId: null,
  selectedBankTransactionId: null,
  rentData: null,
  rentTransactionData: null,
  confirmation: null,
  unUsedRentData: [],
  livingSituation: null,
  transactionsForConfirm: [],
  ...noTransactions,
  tAndCStatus: false,
  hasConsented: false,
  isConsentUnsent: false,
  amount: '',
  count: '',
  settingsData: {},
  trackerSettingsData: [],
  trackerHistoryData: {},
  rentTrackingOfferPopupStatus: false,
};

const noMonths: RentTrackingHistoryMonth[] = [];

export const selectTrackedMonths = ({ simplifiedRT: { trackerHistoryData } }: RootState) =>
  Array.isArray(trackerHistoryData) ? trackerHistoryData : noMonths;

const noRent = { selectedBankAccountId: null, selectedBankTransactionId: null, rentData: null };
const noFlow = {
  ...noRent,
  selectedAddress: null,
  addedAddressId: null,
  autoSearchAddress: null,
  unUsedRentData: [],
  transactionsForConfirm: [],
  recentTransactions: [],
};

export const simplifiedRT = createReducer(initialState, (on) => {
  on.addCase(updateSelectedAccount, (state, { payload }) => ({ ...state, selectedBankAccountId: payload }));
  on.addCase(updateSelectedTransaction, (state, { payload }) => ({ ...state, selectedBankTransactionId: payload }));
  on.addCase(updateAutoSearchAddress, (state, { payload }) => ({ ...state, autoSearchAddress: payload }));
  on.addCase(updateSelectedAddress, (state, { payload }) => ({ ...state, selectedAddress: payload, rentData: null }));
  on.addCase(startNewAddress, (state) => ({ ...state, addedAddressId: null }));
  on.addCase(giveConsent, (state) => ({ ...state, hasConsented: true }));
  on.addCase(setConsentUnsent, (state, { payload }) => ({ ...state, isConsentUnsent: payload }));
  on.addCase(resetRent, (state) => ({ ...state, ...noRent }));
  on.addCase(resetFlowData, (state) => ({ ...state, ...noFlow }));
  on.addCase(updateRentTrackingOfferStatus, (state, { payload }) => ({
    ...state,
    rentTrackingOfferPopupStatus: payload,
  }));

  addRequestCases(on, unusedRents, {
    success: ({ responseAvailableTrackingPayments, responseLivingSituation }) => ({
      unUsedRentData: responseAvailableTrackingPayments,
      livingSituation: responseLivingSituation,
    }),
  });
  addRequestCases(on, rentTrackingCreation, { success: () => ({ addedAddressId: null }) });
  addRequestCases(on, rentTrackingDeletion);
  addRequestCases(on, addressAddition, { success: ({ id }) => ({ addedAddressId: id }) });
  addRequestCases(on, rentCreation, { success: (rentData) => ({ rentData, rentTransactionData: null }) });
  addRequestCases(on, rentUpdate, { success: (rentTransactionData) => ({ rentTransactionData }) });
  on.addCase(setConfirmation, (state, { payload }) => ({ ...state, confirmation: payload }));
  addRequestCases(on, rentVerification);
  addRequestCases(on, termsStatus, { success: ({ status }) => ({ tAndCStatus: status }) });
  addRequestCases(on, totalTracked, { success: ({ amount, count }) => ({ amount, count }) });
  addRequestCases(on, settingDetails, { success: (settingsData) => ({ settingsData }) });
  addRequestCases(on, transactionsForConfirmation, {
    request: { transactionsForConfirm: [] },
    success: (transactionsForConfirm) => ({ transactionsForConfirm }),
  });
  addRequestCases(on, trackerSettings, {
    flag: 'isLoadingTrackingData',
    success: (trackerSettingsData, { settingsData }) => ({
      trackerSettingsData,
      settingsData: settingsData.id === trackerSettingsData[0]?.id ? settingsData : {},
    }),
  });
  addRequestCases(on, trackerHistory, { success: (trackerHistoryData) => ({ trackerHistoryData }) });
  addTransactionPages(on, recentTransactions);
});
