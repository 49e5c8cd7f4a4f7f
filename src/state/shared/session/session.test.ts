import { configureStore } from '@reduxjs/toolkit';
import { File, Paths } from 'expo-file-system';
import { asyncActions } from '@/core/api/asyncActions';
import { currentSession, listenToServer, unsetToken } from '@/core/api/http';
import { routerMiddleware } from '@/core/navigation/actions';
import { history } from '@/core/navigation/history';
import { connectHistory } from '@/core/navigation/router';
import { LocalStorage } from '@/core/storage';
import type { AppDispatch, RootState } from '@/core/store';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { hostToasts } from '@/core/toasts';
import { publicLeasecardStatus } from '@/state/publicLeasecard';
import { updatePartnerIDCodeData } from '@/state/referralProgram';
import { rootReducer } from '@/state/rootReducer';
import { authenticate, checkAuthentication, getUser, requestLogout, stripeAuth } from './actions';
import { readLoginData } from './loginData';

jest.mock('@/platform/secrets', () => {
  const kept = new Map<string, string>();
  return {
    secrets: {
      isAvailable: true,
      get: async (name: string) => kept.get(name) ?? null,
      set: async (name: string, value: string) => void kept.set(name, value),
      remove: async (name: string) => void kept.delete(name),
    },
  };
});
jest.mock('@/platform/network', () => ({ checkIsDeviceConnected: async () => true }));

const createStore = () => {
  const store = configureStore({ reducer: rootReducer, middleware: () => [routerMiddleware, asyncActions] as never });
  const dispatch = store.dispatch as unknown as AppDispatch;
  connectHistory(dispatch);
  return { dispatch, getState: store.getState as unknown as () => RootState };
};

type App = ReturnType<typeof createStore>;
let calls: ReturnType<typeof fakeBackEnd>;

beforeEach(async () => {
  jest.useFakeTimers();
  calls = fakeBackEnd();
  unsetToken();
  history.replace('/auth/login');
  await LocalStorage.multiRemove([...(await LocalStorage.getAllKeys())]);
});
afterEach(async () => {
  await Promise.all(calls.map(({ answer }) => answer(0)));
  jest.useRealTimers();
});

const answerNext = async (status: number, reply: unknown) => {
  await settle();
  await calls.splice(0, 1)[0]?.answer(status, reply);
};

const signIn = async ({ dispatch }: App, id: string) => {
  const work = dispatch(authenticate({ email: `${id}@renter.test`, password: 'x' }));
  const expires = Date.now() / 1000 + 3600;
  await answerNext(200, { success: true, token: `token of ${id}`, expires, user: { id, firstName: id } });
  await work;
  // The third-party services are notified asynchronously.
  await settle();
};

const scans = ['DocumentPicker', 'ImagePicker'].map((folder) => new File(Paths.cache, folder, 'passport.jpg'));

/** Puts renter data in every place that outlives a session. */
const leaveThings = async ({ dispatch }: App) => {
  dispatch(publicLeasecardStatus.success({ enabled: true, publicLeasecardUrl: 'mine' }));
  await LocalStorage.setItem('rtSessionObj', 'mine');
  for (const scan of scans) scan.create({ intermediates: true });
};

const thingsLeft = async ({ getState }: App) => ({
  store: getState().publicLeasecard.publicLeasecardUrl === 'mine',
  device: (await LocalStorage.getItem('rtSessionObj')) === 'mine',
  scans: scans.some(({ exists }) => exists),
});

test('after an expired session, data is kept for the same renter and cleared for another', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  await leaveThings(app);
  await app.dispatch(requestLogout({ isExpired: true }));
  expect(app.getState().auth).toMatchObject({ isAuthenticated: false, user: { id: '' } });

  await signIn(app, 'ada');
  expect(await thingsLeft(app)).toEqual({ store: true, device: true, scans: true });

  await app.dispatch(requestLogout({ isExpired: true }));
  await signIn(app, 'bob');
  expect(await thingsLeft(app)).toEqual({ store: false, device: false, scans: false });
  expect(app.getState().auth.user.firstName).toBe('bob');
});

test.each([
  ['is content', 200, ok({})],
  ['has ended the session', 401, {}],
  ['fails', 500, { error: {} }],
  ['is down', 503, ''],
  ['can’t be reached', 0, ''],
  ['never answers', -1, ''],
])('signing out works when the back end %s', async (_, status, reply) => {
  listenToServer({ sessionEnded: () => {}, serverUnavailable: () => {} });
  const app = createStore();
  await signIn(app, 'ada');
  await leaveThings(app);
  await LocalStorage.setItem('fcmToken', 'phone');

  const work = app.dispatch(requestLogout());
  if (status >= 0) {
    await answerNext(status, reply);
    await answerNext(status, reply);
  }
  await jest.advanceTimersByTimeAsync(5000);
  await work;
  expect(app.getState().auth).toMatchObject({ isAuthenticated: false, isLoggedOut: true });
  expect(currentSession()).toBeUndefined();
  expect(await thingsLeft(app)).toEqual({ store: false, device: false, scans: false });
  // The storage mock can't remove an empty string, which is all that this key ever holds.
  expect((await LocalStorage.getAllKeys()).filter((key) => key !== 'SPRIG_USER_EMAIL')).toEqual([]);
});

test('a renter who logs out just after the session has expired leaves nothing behind', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  await leaveThings(app);
  unsetToken();
  await app.dispatch(requestLogout());
  expect(await thingsLeft(app)).toEqual({ store: false, device: false, scans: false });
});

