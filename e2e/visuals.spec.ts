// The browser's half of the slider, the tabs and the story.
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const open = (page: Page, sample: string) =>
  page.goto(`/development?section=visuals&sample=${encodeURIComponent(sample)}`);

test('a slider reports each step, but a release only when the key or the pointer is let go', async ({ page }) => {
  await open(page, 'Sliders');
  const slider = page.getByRole('slider', { name: 'Monthly rent' });
  await slider.focus();
  await page.keyboard.down('ArrowRight');
  // A second down without an up is a held key that repeats. The label reaches £950 while £850
  // stays saved, until the key goes up.
  await page.keyboard.down('ArrowRight');
  await expect(slider).toHaveAttribute('aria-valuetext', '£950 a month');
  await expect(page.getByText('£850 saved')).toBeVisible();
  await page.keyboard.up('ArrowRight');
  await expect(page.getByText('£950 saved')).toBeVisible();

  await slider.hover();
  await page.mouse.down();
  // The drag ends in the corner of the page, off the slider. It still counts, and gives £0 rather
  // than less.
  await page.mouse.move(0, 0, { steps: 4 });
  await expect(page.getByText('£0 a month, £950 saved')).toBeVisible();
  await page.mouse.up();
  await expect(page.getByText('£0 a month, £0 saved')).toBeVisible();
});

test('a row of tabs is one tab stop, with arrow keys inside it', async ({ page }) => {
  await open(page, 'Tabs');
  // press focuses Insights first. Tab then leaves its whole row, so the arrow key works in the
  // next stop.
  await page.getByRole('tab', { name: 'Insights' }).press('Tab');
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('tab', { name: "You've already paid a deposit", selected: true })).toBeFocused();
  await expect(page.getByRole('tabpanel').getByRole('listitem')).toHaveCount(2);
});

test('a story waits under the pointer and for the keyboard, and then runs to its end', async ({ page }) => {
  // Installed before the page opens, so that the story's timers run on this clock.
  await page.clock.install();
  await open(page, 'Story');
  const bars = page.getByRole('slider', { name: 'Story' });
  await page.getByTestId('story-pages').hover();
  await page.clock.fastForward(8000);
  await expect(bars).toHaveAttribute('aria-valuetext', 'Page 1 of 3');

  // Takes the pointer off the pages, so that from here on the keyboard focus alone holds the
  // story.
  await page.getByTestId('close-icon').hover();
  await page.getByTestId('close-icon').press('Tab');
  await page.keyboard.press('End');
  await expect(page.getByText('Keep it growing')).toBeVisible();
  await page.clock.fastForward(8000);
  await expect(bars).toHaveAttribute('aria-valuetext', 'Page 3 of 3');

  await bars.blur();
  // Each attempt moves the clock on by 7 seconds. The short timeout lets a failed attempt give way
  // quickly to the next.
  await expect(async () => {
    await page.clock.fastForward(7000);
    await expect(page.getByRole('button', { name: 'Watch again' })).toBeVisible({ timeout: 200 });
  }).toPass();
});
