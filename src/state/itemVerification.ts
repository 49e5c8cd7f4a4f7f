import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases } from './helpers/requestCases';
import { clearIncome } from './incomeDetails';
import type { AutomaticVerificationItem, RentItem } from './types/rentRecords';
import { clearSavings } from './savings';

/** A document of an item, as the screens show it. */
export type VerificationDocument = {
  id: string;
  documentRefId: string;
  decodeFileName: string;
  description?: string;
  categorization?: { documentType?: string; amount?: number; description?: string };
  needsCategory?: boolean;
  categorizationTitle?: string;
  status?: string;
};

/** The evidence of the item on screen. */
export type VerificationData = {
  manualVerificationItems: VerificationDocument[];
  automaticVerificationItems: AutomaticVerificationItem[];
  /** Rent items have one. */
  verificationFlowType: '' | NonNullable<RentItem['verificationFlowType']>;
};

export const itemEvidence = remoteActions<Partial<VerificationData>>('verify-item/DATA');
export const updateAutoItemsAfterDelete = createAction<string>('verify-item/REMOVE_AUTO_ITEM');
export const clearVerification = createAction('verify-item/CLEAR');
/** An operation on the evidence failed. */
export const setError = createAction<string>('verify-item/SET_ERROR');

type State = { data: VerificationData; error: string; isLoading: boolean };

const initialState: State = {
  data: { manualVerificationItems: [], automaticVerificationItems: [], verificationFlowType: '' },
  error: '',
  isLoading: false,
};

export const itemVerification = createReducer(initialState, (on) => {
  for (const clear of [clearVerification, clearIncome, clearSavings]) on.addCase(clear, () => initialState);
  addLoadingCases(on, itemEvidence, { success: (evidence, { data }) => ({ data: { ...data, ...evidence } }) });
  on.addCase(setError, (state, { payload }) => ({ ...state, error: payload, isLoading: false }));
  on.addCase(updateAutoItemsAfterDelete, (state, { payload }) => ({
    ...state,
    isLoading: false,
    data: {
      ...state.data,
      automaticVerificationItems: state.data.automaticVerificationItems.filter(({ id }) => id !== payload),
    },
  }));
});