test('a renter whose account was deleted is signed out and sees why', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  const titles: string[] = [];
  const stop = hostToasts(({ title }) => titles.push(title));
  const work = app.dispatch(getUser());
  await answerNext(404, { success: false, data: null, error: { status: 404, message: 'There is no such renter' } });
  await answerNext(200, ok({}));
  await jest.advanceTimersByTimeAsync(5000);
  await work;
  stop();
  expect(app.getState().auth.isAuthenticated).toBe(false);
  expect(titles).toEqual(['There is no such renter']);
});

test('a failed ghost sign-in shows the underlying reason under its message', async () => {
  const subTitles: unknown[] = [];
  const stop = hostToasts(({ subTitle }) => subTitles.push(subTitle));
  const work = createStore().dispatch(authenticate({ token: 'ghost' }));
  await answerNext(200, { success: true });
  await work;
  stop();
  expect(subTitles).toEqual(['response-error']);
});

test('a stored session is restored until it expires; an unreadable one is ignored', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  const kept = (await LocalStorage.getItem('loginData')) ?? '';

  const next = createStore();
  await next.dispatch(checkAuthentication());
  expect(next.getState().auth).toMatchObject({ isAuthChecked: true, isAuthenticated: true, user: { id: 'ada' } });

  jest.setSystemTime(Date.now() + 3_600_000);
  await next.dispatch(checkAuthentication());
  await settle();
  expect(next.getState().auth.isAuthenticated).toBe(false);

  await LocalStorage.setItem('loginData', kept.slice(1));
  await next.dispatch(checkAuthentication());
  expect(next.getState().auth).toMatchObject({ isAuthChecked: true, isAuthenticated: false });
});

test('the device forgets a session before the back end responds, and both requests carry its token', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  await LocalStorage.multiSet([
    ['fcmToken', 'phone'],
    ['sandboxMode', 'true'],
  ]);
  const afterSuccess = jest.fn();
  const work = app.dispatch(requestLogout({ afterSuccess }));
  await jest.advanceTimersByTimeAsync(0);
  expect(await LocalStorage.getItem('loginData')).toBeNull();
  expect(app.getState().auth.isAuthenticated).toBe(false);

  await calls[0].answer(200, ok({}));
  await jest.advanceTimersByTimeAsync(0);
  const headers = { Authorization: 'Bearer token of ada', 'Sandbox-Mode': 'true' };
  expect(calls).toMatchObject([
    { path: '/mobile-push-notifications/remove-device/phone', headers },
    { path: '/renter/auth/logout', headers },
  ]);
  expect(afterSuccess).not.toHaveBeenCalled();
  await calls[1].answer(200, ok({}));
  await work;
  expect(afterSuccess).toHaveBeenCalled();
});

test.each([
  ['the next renter has signed in', ['bob', 'ada'], 'bob'],
  ['the next renter’s request is still under way', ['ada', 'bob'], 'bob'],
  ['the next renter has signed out again', ['bob', 'sign-out', 'ada'], ''],
])('a sign-in that was left counts for nothing if %s', async (_, events, signedIn) => {
  const app = createStore();
  const works = ['ada', 'bob'].map((id) => app.dispatch(authenticate({ email: id, password: 'x' })));
  await settle();
  const answers = new Map(calls.splice(0, 2).map(({ body, answer }) => [(body as { email: string }).email, answer]));
  for (const event of events) {
    if (event === 'sign-out') {
      void app.dispatch(requestLogout());
      await settle();
    }
    const expires = Date.now() / 1000 + 3600;
    await answers.get(event)?.(200, { success: true, token: `token of ${event}`, expires, user: { id: event } });
    await settle();
  }
  await Promise.allSettled(works);
  expect(app.getState().auth.user.id).toBe(signedIn);
  expect((await readLoginData())?.user.id ?? '').toBe(signedIn);
});

test.each([
  ['ada', true],
  ['bob', false],
])('when Ada’s session has expired and %s signs in on another tab, this tab keeps her data: %s', async (id, isKept) => {
  const tab = createStore();
  await signIn(tab, 'ada');
  await leaveThings(tab);
  await tab.dispatch(requestLogout({ isExpired: true }));
  await signIn(createStore(), id);

  await tab.dispatch(checkAuthentication());
  expect(await thingsLeft(tab)).toEqual({ store: isKept, device: isKept, scans: isKept });
  expect(tab.getState().auth.user.id).toBe(id);
});

test('a partner’s code that an expiry interrupted waits for its own renter only', async () => {
  const app = createStore();
  const offer = { partner: 'bunch', code: 'GROW-1' };
  await signIn(app, 'ada');
  app.dispatch(updatePartnerIDCodeData(offer));
  for (const [id, expected] of [
    ['ada', offer],
    ['bob', null],
  ] as const) {
    await app.dispatch(requestLogout({ isExpired: true }));
    await signIn(app, id);
    expect(app.getState().referralProgram.partnerIdAndCode).toEqual(expected);
  }
});

test('a session that the phone hands over shows nothing of the previous renter', async () => {
  const app = createStore();
  await signIn(app, 'ada');
  await leaveThings(app);
  await app.dispatch(stripeAuth({ token: 'token of bob', expires: Date.now() / 1000 + 3600, success: true }));
  expect(app.getState().auth).toMatchObject({ isAuthenticated: true, user: { id: '', firstName: '' } });
  expect(await thingsLeft(app)).toEqual({ store: false, device: false, scans: false });
});
