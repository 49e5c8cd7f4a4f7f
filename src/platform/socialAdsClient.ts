import type { Values } from './analyticsClient';
import { recordServiceCall } from './outside';

const service = 'social ads';

/** The app tracking permission. "denied" can still be requested, "blocked" can't. */
type TrackingConsent = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** The client of the social-ads service. */
export const socialAdsClient = {
  logEvent: (event: string, params: Values) => recordServiceCall(service, 'logEvent', event, params),
  logPurchase: (amount: number, currency: string, params: Values) =>
    recordServiceCall(service, 'logPurchase', amount, currency, params),
  /** Logs an anonymous, aggregated event. */
  logAggregated: (event: string, value: number, currency: string | undefined, params: Values) =>
    recordServiceCall(service, 'logAggregated', event, value, currency, params),
  setAdvertiserTracking: (isOn: boolean) => recordServiceCall(service, 'setAdvertiserTracking', isOn),
};

/** Apple's App Tracking Transparency. Without its SDK, consent is never granted. */
export const trackingConsent = {
  check: async (): Promise<TrackingConsent> => 'blocked',
  request: async (): Promise<TrackingConsent> => 'blocked',
};
