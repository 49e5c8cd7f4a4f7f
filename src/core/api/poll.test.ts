import { isSilent, silentError } from './failures';
import { poll } from './poll';

const DOWN = { error: { status: 500 } };

/** A request that plays these outcomes in turn, then stays pending. An object is thrown. */
const replies = (...outcomes: (string | object)[]) =>
  jest.fn(async () => {
    const next = outcomes.shift() ?? 'pending';
    if (typeof next === 'object') throw next;
    return next;
  });
const isDone = (status: string) => status === 'done';
const finish = async (work: Promise<unknown>) => {
  const outcome = work.catch((failure: unknown) => failure);
  await jest.runAllTimersAsync();
  return outcome;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['ends at a failure by default', 0, [DOWN, 'done'], DOWN],
  ['counts only failures in a row', 2, [DOWN, DOWN, 'pending', DOWN, DOWN, 'done'], 'done'],
  ['ends at one failure too many', 2, [DOWN, DOWN, DOWN, 'done'], DOWN],
  ['never tolerates a silent failure', 2, [silentError('401'), 'done'], new Error('401')],
])('%s', async (_, toleratedFailures, outcomes, expected) => {
  expect(await finish(poll(replies(...outcomes), 1000, { toleratedFailures }).until(isDone))).toEqual(expected);
});

test('asks at once, reports each response, and asks a last time at its time limit', async () => {
  const start = Date.now();
  const times: number[] = [];
  const options = { immediate: true, timeout: 7000, onResult: () => times.push(Date.now() - start) };
  expect(await finish(poll(replies(), 3000, options).untilOrTimeout(isDone))).toBeUndefined();
  expect(times).toEqual([0, 3000, 6000, 7000]);
});

test('stops silently when aborted', async () => {
  const controller = new AbortController();
  const request = replies();
  const options = { signal: controller.signal, onResult: () => controller.abort() };
  expect(isSilent(await finish(poll(request, 1000, options).until(isDone)))).toBe(true);
  expect(request).toHaveBeenCalledTimes(1);
});
