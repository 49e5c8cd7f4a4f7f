import { SUPPORTING_EVIDENCE_TYPES as EVIDENCE } from '@/core/domain/statuses';
import { formName } from '@/core/forms/forms';
import { DOCUMENT_TYPES, documentName } from '@/features/identity/shared/documentTypes';
import type { RightToRentRequests, RightToRentVerification } from '@/state/rightToRent';
import type { SubmittedDocuments, TypeOfProof } from '@/state/shared/rightToRent/api';
import { referencesOf } from '@/state/shared/rightToRent/api';
import { details, manualDocuments, overview } from './texts';

export type ListName = keyof RightToRentRequests;

/** Moves a request to the end of another list. One that isn't in `from` moves nowhere. */
export const moveRequest = (lists: RightToRentRequests, id: string, from: ListName, to: ListName) => ({
  ...lists,
  [from]: lists[from].filter((request) => request.id !== id),
  [to]: [...lists[to], ...lists[from].filter((request) => request.id === id)],
});

/** The evidence that the two questions lead to; none while an answer is missing. */
export const evidenceTypeOf = (haveApplied: string, isTimeLimited: string) => {
  if (haveApplied === 'yes') return EVIDENCE.SHARE_CODE;
  if (!isTimeLimited) return undefined;
  return isTimeLimited === 'yes' ? EVIDENCE.RTR_TIME_LIMITED : EVIDENCE.RTR_NO_TIME_LIMITED;
};

export const needsShareCode = (evidenceType: string) =>
  evidenceType === EVIDENCE.RESIDENCE_CARD || evidenceType === EVIDENCE.SHARE_CODE;

export const typeOfProofOf = (evidenceType: string): TypeOfProof =>
  evidenceType === EVIDENCE.RESIDENCE_CARD ? 'residenceCard' : 'other';

export const getEvidence = ({ type, metadata, country = '', documentType }: RightToRentVerification) => {
  if (type !== 'MANUAL') return `${country} ${documentName(documentType) ?? ''}`;
  const proof = metadata?.typeOfProof ?? '';
  return manualDocuments.get(proof) ?? proof;
};

/** The heading and explanation of a check's further documents. */
export const documentTextsOf = ({ country, documentType }: RightToRentVerification) =>
  country === 'GB' && documentType === DOCUMENT_TYPES.DRIVERS_LICENSE
    ? details.licenceDocuments
    : details.visaDocuments;

export type OtherEvidenceValues = { rtrSharecode: string; additionalInfo: string };
export const otherEvidenceForm = formName<OtherEvidenceValues>('otherEvidence');

export type FurtherEvidenceValues = OtherEvidenceValues & { docRefIds: string[] };
export const furtherEvidenceForm = formName<FurtherEvidenceValues>('NonUkRtrVerify');

export const furtherEvidenceOf = (check: RightToRentVerification | null): FurtherEvidenceValues => ({
  rtrSharecode: check?.metadata?.rtrSharecode ?? '',
  additionalInfo: check?.additionalInfo ?? '',
  docRefIds: referencesOf(check),
});

export const validateNonUkRtrVerify = ({ rtrSharecode, docRefIds }: Partial<FurtherEvidenceValues>) => ({
  rtrSharecode: !rtrSharecode && !docRefIds?.length && overview.evidenceRequired,
});

export type DocumentValues = Partial<FurtherEvidenceValues> & {
  evidenceType?: string;
  documents?: { docRefId: string; documentType?: string }[];
};

export const toSubmission = (check: RightToRentVerification, values: DocumentValues): SubmittedDocuments => {
  const { docRefIds = [], documents = [], evidenceType, additionalInfo, rtrSharecode } = values;
  const held = referencesOf(check);
  return {
    verificationId: check.id,
    docRefIds: docRefIds.filter((reference) => !held.includes(reference)),
    documents: documents.map((document) => ({ ...document, documentGroup: evidenceType })),
    // No screen lets the renter remove a document that was sent, so new ones only add to them.
    documentsToDelete: [],
    additionalInfo: additionalInfo || undefined,
    rtrSharecode: rtrSharecode || undefined,
  };
};
