import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { PERMISSION_REQUEST_STATUSES } from '@/core/domain/statuses';
import { addRequestCases } from './helpers/requestCases';

/** A partner firm's request to share the renter's Leasecard. */
export type PartnerPermissionRequest = {
  requestId: string;
  permissionRequestStatus: keyof typeof PERMISSION_REQUEST_STATUSES;
  partnerId: string;
  partnerName: string;
  createdAt?: string;
  updatedAt?: string;
};

export const clearSlice = createAction('partners/CLEAR_SLICE');
export const permissionRequests = remoteActions<PartnerPermissionRequest[]>('partners/GET_REQUESTS_LIST');
export const permissionAcceptance = remoteActions('partners/ACCEPT_PERMISSION');
export const permissionRefusal = remoteActions('partners/DECLINE_PERMISSION');

type State = { error: string; isLoading: boolean; requests: PartnerPermissionRequest[] };

const initialState: State = { error: '', isLoading: false, requests: [] };

export const partners = createReducer(initialState, (on) => {
  on.addCase(clearSlice, () => initialState);
  addRequestCases(on, permissionRequests, { success: (requests) => ({ requests }) });
  // Accepting and declining both reload the list, which clears the loading flag.
  for (const answer of [permissionAcceptance, permissionRefusal]) {
    addRequestCases(on, answer, { success: () => ({ isLoading: true }) });
  }
});
