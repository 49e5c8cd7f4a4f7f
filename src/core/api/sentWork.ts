import { waitAtMost } from '../wait';
import { sentWriteCount } from './rereads';

/** A request may hang for a minute. It locks its page, and holds back the outage page, no longer than this. */
export const LONGEST_LOCK_MS = 10_000;

type Work = { sentWrites: number; end: Promise<unknown> };

const underWay = new Set<Work>();
const waiting = new Set<() => void>();

/** Runs what the renter has started: a form's submission, or the handler of a button. */
export const trackWork = <Result>(start: () => Result): Result => {
  const sentWrites = sentWriteCount();
  const result = start();
  if (result instanceof Promise) {
    const work = { sentWrites, end: result };
    underWay.add(work);
    const forget = () => void underWay.delete(work);
    result.then(forget, forget);
  }
  return result;
};

/**
 * Calls `leave`, which takes the page away. If work that is under way has sent a write, that ends first: if the write is
 * saved, the renter then comes back to the page that follows it, and not to a form that asks to be sent again.
 */
export const afterSentWork = (leave: () => void) => {
  const sent = [...underWay].filter(({ sentWrites }) => sentWrites < sentWriteCount());
  if (sent.length === 0) return leave();
  // Several requests can fail meanwhile, and a late one mustn't take away the page that the renter has come back to.
  if (waiting.has(leave)) return undefined;
  waiting.add(leave);
  const ended = Promise.allSettled(sent.map(({ end }) => end));
  return void waitAtMost(LONGEST_LOCK_MS, ended).then(() => {
    waiting.delete(leave);
    leave();
  });
};
