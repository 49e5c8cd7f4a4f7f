import { LocalStorage } from '../storage';
import { fakeBackEnd, ok, settle } from '../testing/backEnd';
import { ExpectedError, isSilent } from './failures';
import { del, get, listenToServer, getOrEmpty, post, setGhostId, setToken, unsetGhostId, unsetToken } from './http';

const outcomeOf = (call: Promise<unknown>) =>
  call.then(
    (value) => ({ value }),
    (failure: unknown) => ({ failure }),
  );

const heard = { sessionEnded: jest.fn(), serverUnavailable: jest.fn() };
let calls: ReturnType<typeof fakeBackEnd>;

beforeEach(() => {
  calls = fakeBackEnd();
  jest.clearAllMocks();
  listenToServer(heard);
  unsetToken();
  unsetGhostId();
});

// Keeps the timeouts of unanswered requests from outliving the tests.
afterEach(() => Promise.all(calls.map(({ answer }) => answer(0))));

const error = { status: 400, message: 'No' };
test.each([
  ['data of a good answer', 200, ok({ a: 1 }), { value: { a: 1 } }],
  ['zero is data too', 200, ok(0), { value: 0 }],
  ['the empty text is data too', 200, ok(''), { value: '' }],
  ['without data the whole body counts', 200, { success: true, token: 't' }, { value: { success: true, token: 't' } }],
  ['a refused sign-in is an answer', 200, { success: false, code: 'x' }, { value: { success: false, code: 'x' } }],
  ['a refusal without data fails', 200, { success: false, error }, { failure: { success: false, error } }],
  ['data with a refusal throws the error', 200, { success: false, data: {}, error }, { failure: error }],
  [
    'a failure throws the whole body',
    400,
    { success: false, data: null, error },
    { failure: { success: false, data: null, error } },
  ],
  ['401 without a session is an ordinary failure', 401, { error }, { failure: { error } }],
])('%s', async (_, status, reply, expected) => {
  const call = outcomeOf(get('/x'));
  await settle();
  await calls[0].answer(status, reply);
  expect(await call).toEqual(expected);
});

test.each([[ok(null)], [{ success: true }], [null]])('%j is no record, but a write may end so', async (reply) => {
  const all = [get('/needed'), getOrEmpty('/optional'), post('/write')].map(outcomeOf);
  await settle();
  for (const { answer } of calls) await answer(200, reply);
  expect(await Promise.all(all)).toEqual([{ failure: expect.any(ExpectedError) }, { value: {} }, { value: reply }]);
});

test('fails without a response, and on one that is not JSON', async () => {
  const [lost, broken] = [outcomeOf(get('/lost')), outcomeOf(get('/broken'))];
  await settle();
  await calls[0].answer(0);
  await calls[1].answer(200, '');
  expect(await lost).toEqual({ failure: { error: { message: 'Something went wrong!' } } });
  expect(await broken).toEqual({ failure: expect.any(ExpectedError) });
});

test('sends JSON with the current session and test settings', async () => {
  setToken('t1');
  setGhostId('g1');
  await LocalStorage.setItem('sandboxMode', 'true');
  void outcomeOf(get('/a', { q: 'a b', none: undefined }));
  void outcomeOf(del('/b'));
  await settle();
  await LocalStorage.setItem('sandboxMode', 'not JSON');
  void outcomeOf(post('/c', { d: 1 }));
  await settle();
  expect(calls.map(({ method, path, body }) => [method, path, body])).toEqual([
    ['GET', '/a?q=a%20b', undefined],
    ['DELETE', '/b', {}],
    ['POST', '/c', { d: 1 }],
  ]);
  expect(calls[0].headers).toMatchObject({ Authorization: 'Bearer t1', 'ghost-mode': 'g1', 'Sandbox-Mode': 'true' });
  expect(calls[2].headers).not.toHaveProperty('Sandbox-Mode');
});

test('ten 401 responses end the session once, and all its requests fail silently', async () => {
  setToken('t1');
  const all = Array.from({ length: 10 }, (_, index) => outcomeOf(get(`/${index}`)));
  await settle();
  for (const { answer } of calls.slice(0, 9)) await answer(401, { error });
  // The tenth gets no response: it is rejected when the session ends.
  const outcomes = (await Promise.all(all)) as { failure: unknown }[];
  expect(outcomes.every(({ failure }) => isSilent(failure))).toBe(true);
  expect(heard.sessionEnded).toHaveBeenCalledTimes(1);
});

test('a 401 for a previous session, or without one, does not end the current session', async () => {
  const signIn = outcomeOf(post('/renter/auth/login/email'));
  await settle();
  setToken('old');
  void outcomeOf(get('/late'));
  await settle();
  setToken('new');
  const present = outcomeOf(get('/present'));
  await settle();
  await calls[1].answer(401, { error });
  await calls[2].answer(200, ok('here'));
  await calls[0].answer(200, { success: true });
  expect(await present).toEqual({ value: 'here' });
  expect(await signIn).toEqual({ value: { success: true } });
  expect(heard.sessionEnded).not.toHaveBeenCalled();
});

test('a 503 fails silently, and an outage notifies the app once, however late its other responses', async () => {
  const [first, late] = [outcomeOf(get('/x')), outcomeOf(get('/slow'))] as Promise<{ failure: unknown }>[];
  await settle();
  await calls[0].answer(503, '<html>');
  expect(isSilent((await first).failure)).toBe(true);
  const next = outcomeOf(get('/x'));
  await settle();
  await calls[1].answer(503);
  expect(isSilent((await late).failure)).toBe(true);
  expect(heard.serverUnavailable).toHaveBeenCalledTimes(1);
  await calls[2].answer(503);
  await next;
  expect(heard.serverUnavailable).toHaveBeenCalledTimes(2);
});

const remove = () =>
  del('/savings/a').then(
    () => 'deleted',
    () => 'failed',
  );

const LOST = 0;
const GONE = 404;
test.each([
  ['sent once more when it is lost', [LOST, 200], 'deleted'],
  ['done if it is gone by then', [LOST, GONE], 'deleted'],
  ['done if it is gone at a later retry', [LOST, LOST, GONE], 'failed, then deleted'],
  ['refused if it was gone before', [GONE], 'failed'],
])('a deletion is %s', async (_title, statuses, expected) => {
  const outcomes = [remove()];
  for (const [index, status] of statuses.entries()) {
    await settle();
    if (!calls[index]) outcomes.push(remove());
    await settle();
    await calls[index].answer(status, status === GONE ? { success: false, error: { status } } : ok({}));
  }
  expect((await Promise.all(outcomes)).join(', then ')).toBe(expected);
  expect(calls).toHaveLength(statuses.length);
});
