import { act, renderHook } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { history } from '@/core/navigation/history';
import { LocalStorage } from '@/core/storage';
import { ToastController } from '@/core/toasts';
import { deliver } from '@/platform/messagingClient';
import { deliverLink } from '@/platform/linkClient';
import { useStart } from './useStart';

jest.mock('@/core/config', () => ({ ...jest.requireActual<object>('@/core/config'), isSandboxBackEnd: true }));

jest.mock('@/core/toasts', () => ({ ToastController: { showNormal: jest.fn(), showError: jest.fn() } }));
jest.mock('@/platform/splashScreen', () => ({ hideSplashScreen: async () => {} }));
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
const web = 'https://app.dovrel.example';
const notice = { notification: { title: 'Hello' } };

const tapToast = () => jest.mocked(ToastController.showNormal).mock.lastCall?.[0].onPress?.();

const start = async () => {
  globalThis.fetch = jest.fn(async () => new Response('{}'));
  return (await renderHook(useStart)).result;
};

test.each([
  ['without data', {}, '/home'],
  ['with empty texts', { data: { action: '', link: '' } }, '/home'],
  ['for a page', { data: { link: `${web}/income?x=1` } }, '/income?x=1'],
  ['for another site', { data: { link: 'https://elsewhere.test' } }, 'https://elsewhere.test'],
])('tapping a message %s opens its page, in the foreground and the background', async (_, message, page) => {
  await start();
  for (const tap of [() => deliver.tap(message), () => (deliver.message({ ...notice, ...message }), tapToast())]) {
    history.replace('/welcome');
    openURL.mockClear();
    await act(async () => tap());
    const { redirectFromPushNotification } = (history.location.state ?? {}) as Record<string, string | undefined>;
    expect(redirectFromPushNotification ?? openURL.mock.lastCall?.[0]).toBe(page);
  }
});

test('a message can request a review, and only our own links are opened', async () => {
  const phone = await start();
  await act(async () => deliver.message({ data: { action: 'open-rate-dialog' } }));
  expect(phone.current.inAppReviewScheduledAt).not.toBe('');
  expect(await LocalStorage.getItem('showOverlayRateApp')).not.toBeNull();

  deliverLink(`${web}/home/services`);
  expect(history.location.pathname).toBe('/home/services');
  deliverLink(`${web}.elsewhere.test/x`);
  expect(history.location.pathname).toBe('/home/services');
});
