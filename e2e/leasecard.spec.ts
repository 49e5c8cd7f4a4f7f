import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });

test.describe('half-way', () => {
  test.use({ as: RENTER });

  test('each request is sent once, in order, and a section opens its page', async ({ page, sandbox }) => {
    const { connections } = await sandbox.renter(RENTER);
    await sandbox.renter(RENTER, {
      connections: {
        agents: connections.agents.map((agent) => ({ ...agent, state: 'active', guarantorRequired: true })),
        rightToRent: [
          { id: 'rtr', agentId: 'a1', isReviewed: false, companyName: 'Harbour Homes', branchName: 'Clifton' },
        ],
      },
    });
    // A failed "mark as seen" request doesn't block the renter.
    await sandbox.trouble({ on: 'POST /renter/right-to-rent-request/rtr/review', status: 500 });
    await page.goto('/home/my-passport');

    await expect(dialog(page, 'Leasecard requirements')).toContainText('Priya Marlow from Marlow Lettings has added');
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await page.getByRole('button', { name: 'Not now' }).click();
    await expect(dialog(page, 'Right To Rent')).toContainText('Harbour Homes has requested');
    await page.getByRole('button', { name: 'Not now' }).click();
    await expect(dialog(page, 'Speed up your Leasecard')).toBeVisible();
    await page.getByRole('button', { name: 'Not now' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect.poll(async () => (await sandbox.renter(RENTER)).connections.agents[0].isRequirementSeen).toBe(true);

    await page.getByTestId('guarantor').click();
    await expect(page).toHaveURL(/\/connections\/guarantor\/list$/);
  });

  test('closing a section returns to its row', async ({ page, sandbox }) => {
    // The list unfolds slowly enough for the browser to follow what is below it.
    await page.emulateMedia({ reducedMotion: 'no-preference' });
    await sandbox.renter(RENTER, { connections: { agents: [] } });
    await page.goto('/home/my-passport');
    await page.getByTestId('not-now-button').click();
    const row = page.getByTestId('savings');
    await page.mouse.move(200, 400);
    await page.mouse.wheel(0, 500);
    await expect(row).toBeInViewport({ ratio: 1 });
    const place = await row.boundingBox();
    await row.click();
    await expect(page).not.toHaveURL(/my-passport/);
    await page.goBack();
    await expect.poll(() => row.boundingBox()).toEqual(place);
  });

  test('an offer counts as seen once it has come into view', async ({ page, sandbox }) => {
    await sandbox.renter(RENTER, { connections: { agents: [] } });
    await page.goto('/home/my-passport');
    await page.getByTestId('not-now-button').click();
    const tiles = async (visible: 0 | 1) => {
      const told = (await sandbox.outside()).map(({ args }) => JSON.stringify(args));
      return told.filter((event) => event.includes('product_tile') && event.includes(`"visible":${visible}`));
    };
    await expect.poll(async () => (await tiles(0)).length).toBe(7);
    expect(await tiles(1)).toEqual([]);
    await page.getByText('Furniture by the month').scrollIntoViewIfNeeded();
    await expect.poll(async () => (await tiles(1)).length).toBe(7);
  });
});

test.describe('finished', () => {
  test.use({ as: 'finished@renter.test', hasTouch: true });

  test('closing a section returns to the unfolded list, and the next Back leaves it', async ({ page }) => {
    await page.goto('/home');
    await dialog(page, 'Our offers for movers').getByRole('button', { name: 'Close' }).click();
    await page.getByTestId('menu_footer_leasecard').click();
    await page.getByRole('button', { name: '7/7' }).click();
    await page.getByTestId('rental-preference').click();
    await page.getByRole('button', { name: 'Go back' }).click();
    await expect(page.getByTestId('rental-preference')).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL('/home');
  });

  test('the report opens, and a failed load can be retried', async ({ page, sandbox }) => {
    // The headless browser has no PDF viewer.
    await page.addInitScript(() => Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true }));
    await sandbox.trouble({ on: 'GET /pdf/leasecard', status: 500 });
    await page.goto('/home/my-passport');
    await dialog(page, 'Our offers for movers').getByRole('button', { name: 'Close' }).click();
    await page.getByTestId('download-pdf-btn').click();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByTitle('Screening Report')).toHaveAttribute('src', /^blob:/);
    // Safari on iOS may render only the first page in the iframe.
    await expect(page.getByRole('button', { name: 'View' })).toBeVisible();
    await expect(page.getByText('13/05/2026')).toBeVisible();
  });
});
