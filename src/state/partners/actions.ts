import { get } from '@/core/http';
import { inBackground, load } from '@/core/requests';
import { permissionRequests } from '../partners';
import type { PartnerPermissionRequest } from '../partners';

const getPermissionRequests = () => get<PartnerPermissionRequest[]>('/renter/partner/get-partners-requests-list');

/** Loads the partner firms that want to share the renter's Leasecard, and those that do. */
export const requestPermissionRequests = (isBackground = false) =>
  load(inBackground(permissionRequests, isBackground), getPermissionRequests);
