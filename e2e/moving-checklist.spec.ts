import type { Locator } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button, press } from './steps.ts';

const RENTER = 'new@renter.test';
test.use({ as: RENTER });

/** The input lies behind its label. */
const toggle = (checkbox: Locator) => checkbox.locator('..').click();

test('the checklist goes from its date to "complete", through failed saves', async ({ page, sandbox }) => {
  const checklist = async () => (await sandbox.renter(RENTER)).moving.checklist;
  await sandbox.renter(RENTER, { moving: { whyJoined: { answer: 'MOVING_IN_PROGRESS' } } });
  await page.goto('/home');
  await press(page, /Get ready to move/);
  await press(page, 'Cancel');
  expect((await checklist()).status).toBeUndefined();

  await press(page, /Get ready to move/);
  const date = page.getByPlaceholder('dd / mm / yyyy');
  await date.pressSequentially('12052026');
  await expect(page.getByText('Please enter future date')).toBeVisible();
  await expect(button(page, 'Save')).toBeDisabled();
  await date.fill('23/05/2026');
  for (const on of ['PUT /renter-moving/checklist/moving-date', 'PUT /renter-moving/checklist']) {
    const message = `No ${on.length}`;
    await sandbox.trouble({ on, status: 500, message });
    await press(page, 'Save');
    await expect(page.getByText(message)).toBeVisible();
  }
  await press(page, 'Save');
  await expect(page.getByText('0/6 Completed')).toBeVisible();
  await expect(button(page, 'Move in date: 23/05/2026')).toBeVisible();
  await expect(page.getByText('10', { exact: true })).toBeVisible();
  expect(await checklist()).toEqual({ position: 'TOP', status: 'INPROGRESS', date: '2026-05-23T00:00:00.000Z' });

  const broadband = page.getByRole('checkbox', { name: 'Set up broadband' });
  await sandbox.trouble({ on: 'POST /marketing-partners/renter/offers/selected', status: 500, message: 'Not ticked' });
  await toggle(broadband);
  await expect(page.getByText('Not ticked')).toBeVisible();
  await expect(broadband).not.toBeChecked();

  await press(page, /Also Important/);
  // `all` doesn't wait for the section to unfold.
  await expect(page.getByRole('checkbox')).toHaveCount(6);
  for (const box of (await page.getByRole('checkbox').all()).slice(1)) await toggle(box);
  await expect(page.getByText('5/6 Completed')).toBeVisible();
  await page.getByRole('link', { name: 'More about: Set up broadband' }).click();
  await press(page, 'Mark as complete');
  await expect(button(page, 'Complete')).toBeVisible();
  await press(page, 'Back to checklist');
  await expect(page.getByText('Checklist complete!')).toBeVisible();
  await press(page, 'Done');

  await page.reload();
  await press(page, 'Move in date: 23/05/2026');
  await press(page, "I don't know yet");
  await expect(button(page, "Move in date: Don't know")).toBeVisible();
  await expect(page.getByText('6/6 Completed')).toBeVisible();
  await expect(page.getByText('Checklist complete!')).toBeHidden();

  await press(page, /High Priority/);
  await toggle(broadband);
  await expect(page.getByText('5/6 Completed')).toBeVisible();
  await toggle(broadband);
  await expect(page.getByText('Checklist complete!')).toBeVisible();
});
