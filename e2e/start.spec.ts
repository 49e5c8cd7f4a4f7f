import { expect, test } from './fixture.ts';

test('the app starts and renders text', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('body')).toHaveText(/\S/);
});
