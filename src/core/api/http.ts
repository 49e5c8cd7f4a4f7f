import { isObject, markAnswered } from './failureMarks';
import type { ApiError } from './failures';
import { isAndroid, isIos, isWeb } from '@/platform/os';
import { apiUrl } from '../config';
import { ExpectedError, failureWith, isGatewayStatus, isSilent, isUnanswered, silentError, statusOf } from './failures';
import { watchWrite } from './rereads';
import { navigationCount } from '../navigation/router';
import { perRenter } from './perRenter';
import { errors } from '../texts/errors';
import { makeQuery } from '../navigation/query';
import { readRecord } from '../storage';

/** The API's base URL. Request paths start with "/". */
export const baseUrl = apiUrl;

export const appVersion = '2.166.0';
/** The `x-src` header. */
export const source = isAndroid ? 'vosta-android' : isIos ? 'vosta-ios' : isWeb ? 'cloudfront-vosta' : 'unknown';

type Reply = { success?: boolean; data?: unknown; error?: ApiError; code?: string };

/** A token and its pending requests, which are rejected when the session ends. */
type Session = { token: string; calls: Set<(failure: Error) => void> };

let session: Session | undefined;
let ghostId: string | undefined;
/** After a 401, until the app has reacted. */
let hasExpired = false;
/** Counts the outages, each of which can answer several requests. */
let outages = 0;

/** The pending requests that were sent without a session. */
const openCalls: Session['calls'] = new Set();

const endCalls = (calls: Session['calls'] = new Set()) => {
  for (const end of calls) end(silentError('The session has ended'));
};

const endSession = () => {
  const ended = session;
  session = undefined;
  hasExpired = false;
  endCalls(ended?.calls);
};

/**
 * Ends the requests that were sent without a session: call it when somebody signs in. A stored session, which is restored
 * while the first page loads, ends none of them.
 */
export const endOpenCalls = () => endCalls(openCalls);

/** Starts a session. Setting the same token again does nothing. */
export const setToken = (token: string) => {
  if (session?.token === token) return;
  endSession();
  session = { token, calls: new Set() };
};

/** Ends the session: its pending requests fail immediately and silently. */
export const unsetToken = endSession;

/** An opaque handle, for checking later whether the session has changed. */
export const currentSession = (): object | undefined => session;

export const setGhostId = (id?: string) => {
  ghostId = id;
};

export const unsetGhostId = () => {
  ghostId = undefined;
};

type Listener = () => void;
let onSessionEnded: Listener | undefined;
let onServerUnavailable: Listener | undefined;

/** Registers the app-wide handlers for 401 and 503. They fire once per session or outage, not per request. */
export const listenToServer = (listeners: { sessionEnded: Listener; serverUnavailable: Listener }) => {
  onSessionEnded = listeners.sessionEnded;
  onServerUnavailable = listeners.serverUnavailable;
};

const headers = (isSandbox: boolean): Record<string, string> => ({
  'Accept-Version': appVersion,
  'Content-Type': 'application/json; charset=utf-8',
  'Access-Control-Request-Headers': 'Content-Type',
  'Cache-Control': 'max-age=0',
  'x-src': source,
  ...(isSandbox && { 'Sandbox-Mode': 'true' }),
  ...(session && { Authorization: `Bearer ${session.token}` }),
  ...(ghostId && { 'ghost-mode': ghostId }),
});

const REQUEST_TIMEOUT_MS = 60_000;
const NO_RESPONSE_MESSAGE = 'Something went wrong!';

const send = async (url: string, request: RequestInit, timeout = REQUEST_TIMEOUT_MS) => {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), timeout);
  try {
    // Whoever uses this browser next could read an answer from its cache, without a session.
    const response = await fetch(url, { ...request, mode: 'cors', cache: 'no-store', signal: stop.signal });
    return { status: response.status, isOk: response.ok, text: await response.text() };
  } catch (failure) {
    const { error } = failure as { error?: object };
    throw error ? { error } : failureWith(NO_RESPONSE_MESSAGE);
  } finally {
    clearTimeout(timer);
  }
};

