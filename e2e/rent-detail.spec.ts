import { expect, test } from './fixture.ts';
import { choosePdf, press, tap } from './steps.ts';

const RENTER = 'finished@renter.test';
const DASHBOARD = '/simplified-rt/rent-detail';
test.use({ as: RENTER });

test('a year of rent is shown, and tracking counts as stopped only once the back end has stopped it', async ({
  page,
  sandbox,
}) => {
  const status = page.getByTestId('rent-tracking-status-label');
  await page.goto(DASHBOARD);
  await expect(status).toHaveText('Active');
  await expect(page.getByTestId('rent-tracking-months-label')).toHaveText('12');
  await expect(page.getByTestId('rent-tracking-money-label')).toHaveText('£10,740');
  await expect(page.getByText('1 / 6 / 2026')).toBeInViewport();

  await page.getByRole('link', { name: 'View all' }).click();
  await expect(page.getByText(/^Tracked - /)).toHaveCount(12);
  await page.getByRole('button', { name: 'RENT TRACKING' }).click();

  await page.getByRole('button', { name: 'Your tenancy details' }).click();
  await expect(page.getByText('£895 / per month')).toBeVisible();
  await sandbox.trouble({ on: 'DELETE /rent-tracker/settings', status: 500 });
  const stop = async () => {
    await page.getByRole('button', { name: 'Stop Rent Tracking' }).click();
    await page.getByRole('button', { name: 'Stop tracking my rent' }).click();
  };
  await stop();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(status).toHaveText('Active');
  await stop();
  await expect(page).toHaveURL(/\/home\/dovrel-grow$/);

  await page.goBack();
  await expect(status).toHaveText('Rent Tracking paused');
  await page.getByRole('button', { name: 'Setup Rent Tracking' }).click();
  await expect(page).toHaveURL(/\/rent-track/);
});

test('stopping on a page that still shows the old home does not stop the new one’s tracking', async ({
  page,
  sandbox,
}) => {
  await page.goto(DASHBOARD);
  await press(page, 'Your tenancy details');
  const { addresses } = await sandbox.renter(RENTER);
  await sandbox.renter(RENTER, { addresses: [{ ...addresses[0], id: 'next', line1: '7 Harbour Road' }, ...addresses] });
  await sandbox.control(RENTER, 'tracking.setUp');
  const stop = () => press(page, 'Stop Rent Tracking', 'Stop tracking my rent');
  await sandbox.trouble({ on: 'GET /rent-tracker/settings/', wait: 500 });
  await stop();
  await expect(page.getByText('This has changed since you opened the page')).toBeVisible();
  // Already there: a second press stops what the page shows.
  expect(await page.getByText(/Harbour Road/).isVisible()).toBe(true);
  expect((await sandbox.renter(RENTER)).tracking.settings[0].deletedAt).toBeNull();
  await stop();
  await expect(page).toHaveURL(/\/home\/dovrel-grow$/);
});

test('a bank about to expire leads to its page, and banks that fail to load are no lost bank', async ({
  page,
  sandbox,
}) => {
  const status = page.getByTestId('rent-tracking-status-label');
  await sandbox.control(RENTER, 'banks.nearExpiry');
  await sandbox.trouble({ on: 'GET /open-bank/connections', status: 500 });
  await page.goto(DASHBOARD);
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(status).toHaveText('Active');

  await page.reload();
  await expect(status).toHaveText('Bank disconnecting soon');
  await page.getByRole('button', { name: 'Reconnect Bank Account' }).click();
  await expect(page.getByTestId('can-reconnect-bank-account')).toBeVisible();
});

test('of two missed months, the one that is tapped opens', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'tracking.missLatest');
  await sandbox.control(RENTER, 'tracking.missLatest');
  const [may, april] = (await sandbox.renter(RENTER)).tracking.settings[0].missed;
  await page.goto(DASHBOARD);
  await page.getByRole('button', { name: 'Resolve April 2026' }).click();
  await expect(page).toHaveURL(new RegExp(`/missing-rt/details/payment-list/${april.id}$`));
  await page.goBack();
  await page.getByRole('button', { name: 'Resolve Now' }).click();
  await expect(page).toHaveURL(new RegExp(`/missing-rt/details/payment-list/${may.id}$`));
});

test('a new tracking counts its rent only once our team has accepted the proof', async ({ page, sandbox }) => {
  await sandbox.renter(RENTER, { tracking: { settings: [] } });
  const months = page.getByTestId('rent-tracking-months-label');
  await sandbox.control(RENTER, 'tracking.setUp');
  await page.goto(DASHBOARD);
  await expect(page.getByText('Proof of Tenancy pending verification')).toBeVisible();
  await expect(months).toHaveText('0');

  await sandbox.control(RENTER, 'tracking.reject');
  await page.reload();
  await expect(page.getByText('Message from Referencing Team')).toBeVisible();

  await sandbox.control(RENTER, 'tracking.accept');
  await sandbox.control(RENTER, 'tracking.monthPaid');
  await sandbox.control(RENTER, 'tracking.monthMissed');
  await page.reload();
  await expect(months).toHaveText('2');
  await expect(page.getByRole('button', { name: 'Resolve July 2026' })).toBeVisible();
});

test('a refused proof of tenancy is replaced, and its page closes onto the dashboard', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'tracking.reject');
  await page.goto(DASHBOARD);
  await press(page, 'Send another document', 'Change tenancy details');
  await tap(page, 'tenancy-proof');
  await choosePdf(page, 'signed.pdf');
  await press(page, 'Done');
  await tap(page, 'tracking-details-close-button');
  await expect(page).toHaveURL(DASHBOARD);
  await expect(page.getByText('Proof of Tenancy pending verification')).toBeVisible();
});
