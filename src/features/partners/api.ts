import { get, post } from '@/core/api/http';

export type PermissionAnswer = { requestId: string };
export type PermissionDetails = PermissionAnswer & { partnerName: string; permissionAcceptedDate?: string };

export const acceptPermission = (body: PermissionAnswer) => post<void>('/renter/partner/accept-partner-request', body);
/** Refuses a pending request, or withdraws a granted one. */
export const declinePermission = (body: PermissionAnswer) =>
  post<void>('/renter/partner/decline-partner-request', body);
export const getPartnerDetails = (partnerId: string) =>
  get<PermissionDetails>('/renter/partner/get-permission-details', { partnerId });
