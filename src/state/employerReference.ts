import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, addLoadingCases, clearError } from './helpers/requestCases';
import type {
  EmployerReferenceRecord,
  Referee,
  ReferenceHistoryEntry,
  ReferenceSubject,
} from './types/referenceRecords';

/** The request behind the referee's link. */
export type EmployerReferenceRequest = { username: ReferenceSubject; company: string; id: string };

// The referee's side.
export const employerReferenceByToken = remoteActions<{ data: EmployerReferenceRequest; token: string }>(
  'employer-reference/GET_REFERENCE_DATA_BY_TOKEN',
);
/** Forms show the failures of these two. */
export const employerReferenceSubmission = remoteActions<void>('employer-reference/SUBMIT_REFERENCE');
export const employerReferenceRejection = remoteActions<void>('employer-reference/REJECT_REFERENCE_SUBMITTING');

// The renter's side.
export const employerReferenceCreation = remoteActions<EmployerReferenceRecord>('employer-reference/CREATE_REFERENCE');
export const employerReferencesList = remoteActions<EmployerReferenceRecord[]>('employer-reference/GET_REFERENCE_LIST');
export const employerReferenceInfo = remoteActions<EmployerReferenceRecord>('employer-reference/GET_REFERENCE_INFO');
export const employerHistory = remoteActions<ReferenceHistoryEntry[]>('employer-reference/GET_EMPLOYER_HISTORY');
export const employerReminder = remoteActions('employer-reference/RESEND_EMPLOYER');
export const employerRemoval = remoteActions<void>('employer-reference/REMOVE_EMPLOYER');
export const employerEdit = remoteActions<Referee>('employer-reference/EDIT_EMPLOYER');
export const employmentEdit = remoteActions<void>('employer-reference/EDIT_EMPLOYMENT');
/** The renter has no employer to ask. */
export const employerExclusiveType = remoteActions<void>('employer-reference/SET_EMPLOYER_EXCLUSIVE_TYPE');
export const setSubmittedStatus = createAction<boolean>('employer-reference/SET_SUBMITTED_STATUS');

type State = {
  data: EmployerReferenceRequest;
  /** Set after a submission; screens navigate and reset it. */
  submitSucceeded: boolean;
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
  submitSucceeded: false,
  error: '',
  token: '',
  isLoading: false,
  referenceHistory: [],
  referenceList: [],
  referenceInfo: { referee: { firstName: '', lastName: '', email: '', phoneNumber: '', jobTitle: '' } },
};

const submitted = { submitSucceeded: true };

export const employerReference = createReducer(initialState, (on) => {
  // Screens render `error` in place of these two requests' data, so clear stale errors.
  addRequestCases(on, employerReferenceByToken, {
    request: clearError,
    success: ({ data, token }) => ({ data, token }),
  });
  addRequestCases(on, employerReferenceInfo, { request: clearError, success: (referenceInfo) => ({ referenceInfo }) });

  addLoadingCases(on, employerReferenceSubmission, { success: () => submitted });
  addLoadingCases(on, employerReferenceRejection);
  addRequestCases(on, employerReferenceCreation, { success: (referenceInfo) => ({ ...submitted, referenceInfo }) });
  addRequestCases(on, employerReferencesList, { success: (referenceList) => ({ referenceList }) });
  addRequestCases(on, employerHistory, { success: (referenceHistory) => ({ referenceHistory }) });
  addRequestCases(on, employerReminder);
  addRequestCases(on, employerRemoval);
  addRequestCases(on, employerEdit, {
    success: (referee, { referenceInfo }) => ({ ...submitted, referenceInfo: { ...referenceInfo, referee } }),
  });
  addRequestCases(on, employmentEdit, { success: () => submitted });
  addRequestCases(on, employerExclusiveType);
  on.addCase(setSubmittedStatus, (state, { payload }) => ({ ...state, submitSucceeded: payload }));
});
