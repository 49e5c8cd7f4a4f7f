import { act, renderHook } from '@testing-library/react-native';
import { changeField, selectFieldError } from '@/core/forms/forms';
import { act as change } from '@/core/forms/state';
import { unsetToken } from '@/core/api/http';
import { history } from '@/core/navigation/history';
import { LocalStorage } from '@/core/storage';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { hostToasts } from '@/core/toasts';
import { signUp } from '@/state/auth';
import { inStore } from '@/ui/testing/inStore';
import {
  checkUserEmailExist,
  readInvitation,
  requestChangePassword,
  resendVerifyEmail,
  signUpUser,
  verifyUserEmail,
} from './actions';
import { signUpForm } from './parts/signUpForm';
import { useEmailCheck } from './parts/useEmailCheck';

const ada = { firstName: ' Ada ', lastName: 'Li', email: ' ada@renter.test', password: ' Letmein-2026' };

let calls: ReturnType<typeof fakeBackEnd>;
let toasts: string[];
hostToasts(({ title, subTitle }) => void toasts.push(title || subTitle));

beforeEach(async () => {
  jest.useFakeTimers();
  calls = fakeBackEnd();
  toasts = [];
  unsetToken();
  await LocalStorage.multiRemove([...(await LocalStorage.getAllKeys())]);
});

afterEach(async () => {
  await Promise.all(calls.map(({ answer }) => answer(0)));
  jest.useRealTimers();
});

const refused = (status: number, message: string, more = {}) => ({
  success: false,
  data: null,
  error: { status, message, ...more },
});

/** Runs an action whose request gets this response, and returns its outcome. */
const answered = async <Result>(work: Promise<Result>, status: number, reply?: unknown) => {
  const end = work.then(
    (value) => ({ value, failure: undefined }),
    (failure: { errors?: unknown }) => ({ value: undefined, failure: failure.errors ?? failure }),
  );
  await settle();
  await calls.at(-1)?.answer(status, reply);
  return end;
};

test('a sign-up is sent trimmed, and the next one from this device includes the previous e-mail', async () => {
  const { dispatch, getState } = inStore();
  await answered(dispatch(signUpUser(ada)), 200, ok({ email: 'ada@renter.test' }));
  expect(calls[0].body).toEqual({ ...ada, firstName: 'Ada', email: 'ada@renter.test' });
  expect(toasts).toEqual(['We sent an email to ada@renter.test.']);

  await answered(dispatch(signUpUser({ ...ada, email: 'ada@home.test' })), 200, ok({ email: 'ada@home.test' }));
  expect(calls[1].body).toMatchObject({ email: 'ada@home.test', initialEmail: 'ada@renter.test' });

  await answered(dispatch(resendVerifyEmail()), 200, ok({}));
  expect(calls[2].body).toEqual({ email: 'ada@home.test' });
  expect(getState().auth.signUpPartnerErrorCode).toBe('SIGNUP_PARTNER_200');
});

test.each([
  ['an offer code', 403, { ...ada, partner: 'goodlord', code: 'X-1' }, {}, 'SIGNUP_PARTNER_403', { _error: '' }],
  ['anything else, though the status is the same', 403, ada, {}, null, { _error: 'No.' }],
  ['the address', 409, ada, { errors: [{ path: 'email' }] }, null, { email: 'No.' }],
])('a sign-up is refused for %s', async (_, status, user, more, code, errors) => {
  const { dispatch, getState } = inStore();
  const { failure } = await answered(dispatch(signUpUser(user)), status, refused(status, 'No.', more));
  expect(failure).toEqual(errors);
  expect(getState().auth).toMatchObject({ signUpPartnerErrorCode: code, isLoading: false });
  expect(toasts).toEqual(['No.']);
});

test.each([
  ['works', 200, { success: true, token: 't', expires: 4e9, user: { id: '7', firstName: 'Ada' } }, 'verified', true],
  ['is unknown', 404, refused(404, 'Used token is not valid.'), 'expired', false],
  ['is refused without a word', 200, { success: false, code: 'inactive-user' }, 'expired', false],
  ['meets no back end', 0, undefined, 'unreachable', false],
  ['meets a back end in trouble', 500, refused(500, 'Oh.'), 'failed', false],
])('an activation link that %s', async (_, status, reply, outcome, isAuthenticated) => {
  const { dispatch, getState } = inStore();
  const { value } = await answered(dispatch(verifyUserEmail('token')), status, reply);
  expect(value).toBe(outcome);
  expect(getState().auth).toMatchObject({ isAuthenticated, isVerified: isAuthenticated });
  expect(toasts.filter(Boolean)).toHaveLength(outcome === 'expired' ? 1 : 0);
});

