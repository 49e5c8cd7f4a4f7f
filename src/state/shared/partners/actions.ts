import { getPermissionRequests } from './api';
import { inBackground, load } from '@/core/api/requests';
import { permissionRequests } from '@/state/partners';

/** Loads the partner firms that want to share the renter's Leasecard, and those that do. */
export const requestPermissionRequests = (isBackground = false) =>
  load(inBackground(permissionRequests, isBackground), getPermissionRequests);
