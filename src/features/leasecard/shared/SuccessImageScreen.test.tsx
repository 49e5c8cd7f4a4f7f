/*
 * Drives the success screen through a fake back end and a real store, and checks the offers, the
 * reminders and the two ways off the page. Each test calls `open`, which replaces the shared
 * `calls` list, and then `answer`, which replies to requests recorded there. `open` therefore has
 * to come first, also for the cleanup after each test.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { history } from '@/core/navigation/history';
import { fakeBackEnd, ok } from '@/core/testing/backEnd';
import { watchServiceCalls } from '@/core/testing/outside';
import { inStore } from '@/ui/testing/inStore';
import { SuccessImageScreen } from './SuccessImageScreen';

// Makes each boolean flag true and each JSON setting null, so the tests don't depend on remote
// values.
jest.mock('@/core/services/remoteConfig', () => ({
  RemoteConfig: { getBoolean: async () => true, getParsedJSON: async () => null },
}));

const reminders = '/marketing-partners/product-reminder';
/**
 * `product_reminder_offer` is the value that comes back as `product` in the reminder request:
 * offer 1 gives `PRODUCT_1`.
 */
const ad = (id: string) => ({ id, title: `Offer ${id}`, product_reminder_offer: `PRODUCT_${id}`, promo_id: id });

let calls: ReturnType<typeof fakeBackEnd>;
// Replies with status 0 to the recorded calls, inside `act`, so that requests a test left open
// settle before the next one starts.
afterEach(() => act(async () => void (await Promise.all(calls.map((call) => call.answer(0))))));

/**
 * Waits until the request has been made before replying, since the screen may send it after
 * rendering. Paths match by their beginning, so a caller can leave the query out. Only the first
 * match is answered; a repeated request to the same path would need its own handling.
 */
const answer = async (path: string, data: unknown) => {
  await waitFor(() => expect(calls.some((call) => call.path.startsWith(path))).toBe(true));
  await act(async () => calls.find((call) => call.path.startsWith(path))!.answer(200, ok(data)));
};

const open = async (section?: string) => {
  // Has to be in place before the render, which may already send requests.
  calls = fakeBackEnd();
  const { wrapper, getState } = inStore();
  const props = { background: <View />, title: 'Done!', buttonProps: { text: 'Continue' }, section };
  return { ...(await render(<SuccessImageScreen {...props} />, { wrapper })), getState };
};

test('each offer has its own checkbox, and reminders are sent for the ticked ones', async () => {
  const outside = watchServiceCalls();
  const { unmount } = await open('income');
  await answer('/marketing-partners/forbid-product-offers', { forbidProductOffers: false });
  await answer('/marketing-partners/leasecard/ad-customization?section=income', [ad('1'), ad('2'), ad('3')]);
  await screen.findAllByRole('checkbox');
  // Ticks all three offers and then presses the second again, which unticks it. That leaves offers
  // 1 and 3 for the two expected reminders. The checkboxes are looked up anew for each press
  // because a press may render them again.
  for (const place of [0, 1, 2, 1]) await fireEvent.press(screen.getAllByRole('checkbox')[place]);
  await fireEvent.press(screen.getByTestId('complete-continue-button'));
  expect(outside.events()).toContain('adTap');
  await unmount();
  // The reminders are looked for after the unmount, so this covers sending them when the user
  // leaves the page.
  await waitFor(() => expect(calls.filter(({ path }) => path === reminders)).toHaveLength(2));
  expect(calls.filter(({ path }) => path === reminders).map(({ body }) => body)).toEqual([
    { product: 'PRODUCT_1', opted: true },
    { product: 'PRODUCT_3', opted: true },
  ]);
});

test('no offers are shown where the back end forbids them', async () => {
  await open('income');
  await answer('/marketing-partners/leasecard/ad-customization', [ad('1')]);
  // The ban arrives after the offers have been delivered, so the offers must stay hidden in this
  // order of replies too.
  await answer('/marketing-partners/forbid-product-offers', { forbidProductOffers: true });
  expect(screen.queryByText('Offer 1')).toBeNull();
});

test('a page without a section asks for no offers, and its cross leads to the Leasecard', async () => {
  await open();
  await fireEvent.press(screen.getByTestId('header-close-button'));
  expect(history.location.pathname).toBe('/home/my-passport');
  expect(calls).toEqual([]);
});

test('after the last step, the button returns to the Leasecard in place of opening it once more', async () => {
  const { getState } = await open();
  // Remembers the length of the path list, so that the last check looks only at what this test
  // added.
  const { length } = getState().router.paths;
  await act(async () => ['/home/my-passport', '/rent', '/success/rent'].forEach((path) => history.push(path)));
  await fireEvent.press(screen.getByTestId('complete-continue-button'));
  // Of the three pushed paths only the first is left. A plain push of the Leasecard would have
  // kept all three and added a fourth.
  expect(getState().router.paths.slice(length)).toEqual(['/home/my-passport']);
});
