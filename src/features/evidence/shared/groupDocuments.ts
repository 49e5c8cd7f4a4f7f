import type { DocumentType } from '@/state/documents';
import { documentCard } from '../texts';

/** The group of documents without a known type. */
export const UNKNOWN = 'UNKNOWN';

export const unknownType: DocumentType = {
  document_type: UNKNOWN,
  document_name: documentCard.unknown,
  priority: Number.MAX_SAFE_INTEGER,
};

type CategorisedDocument = { categorization?: { documentType?: string }; isLoading?: boolean };

export type DocumentGroup = {
  key: string;
  title: string;
  /** Without those that are still uploading. */
  amount: number;
  isUploading: boolean;
  priority: number;
};

export const groupKeyOf = ({ categorization }: CategorisedDocument, types: Record<string, DocumentType>) => {
  const key = categorization?.documentType ?? UNKNOWN;
  return Object.hasOwn(types, key) ? key : UNKNOWN;
};

/** Counts the documents of each type, by ascending priority with the unknown ones last. */
export const groupDocuments = (documents: readonly CategorisedDocument[], types: Record<string, DocumentType>) => {
  const groups = new Map<string, DocumentGroup>();
  for (const document of documents) {
    const key = groupKeyOf(document, types);
    const { document_name: title, priority } = types[key] ?? unknownType;
    const group = groups.get(key) ?? { key, title, priority, amount: 0, isUploading: false };
    if (document.isLoading) group.isUploading = true;
    else group.amount += 1;
    groups.set(key, group);
  }
  return [...groups.values()].sort((one, other) => one.priority - other.priority);
};
