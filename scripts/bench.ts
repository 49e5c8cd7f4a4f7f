// `npm run bench`: how long a renter with a slow phone waits, as ratios to a bare page of the same framework.
// Both are measured in the same run, so the machine's load cancels out.
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import type { BrowserContextOptions, Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';
import { createSandbox } from '../sandbox/server.ts';
import { buildWebApp } from './app.ts';
import { findChromium } from './chromium.ts';
import { root, temporaryFolder } from './run.ts';
import { serveWebApp } from './serveWebApp.ts';

const RUNS = Number(process.env.RUNS ?? 7);
const RENTER = 'halfway@renter.test';
/** 150 ms a round trip, 1.6 Mbit/s down and 750 kbit/s up, in bytes a second. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** Each test ID is of the screen's own content: a header or the tab bar has text before the screen's code arrives. */
const screens = {
  bare: { path: '/', testID: 'hello' },
  welcome: { path: '/', testID: 'create_account' },
  home: { path: '/home', testID: 'home-cards' },
  feature: { path: '/change-rental-preferences', testID: 'date-yes' },
};
type Screen = (typeof screens)['home'];

/** The baseline: one line of text. */
const barePage = () => {
  const folder = temporaryFolder();
  const write = (name: string, text: string) => writeFileSync(join(folder, name), text);
  mkdirSync(join(folder, 'src'));
  symlinkSync(join(root, 'node_modules'), join(folder, 'node_modules'));
  write('package.json', JSON.stringify({ name: 'bare', main: 'src/index.js' }));
  write('app.json', JSON.stringify({ expo: { name: 'Bare', slug: 'bare', web: { bundler: 'metro' } } }));
  write(
    'src/index.js',
    `import { registerRootComponent } from 'expo';
     import { Text } from 'react-native';
     registerRootComponent(() => <Text testID="hello">Hello</Text>);`,
  );
  return folder;
};

const serve = async (folder: string) => {
  const app = await buildWebApp(folder);
  const server = createSandbox((url, request, response) => serveWebApp(app, url, request, response));
  await new Promise<void>((done) => void server.listen(0, '127.0.0.1', done));
  return `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
};

const median = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1];

/** Waits until the screen's own content has text. Resolves with the time since the page began to load. */
const untilReadable = async (page: Page, { testID }: Screen) => {
  const time = await page.waitForFunction(
    (id) => Boolean(document.querySelector(`[data-testid="${id}"]`)?.textContent?.trim()) && performance.now(),
    testID,
    { polling: 'raf', timeout: 60_000 },
  );
  return Number(await time.jsonValue());
};

const timed = async (work: () => Promise<unknown>) => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

/** From the tap on "Sign In" to the home screen, minus the sign-in request's server time. */
const signIn = async (page: Page) => {
  await page.getByTestId('sign_in_email').fill(RENTER);
  await page.getByTestId('sign_in_password').fill(PASSWORD);
  let backEnd = 0;
  page.on('requestfinished', (request) => {
    if (request.url().endsWith('/renter/auth/login/email')) backEnd = request.timing().responseStart;
  });
  const total = await timed(async () => {
    await page.getByTestId('sign_in_button').click();
    await untilReadable(page, screens.home);
  });
  return total - backEnd;
};

/** Navigates inside the running app, as a tap on a link does. */
const open = (page: Page, screen: Screen) =>
  timed(async () => {
    await page.evaluate((to) => {
      history.pushState({ key: 'bench', idx: 1 }, '', to);
      dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
    }, screen.path);
    await untilReadable(page, screen);
  });

/** What had loaded by `time`. The round trips are the longest chain of requests that each began after the last ended. */
const requestsUntil = async (page: Page, time: number) => {
  const entries: PerformanceResourceTiming[] = await page.evaluate(() =>
    ['navigation', 'resource'].flatMap((type) => performance.getEntriesByType(type)).map((entry) => entry.toJSON()),
  );
  const requests = entries
    .filter(({ initiatorType, responseEnd }) => /navigation|script|fetch/.test(initiatorType) && responseEnd <= time)
    .toSorted((one, other) => one.responseEnd - other.responseEnd);
  let roundTrips = 0;
  let end = 0;
  for (const { startTime, responseEnd } of requests) {
    if (startTime < end) continue;
    roundTrips += 1;
    end = responseEnd;
  }
  return { roundTrips, scripts: requests.filter(({ name }) => name.endsWith('.js')).length };
};

const [bare, ours] = [await serve(barePage()), await serve(root)];
const browser = await chromium.launch({ executablePath: findChromium() });

type Phone = Pick<BrowserContextOptions, 'storageState'> & { isSlowLine?: boolean };

/** Runs `work` with an empty cache and the processor slowed four times. */
const onPhone = async <Result>({ storageState, isSlowLine }: Phone, work: (page: Page) => Promise<Result>) => {
  const viewport = { width: 390, height: 844 };
  const context = await browser.newContext({ viewport, reducedMotion: 'reduce', storageState });
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  if (isSlowLine) {
    await devTools.send('Network.enable');
    await devTools.send('Network.emulateNetworkConditions', SLOW_LINE);
  }
  const result = await work(page);
  await context.close();
  return result;
};

const visit = async (page: Page, origin: string, screen: Screen) => {
  await page.goto(origin + screen.path, { waitUntil: 'commit' });
  return untilReadable(page, screen);
};

const measureNewVisitor = () =>
  onPhone({}, async (page) => {
    const first = await visit(page, ours, screens.welcome);
    await page.goto(`${ours}/auth/login`);
    return { first, home: await signIn(page), feature: await open(page, screens.feature) };
  });

/** Has a session and nothing in the cache, as after a release. */
const measureReturningRenter = async () => {
  const session = await fetch(`${ours}/sandbox/session`, { method: 'POST', body: JSON.stringify({ email: RENTER }) });
  const localStorage = [{ name: 'loginData', value: await session.text() }];
  const storageState = { cookies: [], origins: [{ origin: ours, localStorage }] };
  return onPhone({ storageState, isSlowLine: true }, async (page) => {
    const returning = await visit(page, ours, screens.home);
    return { returning, ...(await requestsUntil(page, returning)) };
  });
};

const measure = async () => ({
  bare: await onPhone({}, (page) => visit(page, bare, screens.bare)),
  ...(await measureNewVisitor()),
  bareOnSlowLine: await onPhone({ isSlowLine: true }, (page) => visit(page, bare, screens.bare)),
  ...(await measureReturningRenter()),
});

const runs: Awaited<ReturnType<typeof measure>>[] = [];
for (let run = 0; run < RUNS; run += 1) runs.push(await measure());
await browser.close();

type Figure = keyof (typeof runs)[number];
const of = (figure: Figure) => Math.round(median(runs.map((run) => run[figure])));
const line = (name: string, figure: Figure, base: Figure, note: string) =>
  console.info(`  ${name.padEnd(44)} ${of(figure)} ms, ${(of(figure) / of(base)).toFixed(2)} (${note})`);

console.info(`A bare page can be read after ${of('bare')} ms. Ours, and how many times as long that is:`);
line('First readable text', 'first', 'bare', 'aim 1.5');
line('From "Sign In" to a readable home screen', 'home', 'bare', 'aim 1');
line("A feature's first screen, not prefetched", 'feature', 'bare', 'aim 0.5');
console.info(`On a slow line (150 ms, 1.6 Mbit/s) the bare page takes ${of('bareOnSlowLine')} ms:`);
const requests = `${of('roundTrips')} round trips, ${of('scripts')} scripts`;
line("A returning renter's home screen", 'returning', 'bareOnSlowLine', requests);
process.exit(0);
