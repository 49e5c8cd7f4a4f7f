import { randomUUID } from 'node:crypto';
import { test as base, expect } from '@playwright/test';
import type { BrowserContext, Page } from '@playwright/test';
import type { ControlName, Me } from '../sandbox/api.ts';
import type { Mail, Trouble, World } from '../sandbox/world.ts';
import { TODAY } from './today.ts';

type Changes<Value> = Value extends unknown[]
  ? Value
  : Value extends object
    ? { [Name in keyof Value]?: Changes<Value[Name]> }
    : Value;

type Sandbox = {
  /** What the back end keeps of a renter, after these changes to it. */
  renter: (email: string, changes?: Changes<Me>) => Promise<Me>;
  /** Spoils the next answer to a request. */
  trouble: (trouble: Trouble) => Promise<void>;
  /** Runs one of the controls of `/sandbox/controls`. Fails if it doesn't apply to the renter. */
  control: (email: string, name: ControlName) => Promise<void>;
  mails: () => Promise<Mail[]>;
  /** What the outside services would have been sent, newest first. */
  outside: () => Promise<World['outside']>;
  /** Requests of the app that the sandbox doesn't know; a journey that leaves some here fails. */
  unknown: () => Promise<string[]>;
};

type Options = {
  /** Starts signed in, as the renter with this e-mail address. */
  as: string | undefined;
  /** Matches the crash reports that the journey provokes on purpose; any other fails it. */
  expectedCrashes: RegExp | undefined;
};

type Fixtures = {
  /** Names the state of the sandbox that is this journey's own. */
  state: string;
  ask: (name: string, body?: object) => Promise<Response>;
  sandbox: Sandbox;
  /** Somebody else's browser, signed out, on the same sandbox. */
  otherDevice: Page;
};

/** Sets a browser's clock and collects what goes wrong in it. Returns the check to run at the end. */
const watch = async (context: BrowserContext, expectedCrashes: RegExp | undefined) => {
  await context.clock.install({ time: TODAY });
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(String(error.error().stack ?? error.error())));
  const crashes: string[] = [];
  context.on('console', (message) => {
    const text = message.text();
    if (text.startsWith('[Crash report]') && !expectedCrashes?.test(text)) crashes.push(text);
  });
  return () => {
    expect(crashes, 'unexpected crash reports').toEqual([]);
    expect(errors, 'errors that nobody caught in the page').toEqual([]);
  };
};

export const test = base.extend<Options & Fixtures>({
  as: [undefined, { option: true }],
  expectedCrashes: [undefined, { option: true }],

  // oxlint-disable-next-line no-empty-pattern
  state: async ({}, provide) => provide(randomUUID()),

  ask: async ({ state, baseURL }, provide) => {
    const ask = async (name: string, body?: object) => {
      const response = await fetch(`${baseURL}/sandbox/${name}`, {
        method: body ? 'POST' : 'GET',
        headers: { cookie: `sandbox=${state}` },
        body: body && JSON.stringify(body),
      });
      if (!response.ok) throw new Error(`The sandbox refused ${name}: ${await response.text()}`);
      return response;
    };
    await ask('clock', { now: TODAY.toISOString() });
    await provide(ask);
  },

  storageState: async ({ as, ask, state, baseURL }, provide) => {
    const url = baseURL!;
    const { hostname: domain, origin } = new URL(url);
    const cookie = { name: 'sandbox', value: state, domain, path: '/', expires: -1 };
    const session = as ? await (await ask('session', { email: as })).text() : undefined;
    const localStorage = session ? [{ name: 'loginData', value: session }] : [];
    await provide({
      cookies: [{ ...cookie, httpOnly: false, secure: false, sameSite: 'Lax' }],
      origins: [{ origin, localStorage }],
    });
  },

  context: async ({ context, expectedCrashes }, provide) => {
    const check = await watch(context, expectedCrashes);
    await provide(context);
    check();
  },

  otherDevice: async ({ browser, context, expectedCrashes }, provide) => {
    const other = await browser.newContext({ storageState: { cookies: await context.cookies(), origins: [] } });
    const check = await watch(other, expectedCrashes);
    await provide(await other.newPage());
    await other.close();
    check();
  },

  sandbox: [
    async ({ ask }, provide) => {
      const seen = async () => (await ask('seen')).json();
      const unknown = async () => (await seen()).unknown;
      await provide({
        renter: async (email, changes = {}) => (await ask('renter', { email, changes })).json(),
        trouble: async (trouble) => void (await ask('trouble', trouble)),
        control: async (email, name) => void (await ask('control', { email, name })),
        mails: async () => (await seen()).mails,
        outside: async () => (await seen()).outside,
        unknown,
      });
      expect(await unknown(), 'requests that the sandbox does not know').toEqual([]);
    },
    { auto: true },
  ],
});

export { expect, TODAY };