const parse = (text: string) => {
  try {
    return JSON.parse(text) as Reply | null;
  } catch {
    // Without the parser's message, which quotes the body.
    throw new ExpectedError('The response is not JSON');
  }
};

const readEnvelope = (isOk: boolean, text: string): unknown => {
  const reply = parse(text);
  if (reply?.data === undefined || reply.data === null) {
    // The sign-in family responds without `data`, and explains a refusal in `code`: there the body is the result.
    const isRefused = reply?.success === false && Boolean(reply.error) && !reply.code;
    if (isOk && !isRefused) return reply;
    throw reply ?? { error: {} };
  }
  if (isOk && reply.success) return reply.data;
  throw reply.error ?? reply;
};

const unwrap = ({ status, isOk, text }: Awaited<ReturnType<typeof send>>) => {
  try {
    return readEnvelope(isOk, text);
  } catch (failure) {
    // A refusal may lack a status of its own.
    if (!(failure instanceof ExpectedError) && !isGatewayStatus(status)) markAnswered(failure, status);
    throw failure;
  }
};

const isEnvelopeKey = (key: string) => ['success', 'error', 'message'].includes(key);

/** Whether a result is only the envelope, as it is when the response had no data. */
const isEmpty = (result: unknown) =>
  result === null ||
  (isObject(result) && 'success' in result && (result.data === null || Object.keys(result).every(isEnvelopeKey)));

/** Fails on a response without data. For a write whose result is used: `post<Order>(…).then(requireData)`. */
export const requireData = <Result>(result: Result): Result => {
  if (isEmpty(result)) throw new ExpectedError('The response has no data');
  return result;
};

/** Settles with the response, or rejects when the request's session ends first, or when somebody signs in without one. */
const withinSession = async <Result>(own: Session | undefined, work: Promise<Result>): Promise<Result> => {
  const calls = own?.calls ?? openCalls;
  let end: ((failure: Error) => void) | undefined;
  const ended = new Promise<never>((_, reject) => {
    end = reject;
    calls.add(reject);
  });
  try {
    return await Promise.race([work, ended]);
  } finally {
    if (end) calls.delete(end);
  }
};

const call = async <Result>(method: string, path: string, body?: object, timeout?: number): Promise<Result> => {
  const isSandbox = (await readRecord<boolean>('sandboxMode')) === true;
  if (hasExpired) throw silentError('The session has ended', 401);
  const own = session;
  const earlierOutages = outages;
  const response = await withinSession(
    own,
    send(baseUrl + path, { method, body: body && JSON.stringify(body), headers: headers(isSandbox) }, timeout),
  );
  const { status } = response;
  if (status === 503) {
    // A late answer from before the outage mustn't take away the page that the renter has come back to.
    if (outages === earlierOutages) {
      outages += 1;
      onServerUnavailable?.();
    }
    throw silentError('The server is not available', status);
  }
  if (status === 401 && own) {
    if (own === session) {
      endSession();
      hasExpired = true;
      onSessionEnded?.();
    }
    throw silentError('The session has ended', status);
  }
  return unwrap(response) as Result;
};

type DetachedCall = (path: string, body?: object) => Promise<unknown>;

/** Sends requests with a session's credentials after the app has dropped them. */
export type DetachedSession = { token: string; post: DetachedCall; del: DetachedCall };

