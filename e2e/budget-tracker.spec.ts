import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button } from './steps.ts';

const RENTER = 'finished@renter.test';
const DASHBOARD = '/budget-tracker/dashboard';
test.use({ as: RENTER });

const link = (page: Page, name: string | RegExp) => page.getByRole('link', { name });

/** Runs the page's clock from poll to poll until the check passes. */
const pollUntil = (page: Page, check: () => Promise<boolean>) =>
  expect
    .poll(
      async () => {
        if (await check()) return true;
        await page.clock.runFor(1000);
        return false;
      },
      { intervals: [100], timeout: 20_000 },
    )
    .toBe(true);

test('an import is cancelled, starts without a response, fails to start, fails, and then leads to the stories', async ({
  page,
  sandbox,
}) => {
  await sandbox.control(RENTER, 'budgeting.forgetImport');
  await page.goto('/home/services');
  await page.getByRole('dialog', { name: 'Our offers for movers' }).getByRole('button', { name: 'Close' }).click();
  await page.getByText('Budget tracker').click();
  await button(page, 'Start Tracking').click();
  await button(page, 'Cancel').click();
  await expect(page).toHaveURL('/budget-tracker');

  await sandbox.trouble({ on: 'POST /budgeting', lost: true });
  await button(page, 'Start Tracking').click();
  await expect(page.getByText('We couldn’t confirm the import')).toBeVisible();
  await sandbox.trouble({ on: 'POST /budgeting', status: 500 });
  await sandbox.control(RENTER, 'budgeting.failNextImport');
  await button(page, 'Retry').click();
  await expect(page.getByText('Transactions import failed')).toBeVisible();
  for (const willFail of [true, false]) {
    await pollUntil(page, () => button(page, 'Retry').isVisible());
    await button(page, 'Retry').click();
    await expect(button(page, 'Retry')).toBeHidden();
    await expect.poll(async () => (await sandbox.renter(RENTER)).budgeting.run).toMatchObject({ willFail });
    await sandbox.renter(RENTER, { budgeting: { run: { startedAt: 0 } } });
  }
  await pollUntil(page, () => page.getByText('Cash flow').isVisible());
  await button(page, 'Close').click();
  await expect(link(page, 'Rewatch your monthly spending insights')).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('/home/services');
});

test('stories that failed to load are not seen', async ({ page, sandbox }) => {
  await page.goto(DASHBOARD);
  await sandbox.trouble({ on: 'GET /budgeting/insights/stories', status: 500 });
  await button(page, 'Show me').click();
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await button(page, 'Close').click();
  await expect(button(page, 'Show me')).toBeVisible();
});

test('figures belong to the month and the accounts that the page names', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'banks.linkEveryState');
  await page.goto(DASHBOARD);
  await expect(link(page, 'Rent, £895.00')).toBeVisible();
  await link(page, 'Change Month').click();
  await sandbox.trouble({ on: 'GET /budgeting/insights', status: 500 });
  await button(page, /^April 2026/).click();
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await expect(page.getByTestId('total-spent')).toBeHidden();
  await button(page, 'Try Again').click();

  await button(page, 'All my Accounts').click();
  await page.getByRole('dialog').getByText('Thistle').click();
  await button(page, 'Cancel').click();
  await button(page, 'All my Accounts').click();
  await page.getByRole('dialog').getByText('Harbour').click();
  await page.getByRole('dialog').getByText('Northgate').click();
  await button(page, 'Confirm').click();
  await expect(button(page, '2 Accounts Selected')).toBeVisible();
  await expect(link(page, 'Rent, £0.00')).toBeVisible();

  await page.getByRole('tab', { name: 'Budgets' }).click();
  await link(page, /^Groceries/).click();
  await expect(page.getByText('April 2026')).toBeVisible();
  await expect(page.getByText('Out of £220.00')).toBeVisible();
  await expect(link(page, 'Edit budget')).toBeHidden();
});

