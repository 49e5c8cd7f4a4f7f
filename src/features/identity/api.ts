/*
 * Declares the typed requests of the identity feature. Paths under /identity-verification deal
 * with vendor sessions, those under /user/id-verification with the user's own result and what it
 * rests on.
 */
import { get, getOrEmpty, post, requireData } from '@/core/api/http';
import type { VERIFICATION_STATUSES } from '@/core/domain/statuses';
import type { VendorVerification } from '@/state/idnowVerification';

export type UserIdentityVerification = {
  status: keyof typeof VERIFICATION_STATUSES;
  documentType?: string;
  additionalInfo?: string;
};

export type NoPhotoId = { noPhotoId: true; reason: string };
/**
 * An update either links a vendor verification by its id or declares, with a reason, that there is
 * no photo ID.
 */
export type IdentityUpdate = { idnowVerificationId?: string } | NoPhotoId;
export type TestStart = { scenario?: string };

/**
 * The closing step of the identity flow reads id straight off the result, so this has to resolve
 * to an object.
 */
export const getCurrentVerification = () => getOrEmpty<VendorVerification>('/identity-verification/current');
export const getVerificationsList = () => get<VendorVerification[]>('/identity-verification/list');
/**
 * The reply passes through requireData because the start reads identId and metadata from it right
 * away.
 */
export const startVerification = () => post<VendorVerification>('/identity-verification/start').then(requireData);
export const startTestVerification = (body: TestStart) =>
  post<VendorVerification>('/identity-verification/start-test', body).then(requireData);

export const getIdentityVerification = () => get<UserIdentityVerification>('/user/id-verification');
export const getIDNowVerifications = () =>
  get<{ idnowVerifications?: VendorVerification[] }>('/user/id-verification/idnow-verification');
export const updateIdentityVerification = (body: IdentityUpdate) => post('/user/id-verification', body);
