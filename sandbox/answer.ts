import type { Call } from './api.ts';
import { Bare, Refusal } from './api.ts';
import { features } from './registry.ts';
import type { World } from './world.ts';

type Route = { method: string; segments: string[]; isOpen: boolean; handle: (call: Call) => unknown };

const isParameter = (segment: string) => segment.startsWith(':');

/** The routes of all features. A literal segment takes precedence over a parameter. */
const table = () => {
  const rows = new Map<string, Route>();
  for (const [feature, { routes = {}, open = {} }] of Object.entries(features)) {
    for (const [name, handle] of Object.entries({ ...routes, ...open })) {
      const [method, path] = name.split(' ');
      const segments = path.split('/').slice(1);
      const key = [method, ...segments.map((segment) => (isParameter(segment) ? ':' : segment))].join('/');
      if (rows.has(key)) throw new Error(`Two features answer "${name}"; one is ${feature}.`);
      rows.set(key, { method, segments, isOpen: name in open, handle: handle as Route['handle'] });
    }
  }
  const rank = ({ segments }: Route) => segments.map((segment) => (isParameter(segment) ? '1' : '0')).join('');
  return [...rows.values()].toSorted((one, other) => rank(one).localeCompare(rank(other)));
};

const routes = table();

const decode = (segment: string) => {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
};

const match = (route: Route, method: string, segments: string[]) =>
  route.method === method &&
  route.segments.length === segments.length &&
  route.segments.every((segment, index) =>
    isParameter(segment) ? segments[index] !== '' : segment === segments[index],
  );

type ApiRequest = {
  method: string;
  /** Without the query. */
  path: string;
  query: URLSearchParams;
  body: string;
  headers: Call['headers'];
};

export type Reply = { status: number; body: object };

const failure = (status: number, message: string, more: object = {}): Reply => ({
  status,
  body: { success: false, data: null, error: { status, message, ...more } },
});

/** Handles one API request. */
export const answer = async (world: World, { method, path, query, body, headers }: ApiRequest): Promise<Reply> => {
  const segments = path.split('/').slice(1);
  const route = routes.find((one) => match(one, method, segments));
  if (!route) {
    world.unknown.push(`${method} ${path}`);
    console.warn(`The sandbox knows no request ${method} ${path}`);
    return failure(404, `The sandbox knows no request ${method} ${path}`);
  }

  const token = String(headers.authorization ?? '').replace(/^Bearer /, '');
  const session = world.secretOf('session', token);
  const me = session && !session.isExpired ? world.renterById(session.about) : undefined;
  if (!me && !route.isOpen) return failure(401, 'Please sign in.');

  const params = Object.fromEntries(
    route.segments.flatMap((segment, index) =>
      isParameter(segment) ? [[segment.slice(1), decode(segments[index])]] : [],
    ),
  );
  try {
    const call = {
      world,
      params,
      headers,
      now: world.now(),
      id: params.id ?? '',
      me: me as Call['me'],
      query: Object.fromEntries(query),
      search: query,
      body: body ? JSON.parse(body) : {},
    };
    const result = await route.handle(call);
    if (result instanceof Bare) return { status: 200, body: result.body };
    return { status: 200, body: { success: true, data: result ?? {}, error: null } };
  } catch (error) {
    if (error instanceof Refusal) return failure(error.status, error.message, error.more);
    console.error(`${method} ${path} failed in the sandbox:`, error);
    return failure(500, 'Something went wrong in the sandbox: see its output.');
  }
};
