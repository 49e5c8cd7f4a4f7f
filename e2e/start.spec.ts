import { expect, test } from './fixture.ts';

test('the app starts and renders text', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('body')).toHaveText(/\S/);
});

test('a page whose scripts fail to load says so', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await page.goto('/');
  await expect(page.getByRole('alert')).toContainText('could not be loaded');
  await expect(page.getByRole('progressbar')).toHaveCount(0);
});

test('the sandbox URL that `npm start` prints lists the ready accounts', async ({ page }) => {
  await page.goto('/sandbox');
  await expect(page.getByText('halfway@renter.test').first()).toBeVisible();
});
