import { randomBytes } from 'node:crypto';
import type { Me } from './api.ts';
import { newId } from './api.ts';
import type { Statuses } from './features/statuses.ts';
import { base } from './features/statuses.ts';
import { people, readyHash } from './people.ts';
import { features } from './registry.ts';

/** An e-mail that the back end would have sent; `link` is a path of the app. */
export type Mail = { to: string; subject: string; text: string; link: string; button: string; at: string };

/** What a secret in a link stands for: `kind` says what it opens, `about` whom or what it concerns. */
export type Secret = { kind: string; about: string; until: number; isUsed?: boolean };

/** A payment at the hosted checkout. `paid`, `declined` and `left` say where each outcome leads. */
export type Order = {
  id: string;
  title: string;
  /** In pence. */
  amount: number;
  state: 'open' | 'paid' | 'declined' | 'left';
  paid: string;
  declined: string;
  left: string;
};

/** An identity check at the vendor's page; `back` is where the page leads afterwards. */
export type Check = { id: string; title: string; state: 'open' | 'passed' | 'failed' | 'left'; back: string };

/** Spoils the next answers to requests that begin with `on`, such as "GET /statuses". */
export type Trouble = {
  on: string;
  /** Refused with this status: nothing happened. */
  status?: number;
  message?: string;
  /** All was done, but the answer never came. */
  lost?: boolean;
  /** All was done, but the answer is no JSON. */
  broken?: boolean;
  /** Milliseconds by which the answer is late. */
  wait?: number;
  /** How many answers; one when left out. */
  times?: number;
};

export type StoredFile = { id: string; name: string; type: string; base64: string };

/** One state of the back end, which all who share it change: plain data, so that it can be written down. */
export class World {
  /** By how many milliseconds this world's clock is ahead. */
  shift = 0;
  renters: Me[] = [];
  secrets: Record<string, Secret> = {};
  mails: Mail[] = [];
  files: Record<string, StoredFile> = {};
  orders: Order[] = [];
  checks: Check[] = [];
  /** What the outside services (analytics, messaging …) would have been sent, newest first. */
  outside: { service: string; operation: string; args: unknown[]; at: string }[] = [];
  troubles: Trouble[] = [];
  /** Requests that no feature answers. */
  unknown: string[] = [];

  now() {
    return new Date(Date.now() + this.shift);
  }

  /** Moves the clock forward. Sessions are extended to match, so that nobody is signed out; other secrets age. */
  advance(milliseconds: number) {
    this.shift += milliseconds;
    for (const secret of Object.values(this.secrets)) if (secret.kind === 'session') secret.until += milliseconds;
  }

  /** Takes in somebody new, with what each feature gives at the start. */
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

  /** The renter's status record: every feature adds its share. */
  status(me: Me): Statuses {
    const record: Record<string, unknown> = base(me);
    for (const { status } of Object.values(features)) {
      for (const [name, share] of Object.entries(status?.(me, this.now(), this) ?? {})) {
        const known = record[name];
        record[name] = isRecord(known) && isRecord(share) ? { ...known, ...share } : share;
      }
    }
    return record as Statuses;
  }

  /** A secret for a link; it ends after `lifetime` milliseconds. */
  secret(kind: string, about: string, lifetime: number) {
    const token = randomBytes(24).toString('base64url');
    this.secrets[token] = { kind, about, until: this.now().getTime() + lifetime };
    return token;
  }

  /** What a secret of this kind concerns; nothing when there is none. */
  secretOf(kind: string, token: string): { about: string; isExpired: boolean; use: () => void } | undefined {
    const secret = Object.hasOwn(this.secrets, token) ? this.secrets[token] : undefined;
    if (secret?.kind !== kind) return undefined;
    const isExpired = Boolean(secret.isUsed) || secret.until < this.now().getTime();
    return { about: secret.about, isExpired, use: () => (secret.isUsed = true) };
  }

  mail(mail: Omit<Mail, 'at'>) {
    this.mails.unshift({ ...mail, at: this.now().toISOString() });
  }

  /** The address of the hosted checkout for a new payment; ask `orders` later what came of it. */
  checkout(order: Omit<Order, 'id' | 'state'>): Order & { url: string } {
    const made: Order = { ...order, id: newId(), state: 'open' };
    this.orders.push(made);
    return { ...made, url: `/sandbox/checkout/${made.id}` };
  }

  /** The address of the identity vendor's page for a new check; ask `checks` later what came of it. */
  check(check: Omit<Check, 'id' | 'state'>): Check & { url: string } {
    const made: Check = { ...check, id: newId(), state: 'open' };
    this.checks.push(made);
    return { ...made, url: `/sandbox/identity/${made.id}` };
  }
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const worlds = new Map<string, World>();

/** The state that a cookie names; without one all share the same, so that phone, browser and mailbox meet. */
export const worldOf = (name: string) => {
  let world = worlds.get(name);
  if (!world) worlds.set(name, (world = new World()));
  return world;
};

/** The state that everybody shares, as text. */
export const serializeWorlds = () => JSON.stringify(worldOf(''));

/** Goes on from a state written down earlier; features that are new since then start afresh. */
export const restoreWorlds = (text: string) => {
  const world = Object.assign(new World(), JSON.parse(text)) as World;
  const renters = world.renters;
  world.renters = [];
  for (const me of renters) Object.assign(world.enrol(), me);
  worlds.set('', world);
};
