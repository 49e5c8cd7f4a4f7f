import { keepInTab, readFromTab, removeFromTab } from '@/platform/tabStorage';
import type { AttachedDocument, UploadedFile } from '@/state/fileUpload';
import type { Kind } from '../kind';
import type { AnswerValues } from './answers';

// Phones reload a browser tab after a look at another app, so the tab keeps what a referee has typed.

type Unsent = { values: AnswerValues; documents: AttachedDocument[] };

const keyOf = (kind: Kind, token: string) => `${kind}-reference ${token}`;

export const unsentAnswer = (kind: Kind, token: string) => readFromTab(keyOf(kind, token)) as Unsent | undefined;

export const keepAnswer = (kind: Kind, token: string, values: AnswerValues, uploads: UploadedFile[]) => {
  const documents = uploads.flatMap(({ file, responseData }) =>
    responseData ? { decodeFileName: file.name, documentRefId: responseData } : [],
  );
  keepInTab(keyOf(kind, token), { values, documents } satisfies Unsent);
};

export const forgetAnswer = (kind: Kind, token: string) => removeFromTab(keyOf(kind, token));
