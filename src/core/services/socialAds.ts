import type { Values } from '@/platform/analyticsClient';
import { isIos } from '@/platform/os';
import { socialAdsClient, trackingConsent } from '@/platform/socialAdsClient';
import { reportCrash } from './reportCrash';
import { attempt } from './reported';

// Maps our event names to the service's. Parameters and unlisted events keep their names.
const eventsMapper: Record<string, string | undefined> = {
  AddPaymentInfo: 'AddedPaymentInfo',
  AddToCart: 'AddedToCart',
  AddToWishlist: 'AddedToWishlist',
  CompleteRegistration: 'CompletedRegistration',
  InitiateCheckout: 'InitiatedCheckout',
  Purchase: 'Purchased',
  Search: 'Searched',
  ViewContent: 'ViewedContent',
};

export const mapEventNameToPlatform = (name: string) => eventsMapper[name] ?? name;

const reportConsent = (what: string, error: unknown) => {
  const { name, message } = error as Error;
  void reportCrash({ error, errorInfo: `[Facebook SDK]: Failed to ${what} ATT: ${name}: ${message}` });
  return false;
};

const mayTrack = async () => {
  const consent = await trackingConsent.check();
  if (consent !== 'denied') return consent === 'unavailable' || consent === 'granted';
  return trackingConsent.request().then(
    (answer) => answer === 'granted',
    (error) => reportConsent('request', error),
  );
};

let consent: Promise<void> | undefined;

/** Requests permission once, on the first event. Events don't wait for it. */
const settleConsent = () => {
  if (!isIos) return;
  consent ??= mayTrack()
    .catch((error) => reportConsent('check', error))
    .then(socialAdsClient.setAdvertiserTracking);
};

/** Standard events for social media ads. Never throws. */
export const FacebookAnalytics = {
  logEvent: (name: string, params: Values = {}) =>
    attempt(`[Facebook SDK]: Failed to log ${name}`, () => {
      settleConsent();
      const event = mapEventNameToPlatform(name);
      socialAdsClient.logEvent(event, params);
      socialAdsClient.logAggregated(event, 0, undefined, params);
    }),
  logPurchase: (amount: number, currency: string, params: Values = {}) =>
    attempt('[Facebook SDK]: Failed to log a purchase', () => {
      settleConsent();
      socialAdsClient.logPurchase(amount, currency, params);
      socialAdsClient.logAggregated(mapEventNameToPlatform('Purchase'), amount, currency, params);
    }),
};