test('an activation link that replaces somebody else’s session names the account that is open now', async () => {
  const { dispatch } = inStore();
  for (const id of ['ada', 'bo']) {
    const reply = { success: true, token: id, expires: 4e9, user: { id, email: `${id}@renter.test` } };
    await answered(dispatch(verifyUserEmail(id)), 200, reply);
  }
  expect(toasts).toEqual(['You are now signed in as bo@renter.test.']);
});

test.each([
  ['is unknown', 404, refused(404, 'No.'), ''],
  ['can’t be asked for now', 0, undefined, '?inviteId=1&inviteType=AGENT'],
])('the sign-in page that follows an invitation which %s', async (_, status, reply, search) => {
  history.replace('/auth/sign-up?inviteId=1&inviteType=AGENT');
  const { dispatch } = inStore();
  await answered(dispatch(readInvitation({ inviteId: '1', inviteType: 'AGENT' })), status, reply);
  expect(history.location).toMatchObject({ pathname: '/auth/login', search });
});

test('a sign-up without a network asks to check the connection', async () => {
  const { dispatch } = inStore();
  const { failure } = await answered(dispatch(signUpUser(ada)), 0);
  expect(failure).toEqual({ _error: expect.stringContaining('check your internet connection') });
});

test('only the current e-mail is marked as taken, and a failed check is not shown', async () => {
  const { dispatch, getState } = inStore();
  dispatch(change('initialise', signUpForm, {}));
  const check = (email: string) => dispatch(checkUserEmailExist({ email, formName: signUpForm }));
  const error = () => selectFieldError(getState(), signUpForm, 'email');

  dispatch(changeField(signUpForm, 'email', 'later@renter.test'));
  await answered(check('earlier@renter.test'), 200, ok({ isAvailable: false }));
  expect(error()).toBeUndefined();
  await answered(check('later@renter.test'), 0);
  expect(error()).toBeUndefined();
  await answered(check('later@renter.test'), 200, ok({ isAvailable: false }));
  expect(error()).toBe('User already exists with this email');
  await check('no address');
  expect([calls.length, toasts]).toEqual([3, []]);
});

test('someone who has just signed up may repeat it with another name, also after a reload', async () => {
  const { dispatch, getState } = inStore();
  dispatch(change('initialise', signUpForm, {}));
  dispatch(changeField(signUpForm, 'email', 'ada@renter.test'));
  const check = () => dispatch(checkUserEmailExist({ email: 'ada@renter.test', formName: signUpForm }));

  const slow = check();
  await settle();
  dispatch(signUp.success({ email: 'ada@renter.test' }));
  await answered(slow, 200, ok({ isAvailable: false }));
  expect(selectFieldError(getState(), signUpForm, 'email')).toBeUndefined();

  dispatch(signUp.success({ email: 'other@renter.test' }));
  await LocalStorage.setItem('initialEmail', '"ada@renter.test"');
  await check();
  expect(calls).toHaveLength(1);
});

test('a check of the e-mail that hangs holds up the sign-up for five seconds', async () => {
  const { wrapper } = inStore();
  const { result } = await renderHook(() => useEmailCheck(signUpForm), { wrapper });
  result.current.checkEmail('ada@renter.test');
  await act(() => jest.advanceTimersByTimeAsync(1500));
  expect(result.current.isReadyToSubmit).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect([result.current.isReadyToSubmit, calls.length]).toEqual([true, 1]);
});

test('after a lost response, a used-up activation link may have worked', async () => {
  const { dispatch } = inStore();
  await answered(dispatch(verifyUserEmail('a')), 0);
  const { value } = await answered(dispatch(verifyUserEmail('a')), 404, refused(404, 'Used token is not valid.'));
  expect(value).toBe('unconfirmed');
  expect(toasts).toEqual([]);
});

test('after a lost response, a used-up link suggests signing in with the new password', async () => {
  const { dispatch } = inStore();
  const expired = refused(410, 'This link has expired');
  await answered(dispatch(requestChangePassword('Letmein-2026', 'a')), 0);
  await answered(dispatch(requestChangePassword('Letmein-2026', 'a')), 410, expired);
  await answered(dispatch(requestChangePassword('Letmein-2026', 'b')), 410, expired);
  const suggestion = expect.stringContaining('try to sign in with the new one');
  expect(toasts).toEqual([suggestion, suggestion, 'This link has expired']);
});
