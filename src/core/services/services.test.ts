import { storeReview } from '@/platform/storeReview';
import { useAnalytics } from '../events/useAnalytics';
import { LocalStorage } from '../storage';
import { watchServiceCalls } from '../testing/outside';
import { Analytics } from './analytics';
import { CIO } from './customerMessaging';
import { InAppReview } from './inAppReview';
import { FacebookAnalytics } from './socialAds';

jest.mock('@/platform/storeReview', () => ({ storeReview: { isAvailable: jest.fn(), request: jest.fn() } }));

const outside = watchServiceCalls();
beforeEach(() => outside.clear());

test('a failure to log an event is reported, not thrown', async () => {
  await Analytics.logEvent('a&b&c');
  await Analytics.logEvent(undefined as never);
  expect(outside.told('analytics')).toEqual([['logEvent', 'ab&c', {}]]);
  expect(outside.crashes()).toEqual(["Can't log firebase event"]);
});

test('each analytics callback logs one distinct event without parameters', () => {
  const callbacks = Object.entries(useAnalytics());
  for (const [name, callback] of callbacks) callback(`event handed to ${name}`);
  expect(callbacks).toHaveLength(59);
  expect(new Set(outside.events()).size).toBe(59);
  expect(outside.told('analytics').every(([, , params]) => Object.keys(params as object).length === 0)).toBe(true);
  expect(useAnalytics()).toBe(useAnalytics());
});

test('customer messaging identifies a renter by id, e-mail and version', async () => {
  await CIO.identify({ id: '7', email: 'a@b.test' });
  expect(outside.told('customer messaging').at(-1)).toEqual([
    'identify',
    { id: '7', attributes: { id: '7', email: 'a@b.test', appVersion: '2.166.0' } },
  ]);
});

test('social ads map event names and add the price to a purchase', async () => {
  await FacebookAnalytics.logEvent('ViewContent', { ContentID: '/home' });
  await FacebookAnalytics.logEvent('Lead');
  await FacebookAnalytics.logPurchase(4.99, 'GBP');
  expect(outside.told('social ads')).toEqual([
    ['logEvent', 'ViewedContent', { ContentID: '/home' }],
    ['logAggregated', 'ViewedContent', 0, undefined, { ContentID: '/home' }],
    ['logEvent', 'Lead', {}],
    ['logAggregated', 'Lead', 0, undefined, {}],
    ['logPurchase', 4.99, 'GBP', {}],
    ['logAggregated', 'Purchased', 4.99, 'GBP', {}],
  ]);
});

test.each([
  { case: 'no prompt on this phone', isAvailable: false, events: ['overlayRateAppNotAvailable'] },
  { case: 'not shown', isFinished: false, events: ['overlayRateAppRequest', 'overlayRateAppNotShown'], crashes: 1 },
  { case: 'shown', events: ['overlayRateAppRequest', 'overlayRateAppShown'], isStored: true },
  {
    case: 'shown, but the back end is down',
    status: 500,
    events: ['overlayRateAppRequest', 'overlayRateAppShown', 'overlayRateAppError'],
    crashes: 1,
  },
])('the store review: $case', async ({ isAvailable = true, isFinished = true, status = 200, events, ...expected }) => {
  jest.mocked(storeReview.isAvailable).mockResolvedValue(isAvailable);
  jest.mocked(storeReview.request).mockResolvedValue(isFinished);
  globalThis.fetch = jest.fn(async () => new Response('{"success":true,"data":{}}', { status }));
  await LocalStorage.removeItem('overlayRateAppShown');
  await InAppReview.requestInAppReview();
  expect(outside.events()).toEqual(events);
  expect(outside.crashes()).toHaveLength(expected.crashes ?? 0);
  expect((await LocalStorage.getItem('overlayRateAppShown')) !== null).toBe(expected.isStored ?? false);
});
