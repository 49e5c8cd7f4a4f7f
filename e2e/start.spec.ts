import { expect, test } from './fixture.ts';

test('the app opens with something to read', async ({ page }) => {
  await page.goto('/');
  await expect(page.locator('body')).toHaveText(/\S/);
});
