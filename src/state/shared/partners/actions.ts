import { get } from '@/core/api/http';
import { inBackground, load } from '@/core/api/requests';
import { permissionRequests } from '@/state/partners';
import type { PartnerPermissionRequest } from '@/state/partners';

const getPermissionRequests = () => get<PartnerPermissionRequest[]>('/renter/partner/get-partners-requests-list');

/** Loads the partner firms that want to share the renter's Leasecard, and those that do. */
export const requestPermissionRequests = (isBackground = false) =>
  load(inBackground(permissionRequests, isBackground), getPermissionRequests);
