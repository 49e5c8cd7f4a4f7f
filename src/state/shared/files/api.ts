import { ExpectedError } from '@/core/api/failures';
import { get, postRead } from '@/core/api/http';
import { abortRequestError, postFileWithProgress } from '@/core/api/postFile';
import { path } from '@/core/navigation/match';
import type { PickedFile } from '../../fileUpload';
import { mimeTypeOf } from './fileTypes';

export type UploadRequest = { fileNames: string[]; manualType: 'verification' };

/** `id` is the document's reference from then on. */
export type PresignedUpload = { id: string; form: { url: string; fields: Record<string, string> } };

/** The storage service ignores every field after the file. */
const formFor = (file: PickedFile, presigned: PresignedUpload['form']['fields']) => {
  const type = mimeTypeOf(file);
  const fields = new Map(Object.entries(presigned).map(([key, value]) => [key === 'bucket' ? 'Bucket' : key, value]));
  fields.set('acl', 'private').set('Content-Type', type).set('Content-Disposition', encodeURIComponent(file.name));
  fields.delete('file');
  const data = new FormData();
  for (const [key, value] of fields) data.append(key, value);
  // React Native reads the file from its URI.
  if (file.file) data.append('file', file.file, file.name);
  else data.append('file', { uri: file.uri, name: file.name, type } as unknown as Blob);
  return data;
};

/** Gets a presigned form and posts the file with it. `onSetAbortFunc` is called for each of the two steps. */
export const upload = async (
  file: PickedFile,
  onProgress: (percent: number) => void,
  onSetAbortFunc: (abort: () => void) => void,
) => {
  const reply = await new Promise<PresignedUpload[] | null>((resolve, reject) => {
    onSetAbortFunc(() => reject(new ExpectedError(abortRequestError)));
    const body: UploadRequest = { fileNames: [file.name], manualType: 'verification' };
    postRead<PresignedUpload[] | null>('/documents/tmp/upload', body).then(resolve, reject);
  });
  const presigned = reply?.[0];
  if (!presigned) throw new ExpectedError('The response has no upload form');
  const { url, fields } = presigned.form;
  await postFileWithProgress({ url, data: formFor(file, fields), fileName: file.name, onProgress, onSetAbortFunc });
  return presigned;
};

/** Resolves to the document's URL. */
export const download = (id: string) => get<string>(path('/documents/renter/download/:id', { id }));
