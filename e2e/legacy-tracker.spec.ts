import { expect, test } from './fixture.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

test('the overview waits for its data, and leads to a payment and to stopping', async ({ page, sandbox }) => {
  await sandbox.trouble({ on: 'GET /rent-tracker/settings', status: 500 });
  await page.goto('/rent-tracking');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByTestId('total-rent-tracked')).toHaveText('£10,740');

  await page.getByTestId('view-all-tracked-payments').click();
  await page.getByText('Tracked - 01 / 05 / 2026').click();
  await expect(page.getByText('£895.00')).toBeVisible();
  await page.getByTestId('header-close-button').click();

  await page.getByTestId('rent-tracking-active-item').click();
  await expect(page.getByTestId('tracking-details-amount')).toHaveText('£895.00 / month');
  await sandbox.trouble({ on: 'DELETE /rent-tracker/settings', status: 500 });
  const stop = async () => {
    await page.getByTestId('tracking-details-stop-tracking').click();
    await page.getByTestId('stop-tracking-confirm').click();
  };
  await stop();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await stop();
  await expect(page.getByText('You have stopped Rent Tracking')).toBeVisible();

  await page.goBack();
  await expect(page.getByTestId('tracking-details-proof-name')).toBeVisible();
  await expect(page.getByTestId('tracking-details-stop-tracking')).toBeHidden();
});

test('a rejected proof is replaced by a file of the same name', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'tracking.reject');
  await page.goto('/rent-tracking');
  await page.getByText('Message from Referencing Team').click();
  await page.getByTestId('change-tenancy-details-button').click();
  const done = page.getByTestId('rent-tracking-next-button');
  await expect(page.getByText('Tenancy agreement.pdf')).toBeVisible();
  await expect(done).toBeDisabled();

  await page.getByRole('button', { name: /Tenancy agreement\.pdf/ }).click();
  await page.getByTestId('tenancy-proof').click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Choose File' }).click();
  const file = { name: 'Tenancy agreement.pdf', mimeType: 'application/pdf', buffer: Buffer.from('signed') };
  await (await chooser).setFiles(file);
  await expect(page.getByText(file.name, { exact: true })).toBeVisible();
  await sandbox.trouble({ on: 'PUT /rent-tracker/settings/', status: 503 });
  await done.click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await done.click();
  await page.getByTestId('tracking-details-close-button').click();
  await expect(page.getByText('Proof of Tenancy pending verification')).toBeVisible();
});

test('the wizard reopens where it was left, and a creation survives a failure and a lost response', async ({
  page,
  sandbox,
}) => {
  await sandbox.control(RENTER, 'tracking.stop');
  await page.goto('/rent-tracking/education');
  await page.getByTestId('rent-tracking-begin').click();
  await page.getByTestId('rent-tracking-next-button').click();
  await expect(page.getByText('My Home')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('rent-tracking-begin')).toBeVisible();
  await page.goForward();

  await sandbox.trouble({ on: 'POST /rent-tracker/settings', status: 500 });
  await page.getByText('My Home').click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await sandbox.trouble({ on: 'POST /rent-tracker/settings', lost: true });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByRole('heading', { name: '£10,740' })).toBeVisible();
  await page.reload();
  await page.getByTestId('rent-tracking-done').click();
  await expect(page.getByTestId('rent-tracking-active-item')).toContainText('£895 / month');
  await expect(page.getByTestId('previously-tracked')).toHaveCount(1);
});
