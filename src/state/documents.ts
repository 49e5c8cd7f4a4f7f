import { createAction, createReducer } from '@reduxjs/toolkit';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError } from './helpers/requestCases';

/** A type of document accepted as evidence. */
export type DocumentType = {
  document_type: string;
  document_name: string;
  priority: number;
  title?: string;
  requirements?: { requirement: string }[];
  /** Holds `link_name` once, which is shown as a link. */
  full_text?: string;
  link_name?: string;
  link_url?: string;
};

/** The document types by code, and the codes in display order. */
type Categorization = { categorizationKeys: string[]; categorizationData: Record<string, DocumentType> };

export const documentTypes = remoteActions<Categorization>('documents/GET_CATEGORIZATION_DATA');
export const clearSlice = createAction('documents/CLEAR_SLICE');

type State = Categorization & { error: string; isLoading: boolean };

const initialState: State = { categorizationKeys: [], categorizationData: {}, error: '', isLoading: false };

export const documents = createReducer(initialState, (on) => {
  on.addCase(clearSlice, () => initialState);
  addRequestCases(on, documentTypes, {
    request: clearError,
    success: ({ categorizationKeys, categorizationData }) => ({ categorizationKeys, categorizationData }),
  });
});
