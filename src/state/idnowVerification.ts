/*
 * Keeps the renter's current identity check and the list of their checks. Loading the current
 * check and starting a new one both write `verification`, so the response that arrives last is the
 * one kept. All three requests share `isLoading`, which the first to settle clears. Failures leave
 * the stored data as it was, and their message is not kept here.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addLoadingCases } from './helpers/requestCases';

/** A check of the renter's identity by the outside vendor. */
export type VendorVerification = {
  id?: string;
  /** The vendor's id, used in its URLs. */
  identId?: string;
  status?: 'BLOCKED' | 'ERROR' | 'IN_PROGRESS' | 'VERIFICATION' | 'VERIFIED';
  /** In a test session the outcome is simulated. */
  metadata?: { testMode?: boolean; testScenario?: string };
  documentType?: string;
  country?: string;
  totalDocuments?: number;
  updatedAt?: string;
};

export const currentVerification = remoteActions<VendorVerification>('idnow-verification/GET_CURRENT_VERIFICATION');
export const verificationStart = remoteActions<VendorVerification>('idnow-verification/START_VERIFICATION');
export const verificationsList = remoteActions<VendorVerification[]>('idnow-verification/GET_VERIFICATIONS_LIST');
export const clearIdnowVerification = createAction('idnow-verification/CLEAR_IDNOW_VERIFICATION');

type State = { isLoading: boolean; list: VendorVerification[]; verification: VendorVerification | null };

/**
 * `verification` is null until a check has loaded or started, and again after clearing.
 */
const initialState: State = { isLoading: false, list: [], verification: null };

export const idnowVerification = createReducer(initialState, (on) => {
  on.addCase(clearIdnowVerification, () => initialState);
  addLoadingCases(on, currentVerification, { success: (verification) => ({ verification }) });
  addLoadingCases(on, verificationStart, { success: (verification) => ({ verification }) });
  // The response replaces the whole list and leaves `verification` alone.
  addLoadingCases(on, verificationsList, { success: (list) => ({ list }) });
});
