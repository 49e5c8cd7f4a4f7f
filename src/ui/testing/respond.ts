import { act, waitFor } from '@testing-library/react-native';
import { ok } from '@/core/testing/backEnd';
import type { fakeBackEnd } from '@/core/testing/backEnd';

/** Waits for a request whose path starts with `path`, responds inside `act`, and removes it from `calls`. */
export const respond = async (calls: ReturnType<typeof fakeBackEnd>, path: string, data: unknown, status = 200) => {
  const find = () => calls.findIndex((call) => call.path.startsWith(path));
  await waitFor(() => expect(find()).not.toBe(-1));
  const [call] = calls.splice(find(), 1);
  const reply = status < 300 ? ok(data) : { success: false, error: { status, message: 'Broken' } };
  await act(() => call.answer(status, reply));
  return call;
};
