import { LocalStorage, writeRecord } from '@/core/storage';
import type { PartnerPermissionRequest } from '@/state/partners';

const keyOf = (renterId: string, requestId: string) => `${renterId}_${requestId}_partnerPermissionRequest` as const;

/** Records on the device that the renter put this request off. It never opens by itself again. */
export const dismiss = (renterId: string, requestId: string) =>
  writeRecord(keyOf(renterId, requestId), { shown: new Date().toISOString() });

export const forgetDismissal = (renterId: string, requestId: string) =>
  LocalStorage.removeItem(keyOf(renterId, requestId));

/** The first pending request that the renter hasn't put off. */
export const nextRequest = async (renterId: string, requests: PartnerPermissionRequest[]) => {
  const pending = requests.filter(({ permissionRequestStatus }) => permissionRequestStatus === 'REQUIRED');
  const records = await Promise.all(pending.map(({ requestId }) => LocalStorage.getItem(keyOf(renterId, requestId))));
  return pending.find((_, index) => !records[index]);
};
