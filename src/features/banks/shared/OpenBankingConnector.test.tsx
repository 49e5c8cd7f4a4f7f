import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeBackEnd } from '@/core/testing/backEnd';
import { errors } from '@/core/texts/errors';
import { DialogHost } from '@/ui/dialogs/DialogHost';
import { inStore } from '@/ui/testing/inStore';
import { respond } from '@/ui/testing/respond';
import { webView } from '@/ui/testing/webView';
import { OpenBankingConnector } from './OpenBankingConnector';

const TOKEN_PATH = '/open-bank/link-token';
const { postMessage } = webView;
const post = (message: object) => postMessage(JSON.stringify({ source: 'bank-link', ...message }));
const tap = async () => void fireEvent.press(screen.getByTestId('plaid-button'));

let calls: ReturnType<typeof fakeBackEnd>;
// The event log stays unanswered during a test, which proves that nothing waits for it.
afterEach(() => Promise.all(calls.map((call) => call.answer(500))));

const setUp = async () => {
  calls = fakeBackEnd();
  const { wrapper, getState } = inStore();
  await render(
    <DialogHost onModalVisible={() => {}}>
      <OpenBankingConnector text="Connect" successUrl="/next/[ID]?a=1&b=2" connection="c1" />
    </DialogHost>,
    { wrapper },
  );
  await tap();
  return getState;
};

test('on a phone, a bank that authorises on its own site is linked inside the web view', async () => {
  const getState = await setUp();
  const { body } = await respond(calls, TOKEN_PATH, { linkToken: 't1' });
  expect(body).toEqual({ androidPackageName: 'com.dovrel.vosta', connectionId: 'c1' });

  await post({ name: 'REDIRECT', url: 'https://bank.example/login' });
  expect(webView.url()).toBe('https://bank.example/login');
  await post({ name: 'SUCCESS', publicToken: 'forged by the bank’s site' });
  expect(await webView.navigate('com.dovrel.vosta://bank-auth?oauth_state_id=s1')).toBe(false);
  expect(webView.url()).toMatch(/token=t1&receivedRedirectUri=.*s1$/);

  await post({ name: 'SUCCESS', publicToken: 'public-1', metadata: { public_token: 'public-1' } });
  expect(getState().plaid).toMatchObject({ token: 'public-1', connection: 'c1', successUrl: '/next/[ID]?a=1&b=2' });
  expect(getState().router.location.pathname).toBe('/bank-connecting');
  expect(calls.map((call) => call.body)).toEqual([
    { event: 'ON_SUCCESS', platform: 'android', raw: { oauthStateId: 's1' } },
  ]);
});

test('a failed token request can be repeated, and an invalid token reopens the widget only once', async () => {
  await setUp();
  await respond(calls, TOKEN_PATH, undefined, 500);
  expect(screen.getByText('Broken')).toBeTruthy();

  await tap();
  for (const linkToken of ['t1', 't2']) {
    await respond(calls, TOKEN_PATH, { linkToken });
    expect(webView.url()).toContain(linkToken);
    await post({ name: 'EXIT', error: { error_code: 'INVALID_LINK_TOKEN' } });
  }
  expect(screen.getByText(errors.errorBankConnecting)).toBeTruthy();
  expect(calls.filter(({ path }) => path === TOKEN_PATH)).toEqual([]);
});
