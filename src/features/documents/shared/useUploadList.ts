import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { showFailure } from '@/core/api/failures';
import { deepEqual } from '@/core/deepEqual';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ToastController } from '@/core/toasts';
import { removeFile } from '@/state/fileUpload';
import type { ListedFile, PickedFile } from '@/state/fileUpload';
import { getUploadedData } from '@/state/shared/files/selectors';
import { checkFiles } from './checkFiles';
import type { FileLimits } from './checkFiles';

export type UploadListHandlers = {
  /** Called once for each accepted file, in pick order: dispatch `uploadFile` here. */
  onDrop: (file: PickedFile) => unknown;
  /** Deletes a finished file on the server. Its row leaves when this resolves, and stays if it rejects. */
  onRemove?: (file: ListedFile) => unknown;
  /** Called with the references of the finished files whenever they change. */
  getValues?: (references: string[]) => void;
  /** The same with names, for all files: one that is still uploading has no reference. */
  getValuesWithNames?: (documents: { documentName: string; documentRefId?: string }[]) => void;
};

export const useReportedReferences = ({ getValues, getValuesWithNames }: UploadListHandlers) => {
  const files = useAppSelector((state) => state.fileUpload.data);
  const { uploadedResponses } = useAppSelector((state) => getUploadedData(state.fileUpload));
  const reported = useRef<unknown[]>([]);
  const report = useEffectEvent(() => {
    const documents = files.map(({ file, responseData }) => ({ documentName: file.name, documentRefId: responseData }));
    const isChanged = !deepEqual(uploadedResponses, reported.current.filter(Boolean));
    // A file that was reported while it uploaded may have failed since.
    if (!isChanged && reported.current.length <= files.length) return;
    reported.current = documents.map(({ documentRefId }) => documentRefId);
    if (isChanged) getValues?.(uploadedResponses);
    getValuesWithNames?.(documents);
  });
  useEffect(() => report(), [files]);
};

/** Returns the handler for a pick. It checks against the list as it is when the picker answers. */
export const useAddFiles = (onDrop: UploadListHandlers['onDrop'], limits: FileLimits) => {
  const { uploadedFileNames } = useAppSelector((state) => getUploadedData(state.fileUpload));
  const add = useRef<(picked: PickedFile[]) => void>(undefined);
  useEffect(() => {
    add.current = (picked) => {
      const { accepted, messages } = checkFiles(picked, uploadedFileNames, limits);
      for (const subTitle of messages) ToastController.showError({ subTitle });
      for (const file of accepted) onDrop(file);
    };
    // The list is shared: a pick that outlives its screen would show up on the next one.
    return () => {
      add.current = undefined;
    };
  });
  return (picked: PickedFile[]) => add.current?.(picked);
};

export const useRemoveFile = (onRemove: UploadListHandlers['onRemove']) => {
  const dispatch = useAppDispatch();
  const [removing, setRemoving] = useState<string[]>([]);
  const remove = async (file: ListedFile) => {
    const reference = file.documentRefId;
    if (!reference) return;
    setRemoving((others) => [...others, reference]);
    try {
      if (onRemove) await onRemove(file);
      dispatch(removeFile(reference));
    } catch (failure) {
      showFailure(failure);
    }
    setRemoving((all) => all.filter((other) => other !== reference));
  };
  return { remove, isRemoving: ({ documentRefId = '' }: ListedFile) => removing.includes(documentRefId) };
};
