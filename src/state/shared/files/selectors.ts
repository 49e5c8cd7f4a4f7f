import { createSelector } from '@reduxjs/toolkit';
import type { UploadedFile } from '../../fileUpload';

type UploadList = { data: UploadedFile[] };

/** True for an empty list too. */
export const areAllFilesLoaded = ({ data }: UploadList) => data.every(({ isLoading }) => !isLoading);

/** Whether any file is uploading, also one of a list that was closed. */
export const isAnyFileUploading = ({ data, aside }: UploadList & { aside: Record<string, UploadedFile[]> }) =>
  [data, ...Object.values(aside)].flat().some(({ isLoading }) => isLoading);

/** The names of all files and the references of the finished ones, in list order. */
export const getUploadedData = createSelector([({ data }: UploadList) => data], (files) => ({
  uploadedFileNames: files.map(({ file }) => file.name),
  uploadedResponses: files.flatMap(({ responseData }) => responseData || []),
}));
