import { storeReview } from '@/platform/storeReview';
import { postRead } from '../api/http';
import { LocalStorage } from '../storage';
import { Analytics } from './analytics';
import { reportCrash } from './reportCrash';
import { attempt, reported } from './reported';

/** Tells the back end when the store's prompt was shown. */
export type ReviewDone = { dateTime: string };

const line = (what: string) => `[In-App Review]: Failed to ${what}`;

const checkAvailability = () =>
  reported(line('checkAvailability'), async () => {
    const isAvailable = await storeReview.isAvailable();
    if (!isAvailable) void Analytics.logEvent('overlayRateAppNotAvailable');
    return isAvailable;
  });

const showReview = async () => {
  if (!(await checkAvailability())) return;
  void Analytics.logEvent('overlayRateAppRequest');
  const isFinished = await storeReview.request();
  if (!isFinished) {
    void Analytics.logEvent('overlayRateAppNotShown');
    await reportCrash({
      error: new Error('overlayRateAppNotShown'),
      errorInfo: line(`requestInAppReview, hasFlowFinishedSuccessfully=${isFinished}`),
    });
    return;
  }
  const dateTime = new Date().toISOString();
  void Analytics.logEvent('overlayRateAppShown', { dateTime });
  await postRead('/renter/user/rate-this-app/done', { dateTime } satisfies ReviewDone);
  await LocalStorage.setItem('overlayRateAppShown', dateTime);
};

/** The app store's review prompt. Neither operation throws. */
export const InAppReview = {
  requestInAppReview: () =>
    attempt(line('requestInAppReview'), async () => {
      try {
        await showReview();
      } catch (error) {
        void Analytics.logEvent('overlayRateAppError');
        throw error;
      }
    }),
  /** Shows the prompt on the next signed-in screen. */
  scheduleInAppReview: () =>
    attempt(line('scheduleInAppReview'), () => LocalStorage.setItem('showOverlayRateApp', new Date().toISOString())),
};
