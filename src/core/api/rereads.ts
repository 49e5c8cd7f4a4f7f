import { isUnanswered, reportUnexpected, statusOf } from './failures';
import { countWrite } from './sentWork';
import { navigationCount } from '../navigation/router';

const RETRY_MS = 5000;
const RETRIES = 12;
const SLOW_WRITE_MS = 1000;

/** Repeats one read of a mounted screen. It stores the result only while `isFresh()`. */
export type Reread = (isFresh: () => boolean) => Promise<void>;

/** Shows on the screen that its record is gone. */
type ShowFailure = (failure: unknown) => void;

const mountedReads = new Map<Reread, ShowFailure>();

/** Repeats this read after a write whose outcome is unknown, until the returned function is called. */
export const keepFresh = (read: Reread, showFailure: ShowFailure) => {
  mountedReads.set(read, showFailure);
  return () => void mountedReads.delete(read);
};

let savedWrites = 0;
let doubtfulWrites = 0;
let isRereading = false;

/** Tells whether a result is older than the last successful write. */
export const savedWriteCount = () => savedWrites;

/** Starts the request of a reread. Some reads are POSTs, whose failure must not start another round. */
export const asReread = <Result>(start: () => Result) => {
  isRereading = true;
  try {
    return start();
  } finally {
    isRereading = false;
  }
};

const reread = async (read: Reread, retries = RETRIES): Promise<void> => {
  const [saved, doubtful] = [savedWrites, doubtfulWrites];
  const isWanted = () => mountedReads.has(read) && doubtful === doubtfulWrites;
  const isOvertaken = () => saved !== savedWrites;
  let isLost = false;
  try {
    await read(() => isWanted() && !isOvertaken());
  } catch (failure) {
    isLost = isUnanswered(failure);
    reportUnexpected(failure);
    if (statusOf(failure) === 404 && isWanted()) mountedReads.get(read)?.(failure);
  }
  if (retries > 0 && (isLost || isOvertaken()))
    setTimeout(() => void (isWanted() && reread(read, retries - 1)), RETRY_MS);
};

/** Has the screens on display read their data again, without a loader or a toast. Never rejects. */
export const refreshScreens = () => Promise.all([...mountedReads.keys()].map((read) => reread(read)));

let isRefreshDue = false;

/** Has the next write that succeeds refresh the screens. */
export const refreshAfterWrite = () => {
  isRefreshDue = true;
};

/**
 * Runs a write. If its outcome is unknown, the mounted screens read their data again, without a loader or a toast. So do
 * those that were opened during a slow write, since they may have read too early.
 */
export const watchWrite = async <Result>(send: () => Promise<Result>, isOutdated: (failure: unknown) => boolean) => {
  if (isRereading) return send();
  countWrite();
  const [page, start] = [navigationCount(), Date.now()];
  try {
    const result = await send();
    savedWrites += 1;
    const isSlow = Date.now() - start > SLOW_WRITE_MS;
    if (isRefreshDue || (isSlow && page !== navigationCount())) void refreshScreens();
    isRefreshDue = false;
    return result;
  } catch (failure) {
    if (isOutdated(failure)) {
      doubtfulWrites += 1;
      void refreshScreens();
    }
    throw failure;
  }
};
