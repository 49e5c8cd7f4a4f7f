import { get } from '@/core/api/http';
import type { PartnerPermissionRequest } from '@/state/partners';

export const getPermissionRequests = () =>
  get<PartnerPermissionRequest[]>('/renter/partner/get-partners-requests-list');
