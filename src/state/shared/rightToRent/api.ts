import { get, post } from '@/core/api/http';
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
export const accept = (body: RequestAnswer) => post('/renter/right-to-rent-request/accept', body);
export const decline = (body: RequestAnswer) => post('/renter/right-to-rent-request/decline', body);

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
export const verifyDocs = (body: SubmittedDocuments) => post('/right-to-rent/submit-documents', body);
