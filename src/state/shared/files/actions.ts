import { ExpectedError, showFailure, silentError } from '@/core/api/failures';
import { currentSession } from '@/core/api/http';
import { currentRenter } from '@/core/api/perRenter';
import { abortRequestError, connectionLostError } from '@/core/api/postFile';
import { load, send } from '@/core/api/requests';
import { openURLLater } from '@/core/navigation/openUrlLater';
import type { AsyncAction, Thunk } from '@/core/store';
import { fileUploader } from '@/core/texts/fileUploader';
import { announce } from '@/platform/announce';
import {
  clearUploadedFiles,
  documentUrl,
  documentDownload,
  openUploads,
  setInitialDocuments,
  setAbortFunc,
  updateProgressValue,
  uploadedToTempStorage,
  uploadFailure,
  uploadRequest,
  uploadSuccess,
} from '../../fileUpload';
import type { AttachedDocument, PickedFile } from '../../fileUpload';
import { isInterruption } from '../session/interruption';
import { download, upload } from './api';
import { areAllFilesLoaded } from './selectors';

type RegisteredItem = { id: string; docRefId: string };

export type UploadOptions<Item extends RegisteredItem = RegisteredItem> = {
  /** The document type, so that the screen of that type lists the file while it uploads. */
  category?: string;
  /** Registers the stored file as evidence of an item. Without it the file stays a temporary upload. */
  sendDocumentOnServer?: (document: { refId: string }) => AsyncAction<Item | undefined>;
  /** Awaited after each file's registration. If it fails, so does the upload. */
  onSuccess?: (item: Item) => unknown;
  /** Called by the last running upload, whatever its outcome: a reload of the list then drops no transfer. */
  onSettled?: () => unknown;
};

/** Shows why an upload failed, unless it was aborted. Returns the message for the slice. */
const reportFailure = (failure: unknown, fileName: string) => {
  const reason = failure instanceof ExpectedError ? failure.message : '';
  if (reason === abortRequestError) return reason;
  const errorBackend = reason === connectionLostError ? reason : fileUploader.errors.somethingWentWrong;
  const title = showFailure(failure, { subTitle: fileName, errors: { errorBackend } });
  return reason || title;
};

/**
 * Adds a file to the upload list and uploads it. Never rejects: a file that fails leaves the list, and resolves to false
 * unless the renter has aborted it.
 */
export const uploadFile =
  <Item extends RegisteredItem>(file: PickedFile, options: UploadOptions<Item> = {}): AsyncAction<boolean> =>
  async (dispatch, getState) => {
    const { category, sendDocumentOnServer, onSuccess, onSettled } = options;
    const [session, renter] = [currentSession(), currentRenter()];
    const { uploadId } = dispatch(uploadRequest(file, category)).payload;

    const register = async (refId: string) => {
      if (!sendDocumentOnServer) return { id: refId, itemId: refId };
      // The transfer goes to another host, so signing out doesn't stop it.
      if (session !== currentSession()) throw silentError('The session has ended');
      const item = await dispatch(sendDocumentOnServer({ refId }));
      if (!item?.docRefId) throw new ExpectedError('The document was not registered');
      await onSuccess?.(item);
      return { id: item.docRefId, itemId: item.id };
    };

    let hasFailed = false;
    try {
      const { id } = await upload(
        file,
        (progress) => dispatch(updateProgressValue({ uploadId, progress })),
        (abortFunc) => dispatch(setAbortFunc({ uploadId, abortFunc })),
      );
      if (renter !== currentRenter()) throw silentError('Somebody else uses the app');
      dispatch(uploadedToTempStorage(uploadId));
      dispatch(uploadSuccess(uploadId, await register(id)));
      announce(fileUploader.uploadedFile(file.name));
    } catch (failure) {
      // The next renter must not read the name of this one's file.
      const message = renter === currentRenter() ? reportFailure(failure, file.name) : '';
      hasFailed = message !== abortRequestError;
      dispatch(uploadFailure({ uploadId, message }));
    }
    if (session === currentSession() && areAllFilesLoaded(getState().fileUpload)) onSettled?.();
    return !hasFailed;
  };

/** Aborts the running uploads and empties the list. */
export const clearFileUpload = (): Thunk => (dispatch, getState) => {
  for (const { isLoading, abortFunc } of getState().fileUpload.data) if (isLoading) abortFunc();
  dispatch(clearUploadedFiles());
};

/** For a form that opens: lists its saved documents, unless `leaveFileUpload` has kept this form's list. */
export const openFileUpload =
  (form: string, saved: AttachedDocument[]): Thunk =>
  (dispatch, getState) => {
    if (getState().fileUpload.owner === form) return;
    dispatch(openUploads(form));
    dispatch(setInitialDocuments(saved));
  };

/** For a form that closes: empties the list, unless the app took the page away and will bring it back. */
export const leaveFileUpload = (): Thunk => (dispatch, getState) => {
  if (!isInterruption(getState())) dispatch(clearFileUpload());
};

/** Loads a document's URL into `currentFile`, for the preview. */
export const getFile = (documentId: string) => load(documentUrl, download, documentId);

/** Opens a document outside the app. Dispatch it during the tap, or browsers block the window. */
export const downloadFile = (documentId: string) =>
  send(documentDownload, (id) => openURLLater(download(id)), documentId);
