import { createAction, createReducer, nanoid } from '@reduxjs/toolkit';
import { DD_MMM_YYYY, formatDate } from '@/core/dates';
import { remoteActions } from '@/core/api/requests';
import { addRequestCases, clearError } from './helpers/requestCases';

/** A file from the device's picker; `file` exists only in the browser. */
export type PickedFile = { name: string; uri?: string; mimeType?: string; size?: number; file?: Blob };

/** A document that is attached already. */
export type AttachedDocument = {
  id?: string;
  decodeFileName: string;
  documentRefId: string;
  updatedAt?: string;
  description?: string;
  categorization?: { documentType?: string; amount?: number; description?: string };
  status?: string;
  needsCategory?: boolean;
};

export type ListedFile = PickedFile &
  Partial<AttachedDocument> & {
    /** The file name without dots, until the back end assigns an id. */
    id?: string;
  };

export type UploadedFile = {
  /** Distinguishes uploads with the same file name. Attached documents have none. */
  uploadId?: string;
  file: ListedFile;
  category?: string;
  isLoading: boolean;
  /** In whole per cent. */
  progress: number;
  uploadedToTempStorage: boolean;
  /** Does nothing once the file is in storage. */
  abortFunc: () => void;
  /** As in "07 Mar 2024", if it is known. */
  date?: string;
  /** The reference of the stored document. */
  responseData?: string;
  withoutProgressBar?: boolean;
};

/** The document's id, and the id of the evidence item created from it. */
type Stored = { id: string; itemId: string };

const idle = () => {};

/** Adds a file to the list. Later actions for this upload carry its `uploadId`. */
export const uploadRequest = createAction('file-upload/UPLOAD_FILE_REQUEST', (file: PickedFile, category?: string) => ({
  payload: {
    uploadId: nanoid(),
    file,
    category,
    isLoading: true,
    progress: 0,
    uploadedToTempStorage: false,
    abortFunc: idle,
  },
}));
export const setAbortFunc = createAction<{ uploadId: string; abortFunc: () => void }>('file-upload/SET_ABORT_FUNC');
export const updateProgressValue = createAction<{ uploadId: string; progress: number }>(
  'file-upload/UPDATE_PROGRESS_VALUE',
);
export const uploadedToTempStorage = createAction<string>('file-upload/UPLOADED_TO_TEMP_STORAGE');
export const formatData = ({ id, itemId }: Stored) => ({
  responseData: id,
  date: formatDate(new Date(), DD_MMM_YYYY),
  itemId,
});
export const uploadSuccess = createAction('file-upload/UPLOAD_FILE_SUCCESS', (uploadId: string, stored: Stored) => ({
  payload: { ...formatData(stored), uploadId },
}));
export const uploadFailure = createAction<{ uploadId: string; message: string }>('file-upload/UPLOAD_FILE_FAILURE');

/** Removes the finished file with this document reference. Names won't do: attached documents can share one. */
export const removeFile = createAction<string>('file-upload/REMOVE_FILE');
/** Replaces the list. `keepsRunning` leaves the running uploads under the documents. */
export const setInitialDocuments = createAction(
  'file-upload/SET_INITIAL_DOCUMENTS',
  (attached: AttachedDocument[], keepsRunning = false) => ({ payload: { attached, keepsRunning } }),
);
export const clearUploadedFiles = createAction('file-upload/CLEAR_UPLOAD');
/** Starts the list of an owner, with the uploads that are still running since it was last open. */
export const openUploads = createAction<string>('file-upload/OPEN');
/** Empties the list if it is this owner's. */
export const closeUploads = createAction<string>('file-upload/CLOSE');
/** The payload is the document's URL. */
export const documentUrl = remoteActions<string>('file-upload/GET_ONE');
/** No reducer handles these. */
export const documentDownload = remoteActions<void>('file-upload/DOWNLOAD_FILE');

/** The dates of finished uploads by document reference. They outlive the list. */
type UploadDates = Record<string, string | undefined>;

type State = {
  data: UploadedFile[];
  /** Who opened the list; '' for a form that never starts with documents. */
  owner: string;
  /** The uploads of lists that were closed, by owner. */
  aside: Record<string, UploadedFile[]>;
  uploadDates: UploadDates;
  error: string;
  isLoading: boolean;
  currentFile: { url: string };
};

