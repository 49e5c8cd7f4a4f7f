import type { Page, Request } from '@playwright/test';
import type { Chunks } from '../scripts/app.ts';
import { budgets } from './budgets.ts';
import { expect, test as base, TODAY } from './fixture.ts';

const KIB = 1024;
const SIGNED_IN = 'src/app/signedIn.ts';
const SHARED = 'src/app/shared.ts';
/** How many lines each list in a failure has at most. */
const LISTED = 12;

type File = { path: string; size: number };
type Budget = { kib: number; files?: number };
type Build = Chunks & { weigh: (path: string) => Promise<File> };

const test = base.extend<{ build: Build }>({
  build: async ({ baseURL }, provide) => {
    const chunks: Chunks = await (await fetch(`${baseURL}/chunks.json`)).json();
    base.skip(
      chunks.isQuickBuild,
      'A QUICK_BUILD is not tree-shaken: the size budgets hold for the release build only.',
    );
    const weigh = async (path: string) => {
      const response = await fetch(baseURL + path, { method: 'HEAD', headers: { 'accept-encoding': 'gzip' } });
      expect(response.ok, path).toBe(true);
      return { path, size: Number(response.headers.get('content-length')) };
    };
    await provide({ ...chunks, weigh });
  },
});

const kib = (bytes: number) => `${(bytes / KIB).toFixed(1)} KiB`;

const listLargest = (title: string, sizes: [name: string, size: number][]) => {
  const largest = sizes.toSorted(([, one], [, other]) => other - one).slice(0, LISTED);
  return largest.length ? [title, ...largest.map(([name, size]) => `  ${kib(size).padStart(10)}  ${name}`)] : [];
};

/** Packages are listed apart, each as one line: they would push all of our own files off the list. */
const describeSources = (build: Build, paths: string[]) => {
  const [own, packages] = [new Map<string, number>(), new Map<string, number>()];
  for (const [file, size] of paths.flatMap((path) => Object.entries(build.sources[path] ?? {}))) {
    const name = /node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(file)?.[1];
    if (name) packages.set(name, (packages.get(name) ?? 0) + size);
    else own.set(file, size);
  }
  return [
    ...listLargest('Our largest sources, before gzip:', [...own]),
    ...listLargest('The largest packages, before gzip:', [...packages]),
  ];
};

/** Fails with the files, sources and packages that weigh most. */
const expectWithin = async (build: Build, name: string, paths: string[], budget: Budget) => {
  const files = await Promise.all(paths.map(build.weigh));
  const total = files.reduce((sum, { size }) => sum + size, 0);
  const summary = `${name}: ${kib(total)} in ${files.length} files`;
  const sizes = files.map(({ path, size }): [string, number] => [path.replace(/^.*\/(?=.)/, ''), size]);
  const details = [...listLargest('The largest files:', sizes), ...describeSources(build, paths)];
  const allowed = `${budget.kib} KiB${budget.files ? ` in ${budget.files} files` : ''}`;
  const message = [`${summary}; e2e/budgets.ts allows ${allowed}. See docs/loading-and-budgets.md.`, ...details];
  expect.soft(total <= budget.kib * KIB && files.length <= (budget.files ?? Infinity), message.join('\n')).toBe(true);
  test.info().annotations.push({ type: 'size', description: summary });
};

/** Collects the paths of the app's files that the page requests. */
const recordFiles = (page: Page, isWanted: (request: Request) => boolean = () => true) => {
  const paths = new Set<string>();
  page.on('request', (request) => {
    const { protocol, pathname } = new URL(request.url());
    const isAppFile = protocol.startsWith('http') && !/^\/(api|content|sandbox)\//.test(pathname);
    if (isAppFile && isWanted(request)) paths.add(pathname);
  });
  return paths;
};

const isScript = (request: Request) => request.resourceType() === 'script';

/** Prefetching waits for a timer, so on a paused clock a page requests only what it needs itself. */
const pauseTimers = (page: Page) => page.clock.pauseAt(TODAY.getTime() + 3_600_000);

test('the welcome page renders within its download budget', async ({ page, build }) => {
  const paths = recordFiles(page);
  await pauseTimers(page);
  await page.goto('/');
  await expect(page.getByTestId('create_account')).toBeVisible();
  await page.evaluate(() => document.fonts.ready);
  await expectWithin(build, 'The first download', [...paths], budgets.firstDownload);
});

test('the shared chunk and every feature keep their budgets', async ({ build }) => {
  const { [SIGNED_IN]: signedIn, [SHARED]: shared, ...features } = build.imports;
  const sharedOnly = shared.filter((path) => !signedIn.includes(path));
  await expectWithin(build, 'The shared chunk', sharedOnly, budgets.sharedChunk);

  expect(Object.keys(features)).toContain('src/features/success/screens.ts');
  const loaded = new Set([...signedIn, ...shared]);
  for (const [source, scripts] of Object.entries(features)) {
    // The gallery is not in a build for renters.
    if (source.startsWith('src/app/development/')) continue;
    const missing = scripts.filter((path) => !loaded.has(path));
    await expectWithin(build, source, missing, budgets.feature);
  }
});

test.describe('a returning renter', () => {
  test.use({ as: 'halfway@renter.test' });

  test('gets the home screen with a few scripts', async ({ page, build }) => {
    const paths = recordFiles(page, isScript);
    await pauseTimers(page);
    await page.goto('/home');
    await expect(page.getByTestId('home-cards')).toHaveText(/\S/);
    await expectWithin(build, 'The cold home screen', [...paths], budgets.coldHome);
    const extra = [...paths].filter((path) => !/\/(index|__expo-metro-runtime)-/.test(path));
    expect(extra.toSorted(), 'the home screen needs the signed-in chunk only').toEqual(
      build.imports[SIGNED_IN].toSorted(),
    );
  });
});
