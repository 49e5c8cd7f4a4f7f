import { ExpectedError, reportUnexpected, silentError } from '@/core/api/failures';
import { load, send } from '@/core/api/requests';
import type { Remote } from '@/core/api/requests';
import type { IncomeStatus } from '@/core/domain/statuses';
import type { AsyncAction, Thunk } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { closeUploads, openUploads, setInitialDocuments } from '../../fileUpload';
import type { PickedFile } from '../../fileUpload';
import { noAction } from '../../helpers/requestCases';
import {
  evidenceOpened,
  itemEvidence,
  setAwaitingStatus,
  setError,
  updateAutoItemsAfterDelete,
} from '../../itemVerification';
import type { EvidenceTarget, VerificationDocument } from '../../itemVerification';
import type { ManualVerificationItem, RentItem, VerifiableItem } from '../../types/rentRecords';
import { uploadFile } from '../files/actions';
import type { BankEvidence, CVR, ItemFields } from './api';
import { isOpen, kindOf } from './kinds';
import { readAfterWrites, uploads, writes } from './pending';

const texts = { categorised: 'Document categorised successfully' };

export const formatDocuments = (items?: ManualVerificationItem[] | null): VerificationDocument[] =>
  (items ?? []).map(({ id, docRefId, docName = '', description, categorization, status }) => ({
    id,
    documentRefId: docRefId,
    decodeFileName: docName,
    description,
    categorization,
    needsCategory: false,
    status,
  }));

/** The lists merge items, so a note that the back end has dropped must be cleared by name. */
export const storeItem = (target: EvidenceTarget, item: VerifiableItem) => {
  const { manualVerificationItems: _documents, automaticVerificationItems: _payments, ...fields } = item;
  return kindOf(target).store({ evidenceNote: undefined, ...fields, id: target.id });
};

const storeEvidence =
  (item: VerifiableItem, target: EvidenceTarget): Thunk =>
  (dispatch, getState) => {
    if (!isOpen(getState(), target)) return;
    const documents = formatDocuments(item.manualVerificationItems);
    dispatch(setInitialDocuments(documents, true));
    dispatch(
      itemEvidence.success({
        manualVerificationItems: documents,
        automaticVerificationItems: item.automaticVerificationItems ?? [],
        verificationFlowType: (item as RentItem).verificationFlowType ?? '',
      }),
    );
    dispatch(storeItem(target, item));
  };

const evidenceLoad = { ...itemEvidence, success: storeEvidence, isQuiet: true };
const evidenceReload = { ...itemEvidence, success: storeEvidence, request: noAction };

const fetchItem = (target: EvidenceTarget) => readAfterWrites(target, () => kindOf(target).resource.getById(target.id));

const ownerOf = ({ kind, id }: EvidenceTarget) => `${kind}/${id}`;

/** Makes this the item on screen, and loads it with its documents and bank evidence. */
export const getVerificationData =
  (target: EvidenceTarget): AsyncAction<VerifiableItem> =>
  (dispatch) => {
    dispatch(evidenceOpened(target));
    dispatch(openUploads(ownerOf(target)));
    return dispatch(load(evidenceLoad, fetchItem, target));
  };

/** Reloads without a loader, if the item is still on screen. Shows a failure and never rejects. */
export const reloadEvidence =
  (target: EvidenceTarget): AsyncAction =>
  async (dispatch, getState) => {
    if (isOpen(getState(), target)) await dispatch(load(evidenceReload, fetchItem, target)).catch(reportUnexpected);
  };

export const closeEvidence =
  (target: EvidenceTarget): Thunk =>
  (dispatch, getState) => {
    dispatch(closeUploads(ownerOf(target)));
    if (isOpen(getState(), target)) dispatch(kindOf(target).close());
  };

/** Makes the action for one kind of write. It shows a failure and rejects. */
const write = <Args extends unknown[], Result>(
  call: (resource: CVR<VerifiableItem>, id: string, ...args: Args) => Promise<Result>,
) => {
  // Its own `success`, by which `send` tells the kinds of write apart.
  const remote: Remote<Result> = {
    request: () => setAwaitingStatus(false),
    success: () => noAction(),
    failure: setError,
  };
  const run = (target: EvidenceTarget, ...args: Args) =>
    writes.track(target, call(kindOf(target).resource, target.id, ...args));
  return (target: EvidenceTarget, ...args: Args) => send(remote, run, target, ...args);
};

