import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import type { Me } from '../../sandbox/api.ts';
import { signIn } from '../../sandbox/features/account.ts';
import { World } from '../../sandbox/world.ts';
import { TODAY } from '../today.ts';

const DEFAULT_ACCOUNT = 'finished@renter.test';

/** The sandbox of one visit. `me` is the signed-in renter; without a session it is the default account. */
type Context = { me: Me; world: World; now: Date };
type Computed<Value> = Value | ((context: Context) => Value);

/** How the route checks open a route, and how they recognise its screen. */
export type Sample = {
  /** Text that only the loaded screen shows, within one element. A string may be part of a longer text. */
  shows: string | RegExp;
  /** The ready account to sign in as, `finished@renter.test` by default; `null` for no session. */
  as?: string | null;
  /** Changes the sandbox before the visit. */
  prepare?: (context: Context) => unknown;
  /** A value for each ":name" of the pattern. */
  params?: Computed<Record<string, string>>;
  query?: Computed<Record<string, string>>;
  /** The navigation state that the previous screen would pass. */
  state?: Computed<object>;
  /** What earlier screens would have left in the device's storage. */
  storage?: Record<string, string>;
  /** The pathname at which the visit ends, for a screen that redirects. */
  endsAt?: string | RegExp;
  /** Exception: the screen is meant to show an error. */
  isErrorPage?: boolean;
  /** Exception: the screen is meant to keep a spinner, as while it waits for a payment. */
  keepsLoading?: boolean;
  /** Exception: the visit is meant to send crash reports that match. */
  expectedCrashes?: RegExp;
  /** Exception: the route exists on one platform only. */
  only?: 'web' | 'android';
};

/** Samples by route pattern, exactly as the route table has it. A list visits the route once for each entry. */
export type Samples = Record<string, Sample | Sample[]>;

export type Visit = Sample & { pattern: string; title: string };

/** Every file in `e2e/samples`. Both runners start in the project's root, but each has its own way to load a module. */
export const sampleFiles = () => {
  const folder = join(process.cwd(), 'e2e', 'samples');
  return readdirSync(folder)
    .filter((name) => name.endsWith('.ts'))
    .map((name) => join(folder, name));
};

/** Titles start with the file's name, as in "auth: /auth/login", so that a filter can pick one feature. */
export const visitsOf = (file: string, { samples }: { samples: Samples }): Visit[] =>
  Object.entries(samples).flatMap(([pattern, ofPattern]) =>
    [ofPattern].flat().map((sample, index) => ({
      ...sample,
      pattern,
      title: `${basename(file, '.ts')}: ${pattern}${index === 0 ? '' : ` (${index + 1})`}`,
    })),
  );

const fillPattern = (pattern: string, params: Record<string, string> = {}) =>
  pattern.replace(/\/\*$/, '').replace(/:(\w+)/g, (_, name: string) => {
    if (params[name] === undefined) throw new Error(`The sample of ${pattern} needs params.${name}`);
    return encodeURIComponent(params[name]);
  });

const exactly = (text: string) => new RegExp(`^${text.replace(/[^\w/-]/g, '\\$&')}$`);

/** Builds a fresh sandbox state for a visit, with the session and the URL that belong to it. */
export const arrange = ({ pattern, as = DEFAULT_ACCOUNT, prepare, params, query, state, storage, endsAt }: Visit) => {
  const world = new World();
  world.shift = TODAY.getTime() - Date.now();
  const me = world.renter(as ?? DEFAULT_ACCOUNT);
  if (!me) throw new Error(`The sandbox has no ready account ${as}`);
  const context = { me, world, now: world.now() };
  const compute = <Value extends object>(value?: Computed<Value>) =>
    typeof value === 'function' ? value(context) : value;

  prepare?.(context);
  const pathname = fillPattern(pattern, compute(params));
  const search = new URLSearchParams(compute(query)).toString();
  return {
    me,
    world,
    endsAt: endsAt instanceof RegExp ? endsAt : exactly(endsAt ?? pathname),
    url: search ? `${pathname}?${search}` : pathname,
    state: compute(state),
    storage: Object.entries(storage ?? {}),
    session: as === null ? undefined : signIn(context, me).body,
  };
};

/** Test ids of the views that say that something went wrong. */
export const FAILURE_VIEWS = ['load-failure', 'error-boundary', 'error-toast', 'not-found-page', 'server-unavailable'];
