import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { endVendorCheck } from './identityVendor.ts';
import { button } from './steps.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

const start = (page: Page) => page.getByTestId('start-idnow-verification-button').click();

const startWithPassport = async (page: Page) => {
  await page.getByTestId('passport').click();
  await start(page);
};

test('the vendor is left, fails and passes; then no photo ID, and the earlier check again', async ({
  page,
  sandbox,
}) => {
  await page.goto('/identity-verification');
  await expect(button(page, 'Continue')).toBeDisabled();
  await startWithPassport(page);
  await endVendorCheck(page, 'Stop half-way');
  await startWithPassport(page);
  await endVendorCheck(page, "It can't be verified");
  await expect(page.getByText('There was a problem verifying your Photo ID')).toBeVisible();
  await start(page);
  await endVendorCheck(page, 'It needs a closer look', 'French ID card');
  await expect(page.getByText('Your Photo ID is being verified')).toBeVisible();
  await sandbox.control(RENTER, 'identity.pass');
  await page.reload();
  await expect(page.getByText('Pass', { exact: true })).toBeVisible();

  const change = async () => {
    await button(page, 'Something changed').click();
    await page.getByTestId('update-evidence').click();
  };
  await change();
  await button(page, 'Add another document').click();
  await page.getByTestId('no-photo-id').click();
  await button(page, 'Continue').click();
  await page.getByLabel('Reason').fill('It was stolen');
  await sandbox.trouble({ on: 'POST /user/id-verification', status: 500 });
  await button(page, 'Submit').click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await button(page, 'Submit').click();
  await page.getByTestId('complete-continue-button').click();
  await expect(page.getByText('It was stolen')).toBeVisible();

  await change();
  await button(page, 'Select').click();
  await button(page, 'Continue').click();
  await expect(page.getByText('ID card', { exact: true })).toBeVisible();

  // The marker is used up, so the return screen finishes nothing a second time.
  await page.goto('/redirect-from-idnow');
  await expect(page).toHaveURL(/\/home/);
});

test('in test mode the chosen outcome is simulated, and an unfinished session keeps it', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('idnow', 'true'));
  const scenario = page.getByTestId('idnow-verification-scenario-selector').locator('select');
  await page.goto('/identity-verification/introduction');
  await startWithPassport(page);
  await scenario.selectOption({ label: 'CANCELED' });
  await page.getByTestId('idnow-verification-confirm-submission').click();
  await endVendorCheck(page, 'Stop half-way');
  await startWithPassport(page);
  await expect(scenario).toBeDisabled();
  await expect(scenario.locator('option:checked')).toHaveText('CANCELED');
});

test('a check that passed just before an outage is finished after it', async ({ page, sandbox }) => {
  await page.goto('/identity-verification/introduction');
  await startWithPassport(page);
  await sandbox.trouble({ on: 'POST /user/id-verification', status: 503 });
  await endVendorCheck(page);
  await button(page, 'Try Again').click();
  await expect(page.getByText('Pass', { exact: true })).toBeVisible();
});

test.describe('a failed return', () => {
  test.use({ expectedCrashes: /Failed to redirect from identity verification/ });

  test('says so, and the passed check can still be chosen', async ({ page, sandbox }) => {
    await page.goto('/identity-verification/introduction');
    await startWithPassport(page);
    await sandbox.trouble({ on: 'POST /user/id-verification', status: 500 });
    await endVendorCheck(page);
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await expect(page).toHaveURL(/\/home/);
    await page.goto('/identity-verification');
    await expect(page.getByText('Passport - GB')).toBeVisible();
  });
});
