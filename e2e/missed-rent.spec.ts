import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { press } from './steps.ts';

const RENTER = 'finished@renter.test';
const DASHBOARD = '/simplified-rt/rent-detail';
test.use({ as: RENTER });

// May and April are missed, in that order.
test.beforeEach(async ({ sandbox }) => {
  await sandbox.control(RENTER, 'tracking.missLatest');
  await sandbox.control(RENTER, 'tracking.missLatest');
});

const answer = (page: Page, question: string, name: string) =>
  page.getByRole('group', { name: question }).getByRole('button', { name }).click();

const resolveApril = async (page: Page, didPay: string) => {
  await page.goto(DASHBOARD);
  await press(page, 'Resolve April 2026');
  await answer(page, 'Do you think you made', didPay);
};

test('the older month is resolved by one payment, after a wrong one and a failure', async ({ page, sandbox }) => {
  await page.goto('/simplified-rt/rent-payments');
  await press(page, /^April 2026/);
  await page.reload();
  await answer(page, 'Do you think you made', 'Yes');
  await answer(page, 'out of these banks', 'Yes');
  await press(page, /CORNER CAFE/);
  await press(page, 'Yes update');
  await page.getByTestId('try-again-button').click();

  await sandbox.trouble({ on: 'POST /rent-tracker/missed/track/manually', status: 500 });
  await press(page, /01 Apr 2026, TRANSFER/);
  await press(page, 'No, keep the same');
  await expect(page.getByRole('alert')).toBeVisible();
  await press(page, /01 Apr 2026, TRANSFER/);
  await press(page, 'Yes update');
  await press(page, 'Go to Rent Tracking');
  await expect(page.getByTestId('rent-tracking-months-label')).toHaveText('11');
  expect((await sandbox.renter(RENTER)).tracking.settings[0]).toMatchObject({
    transactionName: 'TRANSFER TO LANDLORD',
    missed: [{ isActionTaken: false }, { paid: { paymentDate: '2026-04-01' } }],
  });
});

test('after a look at the transactions, one tap closes the questions', async ({ page }) => {
  await resolveApril(page, 'Yes');
  await answer(page, 'out of these banks', 'Yes');
  await press(page, 'RENT PAYMENT');
  await expect(page.getByText('out of these banks')).toBeVisible();
  await press(page, 'Close');
  await expect(page).toHaveURL(DASHBOARD);
});

test('a rent that was paid in parts is resolved by several payments', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'missedRent.paidInParts');
  await resolveApril(page, 'Yes');
  await answer(page, 'out of these banks', 'Yes');
  await expect(page.getByRole('button', { name: 'Done' })).toBeDisabled();
  await page.getByText('TRANSFER TO LANDLORD', { exact: true }).click();
  await page.getByText('TRANSFER TO LANDLORD 2').click();
  const request = page.waitForRequest(/track\/manually/);
  await press(page, 'Done');
  expect((await request).postDataJSON()).toMatchObject({ paymentType: 'SPLIT_PAYMENT', savePreference: false });
  await expect(page.getByText('Wahoo!')).toBeVisible();
});

test('a reason is acknowledged, and tracking called off, only once the back end has said so', async ({
  page,
  sandbox,
}) => {
  await resolveApril(page, 'No');
  const later = page.getByRole('button', { name: 'Paying it at a later date' });
  await sandbox.trouble({ on: 'PUT /rent-tracker/missed/', status: 500 });
  await later.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByText('Ok thanks')).toBeHidden();
  await later.click();
  await expect(page.getByText('Ok thanks')).toBeVisible();

  await press(page, "Couldn't afford rent");
  await answer(page, 'continue Rent Tracking', 'Yes');
  await expect(page.getByText('Having issues paying your rent?')).toBeVisible();
  await sandbox.trouble({ on: 'DELETE /rent-tracker/settings', status: 500 });
  const refused = page.waitForResponse((response) => response.status() === 500);
  await answer(page, 'continue Rent Tracking', 'No');
  await refused;
  await expect(page.getByText('Your Rent Tracking will continue')).toBeVisible();
  await answer(page, 'continue Rent Tracking', 'No');
  await expect(page.getByText('We have turned off')).toBeVisible();
  await expect(later).toBeDisabled();
  await page.getByText('Close', { exact: true }).click();
  await expect(page.getByTestId('rent-tracking-status-label')).toHaveText('Rent Tracking paused');
});

test('after a reload, a stopped tracking isn’t said to continue', async ({ page }) => {
  await resolveApril(page, 'No');
  await press(page, "Couldn't afford rent");
  await answer(page, 'continue Rent Tracking', 'No');
  await expect(page.getByText('We have turned off')).toBeInViewport({ ratio: 1 });
  await page.reload();
  await answer(page, 'Do you think you made', 'No');
  await expect(page.getByText('Why didn’t you make')).toBeVisible();
  await expect(page.getByText('We have turned off')).toBeHidden();
  await press(page, 'Paying it at a later date');
  await expect(page.getByText('Close', { exact: true })).toBeVisible();
  await expect(page.getByText('We have turned off')).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('Tracking will continue')).toBeHidden();
});

test('the tracking of the new home goes on when a rent missed at the old one is explained', async ({
  page,
  sandbox,
}) => {
  await sandbox.control(RENTER, 'tracking.setUp');
  const { tracking } = await sandbox.renter(RENTER);
  tracking.settings[0].address = { ...tracking.settings[0].address, id: 'new-home', postCode: 'LS2 7EW' };
  await sandbox.renter(RENTER, { tracking });
  await resolveApril(page, 'No');
  await press(page, 'Moved house');
  await answer(page, 'Are you renting', 'Yes');
  await press(page, 'Create a new tenancy');
  await expect(page).toHaveURL(DASHBOARD);
  const { settings } = (await sandbox.renter(RENTER)).tracking;
  expect(settings).toMatchObject([{ deletedAt: null }, { missed: [{}, { actionTaken: 'RENTING_NEW_HOUSE' }] }]);
});

for (const [isRenting, button, actionTaken, url] of [
  ['Yes', 'Create a new tenancy', 'RENTING_NEW_HOUSE', /\/rent-track/],
  ['No', 'Ok turn off Rent Tracking', 'STOPPED_TRACKING', /rent-detail$/],
] as const) {
  test(`after moving house, "${button}" leaves once the tracking has stopped`, async ({ page, sandbox }) => {
    await resolveApril(page, 'No');
    await press(page, 'Moved house');
    await answer(page, 'Are you renting', isRenting);
    await sandbox.trouble({ on: 'DELETE /rent-tracker/settings', status: 500 });
    await press(page, button);
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await press(page, button);
    await expect(page).toHaveURL(url);
    const [tracking] = (await sandbox.renter(RENTER)).tracking.settings;
    expect(tracking).toMatchObject({ deletedAt: expect.any(String), missed: [{}, { actionTaken }] });
  });
}
