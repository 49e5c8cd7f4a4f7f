import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { REQUEST_STATUSES, TYPES, rightToRentStatuses } from '@/core/domain/statuses';
import { addRequestCases, addLoadingCases } from './helpers/requestCases';

/** A letting agent's request to see the renter's right to rent. */
export type RightToRentRequest = {
  id: string;
  status: keyof typeof REQUEST_STATUSES;
  companyName: string;
  branchName?: string;
};

/** The agents who have access, wait for an answer, or were refused. */
export type RightToRentRequests = Record<'active' | 'declined' | 'pending', RightToRentRequest[]>;

/** The renter's own check. */
export type RightToRentVerification = {
  id: string;
  status: keyof typeof rightToRentStatuses;
  type?: keyof typeof TYPES;
  /** `documentUrl` holds the document's reference. */
  documents?: { documentUrl: string; documentName?: string; createdAt?: string }[];
  documentType?: string;
  country?: string;
  idnowVerifiedAt?: string;
  verificationDate?: string;
  isInternational?: boolean;
  locked?: boolean;
  additionalInfo?: string;
  rtrSharecode?: string;
  metadata?: { rtrSharecode?: string; typeOfProof?: string };
};

export const clearRightToRent = createAction('right-to-rent/CLEAR_RIGHT_TO_RENT');
export const rightToRentRequests = remoteActions<RightToRentRequests>('right-to-rent/GET_REQUESTS');
export const currentRequestState = remoteActions<RightToRentVerification>('right-to-rent/GET_CURRENT_REQUEST_STATE');
/** The payload of these two is the updated lists. */
export const rightToRentAcceptance = remoteActions<RightToRentRequests>('right-to-rent/ACCEPT_RTR');
export const rightToRentRefusal = remoteActions<RightToRentRequests>('right-to-rent/DECLINE_RTR');
export const manualVerification = remoteActions<RightToRentVerification>('right-to-rent/CREATE_MANUAL_VERIFICATION');
/** Sends a share code. */
export const shareCodeVerification = remoteActions('right-to-rent/VERIFY_MANUALLY');
export const documentsVerification = remoteActions('right-to-rent/VERIFY_DOCS');

type State = {
  currentRequest: RightToRentVerification | null;
  isLoading: boolean;
  requests: RightToRentRequests;
  /** The error of the renter's last action. */
  error?: string;
};

const initialState: State = {
  currentRequest: null,
  isLoading: false,
  requests: { active: [], pending: [], declined: [] },
};

export const rightToRent = createReducer(initialState, (on) => {
  on.addCase(clearRightToRent, () => initialState);
  addLoadingCases(on, rightToRentRequests, { success: (requests) => ({ requests }) });
  addLoadingCases(on, currentRequestState, { success: (currentRequest) => ({ currentRequest }) });
  addRequestCases(on, rightToRentAcceptance, { success: (requests) => ({ requests }) });
  addRequestCases(on, rightToRentRefusal, { success: (requests) => ({ requests }) });
  addRequestCases(on, manualVerification, { success: (currentRequest) => ({ currentRequest }) });
  addRequestCases(on, shareCodeVerification, { success: () => ({ currentRequest: null }) });
  addRequestCases(on, documentsVerification);
});
