import { pollUntil, widget } from './bankLinking.ts';
import { expect, test } from './fixture.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

test('a list that failed to load is retried, and a refused deletion can be tried again', async ({ page, sandbox }) => {
  await sandbox.trouble({ on: 'GET /open-bank/connections', status: 500 });
  await page.goto('/account/banks');
  await page.getByTestId('load-failure').getByRole('button').click();
  await page.getByRole('button', { name: 'Settings for Thistle Bank' }).click();
  await expect(page.getByTestId('bank-details-email')).toHaveText(RENTER);

  const { banks } = await sandbox.renter(RENTER);
  await sandbox.trouble({ on: `DELETE /open-bank/connections/${banks[0].id}`, status: 500 });
  await page.getByTestId('bank-delete').click();
  await page.getByTestId('bank-details-confirm').click();
  await page.getByRole('button', { name: 'Got it' }).click();
  await page.getByTestId('bank-delete').click();
  await page.getByTestId('bank-details-confirm').click();
  await expect(page.getByTestId('no-accounts-connected-title')).toBeVisible();
});

test('a bank closes to the list behind it', async ({ page }) => {
  await page.goto('/account');
  await page.getByTestId('connected-bank-settings').click();
  await page.getByTestId('connected-bank-name').click();
  await page.getByTestId('bank-details-close-button').click();
  await expect(page.getByTestId('connected-bank-name')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/account');
});

test('a renter who tracks their rent is warned before deleting a bank', async ({ page }) => {
  await page.goto('/account/banks');
  await page.getByRole('button', { name: 'Last used for Rent Tracking.' }).click();
  await expect(page.getByRole('heading', { name: 'Account History' })).toBeVisible();
  await page.getByTestId('bank-delete').click();
  await expect(page.getByRole('dialog')).toContainText('your rent tracking will stop within 7 days');
});

for (const [control, button] of [
  ['banks.expire', 'reconnect-bank-account'],
  ['banks.nearExpiry', 'can-reconnect-bank-account'],
] as const) {
  test(`"${button}" renews the consent`, async ({ page, sandbox, ask }) => {
    await sandbox.control(RENTER, control);
    await page.goto('/account/banks');
    await page.getByTestId('connected-bank-name').click();
    await page.getByTestId(button).click();
    await widget(page).getByRole('button', { name: 'Allow' }).click();
    const done = page.getByRole('dialog').getByRole('button').last();
    await expect(page).toHaveURL(/bank-connecting/);
    await expect(page.locator('iframe')).toHaveCount(0);
    await pollUntil(page, ask, () => done.isVisible());
    await done.click();
    await page.getByRole('button', { name: /Thistle Bank.*Proceed/ }).click();
    await expect(page.getByText('You refreshed your bank connection on 13/05/2026')).toBeVisible();
  });
}
