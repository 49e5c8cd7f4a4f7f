import type { Values } from './analyticsClient';
import { recordServiceCall } from './outside';

const service = 'social ads';

/** What the phone says about being followed across apps. "denied" can still be asked for, "blocked" can't. */
export type TrackingConsent = 'unavailable' | 'denied' | 'limited' | 'granted' | 'blocked';

/** The client of the social-ads service. */
export const socialAdsClient = {
  logEvent: (event: string, params: Values) => recordServiceCall(service, 'logEvent', event, params),
  logPurchase: (amount: number, currency: string, params: Values) =>
    recordServiceCall(service, 'logPurchase', amount, currency, params),
  /** Aggregated measurement, which names nobody. */
  logAggregated: (event: string, value: number, currency: string | undefined, params: Values) =>
    recordServiceCall(service, 'logAggregated', event, value, currency, params),
  setAdvertiserTracking: (isOn: boolean) => recordServiceCall(service, 'setAdvertiserTracking', isOn),
};

/** Apple's consent to tracking. Without the kit that asks for it, nobody has consented. */
export const trackingConsent = {
  check: async (): Promise<TrackingConsent> => 'blocked',
  request: async (): Promise<TrackingConsent> => 'blocked',
};
