/*
 * Keeps both sides of a landlord reference in one slice: what the referee opens by token, and what
 * the renter creates, lists and edits. Requests that return data put it in a field of the state,
 * while the others change only the flag and, for some, `error`. `isLoading` is shared by all of
 * them, so it falls when the first of several overlapping requests settles.
 */
import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import type { Address } from './types/address';
import { addRequestCases, addLoadingCases, clearError, withError } from './helpers/requestCases';
import type {
  FreeAddress,
  LandlordReferenceRecord,
  ReferenceHistoryEntry,
  ReferenceSubject,
} from './types/referenceRecords';

/** The request behind the referee's link; `fullAddress` is one line. */
type LandlordReferenceRequest = {
  username: ReferenceSubject;
  address: Omit<Address, 'startDate'> & { city?: string; post?: string; fullAddress: string };
  id: string;
};

// The referee's side.
export const landlordReferenceByToken = remoteActions<{ data: LandlordReferenceRequest; token: string }>(
  'landlord-reference/GET_REFERENCE_DATA_BY_TOKEN',
);
/** Forms show the failures of these two. */
export const landlordReferenceSubmission = remoteActions('landlord-reference/SUBMIT_REFERENCE');
export const landlordReferenceRejection = remoteActions('landlord-reference/REJECT_REFERENCE_SUBMITTING');

// The renter's side.
export const landlordReferenceCreation = remoteActions<LandlordReferenceRecord>('landlord-reference/CREATE_REFERENCE');
export const landlordReferencesList = remoteActions<LandlordReferenceRecord[]>('landlord-reference/GET_REFERENCE_LIST');
/**
 * A failure carries `{ error }` instead of a bare string, and the reducer does not store it.
 */
export const freeAddresses = remoteActions<{ addresses: FreeAddress[] }, { error: string }>(
  'landlord-reference/FREE_ADDRESSES',
  withError,
);
export const landlordHistory = remoteActions<ReferenceHistoryEntry[]>('landlord-reference/HISTORY');
export const landlordReferenceInfo = remoteActions<LandlordReferenceRecord>('landlord-reference/REFERENCE_INFO');
export const landlordReferenceRemoval = remoteActions('landlord-reference/REMOVE');
export const landlordReminder = remoteActions('landlord-reference/EMAIL');
/** The renter has no landlord in the UK to ask. */
export const notLivingInUK = remoteActions('landlord-reference/NOT_LIVING_IN_UK');
export const landlordEdit = remoteActions('landlord-reference/UPDATE_LANDLORD');
export const tenancyEdit = remoteActions('landlord-reference/UPDATE_TENANCY');

type State = {
  data: LandlordReferenceRequest;
  referenceList: LandlordReferenceRecord[];
  freeAddresses: FreeAddress[];
  referenceInfo: LandlordReferenceRecord;
  referenceHistory: ReferenceHistoryEntry[];
  error: string;
  /** The referee's token. */
  token: string;
  isLoading: boolean;
};

/**
 * The nested records are filled with empty strings, so that screens can read names and address
 * lines before anything has loaded.
 */
const initialState: State = {
  data: {
    username: { firstName: '', lastName: '', fullName: '' },
    address: { street: '', city: '', post: '', fullAddress: '' },
    id: '',
  },
  referenceList: [],
  freeAddresses: [],
  referenceInfo: { rentReceiver: '', address: { line1: '', town: '', postCode: '' } },
  referenceHistory: [],
  error: '',
  token: '',
  isLoading: false,
};

export const landlordReference = createReducer(initialState, (on) => {
  // Screens render `error` in place of these two requests' data, so clear stale errors.
  addRequestCases(on, landlordReferenceByToken, {
    request: clearError,
    // The token is stored together with the request it belongs to, so the two always come from the
    // same response.
    success: ({ data, token }) => ({ data, token }),
  });
  addRequestCases(on, landlordReferenceInfo, { request: clearError, success: (referenceInfo) => ({ referenceInfo }) });

  // Without changes, a request only raises and lowers `isLoading`. The failure message does not
  // reach `error`, so whoever dispatches it has to pass it on.
  addLoadingCases(on, landlordReferenceSubmission);
  addLoadingCases(on, landlordReferenceRejection);
  // The new record takes the place of `referenceInfo`. It is not added to `referenceList`, which
  // shows it only once the list is loaded again.
  addLoadingCases(on, landlordReferenceCreation, { success: (referenceInfo) => ({ referenceInfo }) });
  addLoadingCases(on, landlordReferencesList, { success: (referenceList) => ({ referenceList }) });
  addLoadingCases(on, freeAddresses, { success: ({ addresses }) => ({ freeAddresses: addresses }) });
  addLoadingCases(on, landlordHistory, { success: (referenceHistory) => ({ referenceHistory }) });
  // The removed record stays in `referenceList` and `referenceInfo` until they are loaded again.
  addLoadingCases(on, landlordReferenceRemoval);
  // This and the next three store a failure in `error` but do not clear it on request. The message
  // stays until another failure replaces it or one of the first two requests starts.
  addRequestCases(on, landlordReminder);
  addRequestCases(on, notLivingInUK);
  addRequestCases(on, landlordEdit);
  addRequestCases(on, tenancyEdit);
});
