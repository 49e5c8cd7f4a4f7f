import { get, post } from '@/core/api/http';
import { once } from '@/core/api/once';
import type { PartnerPermissionRequest } from '@/state/partners';
import { getPermissionRequests } from '@/state/shared/partners/api';

export type PermissionAnswer = { requestId: string };
export type PermissionDetails = PermissionAnswer & { partnerName: string; permissionAcceptedDate?: string };

/** The steps that follow an answer must not be lost with its response. */
const answerOnce =
  (url: string, outcomes: PartnerPermissionRequest['permissionRequestStatus'][]) => (body: PermissionAnswer) =>
    once<unknown>({
      key: [url, body],
      send: () => post(url, body),
      check: async () =>
        (await getPermissionRequests()).some(
          ({ requestId, permissionRequestStatus: status }) => requestId === body.requestId && outcomes.includes(status),
        ),
    });

export const acceptPermission = answerOnce('/renter/partner/accept-partner-request', ['ACCEPTED']);
/** Refuses a pending request, or withdraws a granted one. */
export const declinePermission = answerOnce('/renter/partner/decline-partner-request', ['DECLINED', 'STOPPED']);
export const getPartnerDetails = (partnerId: string) =>
  get<PermissionDetails>('/renter/partner/get-permission-details', { partnerId });
