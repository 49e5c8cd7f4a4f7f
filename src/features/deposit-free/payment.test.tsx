/*
 * Tests the phone's side of a payment, from accepting an invitation to the outcome that the web
 * view reports. `accept` runs `startPayment` against a fake back end, and `openHandOff` builds on
 * it to render the hand-off screen. The assertions read the router's list of paths, because what
 * matters is both where the renter ends up and what going back would show.
 */
import { render, screen } from '@testing-library/react-native';
import { webAppUrl } from '@/core/config';
import { push } from '@/core/navigation/actions';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { writeLoginData } from '@/state/shared/session/loginData';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { webView } from '@/ui/testing/webView';
import { invitePath, reviewPath, SERVICES_PATH } from './paths';
import { startPayment } from './payment';
import RedirectToStripe from './screens/RedirectToStripe';

jest.mock('@/platform/secrets', () => ({ secrets: { isAvailable: false } }));

const HAND_OFF = '/deposit-free/redirect-to-stripe';
const INVITE = invitePath('T1');

/** Opens the invitation T1 from the offers tab and accepts it, on a phone, while the back end's current agreement is the given one. */
const accept = async (tenancyAgreement?: object) => {
  const calls = fakeBackEnd();
  const store = inStore();
  store.dispatch(push(SERVICES_PATH));
  store.dispatch(push(INVITE));
  // The payment isn't awaited yet, since it can't finish before the response below is given. A
  // refusal is caught here so that the tests can look at the path it leaves behind.
  const started = store.dispatch(startPayment('T1')).catch(() => 'refused');
  await respond(calls, '/tenancy-agreement/', { tenancyAgreement });
  await started;
  return { ...store, paths: () => store.getState().router.paths };
};

const openHandOff = async () => {
  // The plus sign in the token shows that the query is encoded: it must arrive as %2B, as a bare
  // plus would be read as a space.
  await writeLoginData({ token: 'a+b', expires: 99, success: true, user: {} });
  const store = await accept({ tenancyId: 'T1', depositType: 'CASH_DEPOSIT' });
  await render(<RedirectToStripe />, { wrapper: store.wrapper });
  await screen.findByTestId('web-view');
  return store;
};

// The first two cases are refused, so the invitation stays on top. In the third the deposit is
// already paid, and the review replaces the invitation.
test.each([
  ['is another one', { tenancyId: 'T2' }, INVITE],
  ['is missing', undefined, INVITE],
  ['is paid', { tenancyId: 'T1', tenantUser: { paymentStatus: 'TRANSFERRED' } }, reviewPath('T1')],
])('no hand-off starts when the agreement %s', async (_, agreement, endsAt) => {
  expect((await accept(agreement)).paths().at(-1)).toBe(endsAt);
});

test('the web view gets the session, and its outcome replaces the hand-off', async () => {
  const { paths } = await openHandOff();
  expect(webView.url()).toBe(`${webAppUrl}${HAND_OFF}?token=a%2Bb&expires=99&success=true&paymentType=CASH_DEPOSIT`);

  // The first two messages must change nothing: one can't be parsed, the other comes from a
  // foreign origin. Only the third, well formed and from the web app, moves the router.
  const outcome = JSON.stringify({ url: reviewPath('T1') });
  await webView.postMessage('not JSON', webAppUrl);
  await webView.postMessage(outcome, 'https://checkout.example/cs_1');
  expect(paths().at(-1)).toBe(HAND_OFF);
  await webView.postMessage(outcome, webAppUrl);
  expect(paths().slice(-2)).toEqual([INVITE, reviewPath('T1')]);
});

test('a cancelled checkout returns to the invitation without a second history entry', async () => {
  const { paths } = await openHandOff();
  // The history without the hand-off, which already ends with the invitation. Pushing or replacing
  // with the invitation would leave it there twice.
  const before = paths().slice(0, -1);
  await webView.postMessage(JSON.stringify({ url: INVITE }), webAppUrl);
  expect(paths()).toEqual(before);
});
