// A phone in landscape.
import { expect, test } from './fixture.ts';

const viewport = { width: 844, height: 390 };
test.use({ as: 'halfway@renter.test', viewport });

test('a centred dialog keeps clear of the edges, and its header stays while it scrolls', async ({ page }) => {
  await page.goto('/home');
  const dialog = page.getByRole('dialog', { name: 'Reference Request' });
  const close = dialog.getByTestId('top-close-button');
  await expect.poll(async () => (await close.boundingBox())?.y).toBeCloseTo(20, -1);

  const lastButton = dialog.getByRole('button').last();
  await lastButton.scrollIntoViewIfNeeded();
  await expect(lastButton).toBeInViewport();
  await expect(close).toBeInViewport({ ratio: 1 });
});

test('a success picture fits between the text and the button', async ({ page }) => {
  await page.goto('/success/rental-preferences');
  await expect(page.locator('img[src*="preferences-complete"]')).toBeInViewport({ ratio: 0.99 });
});
