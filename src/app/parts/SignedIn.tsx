import { useEffect } from 'react';
import type { ReactNode } from 'react';
import { daysBetween } from '@/core/dates';
import { reportUnexpected, showFailure } from '@/core/api/failures';
import { postReferrals } from '@/state/shared/connections/api';
import { Analytics } from '@/core/services/analytics';
import { InAppReview } from '@/core/services/inAppReview';
import { PushNotifications } from '@/core/services/pushNotifications';
import { LocalStorage } from '@/core/storage';
import { useAppSelector } from '@/core/store';
import { isNative } from '@/platform/os';
import { usePhone } from '../phone';
import { readReferrals } from './arrival';
import type { ReferralEntry } from './arrival';

/** How many days a referral stays valid. */
const referralLife = 5;

const isFresh = ({ saveDate }: ReferralEntry) => Boolean(saveDate) && daysBetween(saveDate) <= referralLife;

const sendReferrals = async (userID: string) => {
  const stored = await readReferrals();
  if (!stored.length) return;
  const referrals = stored.filter(isFresh).map(({ refKey, refType }) => ({ refKey, refType }));
  try {
    await postReferrals({ referrals });
  } catch (failure) {
    // The referrals stay in storage for the next attempt.
    showFailure(failure);
    return;
  }
  await LocalStorage.removeItem('referralData');
  for (const { refKey } of referrals) void Analytics.logEvent('deepLinkBranchTriggered', { userID, refKey });
};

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
    if (isAuthenticated) sendReferrals(userId).catch(reportUnexpected);
  }, [isAuthenticated, userId]);

  useEffect(() => {
    if (isNative) PushNotifications.getToken().catch(reportUnexpected);
  }, [fcmToken]);

  useEffect(() => {
    showScheduledReview().catch(reportUnexpected);
  }, [inAppReviewScheduledAt]);

  return children;
};
