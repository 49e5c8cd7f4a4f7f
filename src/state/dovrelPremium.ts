import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { DOVREL_GROW_CARD } from './shared/premium/constants';
import type { Address, AddressHistoryEntry } from './types/address';
import { addRequestCases, withSlashes } from './helpers/requestCases';
import type {
  AddressMatches,
  CreditInsights,
  CreditReport,
  FinanceScoreData,
  PremiumStatus,
  SimulatorData,
} from './types/premiumRecords';

type Name = { firstName: string; middleName?: string; lastName: string };
type Day = { day: number | string; month: number | string; year: number | string };
/** The card of the Grow tab that led to a premium page. */
export type GrowCard = keyof typeof DOVREL_GROW_CARD;

const inTwoParts = (name: string) =>
  [
    `DOVREL_PREMIUM/${name}_REQUEST/REQUEST`,
    `DOVREL_PREMIUM/${name}_SUCCESS/SUCCESS`,
    `DOVREL_PREMIUM/${name}_FAILURE/FAILURE`,
  ] as const;

export const creditReport = remoteActions<CreditReport>(withSlashes('DOVREL_PREMIUM/GET'));
export const premiumStatus = remoteActions<PremiumStatus>(inTwoParts('GET_DOVREL_PREM_STATUS'));
export const creditScoreSimulatorData = remoteActions<SimulatorData>(inTwoParts('GET_CREDIT_SCORE_SIMULATOR'));
export const creditInsights = remoteActions<CreditInsights>(inTwoParts('GET_INSIGHTS'));
export const financeScore = remoteActions<FinanceScoreData>(inTwoParts('GET_FHI_DATA'));
/** Starts calculating the finance score. */
export const financeScoreStart = remoteActions(inTwoParts('POST_FHI_DATA'));
export const addressMatches = remoteActions<AddressMatches>(inTwoParts('POST_DOVREL_PREM_ADDRESS'));
/** The reducer ignores these. */
export const premiumAddressAddition = remoteActions([
  'DOVREL_PREMIUM/POST_ADD_ADDRESS_CC/REQUEST',
  'DOVREL_PREMIUM/POST_ADD_ADDRESS_CC_SUCCESS/SUCCESS',
  'DOVREL_PREMIUM/POST_ADD_ADDRESS_CC_FAILURE/FAILURE',
]);
export const premiumCreditCheck = remoteActions<{ creditScore: number }>([
  'DOVREL_PREMIUM/POST_CC_DATA_CC/REQUEST',
  'DOVREL_PREMIUM/POST_CC_DATA_CC_SUCCESS/SUCCESS',
  'DOVREL_PREMIUM/POST_CC_DATA_CC_FAILURE/FAILURE',
]);

// The renter's input for the credit check.
const update = 'DOVREL_PREMIUM_UPDATE/UPDATE';
const updateCCName = createAction<Name>(`${update}/UDPATE_CC_DETAIL_NAME`);
const updateCCDob = createAction<Day>(`${update}/UDPATE_CC_DETAIL_DOB`);
const updateCCPhone = createAction<string>(`${update}/UDPATE_CC_DETAIL_PHONE`);
const updateCCNationality = createAction<string>(`${update}/UDPATE_CC_DETAIL_NATIONALITY`);
const updateCCAddressCurrent = createAction<AddressHistoryEntry>(`${update}/UDPATE_CC_DETAIL_ADDRESS_CURRENT`);
const updateCCAddressPrevious = createAction<AddressHistoryEntry[]>(`${update}/UDPATE_CC_DETAIL_ADDRESS_PREVIOUS`);
/** An address that was found fills the form; null leaves it empty. */
const updateCCSearchAddress = createAction<Address | null>(`${update}/UDPATE_CC_AUTO_ADDRESS`);
const updateCCEditAddress = createAction<AddressHistoryEntry>(`${update}/UDPATE_CC_ADDRESS_EDIT`);
const updateCCAddressMatches = createAction<AddressMatches>(`${update}/UDPATE_CC_ADDRESS_EQUIFAX`);
export const clearCCData = createAction(`${update}/UDPATE_CC_DATA_CLEAR`);

