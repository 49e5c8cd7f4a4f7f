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
import type { Chunks } from './app.ts';
import { findChromium } from './chromium.ts';
import { roundTripCounter } from './roundTrips.ts';
import { root, temporaryFolder } from './run.ts';
import { serveWebApp } from './serveWebApp.ts';

const RUNS = Number(process.env.RUNS ?? 7);
const RENTER = 'finished@renter.test';
/** 150 ms a round trip, 1.6 Mbit/s down and 750 kbit/s up, in bytes a second. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 93_750 };

/** Each test ID is of the screen's own content: a header or the tab bar has text before the screen's code arrives. */
const screens = {
  bare: { path: '/', testID: 'hello' },
  welcome: { path: '/', testID: 'create_account' },
  home: { path: '/home', testID: 'home-cards' },
  leasecard: { path: '/home/my-passport', testID: 'new_income' },
  grow: { path: '/home/dovrel-grow', testID: 'subscription-settings-link' },
  services: { path: '/home/services', testID: 'btn_mkt_let_us_know' },
  feature: { path: '/change-rental-preferences', testID: 'date-yes' },
};
type Screen = (typeof screens)['home'];

type Step = { name: string; screen: Screen; isPageLoad?: boolean; maxRoundTrips: number };

/** A returning renter's visit. It starts with a session and an empty cache, as after a release. */
const steps: Step[] = [
  { name: 'The home screen, cold', screen: screens.home, isPageLoad: true, maxRoundTrips: 4 },
  { name: 'The Leasecard tab', screen: screens.leasecard, maxRoundTrips: 2 },
  { name: 'The Grow tab', screen: screens.grow, maxRoundTrips: 2 },
  { name: 'The services tab', screen: screens.services, maxRoundTrips: 2 },
  { name: 'Back on the Grow tab', screen: screens.grow, maxRoundTrips: 0 },
  { name: 'Back on the services tab', screen: screens.services, maxRoundTrips: 0 },
  { name: "A feature's first screen", screen: screens.feature, maxRoundTrips: 2 },
  { name: 'The home screen, warm', screen: screens.home, isPageLoad: true, maxRoundTrips: 2 },
];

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

const serve = async (folder?: string) => {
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
const navigate = (page: Page, screen: Screen) =>
  page.evaluate((to) => {
    history.pushState({ key: 'bench', idx: 1 }, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
  }, screen.path);

const open = (page: Page, screen: Screen) =>
  timed(async () => {
    await navigate(page, screen);
    await untilReadable(page, screen);
  });

// APP=http://… measures a running release build, and saves making one.
const [bare, ours] = [await serve(barePage()), process.env.APP ?? (await serve())];
const { imports }: Chunks = await (await fetch(`${ours}/chunks.json`)).json();
const browser = await chromium.launch({ executablePath: findChromium() });

const viewport = { width: 390, height: 844 };

type Phone = Pick<BrowserContextOptions, 'storageState'> & { isSlowLine?: boolean };

/** Runs `work` with an empty cache and the processor slowed four times. */
const onPhone = async <Result>({ storageState, isSlowLine }: Phone, work: (page: Page) => Promise<Result>) => {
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

/** The renter reads the home screen before the first tap, and the app prefetches meanwhile. */
const untilPrefetched = (page: Page) =>
  page.waitForFunction(
    (paths) => paths.every((path) => performance.getEntriesByName(location.origin + path).length),
    imports['src/app/shared.ts'],
    { polling: 200, timeout: 60_000 },
  );

const signedIn = async () => {
  const session = await fetch(`${ours}/sandbox/session`, { method: 'POST', body: JSON.stringify({ email: RENTER }) });
  const localStorage = [{ name: 'loginData', value: await session.text() }];
  return { cookies: [], origins: [{ origin: ours, localStorage }] };
};

const takeSteps = async <Result>(page: Page, take: (step: Step) => Promise<Result>) => {
  const results: Result[] = [];
  for (const step of steps) {
    results.push(await take(step));
    if (results.length === 1) await untilPrefetched(page);
  }
  return results;
};

const timeSteps = async () =>
  onPhone({ storageState: await signedIn(), isSlowLine: true }, (page) =>
    takeSteps(page, ({ screen, isPageLoad }) => (isPageLoad ? visit(page, ours, screen) : open(page, screen))),
  );

/** Once is enough, and at full speed: the count doesn't depend on time. */
const countSteps = async () => {
  const page = await browser.newPage({ viewport, reducedMotion: 'reduce', storageState: await signedIn() });
  const count = await roundTripCounter(page);
  const trips = await takeSteps(page, ({ screen, isPageLoad }) =>
    count(
      () => (isPageLoad ? page.goto(ours + screen.path, { waitUntil: 'commit' }) : navigate(page, screen)),
      async () => /\S/.test((await page.getByTestId(screen.testID).allTextContents()).join('')),
    ),
  );
  await page.unrouteAll({ behavior: 'ignoreErrors' });
  await page.close();
  return trips;
};

const measure = async () => ({
  bare: await onPhone({}, (page) => visit(page, bare, screens.bare)),
  ...(await measureNewVisitor()),
  bareOnSlowLine: await onPhone({ isSlowLine: true }, (page) => visit(page, bare, screens.bare)),
  steps: await timeSteps(),
});

const trips = await countSteps();
const runs: Awaited<ReturnType<typeof measure>>[] = [];
for (let run = 0; run < RUNS; run += 1) runs.push(await measure());
await browser.close();

type Figure = Exclude<keyof (typeof runs)[number], 'steps'>;
const of = (figure: Figure) => median(runs.map((run) => run[figure]));
const line = (name: string, time: number, base: Figure, note = '') =>
  console.info(`  ${name.padEnd(44)} ${Math.round(time)} ms, ${(time / of(base)).toFixed(2)}${note}`);

console.info(`A bare page can be read after ${Math.round(of('bare'))} ms. Ours, and how many times as long that is:`);
line('First readable text', of('first'), 'bare', ' (aim 1.5)');
line('From "Sign In" to a readable home screen', of('home'), 'bare');
line("A feature's first screen, not prefetched", of('feature'), 'bare');
console.info(`On a slow line (150 ms, 1.6 Mbit/s) the bare page takes ${Math.round(of('bareOnSlowLine'))} ms:`);
const isOver = (index: number) => trips[index].length > steps[index].maxRoundTrips;
for (const [index, { name, maxRoundTrips }] of steps.entries()) {
  const scripts = trips[index].flat().filter((path) => path.endsWith('.js')).length;
  const note = ` (round trips: ${trips[index].length}, at most ${maxRoundTrips}; scripts: ${scripts})`;
  line(name, median(runs.map((run) => run.steps[index])), 'bareOnSlowLine', note);
  if (isOver(index)) for (const paths of trips[index]) console.info(`    - ${paths.join(' ')}`);
}
process.exit(steps.some((_, index) => isOver(index)) ? 1 : 0);
