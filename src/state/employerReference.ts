import { createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, addLoadingCases, clearError } from './helpers/requestCases';
import type { EmployerReferenceRecord, ReferenceHistoryEntry, ReferenceSubject } from './types/referenceRecords';

/** The request behind the referee's link. */
type EmployerReferenceRequest = { username: ReferenceSubject; company: string; id: string };

// The referee's side.
export const employerReferenceByToken = remoteActions<{ data: EmployerReferenceRequest; token: string }>(
  'employer-reference/GET_REFERENCE_DATA_BY_TOKEN',
);
/** Forms show the failures of these two. */
export const employerReferenceSubmission = remoteActions('employer-reference/SUBMIT_REFERENCE');
export const employerReferenceRejection = remoteActions('employer-reference/REJECT_REFERENCE_SUBMITTING');

// The renter's side.
export const employerReferenceCreation = remoteActions<EmployerReferenceRecord>('employer-reference/CREATE_REFERENCE');
export const employerReferencesList = remoteActions<EmployerReferenceRecord[]>('employer-reference/GET_REFERENCE_LIST');
export const employerReferenceInfo = remoteActions<EmployerReferenceRecord>('employer-reference/GET_REFERENCE_INFO');
export const employerHistory = remoteActions<ReferenceHistoryEntry[]>('employer-reference/GET_EMPLOYER_HISTORY');
export const employerReminder = remoteActions('employer-reference/RESEND_EMPLOYER');
export const employerRemoval = remoteActions('employer-reference/REMOVE_EMPLOYER');
export const employerEdit = remoteActions('employer-reference/EDIT_EMPLOYER');
export const employmentEdit = remoteActions('employer-reference/EDIT_EMPLOYMENT');
/** The renter has no employer to ask. */
export const employerExclusiveType = remoteActions('employer-reference/SET_EMPLOYER_EXCLUSIVE_TYPE');

type State = {
  data: EmployerReferenceRequest;
  error: string;
  /** The referee's token. */
  token: string;
  isLoading: boolean;
  referenceHistory: ReferenceHistoryEntry[];
  referenceList: EmployerReferenceRecord[];
  referenceInfo: EmployerReferenceRecord;
};

const initialState: State = {
  data: { username: { firstName: '', middleName: '', lastName: '', fullName: '' }, company: '', id: '' },
  error: '',
  token: '',
  isLoading: false,
  referenceHistory: [],
  referenceList: [],
  referenceInfo: { referee: { firstName: '', lastName: '', email: '', phoneNumber: '', jobTitle: '' } },
};

export const employerReference = createReducer(initialState, (on) => {
  // Screens render `error` in place of these two requests' data, so clear stale errors.
  addRequestCases(on, employerReferenceByToken, {
    request: clearError,
    success: ({ data, token }) => ({ data, token }),
  });
  addRequestCases(on, employerReferenceInfo, { request: clearError, success: (referenceInfo) => ({ referenceInfo }) });

  addLoadingCases(on, employerReferenceSubmission);
  addLoadingCases(on, employerReferenceRejection);
  addRequestCases(on, employerReferenceCreation, { success: (referenceInfo) => ({ referenceInfo }) });
  addRequestCases(on, employerReferencesList, { success: (referenceList) => ({ referenceList }) });
  addRequestCases(on, employerHistory, { success: (referenceHistory) => ({ referenceHistory }) });
  addRequestCases(on, employerReminder);
  addRequestCases(on, employerRemoval);
  addRequestCases(on, employerEdit);
  addRequestCases(on, employmentEdit);
  addRequestCases(on, employerExclusiveType);
});
