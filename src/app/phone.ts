import { use } from 'react';
import { createSharedContext } from '@/core/context';

/** Values set by native events. Effects for the signed-in renter re-run when they change. */
export type Phone = { fcmToken: string; inAppReviewScheduledAt: string };

export const PhoneContext = createSharedContext<Phone>({ fcmToken: '', inAppReviewScheduledAt: '' });

export const usePhone = () => use(PhoneContext);
