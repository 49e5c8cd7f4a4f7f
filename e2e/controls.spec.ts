// Form controls, operated by keyboard where possible.
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';

const open = (page: Page, sample: string) =>
  page.goto(`/development?section=controls&sample=${encodeURIComponent(sample)}`);

test('a text field has a label, keeps caret and focus, and shows its error', async ({ page }) => {
  await open(page, 'Text fields');
  await page.getByText('First name').click();
  await expect(page.getByLabel('First name')).toBeFocused();
  await expect(page.getByLabel('Email')).toHaveAccessibleDescription('required');

  // An invalid character in an amount is dropped without moving the caret.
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

test('selects, checkboxes and radios respond to arrow keys and the space bar', async ({ page }) => {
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
  // A link inside the label only opens its page, by keyboard too.
  const link = page.getByRole('link', { name: 'terms of use' });
  for (const press of [() => link.click(), () => link.press('Enter')]) {
    await Promise.all([page.context().waitForEvent('page'), press()]);
    await expect(terms).toBeChecked();
  }
});
