/*
 * Tests the offer of push messages and the product reminders that can bring it up. Each test
 * renders into a store with a fake back end, then answers the requests one by one with respond, so
 * the order of the answers is part of what is tested. Where a test ends by expecting no calls, a
 * request beyond those answered would fail it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { PUSH_PERMISSIONS, PushNotifications } from '@/core/services/pushNotifications';
import { RemoteConfig } from '@/core/services/remoteConfig';
import { LocalStorage } from '@/core/storage';
import { fakeBackEnd, settle } from '@/core/testing/backEnd';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { EnablePushNotificationsDialog } from './shared/EnablePushNotificationsDialog';
import type { ReminderPage } from './shared/RemindMeLater';
import { ReminderOffers, useReminderOffers } from './shared/ReminderOffers';

// Replaces one flag and keeps the rest of the real configuration. Jest hoists this call above the
// imports, so the modules under test see the changed flag.
jest.mock('@/core/config', () => ({ ...jest.requireActual<object>('@/core/config'), isSandboxBackEnd: true }));

const nothing = () => {};
let calls: ReturnType<typeof fakeBackEnd>;
beforeEach(() => {
  calls = fakeBackEnd();
  jest.spyOn(RemoteConfig, 'getBoolean').mockResolvedValue(true);
  jest.spyOn(RemoteConfig, 'getParsedJSON').mockResolvedValue({});
});

const setup = (children: ReactNode) =>
  render(<DialogHost onModalVisible={nothing}>{children}</DialogHost>, { wrapper: inStore().wrapper });

const preference = (enabled: boolean) => [{ id: '1', type: 'PUSH_NOTIFICATIONS', enabled }];
/**
 * One word serves as id, title and reminder product, so a test can find "van" on the screen and
 * again in the request.
 */
const offer = (id: string) => ({ id, title: id, product_reminder_offer: id });

/**
 * Uses queryByText because it returns null for a missing text, where getByText would throw.
 */
const isOpen = () => screen.queryByText('Turn on notifications') !== null;

describe('push messages', () => {
  const key = '-enablePushNotificationsShown';
  const ask = jest.spyOn(PushNotifications, 'requestPermission');
  // A key stored by one case would make the next one count as already asked, and the last test
  // leaves the permission denied; both are reset here.
  beforeEach(async () => {
    ask.mockResolvedValue(PUSH_PERMISSIONS.AUTHORIZED);
    await LocalStorage.removeItem(key);
  });

  // The columns after the name are the preferences, whether the renter was asked before, whether
  // the dialog is forced, and whether it should open. Forcing overrides an earlier question, but
  // neither a preference that is on nor one that is missing.
  test.each([
    ['are suggested once', preference(false), false, false, true],
    ['are not suggested again', preference(false), true, false, false],
    ['are suggested again for a reminder', preference(false), true, true, true],
    ['are on already', preference(true), false, true, false],
    ['are unknown to the back end', [], false, true, false],
  ])('%s', async (_, preferences, wasAsked, isForceVisible, isDue) => {
    if (wasAsked) await LocalStorage.setItem(key, '{}');
    await setup(<EnablePushNotificationsDialog isForceVisible={isForceVisible} />);
    await respond(calls, '/notification-preferences', preferences);
    // Lets pending work finish first, so that a closed dialog means it stays closed and not that
    // it has yet to open.
    await act(settle);
    expect(isOpen()).toBe(isDue);
  });

  test('stay off when the phone refuses, and can be tried again when saving fails', async () => {
    await setup(<EnablePushNotificationsDialog />);
    await respond(calls, '/notification-preferences', preference(false));
    await fireEvent.press(await screen.findByText('Turn on notifications'));
    // After the failed save the dialog stays open and the key stays unset, so the renter can press
    // again.
    await respond(calls, '/notification-preference', null, 500);
    expect(isOpen()).toBe(true);
    expect(await LocalStorage.getItem(key)).toBeNull();

    // With the permission denied the dialog closes, and the empty list of calls shows that no
    // preference was sent.
    ask.mockResolvedValue(PUSH_PERMISSIONS.DENIED);
    await fireEvent.press(screen.getByText('Turn on notifications'));
    await waitFor(() => expect(isOpen()).toBe(false));
    expect(calls).toEqual([]);
  });
});

const Page = ({ sourcePage }: { sourcePage?: ReminderPage }) => {
  // Takes logTap out, so that only the remaining props reach ReminderOffers.
  const { logTap: _, ...offers } = useReminderOffers('savings', sourcePage);
  return <ReminderOffers {...offers} />;
};

// The answer {} leaves out forbidProductOffers. The income page then shows no offer, while the
// credit page shows the one it was given.
test.each<[ReminderPage, number]>([
  ['INCOME_VERIFICATION', 0],
  ['CREDIT_CHECK', 1],
])('without a word on whether offers are forbidden, %s has %i', async (sourcePage, count) => {
  await setup(<Page sourcePage={sourcePage} />);
  await respond(calls, '/marketing-partners/forbid-product-offers', {});
  await respond(calls, '/marketing-partners/leasecard', [offer('sofa')]);
  await act(settle);
  expect(screen.queryAllByText('sofa')).toHaveLength(count);
});

test('a page with two offers asks once for push messages, and sends the reminder when it closes', async () => {
  // Marks the question as asked, so the dialog can appear only because a reminder was ticked.
  await LocalStorage.setItem('-enablePushNotificationsShown', '{}');
  const { unmount } = await setup(<Page />);
  await respond(calls, '/marketing-partners/forbid-product-offers', { forbidProductOffers: false });
  await respond(calls, '/marketing-partners/leasecard', [offer('sofa'), offer('van')]);
  await respond(calls, '/notification-preferences', preference(false));

  // The second checkbox belongs to "van", which is why the request at the end names that product.
  await fireEvent.press(screen.getAllByRole('checkbox')[1]);
  await respond(calls, '/notification-preferences', preference(false));
  expect(await screen.findAllByText('Let us remind you')).toHaveLength(1);
  // Closing the page is what sends the reminder, so the request is answered after unmounting.
  await unmount();
  const { body } = await respond(calls, '/marketing-partners/product-reminder', {});
  expect(body).toEqual({ product: 'van', opted: true });
  expect(calls).toEqual([]);
});
