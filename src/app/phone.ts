import { use } from 'react';
import { createSharedContext } from '@/core/context';

/** What the phone told the app while it runs: each change is a reason to act for whoever is signed in. */
export type Phone = { fcmToken: string; inAppReviewScheduledAt: string };

export const PhoneContext = createSharedContext<Phone>({ fcmToken: '', inAppReviewScheduledAt: '' });

export const usePhone = () => use(PhoneContext);
