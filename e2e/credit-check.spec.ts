import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { TODAY } from './today.ts';
import { button } from './steps.ts';

const RENTER = 'halfway@renter.test';
const CHECK = 'POST /user/credit-check';
test.use({ as: RENTER });

const confirmDetails = async (page: Page) => {
  await expect(page.getByRole('checkbox')).toBeEnabled();
  await page.getByText('By providing this information').click();
  await page.getByTestId('confirm-button').click();
};

const runCheck = async (page: Page) => {
  await page.goto('/address-history/list');
  await page.getByTestId('credit-check-next').click();
};

/** Goes back while the check runs, and waits for its end. */
const leaveRunningCheck = async (page: Page) => {
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/user/credit-check', (route) => isReleased.then(() => route.continue()), { times: 1 });
  await runCheck(page);
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  await page.goBack();
  const statuses = page.waitForResponse('**/statuses/passport/v2');
  release();
  await statuses;
};

const saveAddress = async (page: Page, year: string) => {
  await page.getByTestId('credit-check-month').locator('select').selectOption({ label: 'March' });
  await page.getByTestId('credit-check-year').locator('select').selectOption({ label: year });
  await page.getByTestId('address-details-done-button').click();
};

test('a renter completes their details, passes the check once, and later has to redo it', async ({ page, sandbox }) => {
  await page.goto('/credit-check');
  await page.getByTestId('credit-check-begin').click();
  await expect(page.getByTestId('credit-history')).toContainText('Add');
  await expect(page.getByRole('checkbox')).toBeDisabled();

  await page.getByTestId('credit-history').click();
  await page.getByTestId('positive-adverse-answer').click();
  await expect(button(page, 'Save and continue')).toBeDisabled();
  await page.getByTestId('description').fill('A judgment in 2022');
  await sandbox.trouble({ on: 'POST /user/adverse-credit-details', status: 500 });
  await button(page, 'Save and continue').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await button(page, 'Save and continue').click();
  await page.getByTestId('nationality').click();
  await page.getByTestId('nationality-field').locator('select').selectOption({ label: 'Ireland' });
  await page.getByTestId('confirm-nationality').click();
  await expect(page.getByTestId('nationality')).toContainText('Ireland');
  await confirmDetails(page);

  // Going back while the check runs must not send a second one.
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/user/credit-check', (route) => isReleased.then(() => route.fallback()));
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  await page.goBack();
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  release();
  await expect(page.getByTestId('credit-check-experian-status')).toHaveText('Good');
  await page.reload();
  await expect(page.getByTestId('credit-check-indicator')).toBeVisible();
  expect((await sandbox.renter(RENTER)).creditCheck.attempts).toBe(1);

  await page.goto('/credit-check');
  await expect(page.getByTestId('cc-status')).toHaveText('Complete');
  await expect(page.getByText('A judgment in 2022')).toBeVisible();

  await page.goto('/account/settings/edit/full-name');
  await page.getByTestId('credit-check-middle-name').fill('Anna Maria');
  await page.getByTestId('credit-check-confirm-name').click();
  await button(page, 'Go ahead').click();
  await expect(page.getByTestId('settings-name')).toContainText('Hari Anna Maria Whitfield');
  await page.goto('/credit-check');
  await expect(page.getByRole('heading', { name: 'Redo your credit check' })).toBeVisible();
});

test('an error is retried with a reason, then no file is found and the attempts run out', async ({ page, sandbox }) => {
  await sandbox.renter(RENTER, {
    account: { adverseCredit: { isAdverseCreditDetails: false } },
    creditCheck: { attempts: 2 },
  });
  await sandbox.control(RENTER, 'creditCheck.nextFails');
  await runCheck(page);
  await expect(page.getByText('Code: DSPV99')).toBeVisible();

  await sandbox.control(RENTER, 'creditCheck.nextIsNotFound');
  await page.getByTestId('credit-check-retry').click();
  await page.getByTestId('retry-reason').fill('It was down');
  await page.getByTestId('retry-reason-submit').click();
  await expect(page).toHaveURL('/account-details/confirm');
  await confirmDetails(page);
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByText("We couldn't find your credit profile.")).toBeVisible();
  expect((await sandbox.renter(RENTER)).creditCheck.retryReason).toBe('It was down');

  await page.getByTestId('credit-check-retry').click();
  await expect(page.getByText('You have reached your credit check limit')).toBeVisible();
  await runCheck(page);
  await expect(page).toHaveURL('/credit-check/failed/LIMITS');
});