export const updateComingFromCardDGNav = createAction<GrowCard>(
  'DOVREL_PREMIUM/NAVIGATION/COMING_FROM_CARD_CREDIT_FIANCE_SCORE',
);

/** Cleared when the renter closes the premium pages. */
type CreditCheckData = {
  aboutDovrelPremium: CreditReport | null;
  ccName: Name | null;
  ccDob: Day | null;
  ccPhone: string | null;
  ccNationality: string | null;
  ccAddressCurrent: AddressHistoryEntry | null;
  ccAddressPrevious: AddressHistoryEntry[] | null;
  ccSearchAddress: Address | null;
  creditScoreSuccess: number | null;
  /** Sends the renter from the check to the failure page. */
  creditScoreFail: boolean;
  dovrelStatus: PremiumStatus | null;
  ccEditAddress: AddressHistoryEntry | null;
  addressData: AddressMatches | null;
};

type State = CreditCheckData & {
  /** One flag for all requests. */
  isLoading: boolean;
  creditScoreSimulator: SimulatorData | null;
  insights: CreditInsights;
  fhiData: FinanceScoreData | null;
  commingFromCardDG: GrowCard | null;
  error?: string;
};

const noData: CreditCheckData = {
  aboutDovrelPremium: null,
  ccName: null,
  ccDob: null,
  ccPhone: null,
  ccNationality: null,
  ccAddressCurrent: null,
  ccAddressPrevious: null,
  ccSearchAddress: null,
  creditScoreSuccess: null,
  creditScoreFail: false,
  dovrelStatus: null,
  ccEditAddress: null,
  addressData: null,
};

const initialState: State = {
  isLoading: false,
  ...noData,
  creditScoreSimulator: null,
  insights: {},
  fhiData: null,
  commingFromCardDG: null,
};

export const dovrelPremium = createReducer(initialState, (on) => {
  addRequestCases(on, creditReport, { success: (aboutDovrelPremium) => ({ aboutDovrelPremium }) });
  addRequestCases(on, premiumStatus, { success: (dovrelStatus) => ({ dovrelStatus }) });
  addRequestCases(on, creditScoreSimulatorData, { success: (creditScoreSimulator) => ({ creditScoreSimulator }) });
  addRequestCases(on, creditInsights, { success: (insights) => ({ insights }) });
  addRequestCases(on, financeScore, { success: (fhiData) => ({ fhiData }) });
  addRequestCases(on, financeScoreStart);
  addRequestCases(on, addressMatches, {
    success: (addressData) => ({ addressData }),
    failure: () => ({ addressData: null }),
  });
  // Clear the previous attempt's failure.
  addRequestCases(on, premiumCreditCheck, {
    request: { creditScoreFail: false },
    success: ({ creditScore }) => ({ creditScoreSuccess: creditScore }),
    failure: () => ({ creditScoreFail: true }),
  });

  on.addCase(updateCCName, (state, { payload }) => ({ ...state, ccName: payload }));
  on.addCase(updateCCDob, (state, { payload }) => ({ ...state, ccDob: payload }));
  on.addCase(updateCCPhone, (state, { payload }) => ({ ...state, ccPhone: payload }));
  on.addCase(updateCCNationality, (state, { payload }) => ({ ...state, ccNationality: payload }));
  on.addCase(updateCCAddressCurrent, (state, { payload }) => ({ ...state, ccAddressCurrent: payload }));
  on.addCase(updateCCAddressPrevious, (state, { payload }) => ({ ...state, ccAddressPrevious: payload }));
  on.addCase(updateCCSearchAddress, (state, { payload }) => ({ ...state, ccSearchAddress: payload }));
  on.addCase(updateCCEditAddress, (state, { payload }) => ({ ...state, isLoading: false, ccEditAddress: payload }));
  on.addCase(updateCCAddressMatches, (state, { payload }) => ({ ...state, isLoading: false, addressData: payload }));
  on.addCase(clearCCData, (state) => ({ ...state, ...noData, isLoading: false }));
  on.addCase(updateComingFromCardDGNav, (state, { payload }) => ({ ...state, commingFromCardDG: payload }));
});
