import { expect, test } from './fixture.ts';

test.use({ as: 'halfway@renter.test', permissions: ['clipboard-read', 'clipboard-write'] });

test('a renter publishes the Leasecard, copies its link and unpublishes it', async ({ page, otherDevice, sandbox }) => {
  await page.goto('/account/public-url-settings?from=%2Fhome');
  const onOff = page.getByRole('switch', { name: 'Your Public URL' });
  await expect(onOff).not.toBeChecked();

  await sandbox.trouble({ on: 'POST /public-leasecard/activation', status: 500 });
  await onOff.click();
  await expect(page.getByText('Something went wrong')).toBeVisible();
  await expect(onOff).not.toBeChecked();

  // The link is public even if the response is lost.
  await sandbox.trouble({ on: 'POST /public-leasecard/activation', lost: true });
  await onOff.click();
  await expect(onOff).toBeChecked();
  await expect(page.getByText('Something went wrong')).toBeHidden();
  await page.getByRole('button', { name: /^Copy/ }).click();
  await expect(page.getByText('Public URL Copied')).toBeVisible();
  const copied = await page.evaluate(() => navigator.clipboard.readText());
  expect(copied).toMatch(/^http.*\?utm_source=vosta&utm_campaign=shareCode$/);
  await otherDevice.goto(copied);
  await expect(otherDevice.getByText('Credit check: ')).toBeVisible();

  await page.reload();
  await expect(onOff).toBeChecked();
  await onOff.click();
  await expect(onOff).not.toBeChecked();
  await expect(page.getByRole('button', { name: /^Copy/ })).toBeHidden();
  await otherDevice.reload();
  await expect(otherDevice.getByText('Not found')).toBeVisible();
  await page.getByTestId('header-back-button').click();
  await expect(page).toHaveURL('/home');
});
