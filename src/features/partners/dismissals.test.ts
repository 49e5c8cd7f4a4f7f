import type { PartnerPermissionRequest } from '@/state/partners';
import { dismiss, nextRequest } from './dismissals';

const requests = [
  { requestId: '1', permissionRequestStatus: 'ACCEPTED' },
  { requestId: '2', permissionRequestStatus: 'REQUIRED' },
  { requestId: '3', permissionRequestStatus: 'REQUIRED' },
] as PartnerPermissionRequest[];

test('offers the first pending request that this renter has not put off', async () => {
  await dismiss('nell', '2');
  expect(await nextRequest('nell', requests)).toBe(requests[2]);
  expect(await nextRequest('hari', requests)).toBe(requests[1]);
});
