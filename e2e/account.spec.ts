import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';
import { expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

const storedKeys = (page: Page) => page.evaluate(() => Object.keys(localStorage));

test('the menu leads to the settings and to help, closes to its tab, and signs out', async ({ page, sandbox }) => {
  const calls = async (service: string) => (await sandbox.outside()).filter((call) => call.service === service);
  const lastChatCall = async () => (await calls('help desk'))[0]?.operation;
  await page.goto('/home/services');
  await page.getByRole('dialog', { name: 'Reference Request' }).getByTestId('top-close-button').click();
  await page.getByRole('link', { name: 'Your account' }).click();

  await page.getByTestId('account-help').click();
  await expect.poll(lastChatCall).toBe('start');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(lastChatCall).toBe('hide');

  await page.getByTestId('account-settings').click();
  await page.getByTestId('settings-notifications').click();
  const emails = page.getByRole('checkbox', { name: 'Marketing emails' });
  await sandbox.trouble({ on: 'PUT /notification-preference', status: 500 });
  await page.getByText('Marketing emails').click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await expect(emails).not.toBeChecked();
  await page.getByText('Marketing emails').click();
  await expect(emails).toBeChecked();
  await page.goBack();

  await page.getByTestId('settings-legal-docs').click();
  await page.getByTestId('settings-legal-privacy').click();
  await expect(page.getByRole('heading', { name: 'Privacy policy' })).toBeFocused();
  const policy = page.frameLocator('iframe').getByText('What we keep');
  await expect(policy).toBeVisible();
  // A page of another host keeps its storage, as vendors' widgets need.
  expect(await policy.evaluate(() => window.origin)).toMatch('http://localhost:');
  await page.getByTestId('terms_close_button').click();
  await expect(page).toHaveURL('/account/settings/legal');
  await page.goBack();
  await page.getByTestId('settings-back').click();
  await page.getByTestId('account-close-button').click();
  await expect(page).toHaveURL('/home/services');

  await page.getByRole('link', { name: 'Your account' }).click();
  await page.getByTestId('account-subscription').click();
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByTestId('account-close-button').click();
  await expect(page).toHaveURL('/home/services');

  await page.getByRole('link', { name: 'Your account' }).click();
  await page.getByTestId('account-log-out').click();
  await page.getByTestId('logout-cancel').click();
  await page.getByTestId('account-log-out').click();
  await page.getByTestId('logout-confirm').click();
  await expect(page).toHaveURL('/auth/login');
  await expect.poll(lastChatCall).toBe('end');
  expect(await storedKeys(page)).not.toContain('loginData');
});

test('failed loads are not shown as facts, and an active check prevents the deletion', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'connections.agentRequestsRightToRent');
  await sandbox.trouble({ on: 'GET /address-history', status: 500 });
  await sandbox.trouble({ on: 'GET /renter/user/check-delete-availability', status: 500 });
  await page.goto('/account/settings');
  const addresses = page.getByTestId('settings-address-history');
  await expect(addresses).toContainText("We couldn't load your addresses");
  await addresses.click();
  await expect(addresses).toContainText(/\+ 1 more Address(?!es)/);

  const check = page.waitForRequest(/check-delete-availability/);
  await page.getByRole('button', { name: 'Delete account' }).click();
  await check;
  await expect(page).toHaveURL('/delete-user/unable-to-delete');
});

test('an account whose deletion got no response is deleted all the same', async ({ page, sandbox }) => {
  await page.goto('/delete-user/confirm');
  await page.getByTestId('delete-password').fill(PASSWORD);
  await sandbox.trouble({ on: 'DELETE /renter/user/account', lost: true });
  await page.getByTestId('delete-btn').click();
  await expect(page.getByText('Your account has been deleted')).toBeVisible();
  expect(await storedKeys(page)).not.toContain('lastRenter');
});

test('a deletion needs a reason and the password, and leaves nothing of the renter', async ({ page, sandbox }) => {
  await page.goto('/account/settings');
  await page.evaluate(() => localStorage.setItem('SELECTED_ADDRESS_SM', '{}'));
  await page.getByRole('button', { name: 'Delete account' }).click();
  const proceed = page.getByTestId('delete-btn');
  await page.getByText('Other', { exact: true }).click();
  await expect(proceed).toBeDisabled();
  await page.getByTestId('delete-user-note').fill('I bought a house');
  await page.getByRole('link', { name: 'Terms' }).click();
  await page.getByTestId('terms_close_button').click();
  await proceed.click();

  const password = page.getByTestId('delete-password');
  await password.fill('wrong');
  await proceed.click();
  await expect(page.getByText('This password is not correct.')).toBeVisible();
  await expect(password).toHaveValue('wrong');

  await password.fill(PASSWORD);
  const request = page.waitForRequest(/renter\/user\/account/);
  await proceed.click();
  expect((await request).postDataJSON()).toEqual({ password: PASSWORD, reason: 'OTHER', note: 'I bought a house' });
  await expect(page.getByText('Your account has been deleted')).toBeVisible();
  await expect(page).toHaveURL('/delete-complete');
  const left = await storedKeys(page);
  for (const key of ['loginData', 'lastRenter', 'SELECTED_ADDRESS_SM']) expect(left).not.toContain(key);
  expect((await sandbox.mails())[0].subject).toBe('Your account has been deleted');
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page).toHaveURL('/welcome');
});
