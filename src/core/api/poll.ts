import { failureWith, isSilent, reportUnexpected, silentError } from './failures';
import { currentSession } from './http';
import { navigationCount } from '../navigation/router';
import { wait } from '../wait';

const DEFAULT_TIMEOUT_MS = 5 * 60_000;

type Options<Result> = {
  /** Sends the first request at once instead of after the interval. */
  immediate?: boolean;
  /** The time limit in milliseconds. Defaults to five minutes. */
  timeout?: number;
  /** How many requests in a row may fail before the poll does. */
  toleratedFailures?: number;
  /** Called with each response, including the last. */
  onResult?: (result: Result) => void;
  /** Stops the poll silently, for an owner that can go away without a navigation. */
  signal?: AbortSignal;
};

type Test<Result> = (result: Result) => boolean;

/** Resolves to the response that passed the test, or to undefined once the time is up. */
const run = async <Result>(
  request: () => Promise<Result>,
  interval: number,
  isDone: Test<Result>,
  { immediate, timeout = DEFAULT_TIMEOUT_MS, toleratedFailures = 0, onResult, signal }: Options<Result>,
) => {
  const session = currentSession();
  const page = navigationCount();
  const end = Date.now() + timeout;
  const stopIfAbandoned = () => {
    if (signal?.aborted || page !== navigationCount() || session !== currentSession())
      throw silentError('The poll was abandoned');
  };
  // The last pause is cut short, so that the last request goes out at the time limit.
  const pause = () => wait(Math.min(interval, end - Date.now()));

  let failures = 0;
  if (!immediate) await pause();
  for (;;) {
    stopIfAbandoned();
    const outcome = await request().then(
      (result) => ({ result }),
      (failure: unknown) => ({ failure }),
    );
    stopIfAbandoned();
    if ('result' in outcome) {
      failures = 0;
      onResult?.(outcome.result);
      if (isDone(outcome.result)) return outcome;
    } else {
      failures += 1;
      if (isSilent(outcome.failure) || failures > toleratedFailures) throw outcome.failure;
      reportUnexpected(outcome.failure);
    }
    if (Date.now() >= end) return undefined;
    await pause();
  }
};

/** Polls one request at a time. Rejects silently on navigation and when the session ends. */
export const poll = <Result>(request: () => Promise<Result>, interval = 1000, options: Options<Result> = {}) => ({
  /** Resolves to the first response that passes the test. Rejects when the time is up. */
  until: async (isDone: Test<Result>): Promise<Result> => {
    const outcome = await run(request, interval, isDone, options);
    if (!outcome) throw failureWith('This takes longer than expected. Please try again later.');
    return outcome.result;
  },
  /** Like `until`, but resolves to undefined when the time is up. */
  untilOrTimeout: async (isDone: Test<Result>): Promise<Result | undefined> =>
    (await run(request, interval, isDone, options))?.result,
});
