// App-wide behaviour: session expiry, outages, other tabs, new releases, malformed URLs.
import type { Page } from '@playwright/test';
import { expect, test, TODAY } from './fixture.ts';
import { signIn, tap } from './steps.ts';

const paths = (page: Page) => {
  const seen: string[] = [];
  page.on('framenavigated', (frame) => seen.push(new URL(frame.url()).pathname));
  return seen;
};

test.describe('signed in', () => {
  test.use({ as: 'finished@renter.test' });

  test('concurrent 401 responses redirect to sign-in once', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /', status: 401, times: 100 });
    const seen = paths(page);
    await page.goto('/home');
    await expect(page.getByText('User session has expired')).toHaveCount(1);
    await expect(page.getByTestId('sign_in_email')).toBeVisible();
    expect(seen.filter((path) => path.startsWith('/auth'))).toEqual(['/auth/logout', '/auth/login']);
  });

  test('an outage shows one error page, which leads home after recovery', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /', status: 503, times: 2 });
    await page.goto('/home/services');
    await expect(page.getByTestId('server-unavailable')).toBeVisible();
    await page.getByRole('button', { name: 'Head home' }).click();
    await expect(page.getByText('Fay Okafor')).toBeVisible();
    await expect(page).toHaveURL(/\/home$/);
  });

  test('a link reaches its page even if the stored session has expired', async ({ page }) => {
    await page.goto('/welcome');
    await page.evaluate(() => {
      localStorage.loginData = JSON.stringify({ ...JSON.parse(localStorage.loginData), expires: 1 });
    });
    await page.goto('/home/services?category=7');
    await signIn(page, 'finished@renter.test');
    await expect(page).toHaveURL(/\/home\/services\?category=7$/);
  });

  test('signing out in one tab signs out the others and clears their data', async ({ page, context }) => {
    await page.goto('/account');
    await expect(page.getByText('Fay Okafor')).toBeVisible();
    const other = await context.newPage();
    await other.goto('/auth/logout');
    await expect(page.getByTestId('sign_in_email')).toBeVisible();
    await signIn(other, 'halfway@renter.test');
    await expect(page).toHaveURL('/home');
    await expect(page.getByText('Hari Whitfield')).toBeVisible();
    await expect(page.getByText('Fay Okafor')).toHaveCount(0);
  });

  test('Back to a page that the browser has kept shows the next renter nothing of the last', async ({ page, ask }) => {
    // As in Safari: the page wakes with its store, and hasn't heard of what happened in storage meanwhile.
    const comeBack = () =>
      page.evaluate(() => {
        for (const visibilityState of ['hidden', 'visible']) {
          Object.defineProperty(document, 'visibilityState', { configurable: true, value: visibilityState });
          document.dispatchEvent(new Event('visibilitychange'));
        }
      });
    await page.goto('/account');
    await expect(page.getByText('Fay Okafor')).toBeVisible();
    await comeBack();
    const next = await (await ask('session', { email: 'halfway@renter.test' })).text();
    await page.evaluate((session) => localStorage.setItem('loginData', session), next);
    await comeBack();
    await expect(page.getByText('Hari Whitfield')).toBeVisible();
    await expect(page).toHaveURL('/home');
  });

  test('a double click that navigates presses nothing on the next page', async ({ page }) => {
    await page.goto('/home');
    await page.getByRole('dialog', { name: 'Our offers for movers' }).getByRole('button', { name: 'Close' }).click();
    await page.getByRole('link', { name: 'Your account' }).click();
    // The menu's cross lies where the home screen has the link to the menu.
    await page.getByTestId('account-close-button').dblclick({ delay: 60 });
    await expect(page.getByTestId('home-cards')).toBeVisible();
    await expect(page).toHaveURL('/home');
  });

  test('of quick clicks that go back, only the second is ignored', async ({ page }) => {
    await page.goto('/account');
    await tap(page, 'account-settings', 'settings-address-history');
    const { x, y, height } = (await page.getByRole('button', { name: 'Your details' }).boundingBox())!;
    await page.clock.pauseAt(TODAY.getTime() + 3_600_000);
    await page.mouse.move(x + 12, y + height / 2);
    for (const [clickCount, url] of [
      [1, '/account/settings'],
      [2, '/account/settings'],
      [3, '/account'],
    ] as const) {
      await page.mouse.down({ clickCount });
      await page.mouse.up({ clickCount });
      await expect(page).toHaveURL(url);
      await page.clock.runFor(400);
    }
  });

  test('malformed URLs still render a page, and stored data survives', async ({ page }) => {
    for (const address of ['/%E0%A4%A', '/nowhere/%2F?x=%', '/home%']) {
      await page.goto(address);
      await expect(page.getByText('Nothing to see here')).toBeVisible();
    }
    await page.evaluate(() => localStorage.setItem('referralData', '[null, {"refKey"'));
    await page.goto('/success/housing-hand/%E0%A4%A?refBranch=%&primaryIntention=toString');
    await expect(page.getByText('Thank you for applying')).toBeVisible();
    expect(await page.evaluate(() => Object.keys(localStorage))).toContain('loginData');
  });
});

test('signing in works with storage nearly full', async ({ page }) => {
  await page.addInitScript(() => {
    for (let size = 2 ** 23; size > 100;)
      try {
        localStorage.setItem(`other-${localStorage.length}`, 'x'.repeat(size));
      } catch {
        size /= 2;
      }
  });
  await page.goto('/auth/login');
  await signIn(page, 'finished@renter.test');
  await expect(page.getByText('Fay Okafor')).toBeVisible();
});

test('signing in works with storage blocked', async ({ page }) => {
  await page.addInitScript(() => {
    Object.defineProperty(window, 'localStorage', {
      configurable: true,
      get: () => {
        throw new DOMException('Refused', 'SecurityError');
      },
    });
  });
  await page.goto('/auth/login');
  await signIn(page, 'finished@renter.test');
  await expect(page.getByText('Fay Okafor')).toBeVisible();
});

test('a chunk replaced by a new release reloads the app', async ({ page, context }) => {
  let isOutdated = true;
  await context.route(/\/screens-\w+\.js/, (route) => (isOutdated ? route.fulfill({ status: 404 }) : route.continue()));
  await page.goto('/welcome');
  await page.getByText('Create Account').click();
  await expect(page.getByText('Something went wrong')).toBeVisible();

  await context.route('/', async (route) => {
    isOutdated = false;
    await route.fulfill({ contentType: 'text/html', body: '<script src="/newer.js"></script>' });
  });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByLabel('First name')).toBeVisible();
});

test.describe('staff', () => {
  test.use({ as: 'staff@dovrel.example' });

  test('test settings are sent with every request until they are turned off', async ({ page }) => {
    await page.goto('/test-settings');
    await page.getByText('Use Test Services').click();
    await page.getByLabel('URL').fill('/home');
    const request = page.waitForRequest(/\/api\/statuses/);
    await page.getByRole('button', { name: 'Go', exact: true }).click();
    expect((await request).headers()['sandbox-mode']).toBe('true');
    await page.goto('/test-settings');
    await expect(page.getByLabel('Use Test Services')).toBeChecked();
  });
});
