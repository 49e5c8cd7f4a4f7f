import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { choosePdf } from './steps.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

const addSaving = async (page: Page, type: string, amount: string) => {
  await page.goto('/savings');
  await page.getByTestId('add-another-button').click();
  await page.getByTestId('source_name').fill('Deposit fund');
  await page.getByTestId('source_type').getByRole('combobox').selectOption(type);
  await page.getByTestId('source_save_button').click();
  // The heading comes with the data.
  await expect(page.getByRole('heading', { name: 'Deposit fund' })).toBeFocused();
  await page.getByTestId('saving_salary').fill(amount);
};

test('a saving is proved by balances, and failed writes stay on their page', async ({ page, sandbox }) => {
  await addSaving(page, 'Current account', '4000');
  await page.getByRole('button', { name: 'Verify with Open Banking' }).click();
  await page.getByText('Thistle').click();
  await expect(page.getByTestId('total-amount')).toHaveText('Available Savings £6,200.00');
  await sandbox.trouble({ on: 'POST /savings/', status: 500 });
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await page.getByRole('button', { name: 'Save', exact: true }).click();
  await expect(page.getByText('£6,200.00 Available')).toBeVisible();

  await page.getByTestId('saving_salary').fill('4500');
  await page.getByTestId('submit-button').click();
  await expect(page).toHaveURL('/success/savings?verificationType=BANK');
  expect((await sandbox.renter(RENTER)).savings[1]).toMatchObject({ amount: 4500, submittedAt: expect.any(Number) });

  // Another type drops the evidence.
  await page.goto('/savings');
  await page.getByText('Deposit fund').click();
  await page.getByTestId('saving_edit').click();
  await page.getByTestId('warning-continue').click();
  await page.getByTestId('source_type').getByRole('combobox').selectOption('Savings account');
  await page.getByTestId('source_save_button').click();
  await expect(page.getByRole('button', { name: 'Verify with Open Banking' })).toBeVisible();
});

test('an ISA is proved by a document, and a late save never reaches another saving', async ({ page, sandbox }) => {
  await addSaving(page, 'ISA', '9');
  await expect(page.getByText('Provide supporting evidence')).toBeVisible();
  await sandbox.trouble({ on: 'PATCH /savings/', wait: 800 });
  await page.getByTestId('saving_salary').fill('900');
  await page.getByRole('button', { name: 'Savings', exact: true }).click();
  await page.getByText('Rainy day').click();
  await expect.poll(async () => (await sandbox.renter(RENTER)).savings[1].amount).toBe(900);
  await expect(page.getByTestId('saving_salary')).toHaveValue('6,200');

  await page.goto('/savings/unknown');
  await page.getByText('Deposit fund').click();
  await page.getByRole('button', { name: 'Upload Documents' }).click();
  await page
    .getByText(/statement/i)
    .first()
    .click();
  await page.getByRole('button', { name: 'Upload Documents' }).click();
  await choosePdf(page, 'isa.pdf');
  await expect(page.getByText('Document categorised successfully')).toBeVisible();

  // A submission waits for a running upload, also after a visit elsewhere, and stays if the upload fails.
  const { promise: isCut, resolve: cut } = Promise.withResolvers<void>();
  await page.route('**/sandbox/upload/*', (route) => isCut.then(() => route.abort()), { times: 1 });
  await page.getByRole('button', { name: 'Upload Documents' }).click();
  await choosePdf(page, 'late.pdf');
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByRole('button', { name: 'Savings', exact: true }).click();
  await page.getByText('Deposit fund').click();
  await page.getByText('1 Document').click();
  await expect(page.getByRole('progressbar', { name: 'Uploading late.pdf' })).toBeVisible();
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.getByTestId('submit-button').click();
  cut();
  await expect(page.getByTestId('error-toast')).toContainText('late.pdf');
  await expect(page.getByText('1 Document')).toBeVisible();
  expect((await sandbox.renter(RENTER)).savings[1].submittedAt).toBeUndefined();
  await page.getByTestId('submit-button').click();
  await expect(page).toHaveURL('/success/savings?verificationType=MANUAL');
});