const updateItem = write((resource, id, fields: ItemFields<VerifiableItem>) => resource.updateById(id, fields));
const deleteTransactions = write((resource, id, itemId: string) => resource.deleteTransactionsFromItem(id, itemId));
const submitItem = write((resource, id) => resource.submitById(id));

export const submitVerificationDocuments = write((resource, id, docRefId: string, file: PickedFile) =>
  resource.submitDocument(id, { docRefId }, file),
);
export const updateDescriptions = write((resource, id, itemId: string, description: string) =>
  resource.updateDocumentDescription(id, itemId, { description }),
);
export const removeDocument = write((resource, id, itemId: string) => resource.deleteDocument(id, itemId));
export const updateAdditionalInfoRequest = write((resource, id, additionalInformation: string) =>
  resource.updateAdditionalInfo(id, { additionalInformation }),
);
export const submitAutoVerification = write((resource, id, body: BankEvidence) =>
  resource.submitTransactions(id, body),
);

/** Saves the amount and the like. The response is stored only where the slice still holds this item. */
export const updateItemDetails =
  (target: EvidenceTarget, fields: object): AsyncAction =>
  async (dispatch, getState) => {
    const item = await dispatch(updateItem(target, fields));
    if (kindOf(target).select(getState(), target.id)) dispatch(storeItem(target, item));
  };

export const removeTransaction =
  (target: EvidenceTarget, itemId: string): AsyncAction =>
  async (dispatch, getState) => {
    await dispatch(deleteTransactions(target, itemId));
    if (isOpen(getState(), target)) dispatch(updateAutoItemsAfterDelete(itemId));
  };

const categorization = { request: noAction, success: () => noAction(), failure: setError };

export const categorizeDocument =
  (target: EvidenceTarget, manualVerificationItemId: string, documentType: string): AsyncAction =>
  async (dispatch) => {
    const { categorize } = kindOf(target);
    if (!categorize) return;
    const run: typeof categorize = (...args) => writes.track(target, categorize(...args));
    await dispatch(send(categorization, run, target.id, { documentType, manualVerificationItemId }));
    ToastController.showSuccess({ title: texts.categorised });
  };

/** Uploads a file, registers it as evidence and gives it its type. It runs to its end if the screen closes. */
export const uploadEvidence =
  (target: EvidenceTarget, file: PickedFile, category?: string): AsyncAction<boolean> =>
  (dispatch) => {
    const upload = uploadFile(file, {
      category,
      sendDocumentOnServer: ({ refId }) => submitVerificationDocuments(target, refId, file),
      // Without its type the document is still evidence, among the unknown ones.
      onSuccess: ({ id }) => category && dispatch(categorizeDocument(target, id, category)).catch(reportUnexpected),
      onSettled: () => dispatch(reloadEvidence(target)),
    });
    return uploads.track(target, dispatch(upload));
  };

/** Submits the item once its uploads and writes have ended, unless an upload fails. Resolves to its new status. */
export const submitItemVerification =
  (target: EvidenceTarget): AsyncAction<IncomeStatus> =>
  async (dispatch, getState) => {
    const { resource, select, store } = kindOf(target);
    const outcomes = await uploads.settled(target);
    // The upload has said so. The renter decides whether to submit without the file.
    if (outcomes.some((outcome) => outcome.status === 'fulfilled' && outcome.value === false))
      throw silentError('An upload has failed');
    await writes.settled(target);
    const markAwaiting = (isAwaiting: boolean) => isOpen(getState(), target) && dispatch(setAwaitingStatus(isAwaiting));
    // A retry after a failed status request must not submit a second time.
    if (!isOpen(getState(), target) || !getState().itemVerification.isAwaitingStatus) {
      await dispatch(submitItem(target));
      markAwaiting(true);
    }
    const state = await resource.getStatusById(target.id);
    if (!state.status) throw new ExpectedError('The state has no status');
    markAwaiting(false);
    const item = select(getState(), target.id);
    if (item) dispatch(store({ ...item, ...state, id: target.id }));
    return state.status;
  };

const deleteItem = async (target: EvidenceTarget) => {
  await writes.track(target, kindOf(target).resource.deleteById(target.id));
  return target.id;
};

/** Deletes the whole item. */
export const removeItem = (target: EvidenceTarget) => send(kindOf(target).removal, deleteItem, target);
