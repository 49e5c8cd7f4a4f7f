import { expect, test } from './fixture.ts';

const gallery = (section: string, sample: string) =>
  `/development?section=${section}&sample=${encodeURIComponent(sample)}`;

test('a page scrolls from the margins, and Back restores scroll position and heading', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 600 });
  await page.goto(gallery('pages', 'Step page'));
  const heading = page.getByRole('heading', { name: 'Where do you live now?' });
  await expect(heading).toBeInViewport();
  await page.mouse.move(40, 300);
  await page.mouse.wheel(0, 200);
  await expect(heading).not.toBeInViewport();

  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(/server-unavailable/);
  await page.goBack();
  await expect(heading).toBeFocused();
  await expect(heading).not.toBeInViewport();
});

test.describe(() => {
  test.use({ expectedCrashes: /Shown on purpose/ });

  test('a page that fails to render shows an error', async ({ page }) => {
    await page.goto(gallery('pages', 'A page that fails'));
    await page.getByRole('button', { name: 'Break this page' }).click();
    await expect(page.getByRole('alert')).toContainText('Something went wrong');
  });
});
