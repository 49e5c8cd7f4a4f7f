import { ExpectedError } from '@/core/api/failures';
import { get } from '@/core/api/http';
import { load } from '@/core/api/requests';
import { documentTypes } from '../../documents';
import type { DocumentType } from '../../documents';

/** Income passes its own source and frequency; savings "SAVINGS" and "OTHER". */
type EvidenceSection = { frequency: string; source: string };

export const getCategorizationData = async ({ frequency, source }: EvidenceSection) => {
  const types = await get<DocumentType[]>('/content-manager/document-type/', { frequency, source });
  if (!Array.isArray(types)) throw new ExpectedError('The document types are not a list');
  return types;
};

/** Orders the types by priority; equal ones keep the back end's order. */
export const formatCategorization = (types: DocumentType[] = []) => {
  const sorted = [...types].sort((one, other) => one.priority - other.priority);
  return {
    categorizationKeys: sorted.map((type) => type.document_type),
    categorizationData: Object.fromEntries(sorted.map((type) => [type.document_type, type])),
  };
};

const loadCategorization = (section: EvidenceSection) => getCategorizationData(section).then(formatCategorization);

/** Loads the document types of an evidence section into the `documents` slice. */
export const requestCategorizationData = (section: EvidenceSection) => load(documentTypes, loadCategorization, section);
