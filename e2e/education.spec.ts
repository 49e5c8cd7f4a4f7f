/*
 * Walks through the education slides in a browser, first as a new renter and then as a guarantor.
 * The renter's path runs forward from one walkthrough to the next and ends on the passport tab,
 * while the guarantor's path starts from that tab and returns to it.
 */
import { expect, test } from './fixture.ts';

test.describe('a new renter', () => {
  test.use({ as: 'new@renter.test' });

  test('reads about the Leasecard and income, and an article opens beside the walkthrough', async ({ page }) => {
    await page.goto('/education/leasecard');
    await page.getByRole('tab', { name: 'Slide 3 of 3' }).click();
    await expect(page.getByRole('heading', { name: 'Share it in a few taps' })).toBeInViewport();
    await page.getByTestId('begin').click();
    await expect(page).toHaveURL('/education/income');

    // Waiting starts before the click, because the article's page could open before a later
    // listener is attached.
    const opened = page.context().waitForEvent('page');
    await page.getByRole('link', { name: 'How open banking works' }).click();
    await expect(await opened).toHaveURL(/Open-banking-explained$/);
    await expect(page).toHaveURL('/education/income');

    await page.getByTestId('top-close-button').click();
    await expect(page).toHaveURL('/home/my-passport');
  });

  test('is sent home from a path that names no walkthrough', async ({ page }) => {
    // The first path has no name after /education and the second has one segment too many.
    for (const path of ['/education', '/education/rent/more']) {
      await page.goto(path);
      await expect(page).toHaveURL('/home');
    }
  });
});

test.describe('a guarantor', () => {
  test.use({ as: 'guarantor@renter.test' });

  test('rereads their two slides from the tab, although a request fails', async ({ page }) => {
    await page.route('**/push-to-connect-bank', (route) => route.abort());
    await page.goto('/home/my-passport');
    await page.getByRole('dialog', { name: 'Guarantor Request' }).getByTestId('top-close-button').click();
    await page.getByTestId('tab-header-education').click();
    await expect(page.getByRole('tab', { name: 'Slide 2 of 2' })).toBeVisible();
    // The button that takes a new renter on to the next walkthrough must be absent when the slides
    // are reread.
    await expect(page.getByTestId('begin')).toBeHidden();
    await page.getByText('Close', { exact: true }).click();
    await expect(page).toHaveURL('/home/my-passport');
  });
});
