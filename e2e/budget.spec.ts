import type { Request } from '@playwright/test';
import { expect, test } from './fixture.ts';

const KIB = 1024;
/** What a browser may download, compressed. Lower these when the numbers have fallen. */
const budgets = { firstScreen: 240 * KIB, feature: 60 * KIB };

/** A file's name without the mark of its content. */
const nameOf = (address: string) => address.replace(/^.*\/|-\w{32}\.js$/g, '') || '/';

type File = { name: string; size: number };

const sumOf = (files: File[]) => files.reduce((sum, { size }) => sum + size, 0);

/** The files with their sizes in KiB, largest first: what to look at when there is too much. */
const listOf = (files: File[]) =>
  files
    .toSorted((one, other) => other.size - one.size)
    .map(({ name, size }) => `${name} ${(size / KIB).toFixed(1)}`)
    .join(', ');

test('the first screen can be read after a small download', async ({ page }) => {
  const started: Request[] = [];
  const ended = new Set<Request>();
  let isReadable = false;
  page.on('request', (request) => {
    if (!isReadable && request.method() === 'GET' && request.url().startsWith('http')) started.push(request);
  });
  page.on('requestfinished', (request) => ended.add(request));
  page.on('requestfailed', (request) => ended.add(request));
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  isReadable = true;

  await expect.poll(() => started.filter((request) => !ended.has(request)).map((request) => request.url())).toEqual([]);
  const files = await Promise.all(
    started
      .filter((request) => !request.failure())
      .map(async (request) => ({ name: nameOf(request.url()), size: (await request.sizes()).responseBodySize })),
  );
  expect(files.map(({ name }) => name)).toContain('index');
  expect(sumOf(files), listOf(files)).toBeLessThan(budgets.firstScreen);
});

type Table = Set<string>;

/** The files of the app that a page names, and those that they name in turn. */
const tablesOf = async (read: (path: string) => Promise<string>, first: string[]) => {
  const tables: Table[] = [];
  const known = new Set(first);
  for (const path of known) {
    // A route table names, for each of its screens, the files that hold it.
    for (const [, paths] of (await read(path)).matchAll(/"paths":(\{.*?\})/g)) {
      const table = new Set(Object.values(JSON.parse(paths) as Record<string, string | string[]>).flat());
      tables.push(table);
      for (const file of table) known.add(file);
    }
  }
  return tables;
};

test('no feature is a large download of its own', async ({ baseURL }) => {
  const read = async (path: string) => (await fetch(baseURL + path)).text();
  const first = [...(await read('/')).matchAll(/src="(\/_expo\/[^"]+\.js)"/g)].map(([, path]) => path);
  const all = await tablesOf(read, first);
  // The app's own table is no feature: it names the gallery, and what all signed-in pages share.
  const tables = all.filter((table) => ![...table].some((file) => nameOf(file) === 'signedIn'));
  expect(tables.length).toBeGreaterThan(1);

  const tooLarge: string[] = [];
  for (const table of tables) {
    const isOwn = (file: string) => !first.includes(file) && !all.some((other) => other !== table && other.has(file));
    const files = await Promise.all(
      [...table].filter(isOwn).map(async (path) => {
        const response = await fetch(baseURL + path, { method: 'HEAD', headers: { 'accept-encoding': 'gzip' } });
        return { name: nameOf(path), size: Number(response.headers.get('content-length')) };
      }),
    );
    if (sumOf(files) > budgets.feature) tooLarge.push(listOf(files));
  }
  expect(tooLarge).toEqual([]);
});