test('a budget is set, changed and deleted, and a rejected reaction is taken back', async ({ page, sandbox }) => {
  const amount = page.getByRole('textbox', { name: 'Set a monthly budget of' });
  await page.goto(DASHBOARD);
  await sandbox.trouble({ on: 'GET /budgeting/budget', status: 500 });
  await button(page, 'Set a new budget').click();
  await page.getByRole('radio', { name: 'Household bills' }).focus();
  await page.keyboard.press('Space');
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await expect(amount).toBeHidden();
  await button(page, 'Try Again').click();
  await amount.fill('200');
  await expect(page.getByRole('img', { name: '£480 A YEAR' })).toBeVisible();
  await button(page, 'Save budget').click();

  const tip = page.getByRole('group', { name: 'Wash at 30 degrees' });
  await sandbox.trouble({ on: 'POST /budgeting/suggestions/reaction', status: 500 });
  await tip.getByRole('button', { name: 'More like this' }).click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await tip.getByRole('button', { name: 'Less like this' }).click();
  await expect(tip).toContainText("Ok! we won't show you more tips like this");

  await link(page, 'Edit budget').click();
  await amount.fill('210,00');
  // Corrected in the middle, where the caret stays.
  for (const key of ['End', 'ArrowLeft', 'ArrowLeft', '7', 'Backspace', '5']) await amount.press(key);
  await button(page, 'Save changes').click();
  await expect(page.getByText('Out of £210.50 this month')).toBeVisible();
  await page.goBack();
  await page.getByRole('tab', { name: 'Budgets' }).click();
  await link(page, /^Household bills.*gone over/).click();
  await link(page, 'Edit budget').click();
  await button(page, 'Delete budget').click();
  await expect(page.getByText('Your active budgets')).toBeVisible();
  await expect(link(page, /^Household bills/)).toBeHidden();
});

test('a transaction moves to another category, also after a failure', async ({ page, sandbox }) => {
  await page.goto(DASHBOARD);
  await link(page, /^General/).click();
  await link(page, /^24\/7 PHARMACY/).click();
  await sandbox.trouble({ on: 'PUT /budgeting/transactions', status: 500 });
  await page.getByRole('radio', { name: 'Insurance' }).click();
  await button(page, 'Confirm').click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await expect(page.getByRole('radio', { name: 'General' })).toBeChecked();
  await page.getByRole('radio', { name: 'Insurance' }).click();
  await button(page, 'Not now').click();
  await expect(page.getByText('2 Transactions')).toBeVisible();
  await page.goBack();
  await expect(link(page, 'Insurance, £22.76')).toBeVisible();
});

test('a month of 500 transactions is rendered as it is scrolled', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'budgeting.manyPayments');
  await page.goto('/budget-tracker/category-transactions/GENERAL');
  const rows = page.locator('a[aria-label^="CORNER KIOSK"]');
  await expect(page.getByText('503 Transactions')).toBeVisible();
  expect(await rows.count()).toBeLessThan(50);
  await expect(async () => {
    await rows.last().scrollIntoViewIfNeeded();
    expect(await rows.count()).toBe(500);
  }).toPass({ intervals: [50] });
  await button(page, 'April 2026').click();
  await expect(rows.first()).toContainText('Apr 2026');
  expect(await rows.count()).toBeLessThan(50);
});

test('a budget whose response was lost is changed by the retry, not created twice', async ({ page, sandbox }) => {
  await page.goto('/budget-tracker/set-budget/INSURANCE');
  await page.getByRole('textbox', { name: 'Set a monthly budget of' }).fill('12.50');
  await sandbox.trouble({ on: 'POST /budgeting/budget', lost: true });
  await button(page, 'Save budget').click();
  await button(page, 'Save changes').click();
  await expect(page.getByText('Out of £12.50 this month')).toBeVisible();
});

test('an app left open over the end of a month moves on to the new one', async ({ page, sandbox }) => {
  await page.goto('/budget-tracker/budget-detail/GROCERIES');
  await expect(page.getByText('Saving Tips')).toBeVisible();
  await sandbox.control(RENTER, 'clock.monthPasses');
  await page.clock.setSystemTime(new Date('2026-06-01T12:00:00Z'));
  const request = page.waitForRequest(/budgeting\/insights\?/);
  await button(page, 'Close').click();
  expect((await request).url()).toContain('month=JUN&year=2026');
});
