import { randomBytes } from 'node:crypto';
import type { Me } from './api.ts';
import { newId, Refusal } from './api.ts';
import type { Statuses } from './features/statuses.ts';
import { base } from './features/statuses.ts';
import { people, readyHash } from './people.ts';
import { features } from './registry.ts';

/** An e-mail that the back end would have sent; `link` is a path of the app. */
export type Mail = { to: string; subject: string; text: string; link: string; button: string; at: string };

/** A token's record: `kind` is its purpose, `about` its subject. */
export type Secret = { kind: string; about: string; until: number; isUsed?: boolean };

/** A payment at the hosted checkout. `paid`, `declined` and `left` are the return URLs. */
export type Order = {
  id: string;
  title: string;
  /** In pence. */
  amount: number;
  /** A `pending` payment returns as if paid, but waits for the provider to confirm or decline it. */
  state: 'open' | 'pending' | 'paid' | 'declined' | 'left';
  paid: string;
  declined: string;
  left: string;
  /** Sent once the order is paid. */
  receipt?: Omit<Mail, 'at'>;
};

/** An identity check at the vendor's page; `back` is the return URL. */
export type Check = {
  id: string;
  title: string;
  /** A check in `review` waits for the control `identity.pass` or `identity.fail`. */
  state: 'open' | 'passed' | 'review' | 'failed' | 'fraud' | 'left';
  back: string;
  /** The only outcome that a test session offers. */
  simulated?: Check['state'];
  /** What the renter showed. */
  document?: { documentType: string; country: string };
};

/** A fault injected into the next requests that start with `on`, such as "GET /statuses". */
export type Trouble = {
  on: string;
  /** Fails with this status, without running the handler. */
  status?: number;
  message?: string;
  /** Runs the handler, then drops the connection. */
  lost?: boolean;
  /** Runs the handler, then responds with HTML instead of JSON. */
  broken?: boolean;
  /** Delay in milliseconds. */
  wait?: number;
  /** How many requests are affected. Defaults to 1. */
  times?: number;
};

type StoredFile = { id: string; name: string; type: string; base64: string };

/** One isolated state of the back end. Plain data, so that it can be serialised. */
export class World {
  /** The clock's offset from real time, in milliseconds. */
  shift = 0;
  renters: Me[] = [];
  secrets: Record<string, Secret> = {};
  mails: Mail[] = [];
  files: Record<string, StoredFile> = {};
  orders: Order[] = [];
  checks: Check[] = [];
  /** Recorded calls to third-party services (analytics, messaging …), newest first. */
  outside: { service: string; operation: string; args: unknown[]; at: string }[] = [];
  troubles: Trouble[] = [];
  /** Requests that matched no route. */
  unknown: string[] = [];

  now() {
    return new Date(Date.now() + this.shift);
  }

  /** Moves the clock forward. Sessions are extended to match, so that nobody is signed out; other secrets age. */
  advance(milliseconds: number) {
    this.shift += milliseconds;
    for (const secret of Object.values(this.secrets)) if (secret.kind === 'session') secret.until += milliseconds;
  }

  /** Creates a renter with each feature's initial state. */
  enrol(): Me {
    const starts = Object.entries(features).flatMap(([name, { start }]) => (start ? [[name, start()]] : []));
    const me = Object.fromEntries(starts) as Me;
    this.renters.push(me);
    return me;
  }

  /** The renter with this e-mail address; a ready account is made at its first use. */
  renter(email: string): Me | undefined {
    const address = email.trim().toLowerCase();
    const known = this.renters.find(({ account }) => account.email === address);
    const person = people[address];
    if (known || !person) return known;

    const me = this.enrol();
    Object.assign(me.account, { email: address, password: readyHash(), isVerified: true }, person.account);
    for (const stage of person.did) for (const one of Object.values(features)) one[stage]?.(me, this.now(), this);
    return me;
  }

  renterById(id: string) {
    return this.renters.find(({ account }) => account.id === id);
  }

  /** Whoever signed in or up last, for what has no session to go by: the controls page and the remote config. */
  latestRenter() {
    const latest = Object.values(this.secrets).findLast(({ kind }) => kind === 'session' || kind === 'activation');
    return latest && this.renterById(latest.about);
  }

  /** The renter's status record, merged from all features. */
  status(me: Me): Statuses {
    const record: Record<string, unknown> = base();
    for (const { status } of Object.values(features)) {
      for (const [name, share] of Object.entries(status?.(me, this.now(), this) ?? {})) {
        const known = record[name];
        record[name] = isRecord(known) && isRecord(share) ? { ...known, ...share } : share;
      }
    }
    return record as Statuses;
  }

  /** Creates a token that expires after `lifetime` milliseconds. */
  secret(kind: string, about: string, lifetime: number) {
    const token = randomBytes(24).toString('base64url');
    this.secrets[token] = { kind, about, until: this.now().getTime() + lifetime };
    return token;
  }

  /** Looks up a token of this kind. */
  secretOf(kind: string, token: string): { about: string; isExpired: boolean; use: () => void } | undefined {
    const secret = Object.hasOwn(this.secrets, token) ? this.secrets[token] : undefined;
    if (secret?.kind !== kind) return undefined;
    const isExpired = Boolean(secret.isUsed) || secret.until < this.now().getTime();
    return { about: secret.about, isExpired, use: () => (secret.isUsed = true) };
  }

  mail(mail: Omit<Mail, 'at'>) {
    this.mails.unshift({ ...mail, at: this.now().toISOString() });
  }

  /** Creates an order and returns its hosted checkout URL. The outcome is recorded in `orders`. */
  checkout(order: Omit<Order, 'id' | 'state'>): Order & { url: string } {
    const made: Order = { ...order, id: newId(), state: 'open' };
    this.orders.push(made);
    return { ...made, url: `/sandbox/checkout/${made.id}` };
  }

  /** Records how a payment has ended. The order is then carried out, whether or not the renter comes back to the app. */
  settle(order: Order, state: Order['state']) {
    order.state = state;
    if (state === 'paid' && order.receipt) this.mail(order.receipt);
  }

  /**
   * Closes the checkouts of unpaid orders, so that no two orders for the same thing can be paid. Refuses while a payment for
   * one of them is being processed.
   */
  closeCheckouts(ids: (string | undefined)[]) {
    if (this.orders.some(({ id, state }) => state === 'pending' && ids.includes(id)))
      throw new Refusal(409, 'Your payment is still being processed');
    this.orders = this.orders.filter(({ id, state }) => state === 'paid' || !ids.includes(id));
  }

  /** Creates an identity check and returns its hosted URL. The outcome is recorded in `checks`. */
  check(check: Omit<Check, 'id' | 'state'>): Check & { url: string } {
    const made: Check = { ...check, id: newId(), state: 'open' };
    this.checks.push(made);
    return { ...made, url: `/sandbox/identity/${made.id}` };
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const worlds = new Map<string, World>();

/** The world that the cookie names. Clients without the cookie share the default world. */
export const worldOf = (name: string) => {
  let world = worlds.get(name);
  if (!world) worlds.set(name, (world = new World()));
  return world;
};

/** The default world as JSON. */
export const serializeWorlds = () => JSON.stringify(worldOf(''));

/** Restores the default world from JSON. Features added since then get their initial state. */
export const restoreWorlds = (text: string) => {
  const world = Object.assign(new World(), JSON.parse(text)) as World;
  const renters = world.renters;
  world.renters = [];
  for (const me of renters) Object.assign(world.enrol(), me);
  worlds.set('', world);
};