test('a check whose result fails to load stays good, and one that is refused says so', async ({ page, sandbox }) => {
  await page.goto('/address-history/list');
  await expect(page.getByTestId('credit-check-next')).toBeEnabled();
  await sandbox.trouble({ on: 'GET /statuses/passport/v2', status: 500, times: 2 });
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByText('We sent your credit check')).toBeVisible();
  await button(page, 'Try Again').click();
  await expect(page.getByTestId('credit-check-indicator')).toBeVisible();

  await sandbox.trouble({ on: CHECK, status: 500 });
  await runCheck(page);
  await expect(page.getByText('Code: Experian Unavailable')).toBeVisible();
});

test('a check whose result is unseen or late costs one attempt', async ({ page, sandbox }) => {
  await leaveRunningCheck(page);
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByTestId('credit-check-indicator')).toBeVisible();
  expect((await sandbox.renter(RENTER)).creditCheck.attempts).toBe(1);

  // The next one is a new check. The connection drops long before the agency responds.
  await page.route('**/user/credit-check', (route) => route.abort(), { times: 1 });
  await runCheck(page);
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  await page.reload();
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  const { result } = (await sandbox.renter(RENTER)).creditCheck;
  await sandbox.renter(RENTER, { creditCheck: { result: { ...result, updatedAt: TODAY.toISOString() } } });
  await page.clock.fastForward(5000);
  await expect(page.getByTestId('credit-check-indicator')).toBeVisible();

  await page.route('**/user/credit-check', (route) => route.abort(), { times: 1 });
  await runCheck(page);
  await expect(page.getByText("We're finding your credit profile.")).toBeVisible();
  await page.clock.fastForward('05:00');
  await expect(page.getByText('We don’t have your result yet')).toBeVisible();
});

test('a result that was seen elsewhere does not take the place of a retry', async ({ page, sandbox }) => {
  await sandbox.renter(RENTER, { account: { adverseCredit: { isAdverseCreditDetails: false } } });
  await sandbox.control(RENTER, 'creditCheck.nextIsNotFound');
  await leaveRunningCheck(page);
  await page.goto('/credit-check');
  await page.getByTestId('credit-check-retry').click();
  await page.getByTestId('retry-reason').fill('My name was wrong');
  await page.getByTestId('retry-reason-submit').click();
  await confirmDetails(page);
  await page.getByTestId('credit-check-next').click();
  await expect(page.getByTestId('credit-check-indicator')).toBeVisible();
  expect((await sandbox.renter(RENTER)).creditCheck.attempts).toBe(2);
});

test('a check in review warns before an address is added, a passed one before a deletion', async ({
  page,
  sandbox,
}) => {
  await sandbox.control(RENTER, 'creditCheck.nextIsReviewed');
  await runCheck(page);
  await expect(page).toHaveURL('/success/credit-check?type=MANUAL');
  await page.goto('/account/settings/edit/addressHistory');
  await page.getByTestId('add-another-button').click();
  await expect(page.getByText('This will invalidate your ‘In Review’ credit check')).toBeVisible();
  await button(page, 'Go ahead').click();
  await expect(page).toHaveURL('/address-history/search');

  await sandbox.control(RENTER, 'creditCheck.pass');
  await page.goto('/references/landlord/new-reference');
  await page.getByTestId('address-settings').last().click();
  await page.getByTestId('address-delete').click();
  await expect(page.getByText('you will need to redo your credit check')).toBeVisible();
  await page.goto('/account/settings/edit/addressHistory');
  await page.getByTestId('current-address-form').last().click();
  await page.getByTestId('address-delete').click();
  await expect(page.getByText('you will need to redo your credit check')).toBeVisible();
  await page.getByTestId('yes-delete-button').click();
  await expect(page.getByText('Address was successfully deleted.')).toBeVisible();
  await expect(page.getByTestId('current-address-form')).toHaveCount(1);
});

