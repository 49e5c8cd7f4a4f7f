import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addRequestCases, withSlashes } from './helpers/requestCases';

/** How the renter's payments are reported to the credit agencies; an empty record where they never were. */
export type KestrumCreditStatus = {
  status?: 'ACTIVE' | 'INACTIVE';
  reportedInDays?: number | null;
  trackedCount?: number | null;
};

/** With an `id`, an entry of the address history. */
type KeptAddress = Address & { id?: string };

const prefix = 'PREFIX_KESTRUM_CREDIT';

/** The parsed remote feature flag. */
export const kestrumCreditSwitch = remoteActions(withSlashes(`${prefix}/GET`));
export const kestrumCreditReport = remoteActions<KestrumCreditStatus>([
  `${prefix}/GET_KESTRUM_CREDIT_DATA_REQUEST/REQUEST`,
  `${prefix}/GET_KESTRUM_CREDIT_DATA_SUCCESS/SUCCESS`,
  `${prefix}/GET_KESTRUM_CREDIT_DATA_FAILURE/FAILURE`,
]);
export const kestrumCreditActivation = remoteActions<KestrumCreditStatus>([
  `${prefix}/POST_KESTRUM_CREDIT_REQUEST/REQUEST`,
  `${prefix}/POST_KESTRUM_CREDIT_SUCCESS/SUCCESS`,
  `${prefix}/POST_KESTRUM_CREDIT_FAILURE/FAILURE`,
]);
export const updateKCAutoSearchAddLocal = createAction<KeptAddress | null>(
  `${prefix}/UDPATE_KESTRUM_CREDIT_AUTO_ADDRESS/UPDATE`,
);
export const updateKCDataResetLocal = createAction(`${prefix}/UDPATE_KESTRUM_CREDIT_DATA_CLEAR/UPDATE`);
export const confirmKestrumDetails = createAction<string>(`${prefix}/CONFIRM_DETAILS`);

type State = {
  isLoading: boolean;
  /** Only its truthiness matters. */
  isZavodoEnable: unknown;
  kestrumCreditData: KestrumCreditStatus;
  /** The address passed between the setup's pages. */
  kestrumCreditEditAddress: KeptAddress | null;
  /** Set by the tap on "Activate" and used up by the request, so that no link or reload activates. */
  confirmedAddressId?: string;
  /** Why the last activation failed. */
  errorKestrumCredit: string | null;
  error?: string;
};

const initialState: State = {
  isLoading: false,
  isZavodoEnable: false,
  kestrumCreditData: {},
  kestrumCreditEditAddress: null,
  errorKestrumCredit: null,
};

export const kestrumCredit = createReducer(initialState, (on) => {
  addRequestCases(on, kestrumCreditSwitch, { success: (isZavodoEnable) => ({ isZavodoEnable }) });
  addRequestCases(on, kestrumCreditReport, { success: (kestrumCreditData) => ({ kestrumCreditData }) });
  addRequestCases(on, kestrumCreditActivation, {
    request: { confirmedAddressId: undefined, errorKestrumCredit: null },
    success: (kestrumCreditData) => ({ kestrumCreditData }),
    failure: (errorKestrumCredit) => ({ errorKestrumCredit }),
  });
  on.addCase(confirmKestrumDetails, (state, { payload }) => ({ ...state, confirmedAddressId: payload }));
  on.addCase(updateKCAutoSearchAddLocal, (state, { payload }) => ({
    ...state,
    isLoading: false,
    kestrumCreditEditAddress: payload,
  }));
  on.addCase(updateKCDataResetLocal, (state) => ({
    ...state,
    errorKestrumCredit: null,
    kestrumCreditEditAddress: null,
  }));
});
