import type * as Client from '@/platform/socialAdsClient';
import type * as Testing from '../testing/outside';
import type * as Service from './socialAds';

jest.mock('@/platform/os', () => ({ isIos: true }));

const failure = new Error('no answer');
const give = async (value: unknown) => (value === failure ? Promise.reject(failure) : value) as Promise<'granted'>;

test.each([
  ['unavailable', undefined, true],
  ['granted', undefined, true],
  ['limited', undefined, false],
  ['blocked', undefined, false],
  ['denied', 'granted', true],
  ['denied', 'blocked', false],
  ['denied', failure, false, '[Facebook SDK]: Failed to request ATT: Error: no answer'],
  [failure, undefined, false, '[Facebook SDK]: Failed to check ATT: Error: no answer'],
] as const)('where the consent to tracking is %s, and asked for %s', async (state, answer, isOn, ...crashes) => {
  // Each case simulates a fresh app start: permission is requested once, on the first event.
  jest.resetModules();
  const outside = (require('../testing/outside') as typeof Testing).watchServiceCalls();
  const { trackingConsent } = require('@/platform/socialAdsClient') as typeof Client;
  const { FacebookAnalytics } = require('./socialAds') as typeof Service;
  trackingConsent.check = () => give(state);
  trackingConsent.request = () => give(answer);
  await FacebookAnalytics.logEvent('Lead');
  await FacebookAnalytics.logEvent('Lead');
  await new Promise(setImmediate);
  const settings = outside.told('social ads').filter(([operation]) => operation === 'setAdvertiserTracking');
  expect(settings).toEqual([['setAdvertiserTracking', isOn]]);
  expect(outside.crashes()).toEqual(crashes);
});
