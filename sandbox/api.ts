import { randomUUID } from 'node:crypto';
import type * as features from './features.ts';
import type { Pages } from './page.ts';
import type { World } from './world.ts';

type Features = typeof features;
type Starts = { start: () => unknown };

/** One renter's state: the result of each feature's `start`, keyed by feature name. */
export type Me = {
  [Name in keyof Features as Features[Name] extends Starts ? Name : never]: Features[Name] extends {
    start: () => infer State;
  }
    ? State
    : never;
};

/** One request, as its handler sees it. */
export type Call<Body = unknown> = {
  /** The signed-in renter. */
  me: Me;
  /** What all renters share: their accounts, the mailbox, orders, files. */
  world: World;
  /** The sandbox's clock, which a journey may have set. */
  now: Date;
  /** Unknown until the handler names the type that the app sends: `({ me, body }: Call<SentAddress>) => …`. */
  body: Body;
  query: Record<string, string>;
  /** The whole query, for a parameter that is repeated. */
  search: URLSearchParams;
  params: Record<string, string>;
  /** The parameter `:id`. */
  id: string;
  headers: Record<string, string | string[] | undefined>;
};

/** A request that needs no session, so the renter isn't known. */
export type OpenCall<Body = unknown> = Omit<Call<Body>, 'me'>;

// As a method, so that TypeScript lets a handler narrow the body of its parameter.
type Handler<Request> = { handle(call: Request): unknown }['handle'];

/** Handlers by method and path, e.g. "GET /savings/:id". The result is wrapped in the envelope. */
export type Routes = Record<string, Handler<Call>>;

/** Handlers that need no session. */
export type OpenRoutes = Record<string, Handler<OpenCall>>;

/** Seeds a ready account with this feature's data. */
export type Stage = (me: Me, now: Date, world: World) => void;

/** Builds the absolute URLs that remote config needs. */
export type Links = {
  url: (path: string) => string;
  /** The URL of a picture in `sandbox/content` or `src/assets/pictures`, named without its extension. */
  picture: (name: string) => string;
};

/** A feature's remote config values, by key. */
export type Settings = (links: Links, world: World) => Record<string, unknown>;

/** Something that another party does to a renter: a button on `/sandbox/controls`, and `sandbox.control` in journeys. */
export type Control = {
  /** Says who does what: "Our team verifies the submitted savings". */
  label: string;
  /** Which renters it applies to right now. Defaults to all. */
  appliesTo?: (me: Me, now: Date, world: World) => boolean;
  run: (me: Me, now: Date, world: World) => void;
};

/** Use it with `satisfies`, so that `ControlName` knows the keys. */
export type Controls = Record<string, Control>;

/** "feature.key" of every control. */
export type ControlName = {
  [Name in keyof Features]: Features[Name] extends { controls: infer Own } ? `${Name}.${keyof Own & string}` : never;
}[keyof Features];

/** What a module in `features/` may export. */
export type Feature = {
  /** A new renter's state. */
  start?: () => unknown;
  routes?: Routes;
  open?: OpenRoutes;
  /** This feature's part of the status record, derived from the renter's state on each request. */
  status?: (me: Me, now: Date, world: World) => object;
  settings?: Settings;
  controls?: Controls;
  /** Pages under `/sandbox`, such as a third party's site. */
  pages?: Pages;
  /** Seed data for the ready accounts. `finished` runs after `halfway`. */
  halfway?: Stage;
  finished?: Stage;
  guarantor?: Stage;
  /** For the accounts on these plans. `standard` runs after `halfway`, `premium` after `finished`. */
  standard?: Stage;
  premium?: Stage;
};

/** Refuses a request: `throw new Refusal(409, 'This e-mail is taken', { errors: [{ path: 'email' }] })`. */
export class Refusal extends Error {
  readonly status: number;
  readonly more: object;
  constructor(status: number, message: string, more: object = {}) {
    super(message);
    this.status = status;
    this.more = more;
  }
}

/** A response without the envelope, as the auth endpoints send it. */
export class Bare {
  readonly body: object;
  constructor(body: object) {
    this.body = body;
  }
}

export const newId = () => randomUUID();

type Item = { id: string };

/** Appends the body to a list under a new id, and returns the entry. */
export const add = <Entry extends Item>(list: Entry[], body: Omit<Entry, 'id'>): Entry => {
  const entry = { ...body, id: newId() } as Entry;
  list.push(entry);
  return entry;
};

/** The entry with this id; throws a 404 if there is none. */
export const find = <Entry extends Item>(list: Entry[], id: string): Entry => {
  const entry = list.find((one) => String(one.id) === id);
  if (!entry) throw new Refusal(404, 'We could not find this. It may have been removed, or belong to another account.');
  return entry;
};

/** Patches an entry and returns it. */
export const change = <Entry extends Item>(list: Entry[], id: string, body: Partial<Entry>): Entry =>
  Object.assign(find(list, id), body, { id: find(list, id).id });

export const remove = <Entry extends Item>(list: Entry[], id: string) => {
  list.splice(list.indexOf(find(list, id)), 1);
};

/**
 * The URL of a sandbox page that stands in for a third party's site. The app opens same-origin URLs in-app, so this
 * swaps `localhost` and `127.0.0.1`.
 */
export const externalUrl = ({ host }: Call['headers'], path: string) => {
  const [name, port] = String(host).split(':');
  return `http://${name === 'localhost' ? '127.0.0.1' : 'localhost'}:${port}${path}`;
};

/** Durations in milliseconds. */
export const SECOND = 1000;
export const MINUTE = 60 * SECOND;
export const DAY = 24 * 60 * MINUTE;

/** `now` plus some days, as an ISO string. */
export const daysFrom = (now: Date, days: number) => new Date(now.getTime() + days * DAY).toISOString();

/** Midnight UTC of today plus some days, as an ISO string. */
export const dayFrom = (now: Date, days: number) => `${daysFrom(now, days).slice(0, 10)}T00:00:00.000Z`;
