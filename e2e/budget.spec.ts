import { expect, test } from './fixture.ts';

const KIB = 1024;
/** What a browser may download, compressed. Lower these when the numbers have fallen. */
const budgets = { firstScreen: 240 * KIB, feature: 60 * KIB };

type File = { name: string; size: number };

const sumOf = (files: File[]) => files.reduce((sum, { size }) => sum + size, 0);

/** The files with their sizes in KiB, largest first: what to look at when there is too much. */
const listOf = (files: File[]) =>
  files
    .toSorted((one, other) => other.size - one.size)
    .map(({ name, size }) => `${name} ${(size / KIB).toFixed(1)}`)
    .join(', ');

test('the first screen can be read after a small download', async ({ page }) => {
  const downloads: Promise<File>[] = [];
  let isReadable = false;
  page.on('request', (request) => {
    if (isReadable || !request.url().startsWith('http')) return;
    const name = new URL(request.url()).pathname.replace(/^.*\/|-\w{32}\.js$/g, '') || '/';
    downloads.push(request.response().then(async () => ({ name, size: (await request.sizes()).responseBodySize })));
  });
  await page.goto('/');
  await expect(page.locator('#root')).toHaveText(/\S/);
  isReadable = true;

  const files = await Promise.all(downloads);
  expect(files.map(({ name }) => name)).toContain('index');
  expect(sumOf(files), listOf(files)).toBeLessThan(budgets.firstScreen);
});

test('no feature is a large download of its own', async ({ baseURL }) => {
  const textOf = async (path: string) => (await fetch(baseURL + path)).text();
  const start = await textOf('/');
  const first = [...start.matchAll(/src="(\/_expo\/[^"]+\.js)"/g)].map(([, path]) => path);
  const code = (await Promise.all(first.map(textOf))).join('\n');

  // A route table names, for each of its screens, the files that hold it.
  const tables = [...code.matchAll(/"paths":(\{.*?\})/g)].map(
    ([, paths]) => new Set(Object.values(JSON.parse(paths) as Record<string, string | string[]>).flat()),
  );
  expect(tables.length).toBeGreaterThan(0);

  const tooLarge: string[] = [];
  for (const table of tables) {
    const isOwn = (file: string) =>
      !first.includes(file) && !tables.some((other) => other !== table && other.has(file));
    const files = await Promise.all(
      [...table].filter(isOwn).map(async (path) => {
        const response = await fetch(baseURL + path, { method: 'HEAD', headers: { 'accept-encoding': 'gzip' } });
        const name = path.replace(/^.*\/|-\w{32}\.js$/g, '');
        return { name, size: Number(response.headers.get('content-length')) };
      }),
    );
    if (sumOf(files) > budgets.feature) tooLarge.push(listOf(files));
  }
  expect(tooLarge).toEqual([]);
});