const emptyList = { data: [], owner: '', error: '', isLoading: false, currentFile: { url: '' } };
const initialState: State = { ...emptyList, aside: {}, uploadDates: {} };

/** The back end doesn't date every document. */
export const prepareInitialData = (attached: AttachedDocument[], uploadDates: UploadDates = {}): UploadedFile[] =>
  attached.map((document) => ({
    file: { ...document, name: document.decodeFileName },
    abortFunc: idle,
    date: document.updatedAt ? formatDate(document.updatedAt, DD_MMM_YYYY) : uploadDates[document.documentRefId],
    isLoading: false,
    progress: 100,
    withoutProgressBar: true,
    uploadedToTempStorage: true,
    responseData: document.documentRefId,
  }));

/** Updates one upload; a no-op if it was removed. */
const change = (state: State, id: string, changes: (upload: UploadedFile) => Partial<UploadedFile>): State => {
  const isListed = (uploads: UploadedFile[]) => uploads.some(({ uploadId }) => uploadId === id);
  const update = (uploads: UploadedFile[]) =>
    uploads.map((upload) => (upload.uploadId === id ? { ...upload, ...changes(upload) } : upload));
  if (isListed(state.data)) return { ...state, data: update(state.data) };
  const owner = Object.keys(state.aside).find((key) => isListed(state.aside[key]));
  return owner ? { ...state, aside: { ...state.aside, [owner]: update(state.aside[owner]) } } : state;
};

const running = (uploads: UploadedFile[] = []) => uploads.filter(({ isLoading }) => isLoading);

const withList = ({ aside, owner, data }: State) => (owner ? { ...aside, [owner]: running(data) } : aside);

export const fileUpload = createReducer(initialState, (on) => {
  on.addCase(clearUploadedFiles, (state) => ({ ...state, ...emptyList }));
  on.addCase(openUploads, (state, { payload }) => {
    const { [payload]: own, ...aside } = withList(state);
    return { ...state, ...emptyList, owner: payload, data: running(own), aside };
  });
  on.addCase(closeUploads, (state, { payload }) =>
    state.owner === payload ? { ...state, ...emptyList, aside: withList(state) } : state,
  );
  on.addCase(uploadRequest, (state, { payload: { file, category, ...upload } }) => ({
    ...state,
    ...clearError,
    data: [
      ...state.data,
      {
        ...upload,
        category,
        file: { ...file, categorization: { documentType: category }, id: file.name.replaceAll('.', '') },
      },
    ],
  }));
  on.addCase(setAbortFunc, (state, { payload: { uploadId, abortFunc } }) =>
    change(state, uploadId, () => ({ abortFunc })),
  );
  on.addCase(updateProgressValue, (state, { payload: { uploadId, progress } }) =>
    change(state, uploadId, () => ({ progress })),
  );
  on.addCase(uploadedToTempStorage, (state, { payload }) =>
    change(state, payload, () => ({ uploadedToTempStorage: true })),
  );
  on.addCase(uploadSuccess, (state, { payload: { uploadId, itemId, date, responseData } }) =>
    change({ ...state, uploadDates: { ...state.uploadDates, [responseData]: date } }, uploadId, ({ file }) => ({
      date,
      responseData,
      progress: 100,
      isLoading: false,
      file: { ...file, id: itemId, documentRefId: responseData },
    })),
  );
  on.addCase(uploadFailure, (state, { payload: { uploadId, message } }) => ({
    ...change(state, uploadId, () => ({ isLoading: false })),
    error: message,
    data: state.data.filter((upload) => upload.uploadId !== uploadId),
  }));
  on.addCase(removeFile, (state, { payload }) => ({
    ...state,
    data: state.data.filter(({ responseData }) => responseData !== payload),
  }));
  on.addCase(setInitialDocuments, (state, { payload }) => ({
    ...state,
    data: [
      ...prepareInitialData(payload.attached, state.uploadDates),
      ...(payload.keepsRunning ? running(state.data) : []),
    ],
  }));
  addRequestCases(on, documentUrl, {
    // The viewer must show neither the last document nor the error of an earlier upload.
    request: { ...clearError, currentFile: initialState.currentFile },
    success: (url, { currentFile }) => ({ currentFile: { ...currentFile, url } }),
  });
});
