// `npm run bench`: load times on a slow phone, relative to a bare page of the same framework. Both are measured in one
// run, so machine load cancels out.
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';
import { createSandbox } from '../sandbox/server.ts';
import { buildWebApp } from './app.ts';
import { findChromium } from './chromium.ts';
import { root, temporaryFolder } from './run.ts';
import { serveWebApp } from './serveWebApp.ts';

const RUNS = Number(process.env.RUNS ?? 7);
/** The first screen of a medium-sized feature that isn't loaded yet. */
const FEATURE = '/home/my-passport';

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
     registerRootComponent(() => <Text>Hello</Text>);`,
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

/** Waits until the screen has text and no spinner. */
const untilReadable = (page: Page, path = '') =>
  page.waitForFunction(
    (wanted) =>
      location.pathname.startsWith(wanted) &&
      (document.querySelector('#root')?.textContent ?? '').trim().length > 1 &&
      !document.querySelector('[data-testid="spinner"]'),
    path,
    { polling: 'raf', timeout: 60_000 },
  );

const timed = async (work: () => Promise<unknown>) => {
  const start = performance.now();
  await work();
  return performance.now() - start;
};

/** From the tap on "Sign In" to the home screen, minus the sign-in request's server time. */
const signIn = async (page: Page) => {
  await page.getByTestId('sign_in_email').fill('halfway@renter.test');
  await page.getByTestId('sign_in_password').fill(PASSWORD);
  let backEnd = 0;
  page.on('requestfinished', (request) => {
    if (request.url().endsWith('/renter/auth/login/email')) backEnd = request.timing().responseStart;
  });
  const total = await timed(async () => {
    await page.getByTestId('sign_in_button').click();
    await untilReadable(page, '/home');
  });
  return total - backEnd;
};

/** Navigates inside the running app, like a tap on a link. */
const open = (page: Page, path: string) =>
  timed(async () => {
    await page.evaluate((to) => {
      history.pushState({ key: 'bench', idx: 1 }, '', to);
      dispatchEvent(new PopStateEvent('popstate', { state: history.state }));
    }, path);
    await untilReadable(page, path);
  });

const [bare, ours] = [await serve(barePage()), await serve(root)];
const browser = await chromium.launch({ executablePath: findChromium() });
const got = { bare: [] as number[], first: [] as number[], home: [] as number[], feature: [] as number[] };

for (let run = 0; run < RUNS; run += 1) {
  for (const address of [bare, ours]) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 }, reducedMotion: 'reduce' });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const first = await timed(async () => {
      await page.goto(address, { waitUntil: 'commit' });
      await untilReadable(page);
    });
    got[address === bare ? 'bare' : 'first'].push(first);
    if (address === ours) {
      await page.goto(`${ours}/auth/login`);
      await untilReadable(page);
      got.home.push(await signIn(page));
      got.feature.push(await open(page, FEATURE));
    }
    await context.close();
  }
}
await browser.close();

const base = median(got.bare);
const line = (name: string, values: number[], aim: number) =>
  console.info(
    `${name.padEnd(44)} ${Math.round(median(values))} ms, ${(median(values) / base).toFixed(2)} (aim ${aim})`,
  );
console.info(`A bare page can be read after ${Math.round(base)} ms. Ours, and how many times as long that is:`);
line('First readable text', got.first, 1.5);
line('From "Sign In" to a readable home screen', got.home, 1);
line("A feature's first screen", got.feature, 0.5);
process.exit(0);
