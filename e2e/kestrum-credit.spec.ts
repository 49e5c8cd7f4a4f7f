import { expect, test } from './fixture.ts';

const RENTER = 'premium@renter.test';
const CONFIRM = '/kestrum-credit/confirm-detail';
test.use({ as: RENTER });
test.beforeEach(({ sandbox }) => sandbox.control(RENTER, 'kestrum.close'));

test('a subscriber corrects their details and activates', async ({ page, sandbox }) => {
  await page.goto('/kestrum-credit/education/PREM');
  await page.getByTestId('get-started-btn').click();

  await page.getByText('Name', { exact: true }).click();
  await page.getByTestId('kcMiddleName').fill('Zoë');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByText(/ Zoë /)).toBeVisible();
  await page.getByText('Date of birth').click();
  await page.getByTestId('dob-month').locator('select').selectOption({ label: 'December' });
  await page.getByTestId('continue-btn').click();
  await expect(page.getByText(/ \/ 12 \/ /)).toBeVisible();

  const { startDate } = (await sandbox.renter(RENTER, {})).addresses[0];
  await page.getByText(/Bristol/).click();
  await page.getByTestId('address-edit').click();
  await page.getByTestId('address-details-house-number').fill('9');
  await page.getByTestId('done-btn').click();
  await expect(page.getByText(/^9 Station Road/)).toBeVisible();
  expect((await sandbox.renter(RENTER, {})).addresses[0].startDate).toContain(startDate.slice(0, 10));

  await page.getByTestId('active-kestrum-btn').click();
  await expect(page.getByText('Yippee! Your subscription is being reported')).toBeVisible();
  await expect(page.getByText('0 months')).toBeVisible();
});

test('old addresses are deleted and a new one is found by its postcode', async ({ page }) => {
  await page.goto(CONFIRM);
  await page.getByText(/Bristol/).click();
  await page.getByTestId('address-delete').click();
  await page.getByText(/Manchester/).click();
  await page.getByTestId('address-edit').click();
  await page.getByTestId('delete-btn').click();
  await expect(page.getByTestId('active-kestrum-btn')).toBeDisabled();

  await page.getByTestId('add-btn').click();
  await page.getByRole('textbox').or(page.getByRole('searchbox')).fill('YO1 7HH');
  await page.getByText(/^17 /).click();
  await page.getByTestId('continue-btn').click();
  await page.getByTestId('movin-check-month').locator('select').selectOption({ label: 'March' });
  await page.getByTestId('movin-check-year').locator('select').selectOption({ label: '2025' });
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText(/mar 2025 - present/i)).toBeVisible();
  await expect(page.getByTestId('active-kestrum-btn')).toBeEnabled();
});

test('only a refusal names a date, and a reload activates nothing', async ({ page, sandbox }) => {
  const comeBack = page.getByText(/1 June 2026\. Please come back and activate at that date\./);
  await sandbox.control(RENTER, 'kestrum.refuse');
  await sandbox.trouble({ on: 'POST /premium/kestrum-credit', status: 500 });
  await page.goto(CONFIRM);
  await page.getByTestId('active-kestrum-btn').click();
  await expect(page.getByText('KestrumCredit not activated')).toBeVisible();
  await expect(page.getByText(/Please come back/)).toBeHidden();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(comeBack).toBeVisible();

  await sandbox.renter(RENTER, { kestrum: { refusedUntil: 0 } });
  await page.reload();
  await expect(page).toHaveURL(CONFIRM);
  expect((await sandbox.renter(RENTER, {})).kestrum.activatedAt).toBe(0);
});
