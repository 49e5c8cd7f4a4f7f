import { fakeBackEnd, ok, settle } from '../testing/backEnd';
import { createOnce } from './createOnce';
import { post } from './http';
import { afterSentWork, trackWork } from './sentWork';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the page stays until the work that has sent a write has ended, but not for long', async () => {
  const calls = fakeBackEnd();
  const leave = jest.fn();
  const reread = Promise.withResolvers<void>();
  void trackWork(() => reread.promise);
  afterSentWork(leave);
  expect(leave).toHaveBeenCalledTimes(1);

  void trackWork(async () => {
    await createOnce({
      key: [],
      create: () => post<{ id: string }>('/incomes'),
      list: '/incomes',
      matches: () => true,
    });
    await reread.promise;
  });
  await settle();
  afterSentWork(leave);
  await calls[0].answer(200, ok([]));
  await settle();
  await calls[1].answer(200, ok({ id: '1' }));
  afterSentWork(leave);
  await settle();
  expect(leave).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(leave).toHaveBeenCalledTimes(2);

  afterSentWork(leave);
  reread.resolve();
  await settle();
  expect(leave).toHaveBeenCalledTimes(3);
});
