import type { Page, Request } from '@playwright/test';
import { expect } from '../fixture.ts';
import type { arrange } from './sample.ts';

/** Skipped on the page's clock, to bring on delayed loaders and dialogs. */
const SKIP_MS = 1000;
/** A screen that polls never falls silent. */
const MAX_SKIPS = 4;
const POLLING = { intervals: [20, 50, 100] };

/** A browser tab that opens one route and knows when the app has come to rest. */
export class RoutePage {
  hasCalledApi = false;
  private readonly page: Page;
  private readonly pending = new Set<Request>();
  private started = 0;

  constructor(page: Page) {
    this.page = page;
    page.on('request', (request) => {
      const { pathname } = new URL(request.url());
      const isApi = pathname.startsWith('/api/');
      this.hasCalledApi ||= isApi;
      if (!isApi && pathname !== '/sandbox/config' && request.resourceType() !== 'script') return;
      this.pending.add(request);
      this.started += 1;
    });
    page.on('requestfinished', (request) => this.pending.delete(request));
    page.on('requestfailed', (request) => this.pending.delete(request));
  }

  /** Starts the app on a device that holds nothing but the session. */
  async open({ world, session, url, state, storage }: ReturnType<typeof arrange>) {
    await this.page.goto('/sandbox/blank');
    this.pending.clear();
    await this.page.request.post('/sandbox/world', { data: JSON.stringify(world), failOnStatusCode: true });
    await this.page.evaluate(
      (start) => {
        localStorage.clear();
        sessionStorage.clear();
        if (start.session) localStorage.setItem('loginData', JSON.stringify(start.session));
        for (const [key, value] of start.storage) localStorage.setItem(key, value);
        // The shape in which the `history` package keeps navigation state.
        history.replaceState({ usr: start.state, idx: 0 }, '', start.url);
      },
      { session, url, state, storage },
    );
    await this.page.reload();
  }

  /** Waits until scripts and responses have arrived, and a further second brings no new request. */
  async settle() {
    for (let skip = 0; skip < MAX_SKIPS; skip += 1) {
      await this.waitForRequests();
      const before = this.started;
      await this.page.clock.fastForward(SKIP_MS);
      await this.page.evaluate(() => new Promise(requestAnimationFrame));
      if (this.started === before) return;
    }
    await this.waitForRequests();
  }

  /** Closes the dialogs that opened by themselves, but not one that is the screen. */
  async closeDialogs(screenText: string | RegExp) {
    const onTop = this.page.locator('[role="dialog"][aria-modal="true"]').filter({ hasNotText: screenText });
    await expect(async () => {
      const isOpen = (await onTop.count()) > 0;
      if (!isOpen) return;
      await this.page.keyboard.press('Escape');
      await this.settle();
      expect(await onTop.allInnerTexts(), 'dialogs that Escape does not close').toEqual([]);
    }).toPass({ ...POLLING, timeout: 30_000 });
  }

  private waitForRequests() {
    const urls = () => [...this.pending].map((request) => request.url());
    return expect.poll(urls, { ...POLLING, message: 'requests without a response' }).toEqual([]);
  }
}
