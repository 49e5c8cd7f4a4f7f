// Dialogs by keyboard alone.
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const open = async (page: Page, sample: string) => {
  await page.goto(`/development?section=dialogs&sample=${encodeURIComponent(sample)}`);
  const opener = page.getByRole('button').first();
  await opener.press('Enter');
  return opener;
};

test('focus is trapped in the top dialog, Escape closes only that one, and focus is restored', async ({ page }) => {
  const opener = await open(page, 'Dialog in a dialog');
  const form = page.getByRole('dialog', { name: 'Address history' });
  const question = page.getByRole('dialog', { name: 'Are you sure' });
  // The form's autofocus takes precedence over the default focus.
  await expect(form.getByLabel('Postcode')).toBeFocused();
  await form.getByRole('button', { name: 'Delete this address' }).press('Enter');
  await expect(question).toBeFocused();

  const reached = new Set<string | null>();
  for (let step = 0; step < 6; step += 1) {
    await page.keyboard.press('Tab');
    reached.add(await page.evaluate(() => document.activeElement!.getAttribute('aria-label')));
  }
  // Past the end of the page, focus moves to the browser's own UI, which has no label.
  expect([...reached].filter(Boolean)).toEqual(['Yes, Delete it', 'Cancel']);

  await page.keyboard.press('Escape');
  await expect(form.getByRole('button', { name: 'Delete this address' })).toBeFocused();
  await form.getByLabel('Postcode').press('Escape');
  await expect(opener).toBeFocused();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a busy button keeps the focus', async ({ page }) => {
  const opener = await open(page, 'Question that is awaited');
  await expect(opener).toHaveAttribute('aria-busy', 'true');
  await expect(opener).toBeDisabled();
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Answer: yes')).toBeVisible();
  await expect(opener).toBeFocused();
});

test('dialogs that open by themselves are queued', async ({ page }) => {
  const opener = await open(page, 'Dialogs that nobody tapped for');
  for (const name of ['Rate the app', 'An offer', 'News']) {
    await expect(page.getByRole('dialog')).toHaveCount(1);
    await expect(page.getByRole('dialog', { name })).toBeFocused();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
  }
  await expect(opener).toBeFocused();
});

test('dialogs slide in and out unless reduced motion is on', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await page.goto('/development?section=dialogs&sample=Confirmation');
  // Captured on the animation's first frame.
  await page.evaluate(() => {
    document.addEventListener('animationstart', ({ target }) => {
      const moved = new DOMMatrix(getComputedStyle(target as Element).transform).f;
      if (moved) document.body.dataset.moved = String(Math.round(moved));
    });
  });
  await page.getByRole('button', { name: 'Open' }).click();
  await expect(page.locator('body')).toHaveAttribute('data-moved', /^[1-9]\d+$/);
});
