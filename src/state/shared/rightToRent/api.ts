import { get, post } from '@/core/api/http';
import { once } from '@/core/api/once';
import { path } from '@/core/navigation/match';
import type { RightToRentRequests, RightToRentVerification } from '../../rightToRent';

export type TypeOfProof = 'other' | 'residenceCard';
export type RequestAnswer = { requestId: string };
export type ObtainIdent = { userId: string; idnowVerificationId?: string };
type ObtainIdentTest = { userId: string; scenario?: string };
export type NewManualVerification = { typeOfProof: TypeOfProof };
export type ShareCode = { rtrSharecode: string; typeOfProof: TypeOfProof };
export type SubmittedDocuments = {
  verificationId: string;
  /** New documents without a type. */
  docRefIds: string[];
  /** New documents with a type. */
  documents: { docRefId: string; documentGroup?: string; documentType?: string }[];
  documentsToDelete: string[];
  additionalInfo?: string;
  rtrSharecode?: string;
};

export const getRequests = () => get<RightToRentRequests>('/renter/right-to-rent-request');
const answerOnce = (answer: 'accept' | 'decline', list: keyof RightToRentRequests) => (body: RequestAnswer) =>
  once<unknown>({
    key: [answer, body],
    send: () => post(path('/renter/right-to-rent-request/:answer', { answer }), body),
    check: async () => (await getRequests())[list].some(({ id }) => id === body.requestId),
  });
export const accept = answerOnce('accept', 'active');
export const decline = answerOnce('decline', 'declined');

export const getCurrentRequestState = (userId: string) =>
  get<RightToRentVerification>(path('/right-to-rent/verification/:userId', { userId }));
export const notifyVerificationFlowFinished = (id: string) =>
  post(path('/right-to-rent/verification/:id/verification-flow-finished', { id }));

/** Proves the right to rent with a check that the vendor made earlier. */
export const obtainIdentByVerificationId = (body: ObtainIdent) => post('/right-to-rent/obtain-ident', body);
/** Declares that the vendor's next check is to prove the right to rent. */
export const obtainIdent = (userId: string) => obtainIdentByVerificationId({ userId });
export const obtainIdentTest = (body: ObtainIdentTest) => post('/right-to-rent/obtain-ident-test', body);

export const createManualVerification = (body: NewManualVerification) =>
  post('/right-to-rent/create-new-manual-verification', body);
export const verifyManually = (body: ShareCode) => post('/right-to-rent/manual-verification', body);
/** The reference ids of a check's documents. */
export const referencesOf = (check: RightToRentVerification | null) =>
  check?.documents?.map(({ documentUrl }) => documentUrl) ?? [];

/** Sent twice, every document would be there twice. */
export const verifyDocs = (body: SubmittedDocuments, userId: string) =>
  once<unknown>({
    key: ['right to rent', body],
    send: () => post('/right-to-rent/submit-documents', body),
    check: async () => {
      const held = referencesOf(await getCurrentRequestState(userId));
      const sent = [...body.docRefIds, ...body.documents.map(({ docRefId }) => docRefId)];
      return sent.length > 0 && sent.every((reference) => held.includes(reference));
    },
  });
