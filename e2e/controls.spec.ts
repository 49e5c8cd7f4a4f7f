// The controls of forms, by keyboard alone where there is one.
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const open = (page: Page, sample: string) =>
  page.goto(`/development?section=controls&sample=${encodeURIComponent(sample)}`);

test('a text field is reached by its label, keeps the caret and the focus, and says what is wrong', async ({
  page,
}) => {
  await open(page, 'Text fields');
  await page.getByText('First name').click();
  await expect(page.getByLabel('First name')).toBeFocused();
  await expect(page.getByLabel('Email')).toHaveAccessibleDescription('required');

  // A sign that doesn't belong into an amount is dropped, and the caret stays where it was.
  const rent = page.getByLabel('Rent');
  await rent.press('Home');
  await rent.press('ArrowRight');
  await page.keyboard.type('x9');
  await page.keyboard.type('8');
  await expect(rent).toHaveValue('198,250');

  const password = page.getByLabel('Password').first();
  await password.focus();
  await page.getByRole('button', { name: 'Show password' }).first().click();
  await expect(password).toHaveAttribute('type', 'text');
  await expect(password).toBeFocused();
});

test('selects, boxes and radios answer to arrow keys and the space bar', async ({ page }) => {
  await open(page, 'Selects');
  const frequency = page.getByLabel('Payment frequency').first();
  await frequency.press('ArrowDown');
  await frequency.press('ArrowDown');
  await expect(frequency.locator('option:checked')).toHaveText('Every 2 weeks');

  await open(page, 'Radio lists');
  await page.getByRole('radio', { name: 'I moved for work' }).press('ArrowDown');
  await expect(page.getByRole('radio', { name: 'I wanted a larger home' })).toBeChecked();

  await open(page, 'Checkboxes');
  const terms = page.getByRole('checkbox', { name: 'I have read' });
  await terms.press('Space');
  await expect(terms).toBeChecked();
  // A link among the words only opens its page, and does so for the keyboard too.
  const link = page.getByRole('link', { name: 'terms of use' });
  for (const press of [() => link.click(), () => link.press('Enter')]) {
    await Promise.all([page.context().waitForEvent('page'), press()]);
    await expect(terms).toBeChecked();
  }
});
