import { useEffect, useState } from 'react';
import { useAutosave } from '@/core/api/autosave';
import type { AutosaveState } from '@/core/api/autosave';
import { reportUnexpected } from '@/core/api/failures';
import { useLoad } from '@/core/api/useLoad';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { AsyncAction } from '@/core/store';
import type { PickedFile } from '@/state/fileUpload';
import type { EvidenceKind, EvidenceTarget } from '@/state/itemVerification';
import * as actions from '@/state/shared/evidence/actions';
import type { ItemFields } from '@/state/shared/evidence/api';
import { selectItem } from '@/state/shared/evidence/kinds';
import type { ItemOf } from '@/state/shared/evidence/kinds';

const DETAILS_PAUSE_MS = 1000;
const TEXT_PAUSE_MS = 500;

/** A change to the evidence can change the item's status, note and readiness. */
const thenReload =
  (target: EvidenceTarget, change: AsyncAction<unknown>): AsyncAction =>
  async (dispatch) => {
    await dispatch(change);
    await dispatch(actions.reloadEvidence(target));
  };

/** Loads an item with its evidence, and keeps it as the item on screen until the component unmounts. */
export const useEvidenceData = <Kind extends EvidenceKind>(kind: Kind, id: string) => {
  const dispatch = useAppDispatch();
  useEffect(() => () => dispatch(actions.closeEvidence({ kind, id })), [dispatch, kind, id]);
  const page = useLoad(actions.getVerificationData, { kind, id });
  const item = useAppSelector((state) => selectItem(state, kind, id));
  const data = useAppSelector((state) => state.itemVerification.data);
  const hasUploads = useAppSelector((state) => state.fileUpload.data.length > 0);
  return {
    kind,
    /** For `Loadable`. Read the rest only inside it. */
    page,
    item,
    documents: data.manualVerificationItems,
    /** Whether there are documents, or the first one is still uploading. */
    hasUploads,
    payments: data.automaticVerificationItems,
    verificationFlowType: data.verificationFlowType,
  };
};

/**
 * The mechanism of the income, rent and savings screens: load, autosave, reload, submit and delete. Key the screen by
 * the item's id.
 */
export const useEvidence = <Kind extends EvidenceKind>(kind: Kind, id: string) => {
  const dispatch = useAppDispatch();
  const target = { kind, id };
  const data = useEvidenceData(kind, id);
  const [detailsState, setDetailsState] = useState<AutosaveState>('saved');
  const [textsState, setTextsState] = useState<AutosaveState>('saved');
  const details = useAutosave(id, DETAILS_PAUSE_MS, setDetailsState);
  const texts = useAutosave(id, TEXT_PAUSE_MS, setTextsState);
  const [removals, setRemovals] = useState(0);

  const saveText = (name: string, save: AsyncAction<unknown>) => texts.later(name, thenReload(target, save));
  const runRemoval = (removal: AsyncAction<unknown>) => {
    setRemovals((count) => count + 1);
    return dispatch(thenReload(target, removal)).finally(() => setRemovals((count) => count - 1));
  };
  const finish = async () => {
    await details.finish();
    await texts.finish();
  };

  return {
    ...data,
    /** The evidence is being saved or reloaded: the submit button shows it. */
    isBusy: textsState === 'pending' || removals > 0,
    isSavingDetails: detailsState === 'pending',
    /** An edit could not be saved. `finish` tries again. */
    isUnsaved: detailsState === 'failed' || textsState === 'failed',

    /** Autosaves the amount and the like. Pass nothing for invalid values: that drops the edit still waiting. */
    saveDetails: (fields?: ItemFields<ItemOf[Kind]>) =>
      fields ? details.later('details', actions.updateItemDetails(target, fields)) : details.discard(),
    saveMessage: (text: string) => saveText('message', actions.updateAdditionalInfoRequest(target, text)),
    saveDescription: (documentId: string, text: string) =>
      saveText(documentId, actions.updateDescriptions(target, documentId, text)),

    /** For `UploadWrapper`'s `onDrop`. */
    upload: (file: PickedFile, category?: string) => dispatch(actions.uploadEvidence(target, file, category)),
    /** For `UploadWrapper`'s `onRemove`. */
    removeDocument: async ({ id: documentId = '' }: { id?: string }) => {
      await texts.finish().catch(reportUnexpected);
      await runRemoval(actions.removeDocument(target, documentId));
      texts.discard(documentId);
    },
    removePayment: (paymentId: string) => runRemoval(actions.removeTransaction(target, paymentId)),

    /** Saves what is waiting, and rejects if that fails. */
    finish,
    reload: () => dispatch(actions.reloadEvidence(target)),
    /** For the form's `onSubmit`: saves what is waiting, submits, and resolves to the new status. */
    submit: async () => {
      await finish();
      return dispatch(actions.submitItemVerification(target));
    },
    /** Deletes the item. */
    remove: async () => {
      // A save must not arrive after the deletion.
      await finish().catch(reportUnexpected);
      await dispatch(actions.removeItem(target));
      details.discard();
      texts.discard();
    },
  };
};

export type Evidence<Kind extends EvidenceKind = EvidenceKind> = ReturnType<typeof useEvidence<Kind>>;
