import { act, renderHook } from '@testing-library/react-native';
import { post, put } from '@/core/api/http';
import { useLoad } from '@/core/api/useLoad';
import { history } from '@/core/navigation/history';
import { fakeBackEnd, ok, settle } from '@/core/testing/backEnd';
import { ToastController } from '@/core/toasts';
import { getConnections } from '@/state/shared/banks/connections';
import { inStore } from '@/ui/testing/inStore';

const bank = (id: string) => ({ id, institution: { name: id } });
const LOST = 0;

/** A screen that shows the list of banks. */
const open = async () => {
  const calls = fakeBackEnd();
  const { wrapper, getState, dispatch } = inStore();
  const showError = jest.spyOn(ToastController, 'showError').mockImplementation(() => {});
  showError.mockClear();
  const { result, unmount } = await renderHook(() => useLoad(getConnections), { wrapper });
  await act(settle);
  await act(() => calls[0].answer(200, ok([bank('a')])));
  const shown = () => getState().plaidConnections.data.map(({ id }) => id);
  const reads = () => calls.filter(({ method }) => method === 'GET');
  /** Sends a write, which is answered with this status. */
  const write = async (status: number, send = post) => {
    const outcome = send('/anything').catch((failure: unknown) => failure);
    await act(settle);
    const reply = status < 300 ? ok({}) : { success: false, error: { status, message: 'No' } };
    await act(
      () =>
        calls
          .filter(({ method }) => method !== 'GET')
          .at(-1)
          ?.answer(status, reply) as Promise<void>,
    );
    return outcome;
  };
  return { result, unmount, shown, reads, write, showError, dispatch };
};

test.each([
  ['lost', LOST, 2],
  ['lost at the gateway', 502, 2],
  ['refused, since the record is gone', 404, 2],
  ['refused for another reason', 400, 1],
  ['successful', 200, 1],
])('after a write that was %s (%i), a screen has read its data %i times', async (_title, status, expected) => {
  const { write, reads, shown, result, showError } = await open();
  await write(status);
  expect(reads()).toHaveLength(expected);
  expect(result.current.isLoading).toBe(false);
  if (expected === 1) return;
  await act(() => reads()[1].answer(200, ok([bank('a'), bank('b')])));
  expect(shown()).toEqual(['a', 'b']);
  expect(showError).not.toHaveBeenCalled();
});

test('a reread that a later write has overtaken is dropped, and so is one whose screen has closed', async () => {
  const { write, reads, shown, unmount } = await open();
  await write(LOST);
  await write(200, put);
  await act(() => reads()[1].answer(200, ok([])));
  expect(shown()).toEqual(['a']);
  await write(LOST);
  await unmount();
  await act(() => reads()[2].answer(200, ok([])));
  expect(shown()).toEqual(['a']);
});

test('a reread follows even when a background refresh has failed, and a screen whose record is gone says so', async () => {
  const { write, reads, shown, result, dispatch } = await open();
  const refresh = dispatch(getConnections()).catch(() => undefined);
  await act(settle);
  await act(() => reads()[1].answer(LOST));
  await refresh;
  await write(LOST);
  const gone = { success: false, error: { status: 404, message: 'It is gone' } };
  await act(() => reads()[2].answer(404, gone));
  expect(shown()).toEqual(['a']);
  expect(result.current.error).toBe('It is gone');
});

test('a screen that was opened during a slow write reads its data again', async () => {
  const { write, reads, shown } = await open();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now');
  const slowly = (url: string) => {
    const outcome = put(url);
    history.push('/elsewhere');
    clock.mockReturnValue(now + 5000);
    return outcome;
  };
  await write(200, slowly as typeof put);
  clock.mockRestore();
  await act(() => reads()[1].answer(200, ok([])));
  expect(shown()).toEqual([]);
});
