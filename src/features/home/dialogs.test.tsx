import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { history } from '@/core/navigation/history';
import { PUSH_PERMISSIONS, PushNotifications } from '@/core/services/pushNotifications';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { LocalStorage } from '@/core/storage';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { formatAdData } from '@/state/shared/marketplace/adverts';
import type { AdProduct } from '@/state/shared/marketplace/api';
import { updatePartnerIDCodeData } from '@/state/referralProgram';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { accountStatusOf } from './bankWarning';
import ReminderDialog, { productsIn } from './parts/ReminderDialog';
import { verifyCodeAndPartnerAPI } from './partnerCode';
import { EnablePushNotificationsDialog } from '@/features/reminders/shared/EnablePushNotificationsDialog';
import { ReminderOffers, useReminderOffers } from '@/features/reminders/shared/ReminderOffers';

jest.mock('@/core/config', () => ({ ...jest.requireActual<object>('@/core/config'), isSandboxBackEnd: true }));

const nothing = () => {};
let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(() => {
  calls = fakeBackEnd();
});

const draw = (children: ReactNode) =>
  render(<DialogHost onModalVisible={nothing}>{children}</DialogHost>, { wrapper: inStore().wrapper });

/** Answers a request once it has come. */
const answer = async (path: string, data: unknown, status = 200) => {
  const find = () => calls.find((call) => call.path.startsWith(path));
  await waitFor(() => expect(find()).toBeDefined());
  const [call] = calls.splice(calls.indexOf(find()!), 1);
  const reply = status < 300 ? ok(data) : { success: false, error: { status, message: 'Broken' } };
  await act(() => call.answer(status, reply));
  return call;
};

const advert = (text_header: string, priority: number, logo: object | null = { id: '1' }) =>
  ({ text_header, priority, logo }) as AdProduct;
const preference = (enabled: boolean) => [{ id: '1', type: 'PUSH_NOTIFICATIONS', enabled }];
const offer = (id: string) => ({ id, title: id, product_reminder_offer: id });

test('adverts stand by their places, then by their titles, and one without a logo stays out', () => {
  const sorted = formatAdData([advert('B', 2), advert('C', 1), advert('A', 1), advert('D', 0, null)]);
  expect(sorted.map(({ text_header }) => text_header)).toEqual(['A', 'C', 'B']);
});

test.each([
  [[], undefined],
  [[{ status: 'ACTIVE' }], undefined],
  [
    [
      { status: 'ACTIVE', warning: 'WARNING_7' },
      { status: 'ACTIVE', warning: 'WARNING_1' },
    ],
    'WARNING_1',
  ],
  [[{ status: 'ACTIVE', warning: 'WARNING_1' }, { status: 'EXPIRED' }], 'EXPIRED'],
] as const)('the banks %j call for the warning %s', (connections, warning) => {
  expect(accountStatusOf(connections)).toBe(warning);
});

test.each([
  ['RENT_TRACKING', ['RENT_TRACKING']],
  ['CONTENTS_INSURANCE-toString-ADDRESS_CHANGER', ['CONTENTS_INSURANCE', 'ADDRESS_CHANGER']],
  ['rent_tracking', []],
])('the link %s reminds of %j', (slugs, products) => {
  expect(productsIn(slugs)).toEqual(products);
});

const followLink = () => act(() => history.replace('/home/product-reminder/RENT_TRACKING'));

test('a reminder link opens its dialog again after it was closed', async () => {
  await draw(<ReminderDialog />);
  await followLink();
  await fireEvent.press(await screen.findByLabelText('Close'));
  await waitFor(() => expect(screen.queryByLabelText('Close')).toBeNull());
  await followLink();
  expect(await screen.findByLabelText('Close')).toBeTruthy();
});

test('an offer code is redeemed once, and forgotten when that fails', async () => {
  const { dispatch, getState } = inStore();
  const code = { partner: 'bunch', code: 'GROW-1' };
  dispatch(updatePartnerIDCodeData(code));
  const both = [dispatch(verifyCodeAndPartnerAPI(code)), dispatch(verifyCodeAndPartnerAPI(code))];
  await both[1];
  expect(getState().referralProgram.partnerIdAndCode).toEqual(code);
  await answer('/dovrel-plus/partner/embed', null, 500);
  await Promise.all(both);
  expect(calls).toEqual([]);
  expect(getState().referralProgram.partnerIdAndCode).toBeNull();
});

const isOpen = () => screen.queryByText('Turn on notifications') !== null;

describe('push messages', () => {
  const key = '-enablePushNotificationsShown';
  const ask = jest.spyOn(PushNotifications, 'requestPermission');
  beforeEach(async () => {
    ask.mockResolvedValue(PUSH_PERMISSIONS.AUTHORIZED);
    await LocalStorage.removeItem(key);
  });

  test.each([
    ['are suggested once', preference(false), false, false, true],
    ['are not suggested again', preference(false), true, false, false],
    ['are suggested again for a reminder', preference(false), true, true, true],
    ['are on already', preference(true), false, true, false],
    ['are unknown to the back end', [], false, true, false],
  ])('%s', async (_, preferences, wasAsked, isForceVisible, isDue) => {
    if (wasAsked) await LocalStorage.setItem(key, '{}');
    await draw(<EnablePushNotificationsDialog isForceVisible={isForceVisible} />);
    await answer('/notification-preferences', preferences);
    await act(settle);
    expect(isOpen()).toBe(isDue);
  });

  test('stay off when the phone refuses, and can be tried again when saving fails', async () => {
    await draw(<EnablePushNotificationsDialog />);
    await answer('/notification-preferences', preference(false));
    await fireEvent.press(await screen.findByText('Turn on notifications'));
    await answer('/notification-preference', null, 500);
    expect(isOpen()).toBe(true);
    expect(await LocalStorage.getItem(key)).toBeNull();

    ask.mockResolvedValue(PUSH_PERMISSIONS.DENIED);
    await fireEvent.press(screen.getByText('Turn on notifications'));
    await waitFor(() => expect(isOpen()).toBe(false));
    expect(calls).toEqual([]);
  });
});

const Page = () => {
  const { logTap: _, ...offers } = useReminderOffers('savings');
  return <ReminderOffers {...offers} sourcePage="INCOME_VERIFICATION" />;
};

test('a page with two offers asks once for push messages, and sends the reminder when it closes', async () => {
  jest.spyOn(RemoteConfig, 'getBoolean').mockResolvedValue(true);
  jest.spyOn(RemoteConfig, 'getParsedJSON').mockResolvedValue({});
  await LocalStorage.setItem('-enablePushNotificationsShown', '{}');
  const { unmount } = await draw(<Page />);
  await answer('/marketing-partners/forbid-product-offers', { forbidProductOffers: false });
  await answer('/marketing-partners/leasecard', [offer('sofa'), offer('van')]);
  await answer('/notification-preferences', preference(false));

  await fireEvent.press(screen.getAllByRole('checkbox')[1]);
  await answer('/notification-preferences', preference(false));
  expect(await screen.findAllByText('Let us remind you')).toHaveLength(1);
  await unmount();
  const { body } = await answer('/marketing-partners/product-reminder', {});
  expect(body).toEqual({ product: 'van', opted: true });
  expect(calls).toEqual([]);
});
