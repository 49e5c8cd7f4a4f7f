import { navigationCount } from '../navigation/router';
import { isSilent, isUnanswered, reportUnexpected, statusOf } from './failures';
import { sessionOwner, traceReads, wasReadSince } from './http';

type Once<Result, Before> = {
  /** Tells a retry from another request, for example the path and the body. */
  key: unknown;
  send: () => Promise<Result>;
  /** Reads what `check` compares with. Awaited before the request is first sent. */
  before?: () => Promise<Before>;
  /** Reads the back end, and resolves to the result if the change was made. */
  check: (before: Before) => Promise<Result | false | undefined>;
};

/** A request that may have been carried out: the paths that tell, and when its failure was shown. */
type Doubt = { before: unknown; paths: readonly string[]; count: number };

const doubts = new WeakMap<object, Map<string, Doubt>>();

const doubtsOf = (owner: object) => {
  const known = doubts.get(owner) ?? new Map<string, Doubt>();
  doubts.set(owner, known);
  return known;
};

/**
 * Sends a request that must not be repeated. If the response is lost, it looks whether the change was made. While that
 * is unknown, a retry looks again before it sends anything. Once a later page has shown the outcome, the same request
 * is a new one.
 */
export const once = async <Result, Before = undefined>({ key, send, before, check }: Once<Result, Before>) => {
  const open = doubtsOf(sessionOwner());
  const name = JSON.stringify(key);
  const known = open.get(name);
  const doubt = known && !wasReadSince(known.paths, known.count) ? known : undefined;
  // If one of these reads fails, nothing is sent.
  const earlier = (doubt ? doubt.before : await before?.()) as Before;
  let result = doubt && (await check(earlier));
  try {
    result ||= await send();
  } catch (failure) {
    const isRefused = (statusOf(failure) ?? 500) < 500;
    if (isSilent(failure) || (isRefused && !doubt)) throw failure;
    const remember = (paths: readonly string[]) => open.set(name, { before: earlier, paths, count: navigationCount() });
    if (!doubt && !isUnanswered(failure)) {
      remember([]);
      throw failure;
    }
    const { result: checking, paths } = traceReads(() => check(earlier));
    remember(paths);
    result = await checking.catch((lost: unknown) => {
      // The app has already reacted to a 401 or 503, so no toast must follow.
      if (isSilent(lost)) throw lost;
      return reportUnexpected(lost);
    });
    if (!result) throw failure;
  }
  open.delete(name);
  return result;
};
