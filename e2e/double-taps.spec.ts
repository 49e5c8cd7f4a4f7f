// A second tap at the same place, on a touch screen: it must not press what has come under the finger.
import type { Locator, Page } from '@playwright/test';
import type { ControlName } from '../sandbox/api.ts';
import { expect, test, TODAY } from './fixture.ts';
import { button } from './steps.ts';

test.use({ hasTouch: true, isMobile: true });

/** How long after the first tap has had its effect the second one still does nothing. */
const GAP_MS = 550;

type Place = {
  as: string;
  viewport?: { width: number; height: number };
  controls?: ControlName[];
  path: string;
  open?: (page: Page) => Promise<unknown>;
  /** What is tapped twice. */
  control: (page: Page) => Locator;
  /** What lies beneath it. Without it, something else moves to its place. */
  beneath?: (page: Page) => Locator;
  /** Waits until the first tap has had its effect. */
  hasChanged: (page: Page) => Promise<unknown>;
  /** The change that a tap on what lies there now sends. */
  sends: string;
};

const isClosed = (page: Page) => expect(page.locator('[aria-modal="true"]')).toHaveCount(0);

const places: Record<string, Place> = {
  'closing an agent’s request, which covers a "+"': {
    as: 'halfway@renter.test',
    path: '/connections/list',
    open: (page) => page.getByText('Marlow Lettings').tap(),
    control: (page) => page.getByRole('dialog').getByRole('button', { name: 'Close' }),
    beneath: (page) => page.getByTestId('add-connection-button'),
    hasChanged: isClosed,
    sends: 'POST /api/connections/connection',
  },
  'accepting an agent, after which the next one moves up': {
    as: 'halfway@renter.test',
    controls: ['connections.agentRequestsEverything'],
    path: '/connections/list',
    control: (page) => page.getByTestId('add-connection-button').first(),
    hasChanged: async (page) => {
      const next = page.getByTestId('add-connection-button');
      await expect(next).toHaveCount(1);
      await expect(next, 'it is dimmed while it ignores taps').toHaveCSS('opacity', '0.4');
      await expect(page.getByTestId('connection-agent')).toBeEnabled();
    },
    sends: 'POST /api/connections/connection',
  },
  'granting an agent access, after which the next one moves up': {
    as: 'halfway@renter.test',
    controls: ['connections.agentRequestsRightToRent', 'connections.agentRequestsRightToRent'],
    path: '/right-to-rent/allow-access',
    control: (page) => button(page, 'Grant Access').first(),
    hasChanged: (page) => expect(button(page, 'Grant Access')).toHaveCount(1),
    sends: 'POST /api/renter/right-to-rent-request/accept',
  },
  'confirming one’s details, after which the credit check has its button there': {
    as: 'finished@renter.test',
    path: '/account-details/confirm',
    open: (page) => page.getByText('By providing this information').tap(),
    control: (page) => page.getByTestId('confirm-button'),
    hasChanged: (page) => expect(page.getByTestId('credit-check-next')).toBeEnabled(),
    sends: 'POST /api/user/credit-check',
  },
  'accepting a renter as a guarantor, after whom another one asks': {
    as: 'guarantor@renter.test',
    controls: ['guarantors.renterAsks'],
    path: '/home',
    control: (page) => page.getByRole('dialog').getByRole('button', { name: 'Connect' }),
    hasChanged: (page) => expect(page.getByText('Nell Archer')).toBeVisible(),
    sends: 'PUT /api/guarantors/',
  },
  'leaving a menu that covers a credit agreement': {
    as: 'premium@renter.test',
    controls: ['kestrum.close'],
    path: '/kestrum-credit/confirm-detail',
    open: (page) => page.getByText(/Bristol/).tap(),
    control: (page) => page.getByTestId('address-cancel'),
    beneath: (page) => page.getByTestId('active-kestrum-btn'),
    hasChanged: isClosed,
    sends: 'POST /api/premium/kestrum-credit',
  },
  'choosing a plan, whose bill then has its button there': {
    as: 'finished@renter.test',
    // Of a small phone, between the browser's bars.
    viewport: { width: 360, height: 560 },
    path: '/rent-track/rt-plan-list/HOME/NORMAL/PREM',
    control: (page) => button(page, 'Choose Premium'),
    hasChanged: (page) => expect(button(page, /^Pay /)).toBeVisible(),
    sends: 'POST /api/subscription',
  },
};

/** Gives a change time to be sent: some are preceded by requests that read. */
const settle = (page: Page) =>
  page.evaluate(async () => {
    for (let count = 0; count < 10; count += 1) await fetch('/sandbox/blank');
  });

/** The middle of what two elements share, or of the first alone. */
const overlap = async (first: Locator, second?: Locator) => {
  const boxes = [await first.boundingBox(), await (second ?? first).boundingBox()].map((box) => box!);
  const left = Math.max(...boxes.map(({ x }) => x));
  const top = Math.max(...boxes.map(({ y }) => y));
  const right = Math.min(...boxes.map(({ x, width }) => x + width));
  const bottom = Math.min(...boxes.map(({ y, height }) => y + height));
  expect(Math.min(right - left, bottom - top), 'they overlap').toBeGreaterThan(0);
  return [(left + right) / 2, (top + bottom) / 2] as const;
};

for (const [title, place] of Object.entries(places)) {
  test.describe(() => {
    const { as, viewport = { width: 390, height: 844 }, control, beneath, sends } = place;
    test.use({ as, viewport });
    test(title, async ({ page, sandbox }) => {
      for (const name of place.controls ?? []) await sandbox.control(as, name);
      await page.goto(place.path);
      await place.open?.(page);
      await control(page).waitFor();
      const point = await overlap(control(page), beneath?.(page));
      const sent: string[] = [];
      page.on('request', (request) => {
        const call = `${request.method()} ${new URL(request.url()).pathname}`;
        if (call.startsWith(sends)) sent.push(call);
      });

      // The clock stands still, so that a slow machine can't use up the moment in which taps are ignored.
      await page.clock.pauseAt(TODAY.getTime() + 3_600_000);
      await page.touchscreen.tap(...point);
      await place.hasChanged(page);
      await settle(page);
      const meant = sent.length;
      await page.clock.runFor(GAP_MS);
      // The browser counts taps in real time, and this one is no double tap.
      await page.waitForTimeout(GAP_MS);
      await page.touchscreen.tap(...point);
      await settle(page);
      expect(sent).toHaveLength(meant);

      // Later on, a tap there counts.
      await page.clock.runFor(1000);
      await expect(async () => {
        await page.touchscreen.tap(...point);
        expect(sent.length).toBeGreaterThan(meant);
      }).toPass();
    });
  });
}
