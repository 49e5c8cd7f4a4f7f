import { expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

test('the address to move to is found, corrected, saved, opened again and deleted', async ({ page, sandbox }) => {
  await page.goto('/move-in/address-search');
  await expect(page.getByTestId('search-address-input-field')).toBeFocused();
  await page.keyboard.type('en5 4ew');
  await page.getByRole('button', { name: 'Flat 3' }).click();

  await page.getByLabel('Flat number').fill('Flat 5');
  await page.getByLabel('Postcode').fill('');
  await expect(page.getByText('Postcode is required.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled();
  await page.getByLabel('Postcode').fill('EN5 4EX');
  await sandbox.trouble({ on: 'POST /renter-moving/move/address', status: 500 });
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByLabel('Flat number')).toHaveValue('Flat 5');
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page).toHaveURL(/\/move-in$/);

  const saved = (await sandbox.renter(RENTER)).moving.address!;
  expect(saved).toMatchObject({ line1: 'Flat 5', flat: 'Flat 5', postCode: 'EN5 4EX' });
  await page.goto(`/move-in/address/${saved.id}`);
  await expect(page.getByLabel('Flat number')).toHaveValue('Flat 5');
  await page.getByRole('button', { name: 'Delete' }).click();
  await page.getByRole('button', { name: 'Yes, Delete it' }).click();
  await expect(page).toHaveURL(/\/move-in$/);
  expect((await sandbox.renter(RENTER)).moving.address).toBeUndefined();
});

test('typing during a postcode lookup shows the results for the latest text', async ({ page, sandbox }) => {
  const lookup = 'POST /lookup-address';
  const isAsked = () => page.waitForRequest((request) => request.url().endsWith('/lookup-address'));
  await page.goto('/move-in/address-search');
  const field = page.getByTestId('search-address-input-field');
  await sandbox.trouble({ on: lookup, wait: 3000 });
  const first = isAsked();
  await field.fill('BS6 5Q');
  await first;
  await field.fill('BS6 5QA');
  await expect(page.getByTestId('address-result').first()).toContainText('BS6 5QA');

  await sandbox.trouble({ on: lookup, status: 500 });
  await field.fill('M14 5TP');
  await expect(page.getByTestId('load-failure')).toContainText('Something went wrong!');
  await expect(field).toHaveValue('M14 5TP');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByTestId('address-result').first()).toContainText('M14 5TP');
  await field.fill('');
  await page.getByRole('button', { name: 'Enter Address Manually' }).click();
  await expect(page.getByLabel('Country')).toHaveValue(/./);
  await expect(page.getByLabel('Street')).toHaveValue('');
});
