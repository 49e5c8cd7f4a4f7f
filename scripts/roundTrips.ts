import type { Page, Request, Route } from '@playwright/test';

/** A page that requests nothing for this long is waiting for the network. */
const QUIET_MS = 300;
const TIMEOUT_MS = 60_000;

/**
 * Counts the round trips that a screen really waits for. It holds every request until the page is idle, then answers
 * them all at once. Timestamps can't tell: they also chain requests that merely follow each other on a busy processor.
 */
export const roundTripCounter = async (page: Page) => {
  // Routing turns the browser's cache off, so what it would have kept is let through instead.
  const cached = new Set<string>();
  let held: Route[] | undefined;
  const pending = new Set<Request>();
  page.on('response', (response) => {
    // A fetch whose body nobody reads never finishes.
    if (response.request().resourceType() === 'fetch') pending.delete(response.request());
    if (/max-age=[1-9]/.test(response.headers()['cache-control'] ?? '')) cached.add(response.url());
  });
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  const release = (route: Route) => {
    pending.add(route.request());
    return route.continue();
  };
  await page.route('**', (route) => (held && !cached.has(route.request().url()) ? held.push(route) : release(route)));

  const isLoadingPage = () => held?.some((route) => route.request().isNavigationRequest());
  const untilIdle = async () => {
    for (let before = -1; before !== held?.length || pending.size > 0;) {
      before = held?.length ?? 0;
      await page.waitForTimeout(QUIET_MS);
      if (isLoadingPage()) return;
      await page.evaluate(() => new Promise((done) => void requestIdleCallback(done)));
    }
  };

  /** Resolves with the paths requested in each round trip, from `start` until `isReadable`. */
  return async (start: () => Promise<unknown>, isReadable: () => Promise<boolean>) => {
    const trips: string[][] = [];
    const deadline = Date.now() + TIMEOUT_MS;
    held = [];
    const started = start();
    for (await untilIdle(); isLoadingPage() || !(await isReadable()); await untilIdle()) {
      if (Date.now() > deadline) throw new Error(`${page.url()} did not become readable`);
      const routes = held.splice(0);
      if (routes.length) trips.push(routes.map((route) => new URL(route.request().url()).pathname));
      await Promise.all(routes.map(release));
      await started;
    }
    const rest = held;
    held = undefined;
    await Promise.all(rest.map(release));
    return trips;
  };
};
