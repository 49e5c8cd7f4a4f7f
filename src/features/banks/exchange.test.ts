import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { cleanPlaidData, setPlaidToken } from '@/state/plaid';
import { deleteConnection, getConnections } from '@/state/shared/banks/connections';
import { inStore } from '@/ui/testing/inStore';
import { runExchange } from './linkActions';
import { connecting as texts } from './linkTexts';

let calls: ReturnType<typeof fakeBackEnd>;
let store: ReturnType<typeof inStore>;
const link = () => store.getState().plaid;

/** Waits out one poll interval, then answers the request. The event log is never answered. */
const answer = async (pathEnd: string, status: number, reply: unknown) => {
  await jest.advanceTimersByTimeAsync(10_000);
  const call = calls.find(({ path }) => path.endsWith(pathEnd))!;
  calls.splice(calls.indexOf(call), 1);
  await call.answer(status, status === 200 ? ok(reply) : { success: false, error: { status, ...(reply as object) } });
  await settle();
};
const start = (connection = '') => {
  store.dispatch(setPlaidToken('public-1', '/next', false, connection));
  void store.dispatch(runExchange());
};

beforeEach(() => {
  jest.useFakeTimers();
  calls = fakeBackEnd();
  store = inStore();
});
afterEach(() => jest.useRealTimers());

test('a retry resumes the poll without sending the public token again, and needs no institution', async () => {
  start();
  await answer('/connections', 200, []);
  await answer('/async-authorize', 200, { providerCredentialId: 'p1' });
  for (let count = 0; count < 4; count += 1) {
    expect(link().authError).toBe('');
    await answer('/checkup-authorize', 500, { message: 'Down' });
  }
  expect(link()).toMatchObject({ authError: 'Down', cantRetry: false });

  void store.dispatch(runExchange());
  await answer('/checkup-authorize', 200, {});
  await answer('/checkup-authorize', 200, { id: 'c1', status: 'INITIAL', institution: null });
  await answer('/connections/c1', 200, { id: 'c1', status: 'ACTIVE' });
  await answer('/connections', 200, []);
  expect(link()).toMatchObject({ institutionId: 'c1', authComplete: true, transactionsComplete: true });
  expect(JSON.stringify(calls)).not.toContain('public-1');
});

test.each([
  [
    400,
    { message: 'c', details: { error_code: 'X', display_message: 'a', error_message: 'b' } },
    `${texts.providerFailure}a`,
  ],
  [422, { message: 'c', details: { error_message: 'b' } }, 'b'],
  // No error page opens in this test, as for a 503 that comes after the renter is back from the outage.
  [503, {}, 'The server is not available'],
])('a refusal with status %i shows the most specific message', async (status, error, authError) => {
  start();
  await answer('/connections', 200, []);
  await answer('/async-authorize', status, error);
  expect(link()).toMatchObject({ authError, cantRetry: status === 400 });
});

test.each([
  ['EXPIRED', { refreshRequired: true, connection: 'c1', authError: texts.expired }],
  ['ERROR', { transactionsError: 'We were unable to gather your information from this bank' }],
])('a reauthorised connection that turns %s', async (status, expected) => {
  start('c1');
  await answer('/c1/refresh', 200, { id: 'c1', status: 'INITIAL', institution: { name: 'Thistle' } });
  await answer('/connections/c1', 200, { id: 'c1', status });
  expect(link()).toMatchObject({ ...expected, bankName: 'Thistle', transactionsComplete: false });
});

test('a late response to an abandoned link does not reach the next one', async () => {
  start('c1');
  store.dispatch(cleanPlaidData());
  store.dispatch(setPlaidToken('public-2', '/next'));
  await answer('/c1/refresh', 200, { id: 'c1', status: 'ACTIVE', institution: null });
  expect(link().authComplete).toBe(false);
});

test('the list for savings is kept apart, and only an accepted deletion changes the lists', async () => {
  const [a, b] = ['a', 'b'].map((id) => ({ id, status: 'ACTIVE', institution: { id: 'ins_1', name: id } }));
  void store.dispatch(getConnections());
  await answer('/connections', 200, [a, b]);
  void store.dispatch(getConnections('SAVINGS_ACCOUNT'));
  await answer('SAVINGS_ACCOUNT', 200, [b]);

  const refused = store.dispatch(deleteConnection('b'));
  await answer('/connections/b', 409, { message: 'In use' });
  expect(await refused).toEqual({ error: { message: 'In use' } });
  expect(store.getState().plaidConnections).toMatchObject({
    data: [{ id: 'a' }, { id: 'b' }],
    forSavings: [{ id: 'b' }],
  });

  void store.dispatch(deleteConnection('b'));
  await answer('/connections/b', 200, {});
  expect(store.getState().plaidConnections).toMatchObject({ data: [{ id: 'a' }], forSavings: [] });
});
