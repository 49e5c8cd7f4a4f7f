import { act, renderHook, waitFor } from '@testing-library/react-native';
import { inStore } from '@/ui/testing/inStore';
import {
  ExpectedError,
  failureWith,
  fieldErrorsOf,
  reportUnexpected,
  showFailure,
  silentError,
  statusOf,
} from './failures';
import { inBackground, load, remoteActions } from './requests';
import { watchWrite } from './rereads';
import { useAsync } from './useAsync';
import { reported } from '../services/reported';
import { settle, watchServiceCalls } from '../testing/outside';
import { errors } from '../texts/errors';
import { ToastController } from '../toasts';

const services = watchServiceCalls();
const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
const showError = jest.spyOn(ToastController, 'showError');

beforeEach(() => {
  services.clear();
  jest.clearAllMocks();
});

const error = { status: 409, errors: [{ path: 'email' }] };
test.each([
  ['a whole body', { success: false, error }, 409, error.errors],
  ['the error alone', error, 409, error.errors],
  ['no response', { error: { message: 'Offline' } }, undefined, []],
  ["a form's refusal", { errors: { _error: 'No' } }, undefined, []],
  ['nothing', undefined, undefined, []],
])('the status and field errors of %s', (_, failure, status, fields) => {
  expect([statusOf(failure), fieldErrorsOf(failure)]).toEqual([status, fields]);
});

test('failed requests and silent failures are no crashes', async () => {
  [{ error }, new ExpectedError('Not JSON'), silentError('Signed out')].forEach(reportUnexpected);
  await settle();
  expect(services.crashes()).toEqual([]);
});

test('what a service has reported is not reported again', async () => {
  await reported('[Storage]', () => Promise.reject(new Error('Full'))).catch(reportUnexpected);
  await settle();
  expect(services.crashes()).toEqual(['[Storage]']);
});

const bug = () => Promise.reject(new TypeError('x is undefined'));

test.each<[string, () => Promise<unknown>, string[]]>([
  ['an action', () => inStore().dispatch(bug), [errors.unknownError]],
  ['a background load', () => inStore().dispatch(load(inBackground(remoteActions('x')), bug)), []],
  ['useAsync', () => renderHook(() => useAsync(bug)), []],
])('a bug in %s is reported once, and not blamed on the back end', async (_, run, toasts) => {
  await Promise.allSettled([run()]);
  await settle();
  expect(services.crashes()).toEqual(['[App]: Unexpected error']);
  expect(consoleError).toHaveBeenCalledWith(expect.any(TypeError));
  expect(showError.mock.calls.map(([toast]) => toast.title)).toEqual(toasts);
});

const unreadable = () => Promise.reject(new ExpectedError('Not JSON'));

const broken = () => Promise.reject(failureWith('Broken', 500));

test('useAsync shows the failure of a load, and keeps its value when a reread fails', async () => {
  const read = jest.fn(broken);
  const { result } = await renderHook(() => useAsync(read, { report: showFailure }));
  await waitFor(() => expect(result.current.error).toBe('Broken'));
  read.mockResolvedValueOnce('an offer' as never);
  await act(() => result.current.execute());
  await act(async () => void (await watchWrite(broken, () => true).catch(reportUnexpected)));
  expect(read).toHaveBeenCalledTimes(3);
  expect(result.current.value).toBe('an offer');
  expect(showError).toHaveBeenCalledTimes(1);
});

test('useAsync gives a failure without a message an error all the same', async () => {
  const { result } = await renderHook(() => useAsync(unreadable));
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, error: errors.errorBackend }));
});
