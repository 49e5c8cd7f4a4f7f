import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { reportUnexpected } from '@/core/api/failures';
import { InAppReview } from '@/core/services/inAppReview';
import { PushNotifications } from '@/core/services/pushNotifications';
import { LocalStorage } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { isNative } from '@/platform/os';
import { usePhone } from '../phone';
import { listenToReferrals } from './arrival';
import { sendReferrals } from './sendReferrals';

const showScheduledReview = async () => {
  if (!isNative || !(await LocalStorage.getItem('showOverlayRateApp'))) return;
  await LocalStorage.removeItem('showOverlayRateApp');
  await InAppReview.requestInAppReview();
};

/** Runs the effects that follow a sign-in, on any page. */
export const SignedIn = ({ children }: { children: ReactNode }) => {
  const isAuthenticated = useAppSelector((state) => state.auth.isAuthenticated);
  const userId = useAppSelector((state) => state.auth.user.id);
  const { fcmToken, inAppReviewScheduledAt } = usePhone();

  useEffect(() => {
    if (!isAuthenticated) return undefined;
    const send = () => void sendReferrals(userId);
    send();
    return listenToReferrals(send);
  }, [isAuthenticated, userId]);

  useEffect(() => {
    if (isNative) PushNotifications.getToken().catch(reportUnexpected);
  }, [fcmToken]);

  useEffect(() => {
    showScheduledReview().catch(reportUnexpected);
  }, [inAppReviewScheduledAt]);

  return children;
};
