import { navigationCount } from '../navigation/router';
import { isRefusal, isSilent, reportUnexpected, statusOf } from './failures';
import { wasReadAfter } from './http';
import { perRenter } from './perRenter';
import { countWrite } from './sentWork';

type Once<Result, Before> = {
  /** Tells a retry from another request, for example the path and the body. */
  key: unknown;
  send: (before: Before) => Promise<Result>;
  /** Reads what `check` compares with. Awaited before the request is first sent. */
  before?: () => Promise<Before>;
  /** Reads the back end, and resolves to the result if it holds exactly what the request asks for. */
  check: (before: Before) => Promise<Result | false | undefined>;
  /** The path that shows the outcome, if a renter who has seen it may mean the same request once more. */
  shownBy?: string;
};

/** A request that failed, but may have been carried out: what was there before, and the page on which it failed. */
type Doubt = { before: unknown; page: number };

const doubts = perRenter(() => new Map<string, Doubt>());
const underWay = perRenter(() => new Map<string, Promise<unknown>>());

const attempt = async <Result, Before>(name: string, { send, before, check, shownBy }: Once<Result, Before>) => {
  countWrite();
  const open = doubts();
  const known = open.get(name);
  const doubt = known && !(shownBy && wasReadAfter(shownBy, known.page)) ? known : undefined;
  // If one of these reads fails, nothing is sent.
  const earlier = (doubt ? doubt.before : await before?.()) as Before;
  let result = doubt && (await check(earlier));
  try {
    result ||= await send(earlier);
  } catch (failure) {
    if ((isSilent(failure) && statusOf(failure)) || (isRefusal(failure) && !doubt)) throw failure;
    open.set(name, { before: earlier, page: navigationCount() });
    // The session has ended before the response came.
    if (isSilent(failure)) throw failure;
    result = await check(earlier).catch((lost: unknown) => {
      // The app has already reacted to a 401 or 503, so no toast must follow.
      if (isSilent(lost)) throw lost;
      return reportUnexpected(lost);
    });
    if (!result) throw failure;
  }
  open.delete(name);
  return result;
};

/**
 * Sends a request that must not be repeated. Meanwhile an equal call gets the same outcome. If the request fails without
 * a refusal, it looks whether the change was made; while that is unknown, a retry looks again before it sends anything.
 */
export const once = <Result, Before = undefined>(request: Once<Result, Before>) => {
  const running = underWay();
  const name = JSON.stringify(request.key);
  const outcome = running.get(name) ?? attempt(name, request).finally(() => running.delete(name));
  running.set(name, outcome);
  return outcome as Promise<Result>;
};
