import { expect, test } from './fixture.ts';

test('the app starts and renders text', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('body')).toHaveText(/\S/);
});

test('the sandbox URL that `npm start` prints lists the ready accounts', async ({ page }) => {
  await page.goto('/sandbox');
  await expect(page.getByText('halfway@renter.test').first()).toBeVisible();
});
