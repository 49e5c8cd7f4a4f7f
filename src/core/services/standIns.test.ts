import { fakeBackEnd } from '../testing/backEnd';
import { settle } from '../testing/outside';
import { logServiceCalls } from './outsideLog';
import { PushNotifications, isAllowed } from './pushNotifications';
import { Analytics } from './analytics';

// The tests' default configuration names a real host.
test('with a real back end the stand-ins register no device and send nothing', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const calls = fakeBackEnd();
  logServiceCalls();
  const permission = await PushNotifications.requestPermission();
  await PushNotifications.getToken();
  await Analytics.logEvent('logout');
  await settle();
  jest.advanceTimersByTime(1000);
  expect(calls).toEqual([]);
  expect(isAllowed(permission)).toBe(false);
  expect(PushNotifications.fcmToken).toBe('');
});
