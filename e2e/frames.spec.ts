/*
 * Checks how whole pages scroll, move the focus and fail, using samples of the /development
 * gallery. Each test opens one sample by its section and name, then acts on it with the mouse or
 * the keyboard.
 */
import { expect, test } from './fixture.ts';

const gallery = (section: string, sample: string) =>
  `/development?section=${section}&sample=${encodeURIComponent(sample)}`;

test('a page scrolls from the margins, and Back restores scroll position and heading', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 600 });
  await page.goto(gallery('pages', 'Step page'));
  const heading = page.getByRole('heading', { name: 'Where do you live now?' });
  await expect(heading).toBeInViewport();
  // The wheel acts where the pointer is, here 40 pixels from the left edge of a window 1280 wide.
  await page.mouse.move(40, 300);
  await page.mouse.wheel(0, 200);
  await expect(heading).not.toBeInViewport();

  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL(/server-unavailable/);
  await page.goBack();
  await expect(heading).toBeFocused();
  // Giving the heading the focus must not scroll it into view, or the restored position would be
  // lost.
  await expect(heading).not.toBeInViewport();
});

test('the next step of a wizard that a link opened gets the focus, and the first one doesn’t', async ({ page }) => {
  await page.goto(gallery('wizards', 'Steps that slide in'));
  const next = page.getByRole('button', { name: 'Next' });
  // Without this wait the next check would prove nothing, as the body also has the focus before
  // the wizard is drawn.
  await next.waitFor();
  await expect(page.locator('body')).toBeFocused();
  await page.getByLabel('Company name').fill('Acme');
  await next.press('Enter');
  await expect(page.getByRole('heading', { level: 1 })).toBeFocused();
});

test.describe(() => {
  // The fixture fails a test on any crash report that this pattern doesn't match. The group keeps
  // the exception to the one test that needs it.
  test.use({ expectedCrashes: /Shown on purpose/ });

  test('a page that fails to render shows an error', async ({ page }) => {
    await page.goto(gallery('pages', 'A page that fails'));
    await page.getByRole('button', { name: 'Break this page' }).click();
    await expect(page.getByRole('alert')).toContainText('Something went wrong');
  });
});
