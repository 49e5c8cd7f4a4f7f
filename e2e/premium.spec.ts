import type { Page } from '@playwright/test';
import { allowBank, pollUntil } from './bankLinking.ts';
import { expect, test } from './fixture.ts';
import { button } from './steps.ts';

const RENTER = 'premium@renter.test';
const CHECK = 'POST /premium/credit-check';
test.use({ as: RENTER });

const agreeAndRun = async (page: Page) => {
  await page.getByText('These details are right').click();
  await button(page, 'Run my credit check').click();
};

const sentChecks = (page: Page) => {
  const bodies: { dateOfBirth: string; currentAddress: { line1: string; startDate: string } }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/premium/credit-check')) bodies.push(request.postDataJSON());
  });
  return bodies;
};

test('a subscriber goes from the hub through identity, bank and check to the dashboard', async ({
  page,
  sandbox,
  ask,
}) => {
  await sandbox.control(RENTER, 'premium.forget');
  await sandbox.control(RENTER, 'premium.forgetPhotoId');
  await sandbox.renter(RENTER, { banks: [] });
  await page.goto('/dovrel-prem');
  await expect(page.getByTestId('step-creditCheck')).toContainText('Confirm your identity first');

  await page.getByTestId('step-idVerification').click();
  await button(page, 'Start the ID check').click();
  await button(page, 'It needs a closer look').click();
  await expect(page.getByText('Your ID is being checked')).toBeVisible();
  await button(page, 'Continue').click();
  await expect(page.getByTestId('step-idVerification')).toContainText('Being checked');
  await sandbox.control(RENTER, 'identity.pass');
  await button(page, 'Check again').click();
  await expect(page.getByTestId('step-idVerification')).toContainText('Done');

  await page.getByTestId('step-bankConnection').click();
  await button(page, 'Connect a bank').click();
  await allowBank(page, 'Thistle');
  await pollUntil(page, ask, () => button(page, 'Add another bank').isVisible());
  await button(page, 'Continue').click();
  await expect(page.getByTestId('step-bankConnection')).toContainText('Done');

  await page.getByTestId('step-creditCheck').click();
  await expect(button(page, 'Run my credit check')).toBeDisabled();
  await agreeAndRun(page);
  await expect(page.getByRole('dialog').getByRole('img', { name: /612/ })).toBeVisible();
  await button(page, 'See your credit insights').click();
  await expect(page.getByRole('heading', { name: 'Your credit insights' })).toBeVisible();
});

test('a refused check passes after a correction, with the match that the renter chose', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'premium.forget');
  await sandbox.control(RENTER, 'premium.refuseDetails');
  const checks = sentChecks(page);
  await page.goto('/dovrel-prem/cc-confirm');
  await agreeAndRun(page);
  await expect(page.getByText('Issue with your personal details.')).toBeVisible();

  const { addresses } = await sandbox.renter(RENTER);
  const moveTo = (postCode: string) =>
    sandbox.renter(RENTER, { addresses: addresses.map((address) => ({ ...address, flat: '', postCode })) });
  await moveTo('ZZ1 1AA');
  await button(page, 'Check your details').click();
  await agreeAndRun(page);
  await expect(page.getByText('Equifax couldn’t find your current address')).toBeVisible();

  await moveTo('EH1 1AA');
  await page.getByText('Edit address').click();
  await page.getByTestId('address-details-done-button').click();
  await button(page, 'Go ahead').click();
  await agreeAndRun(page);
  await page.getByRole('dialog').getByText('Flat 2').click();
  await button(page, 'Use this address').click();
  await expect(page.getByRole('heading', { name: 'Your credit score is in' })).toBeVisible();
  const day = expect.stringMatching(/^\d{4}-\d\d-\d\d$/);
  expect(checks).toHaveLength(2);
  expect(checks[1]).toMatchObject({ dateOfBirth: day, currentAddress: { line1: 'Flat 2', startDate: day } });
});

