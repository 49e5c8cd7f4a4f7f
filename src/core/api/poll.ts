import { silentError } from './failures';
import { currentSession } from './http';
import { navigationCount } from '../navigation/router';
import { wait } from '../wait';

const POLL_TIMEOUT_MS = 5 * 60_000;

/**
 * Polls one request at a time, starting after the first interval. Stops silently on navigation or when the session
 * ends, and fails after five minutes.
 */
export const poll = <Result>(ask: () => Promise<Result>, pause = 1000) => ({
  until: async (isDone: (result: Result) => boolean): Promise<Result> => {
    const session = currentSession();
    const page = navigationCount();
    const end = Date.now() + POLL_TIMEOUT_MS;
    const checkPlace = () => {
      if (page !== navigationCount() || session !== currentSession())
        throw silentError('Nobody waits for this any more');
    };
    for (;;) {
      await wait(pause);
      checkPlace();
      const result = await ask();
      checkPlace();
      if (isDone(result)) return result;
      // oxlint-disable-next-line no-throw-literal
      if (Date.now() > end) throw { error: { message: 'This takes longer than expected. Please try again later.' } };
    }
  },
});
