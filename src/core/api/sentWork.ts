import { wait } from '../wait';
import { savedWriteCount } from './rereads';

/** As long as the page's other controls are locked at most. */
const LONGEST_WAIT_MS = 10_000;

type Work = { savedWrites: number; end: Promise<unknown> };

const underWay = new Set<Work>();
const waiting = new Set<() => void>();

/** Runs what the renter has started: a form's submission, or the handler of a button. */
export const trackWork = <Result>(start: () => Result): Result => {
  const savedWrites = savedWriteCount();
  const result = start();
  if (result instanceof Promise) {
    const work = { savedWrites, end: result };
    underWay.add(work);
    const forget = () => void underWay.delete(work);
    result.then(forget, forget);
  }
  return result;
};

/**
 * Calls `leave`, which takes the page away. If the back end has saved something for work that is under way, that ends
 * first: the renter then comes back to the page that follows it, and not to a form that asks to be sent again.
 */
export const afterSentWork = (leave: () => void) => {
  const sent = [...underWay].filter(({ savedWrites }) => savedWrites < savedWriteCount());
  if (sent.length === 0) return leave();
  // Several requests can fail meanwhile, and a late one mustn't take away the page that the renter has come back to.
  if (waiting.has(leave)) return undefined;
  waiting.add(leave);
  const ended = Promise.allSettled(sent.map(({ end }) => end));
  return void Promise.race([ended, wait(LONGEST_WAIT_MS)]).then(() => {
    waiting.delete(leave);
    leave();
  });
};