test('a check whose response was lost is no refusal, and is not sent again', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'premium.forget');
  let sent = 0;
  await page.route('**/premium/credit-check', async (route) => {
    sent += 1;
    await route.fetch();
    await route.abort();
  });
  await page.goto('/dovrel-prem/cc-confirm');
  await agreeAndRun(page);
  await expect(page.getByText('We didn’t get the result of your check')).toBeVisible();
  await button(page, 'Run my credit check').click();
  await expect(page.getByRole('heading', { name: 'Your credit score is in' })).toBeVisible();
  expect(sent).toBe(1);
});

test('a refusal that arrives after the renter has left moves nobody', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'premium.forget');
  await sandbox.trouble({ on: CHECK, status: 400 });
  const left = Promise.withResolvers<void>();
  await page.route('**/premium/credit-check', (route) => left.promise.then(() => route.continue()));
  await page.goto('/dovrel-prem/cc-confirm');
  await agreeAndRun(page);
  await expect(page.getByRole('heading', { name: 'Finding your credit report' })).toBeVisible();
  await button(page, 'Go back').click();
  await expect(page.getByTestId('step-creditCheck')).toBeVisible();
  left.resolve();
  await page.waitForEvent('requestfinished', (request) => request.url().endsWith('/premium/credit-check'));
  await page.getByTestId('step-bankConnection').click();
  await expect(button(page, 'Add another bank')).toBeVisible();
});

test('a check that passes after the renter has come back to it is not run again', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'premium.forget');
  const reopened = Promise.withResolvers<void>();
  await page.route('**/premium/credit-check', (route) => reopened.promise.then(() => route.continue()));
  await page.goto('/dovrel-prem/cc-confirm');
  await agreeAndRun(page);
  await expect(page.getByRole('heading', { name: 'Finding your credit report' })).toBeVisible();
  await button(page, 'Go back').click();
  await page.getByTestId('step-creditCheck').click();
  await expect(button(page, 'Run my credit check')).toBeVisible();
  reopened.resolve();
  await expect(button(page, 'See your credit insights')).toBeVisible();
});

test('an insight leads into the report, whose tabs keep one row open', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'premium.judgment');
  await page.goto('/dovrel-prem/cc-details');
  await button(page, 'What to watch (2)').click();
  await page.getByRole('button', { name: /CCJ’s on your report/ }).click();
  await page.getByTestId('action-button').click();
  await expect(page).toHaveURL(/dovrel-credit-history\/1$/);
  await page.getByTestId('public-info-btn').click();
  await expect(page.getByText('Active CCJs')).toBeVisible();
  await expect(page.getByText('Woo!')).toHaveCount(0);
  await expect(page.getByTestId('your-detail-btn')).toHaveAttribute('aria-expanded', 'false');

  await page.getByRole('tab', { name: 'Accounts' }).click();
  await expect(page.getByText('Current balance: £1,284.50')).toBeVisible();
  await expect(page.getByText('inactive')).toHaveCount(0);
  await page.getByRole('switch').click();
  await expect(page.getByText('inactive')).toHaveCount(2);
  await expect(page).toHaveURL(/dovrel-credit-history\/1$/);
});

test('the settings that the report opens lead back to it', async ({ page }) => {
  await page.goto('/dovrel-prem/cc-details/dovrel-credit-history/1');
  await page.getByTestId('update-detail-btn').click();
  await page.getByTestId('settings-back').click();
  await expect(page).toHaveURL(/dovrel-credit-history\/1$/);
});

test('a refusal links to the FAQ', async ({ page, context, sandbox }) => {
  await sandbox.renter(RENTER, { premium: { check: { refusal: 'INSIGHT_NOT_FOUND' } } });
  await page.goto('/dovrel-prem/cc-reject');
  const opened = context.waitForEvent('page');
  await button(page, 'Read the FAQ').click();
  await expect(await opened).toHaveURL(/FAQs-Credit-profile$/);
});

test.describe('without Premium', () => {
  test.use({ as: 'standard@renter.test' });

  test('the set-up leads to the education page', async ({ page }) => {
    await page.goto('/dovrel-prem/cc-confirm');
    await expect(page).toHaveURL('/dovrel-prem/cc-details/edu-credit/NO_PREM');
  });
});
