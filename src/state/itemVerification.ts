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
  status?: string;
};

/** The evidence of the item on screen. */
export type VerificationData = {
  manualVerificationItems: VerificationDocument[];
  automaticVerificationItems: AutomaticVerificationItem[];
  /** Rent items have one. */
  verificationFlowType: '' | NonNullable<RentItem['verificationFlowType']>;
};

export type EvidenceKind = 'income' | 'rent' | 'savings';

/** One income, rent or savings item. */
export type EvidenceTarget = { kind: EvidenceKind; id: string };

/** Says which item is on screen. Responses for any other are dropped. */
export const evidenceOpened = createAction<EvidenceTarget>('verify-item/OPEN');
/** Whether the item is submitted and only its new status is missing. */
export const setAwaitingStatus = createAction<boolean>('verify-item/SET_AWAITING_STATUS');
export const itemEvidence = remoteActions<Partial<VerificationData>>('verify-item/DATA');
export const updateAutoItemsAfterDelete = createAction<string>('verify-item/REMOVE_AUTO_ITEM');
export const clearVerification = createAction('verify-item/CLEAR');
/** An operation on the evidence failed. */
export const setError = createAction<string>('verify-item/SET_ERROR');

type State = {
  target?: EvidenceTarget;
  isAwaitingStatus?: boolean;
  data: VerificationData;
  error: string;
  isLoading: boolean;
};

const initialState: State = {
  data: { manualVerificationItems: [], automaticVerificationItems: [], verificationFlowType: '' },
  error: '',
  isLoading: false,
};

export const itemVerification = createReducer(initialState, (on) => {
  for (const clear of [clearVerification, clearIncome, clearSavings]) on.addCase(clear, () => initialState);
  on.addCase(evidenceOpened, (_, { payload }) => ({ ...initialState, target: payload }));
  on.addCase(setAwaitingStatus, (state, { payload }) => ({ ...state, isAwaitingStatus: payload }));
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