/** For signing out: these requests outlive the session and the browser tab, and a 401 or 503 affects nothing else. */
export const detachSession = async (): Promise<DetachedSession | undefined> => {
  const isSandbox = await readRecord<boolean>('sandboxMode').catch(() => false);
  if (!session) return undefined;
  const request = { headers: headers(isSandbox === true), keepalive: true };
  const callWith =
    (method: string): DetachedCall =>
    async (path, body = {}) => {
      const response = await send(baseUrl + path, { ...request, method, body: JSON.stringify(body) });
      const { status } = response;
      if (status === 401 || status === 503) throw silentError(`The request failed with status ${status}`, status);
      return unwrap(response);
    };
  return { token: session.token, post: callWith('POST'), del: callWith('DELETE') };
};

type Query = Parameters<typeof makeQuery>[0];

/** Builds a query string: "?a=1&b=2", or '' when empty. */
export const qs = (query?: Query) => makeQuery(query ?? {});

/** The paths that were read, and the navigation count at that time. */
const pagesOfReads = perRenter(() => new Map<string, number>());

const read = async (path: string, timeout?: number) => {
  const [reads, page] = [pagesOfReads(), navigationCount()];
  const result = await call<unknown>('GET', path, undefined, timeout);
  reads.set(path, page);
  return result;
};

/** Whether a page that was opened after the given navigation count has read this path. */
export const wasReadAfter = (path: string, page: number) => (pagesOfReads().get(path) ?? 0) > page;

/** Loads a record. A response without data is a failure, so the envelope is never taken for the record. */
export const get = <Result>(path: string, query?: Query, timeout?: number) =>
  read(path + qs(query), timeout).then(requireData) as Promise<Result>;

/** `get` for what only the app looks at: to `wasReadAfter`, no page has read it. */
export const peek = <Result>(path: string) => call<Result>('GET', path).then(requireData);

/** Loads a record that a renter need not have yet: `{}` when the response has no data. */
export const getOrEmpty = async <Result extends object>(path: string, query?: Query): Promise<Partial<Result>> => {
  const result = (await read(path + qs(query))) as Result;
  return isEmpty(result) ? {} : result;
};

/** A refusal of this kind means that the screen is out of date too. */
const isOutdated = (failure: unknown) => !isSilent(failure) && [404, 409].includes(statusOf(failure) ?? 0);

/** Sends a change. If its outcome stays unknown, the message doesn't claim a failure. */
const write = <Result>(request: () => Promise<Result>) =>
  watchWrite(
    () =>
      request().catch((failure: unknown) => {
        if (!isUnanswered(failure)) throw failure;
        throw failureWith(errors.unconfirmed, statusOf(failure));
      }),
    (failure) => isUnanswered(failure) || isOutdated(failure),
  );

const sender =
  (method: string) =>
  <Result>(path: string, body: object = {}, timeout?: number) =>
    write(() => call<Result>(method, path, body, timeout));

export const post = sender('POST');
export const put = sender('PUT');
export const patch = sender('PATCH');

/** A POST that changes nothing that a screen shows: a lookup, a sign-in, a log entry. */
export const postRead = <Result>(path: string, body: object = {}) => call<Result>('POST', path, body);

/** A deletion that isn't repeated, and after which the screens read nothing again. */
export const delUnwatched = (path: string, body: object) => call('DELETE', path, body);

/** A deletion whose path names no record, for `deleteOnce`. */
export const deleteUnnamed = sender('DELETE');

/** The paths whose deletion may have succeeded. */
const doubtfulDeletions = perRenter(() => new Set<string>());

/** Sends an unanswered deletion once more. From then on a missing record counts as deleted, also on a later retry. */
export const del = <Result>(path: string, body: object = {}) => {
  const doubtful = doubtfulDeletions();
  const remove = async () => {
    try {
      const result = await call<Result>('DELETE', path, body);
      doubtful.delete(path);
      return result;
    } catch (failure) {
      if (isUnanswered(failure)) doubtful.add(path);
      if (statusOf(failure) === 404 && doubtful.delete(path)) return {} as Result;
      throw failure;
    }
  };
  return write(() =>
    remove().catch((failure: unknown) => (isUnanswered(failure) ? remove() : Promise.reject(failure))),
  );
};
