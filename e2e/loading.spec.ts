import type { Page } from '@playwright/test';
import type { Chunks } from '../scripts/app.ts';
import { expect, test, TODAY } from './fixture.ts';

/** Opens a page and, without a tap, waits until it has requested the scripts of these source files. */
const expectPrefetch = async (page: Page, path: string, sources: string[]) => {
  const { imports }: Chunks = await (await page.request.get('/chunks.json')).json();
  const missing = new Set(sources.flatMap((source) => imports[source]));
  page.on('request', (request) => missing.delete(new URL(request.url()).pathname));
  await page.goto(path);
  await expect.poll(() => [...missing]).toEqual([]);
};

test('the welcome page prefetches the sign-in page and the home screen', async ({ page }) => {
  await expectPrefetch(page, '/welcome', ['src/features/auth/screens.ts', 'src/app/signedIn.ts']);
});

test('a private link shows the sign-in page before it downloads the shared chunk', async ({ page, request }) => {
  const { imports }: Chunks = await (await request.get('/chunks.json')).json();
  const needed = ['src/app/signedIn.ts', 'src/features/auth/screens.ts'].flatMap((source) => imports[source]);
  const shared = imports['src/app/shared.ts'].filter((path) => !needed.includes(path));
  const requested: string[] = [];
  page.on('request', (script) => requested.push(new URL(script.url()).pathname));
  const countShared = () => shared.filter((path) => requested.includes(path)).length;
  // Prefetching waits for a timer.
  await page.clock.pauseAt(TODAY.getTime() + 3_600_000);
  await page.goto('/simplified-rt/rent-detail');
  await expect(page.getByTestId('sign_in_email')).toBeVisible();
  expect(countShared()).toBe(0);
  await page.clock.runFor(2000);
  await expect.poll(countShared).toBe(shared.length);
});

test.describe('signed in', () => {
  test.use({ as: 'finished@renter.test' });

  test('the home screen prefetches the other tabs and the shared chunk', async ({ page }) => {
    await expectPrefetch(page, '/home', ['src/features/leasecard/tabScreens.ts', 'src/app/shared.ts']);
  });
});

test('a second visit downloads neither the page nor its fonts again', async ({ page, request }) => {
  const fonts: string[] = [];
  page.on('request', (font) => font.resourceType() === 'font' && fonts.push(font.url()));
  const { etag } = (await page.goto('/auth/login'))!.headers();
  expect((await request.get('/home', { headers: { 'if-none-match': etag } })).status()).toBe(304);

  await expect.poll(() => fonts.join()).toMatch(/icons\.\w{32}\.woff2/);
  for (const url of fonts) expect((await request.head(url)).headers()['cache-control'], url).toMatch(/max-age=\d{7}/);
});

test('a browser that accepts brotli gets it', async ({ request }) => {
  const get = () => request.get('/', { headers: { 'accept-encoding': 'gzip, br' } });
  await expect.poll(async () => (await get()).headers()['content-encoding']).toBe('br');
  expect(await (await get()).text()).toContain('<div id="root">');
});
