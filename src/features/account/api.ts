import { del, get } from '@/core/api/http';
import type { DeleteReason } from './deleteForm';

export type Deletion = { password: string; reason?: DeleteReason; note?: string };

export const checkDeleteAvailability = () => get<{ isAvailable: boolean }>('/renter/user/check-delete-availability');
export const deleteUser = (body: Deletion) => del('/renter/user/account', body);
