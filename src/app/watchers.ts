import type { Middleware } from '@reduxjs/toolkit';
import type { Location } from 'history';
import { maskTokens } from '@/core/navigation/maskTokens';
import { LOCATION_CHANGE } from '@/core/navigation/router';
import { Analytics } from '@/core/services/analytics';
import { CIO } from '@/core/services/customerMessaging';
import { attempt } from '@/core/services/reported';
import { FacebookAnalytics } from '@/core/services/socialAds';
import type { RootState } from '@/core/store';

type LocationChange = { type: typeof LOCATION_CHANGE; payload: { location: Location } };
type StatusesArrived = { type: string; payload: { passport: { leasecardCompleted?: string } } };

const typeOf = (action: unknown) => (action as { type?: string }).type;

/** Reports each screen change to the analytics services. Their errors never block navigation. */
export const locationWatcher: Middleware<object, RootState> = (store) => (next) => (action) => {
  if (typeOf(action) === LOCATION_CHANGE) {
    const from = maskTokens(store.getState().router.location.pathname);
    const to = maskTokens((action as LocationChange).payload.location.pathname);
    void attempt('[Navigation]: Failed to report a screen', () => {
      void Analytics.setCurrentScreen(to);
      void Analytics.logEvent('app_screen_change', { previousPathname: from, screen_name: to });
      void FacebookAnalytics.logEvent('ViewContent', { PreviousContentID: from, ContentID: to });
      void CIO.screen(to, { previousPathname: from });
    });
  }
  return next(action);
};

/** Logs when the Leasecard becomes complete. The first statuses of a session don't count as a change. */
export const leasecardCompleteWatcher: Middleware<object, RootState> = (store) => (next) => (action) => {
  if (typeOf(action) === 'statuses/PASSPORT_STATUSES_SUCCESS') {
    const before = store.getState().statuses.passport.leasecardCompleted;
    const { passport } = (action as StatusesArrived).payload;
    if (before === 'NO' && passport.leasecardCompleted === 'DONE') void Analytics.logEvent('psptLeasecardComplete');
  }
  return next(action);
};
