import { waitAtMost } from '../wait';

/** A request may hang for a minute. It locks its page, and holds back the outage page, no longer than this. */
export const LONGEST_LOCK_MS = 10_000;

let sentWrites = 0;

/** Call it when a write begins, if only with the read that precedes it: it can't be called off any more. */
export const countWrite = () => {
  sentWrites += 1;
};

type Work = { earlierWrites: number; end: Promise<unknown> };

const underWay = new Set<Work>();
const waiting = new Set<() => void>();

/** Runs what the renter has started: a form's submission, or the handler of a button. */
export const trackWork = <Result>(start: () => Result): Result => {
  const earlierWrites = sentWrites;
  const result = start();
  if (result instanceof Promise) {
    const work = { earlierWrites, end: result };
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
  const sent = [...underWay].filter(({ earlierWrites }) => earlierWrites < sentWrites);
  if (sent.length === 0) return leave();
  // Requests that begin while the page waits fail too, and mustn't take it away again once the renter has come back.
  if (waiting.has(leave)) return undefined;
  waiting.add(leave);
  const ended = Promise.allSettled(sent.map(({ end }) => end));
  return void waitAtMost(LONGEST_LOCK_MS, ended).then(() => {
    waiting.delete(leave);
    leave();
  });
};
