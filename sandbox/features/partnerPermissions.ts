import type { PermissionAnswer } from '@/features/partners/api';
import type { PartnerPermissionRequest } from '@/state/partners';
import type { Call, Controls, Me, Routes, Stage } from '../api.ts';
import { daysFrom, newId, Refusal } from '../api.ts';

type Status = PartnerPermissionRequest['permissionRequestStatus'];

/** The partner firms' requests to share the renter's Leasecard. */
export const start = (): PartnerPermissionRequest[] => [];

const request = (permissionRequestStatus: Status, at: string): PartnerPermissionRequest => ({
  requestId: newId(),
  permissionRequestStatus,
  partnerId: 'zezoverazuz',
  partnerName: 'ZeZovErazuz',
  createdAt: at,
  updatedAt: at,
});

export const finished: Stage = (me, now) => void me.partnerPermissions.push(request('ACCEPTED', daysFrom(now, -20)));

export const controls = {
  request: {
    label: 'A partner asks for permission (replaces its earlier request)',
    run: (me, now) => void (me.partnerPermissions = [request('REQUIRED', now.toISOString())]),
  },
} satisfies Controls;

const findRequest = (me: Me, isWanted: (one: PartnerPermissionRequest) => boolean) => {
  const found = me.partnerPermissions.find(isWanted);
  if (!found) throw new Refusal(404, 'We could not find this request.');
  return found;
};

const answer =
  (next: (status: Status) => Status) =>
  ({ me, body, now }: Call<PermissionAnswer>) => {
    const found = findRequest(me, ({ requestId }) => requestId === body.requestId);
    Object.assign(found, {
      permissionRequestStatus: next(found.permissionRequestStatus),
      updatedAt: now.toISOString(),
    });
  };

export const routes: Routes = {
  'GET /renter/partner/get-partners-requests-list': ({ me }) => me.partnerPermissions,
  'POST /renter/partner/accept-partner-request': answer(() => 'ACCEPTED'),
  'POST /renter/partner/decline-partner-request': answer((status) => (status === 'ACCEPTED' ? 'STOPPED' : 'DECLINED')),
  'GET /renter/partner/get-permission-details': ({ me, query }) => {
    const { requestId, partnerName, updatedAt } = findRequest(
      me,
      (one) => one.partnerId === query.partnerId && one.permissionRequestStatus === 'ACCEPTED',
    );
    return { requestId, partnerName, permissionAcceptedDate: updatedAt };
  },
};