test('an edit from the settings keeps its entry through the search, and returns there', async ({ page, sandbox }) => {
  await page.goto('/account/settings/edit/addressHistory');
  await page.getByTestId('current-address-form').first().click();
  await page.getByTestId('address-edit').click();
  await expect(page.getByLabel('Postcode')).toHaveValue('BS6 5QA');
  await page.getByRole('button', { name: /Search\s+address/ }).click();
  await page.getByTestId('search-address-input-field').fill('LS1 4AP');
  await page.getByTestId('address-result').first().click();
  await sandbox.trouble({ on: `PUT /address-history/${(await sandbox.renter(RENTER)).addresses[0].id}`, status: 500 });
  await page.getByTestId('address-details-done-button').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByTestId('address-details-done-button').click();
  await expect(page).toHaveURL('/account/settings/edit/addressHistory');
  await expect(page.getByTestId('current-address-form')).toHaveText([/LS1 4AP/, /M14 5TP/]);
});

test('an address whose response was lost is saved once', async ({ page, sandbox }) => {
  await page.goto('/address-history/search');
  await page.getByTestId('search-address-input-field').fill('LS1 4AP');
  await page.getByTestId('address-result').first().click();
  await sandbox.trouble({ on: 'POST /address-history', lost: true });
  await saveAddress(page, '2015');
  await expect(page.getByTestId('current-address-form')).toHaveText([/BS6 5QA/, /M14 5TP/, /LS1 4AP/]);
});

test.describe('a newcomer', () => {
  test.use({ as: 'new@renter.test' });

  test('types an address abroad and declares that they have no UK history', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /experian/config/uk-addresses-months', status: 500 });
    await page.goto('/address-history/list');
    await expect(page.getByTestId('load-failure')).toBeVisible();
    await page.getByTestId('add-another-address').click();
    await button(page, 'Enter Address Manually').click();
    await page.getByLabel('House number').fill('8');
    await page.getByLabel('Street').fill('Rue Oberkampf');
    await page.getByLabel('Town / City').fill('Paris');
    await page.getByLabel('Country').selectOption({ label: 'France' });
    await page.getByLabel('Postcode').fill('75011');
    await saveAddress(page, `${TODAY.getUTCFullYear() - 1}`);

    await page.getByTestId('credit-check-next').click();
    await page.getByTestId('proceed-anyway-button').click();
    await expect(page.getByText('at least 6 months in the last 3 years')).toBeVisible();
    await page.getByTestId('credit-check-non-uk-next').click();
    await expect(page).toHaveURL('/success/non-uk');
  });
});

test('a refused phone number and a failed birth date stay on their pages until saved', async ({ page, sandbox }) => {
  await page.goto('/account/settings');
  await page.getByTestId('settings-phone').click();
  await sandbox.trouble({ on: 'GET /user/validate-phone', status: 409 });
  await page.getByTestId('credit-check-confirm-phone').click();
  await expect(page.getByText('Number validation failed')).toBeVisible();
  await page.getByTestId('credit-check-phone-number').fill('07700900999');
  await page.getByTestId('credit-check-confirm-phone').click();
  await expect(page.getByTestId('settings-phone')).toContainText('7700900999');

  await page.getByTestId('settings-birthday').click();
  await page.getByTestId('account-details-year').locator('select').selectOption({ label: '1990' });
  await sandbox.trouble({ on: 'PUT /user', status: 500 });
  await page.getByTestId('credit-check-confirm-date').click();
  await expect(page.getByTestId('age-notification-error')).toBeVisible();
  await page.getByTestId('credit-check-confirm-date').click();
  await expect(page.getByTestId('settings-birthday')).toContainText('1990');
});
