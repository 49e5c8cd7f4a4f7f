import { deliver } from '@/platform/messagingClient';
import { LocalStorage } from '../storage';
import { settle, watchServiceCalls } from '../testing/outside';
import { PUSH_PERMISSIONS, PushNotifications } from './pushNotifications';

jest.mock('@/core/config', () => ({ ...jest.requireActual<object>('@/core/config'), isSandboxBackEnd: true }));

const outside = watchServiceCalls();
let requests: string[];
let isBackEndUp: boolean;

beforeEach(async () => {
  requests = [];
  isBackEndUp = true;
  globalThis.fetch = jest.fn(async (url: string, { method, body }: RequestInit) => {
    requests.push(`${method} ${url.split('/api')[1]} ${String(body)}`);
    if (!isBackEndUp) throw new TypeError('Network request failed');
    return new Response('{"success":true,"data":{}}');
  }) as never;
  PushNotifications.fcmToken = '';
  await LocalStorage.removeItem('fcmToken');
  deliver.token('t1');
  outside.clear();
});

const add = 'POST /mobile-push-notifications/add-device {"deviceId":"t1","platform":"android"}';
const remove = 'DELETE /mobile-push-notifications/remove-device/t1 {}';

test.each([
  ['AUTHORIZED', [add], 't1'],
  ['PROVISIONAL', [add], 't1'],
  ['DENIED', [], null],
  ['NOT_DETERMINED', [], null],
] as const)('a phone whose owner says %s', async (permission, sent, stored) => {
  deliver.permission(PUSH_PERMISSIONS[permission]);
  await PushNotifications.getToken();
  await settle();
  expect(requests).toEqual(sent);
  expect(await LocalStorage.getItem('fcmToken')).toBe(stored);
});

test('a token whose registration failed is still deregistered on sign-out', async () => {
  isBackEndUp = false;
  await PushNotifications.requestPermission();
  await settle();
  expect(await LocalStorage.getItem('fcmToken')).toBeNull();
  expect(outside.crashes()).toEqual(['[Push Notifications]: Failed to saveFCMToken']);

  await expect(PushNotifications.deleteFCMToken()).rejects.toBeDefined();
  expect(outside.crashes()[1]).toBe('[Push Notifications]: Failed to deleteFCMToken and remove device');
  isBackEndUp = true;
  await PushNotifications.deleteFCMToken();
  await PushNotifications.deleteFCMToken();
  // An unanswered deletion is sent twice.
  expect(requests).toEqual([add, remove, remove, remove]);
});

test('a token that exists only in storage is deregistered too', async () => {
  await LocalStorage.setItem('fcmToken', 't1');
  await PushNotifications.deleteFCMToken();
  expect(requests).toEqual([remove]);
  expect(await LocalStorage.getItem('fcmToken')).toBeNull();
});
