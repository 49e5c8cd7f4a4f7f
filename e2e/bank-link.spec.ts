import type { Page } from '@playwright/test';
import { allowBank, pollUntil, widget } from './bankLinking.ts';
import { expect, test } from './fixture.ts';
import { button, signIn } from './steps.ts';

const RENTER = 'halfway@renter.test';
const START = '/home/my-passport';
test.use({ as: RENTER });

const isBack = (page: Page) => async () => new URL(page.url()).pathname === START;
const shows = (page: Page, text: string) => () => page.getByText(text).isVisible();

const link = async (page: Page, bank: string) => {
  await page.getByTestId('add-bank-account').click();
  await allowBank(page, bank);
  await expect(page).toHaveURL(/\/bank-(connecting|site)/);
};

test.beforeEach(({ page }) => page.goto(START));

test('a renter cancels the widget, then links a bank from the Leasecard', async ({ page, ask, sandbox }) => {
  const logs: string[] = [];
  page.on('request', (request) => request.url().endsWith('/open-bank/log') && logs.push(request.postData()!));
  await page.getByTestId('add-bank-account').click();
  await widget(page).getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByTestId('add-bank-account')).toBeFocused();

  await link(page, 'Harbour Building Society');
  await pollUntil(page, ask, isBack(page));
  expect((await sandbox.renter(RENTER)).banks).toMatchObject([{ bank: 'harbour' }]);
  expect(logs.join()).toMatch(/ON_EXIT.*TRANSITION_VIEW:CONSENT.*ON_SUCCESS.*CREATE_CONNECTION_STARTED/);
  expect(logs.join()).not.toContain('public-');
  // The tab isn't in the history twice.
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a link survives the bank’s redirect and a reload', async ({ page, ask, sandbox }) => {
  await link(page, 'Northgate Bank');
  await button(page, 'Authorise').click();
  await expect(page.getByText('Nearly Done!')).toBeVisible();
  await page.reload();
  await button(page, 'Continue').click();
  await pollUntil(page, ask, isBack(page));
  expect((await sandbox.renter(RENTER)).banks).toMatchObject([{ bank: 'northgate' }]);

  // A phone that restores its tabs opens the return page again.
  await page.goto('/bank-auth?oauth_state_id=used');
  await button(page, 'Continue').click();
  await expect(page).toHaveURL('/account/banks');
  await expect(page.getByText('Northgate Bank')).toBeVisible();
});

for (const status of [401, 503]) {
  test(`a bank that was authorised before a ${status} is still linked`, async ({ page, ask, sandbox }) => {
    await sandbox.trouble({ on: 'POST /open-bank/async-authorize', status });
    await page.getByTestId('add-bank-account').click();
    await allowBank(page, 'Harbour Building Society');
    if (status === 401) await signIn(page, RENTER);
    else await button(page, 'Try Again').click();
    await pollUntil(page, ask, isBack(page));
    expect((await sandbox.renter(RENTER)).banks).toMatchObject([{ bank: 'harbour' }]);
  });
}

test('a link survives a session that ends while the renter is at the bank', async ({ page, context, ask, sandbox }) => {
  await link(page, 'Northgate Bank');
  await sandbox.trouble({ on: 'GET /rental-preferences/renter', status: 401 });
  const other = await context.newPage();
  await other.goto('/change-rental-preferences');
  await expect(other.getByTestId('sign_in_email')).toBeVisible();

  await button(page, 'Authorise').click();
  await signIn(page, RENTER);
  await button(page, 'Continue').click();
  await pollUntil(page, ask, isBack(page));
  expect((await sandbox.renter(RENTER)).banks).toMatchObject([{ bank: 'northgate' }]);
});

test('a lapsed consent is renewed, and the link still ends where it was meant to', async ({ page, ask, sandbox }) => {
  await link(page, 'Old Mill Bank');
  await pollUntil(page, ask, shows(page, 'Your bank connection has expired'));
  await button(page, 'Reauthorise bank').click();
  await widget(page).getByRole('button', { name: 'Allow' }).click();
  await pollUntil(page, ask, isBack(page));
  expect((await sandbox.renter(RENTER)).banks).toHaveLength(1);
});

test('a bank that is never ready ends in a failure that can be retried', async ({ page, ask, sandbox }) => {
  await link(page, 'Millpond Savings');
  await pollUntil(page, ask, () => page.getByTestId('styled-bank-name').isVisible());
  await page.clock.fastForward('05:00');
  await pollUntil(page, ask, shows(page, 'We were unable to gather'));
  await sandbox.control(RENTER, 'bankLink.finishLoading');
  await button(page, 'Retry connection').click();
  await pollUntil(page, ask, isBack(page));
});

test.describe('when the bank says no', () => {
  test.use({ expectedCrashes: /sendPlaidToken|ITEM_NOT_SUPPORTED|ACCESS_NOT_GRANTED/ });

  test('a refused link can only be started again', async ({ page }) => {
    await link(page, 'Ironbridge Bank');
    await expect(page.getByRole('alert').filter({ hasText: 'Error: Your bank does not support' })).toBeVisible();
    await expect(button(page, 'Retry connection')).toBeHidden();
    await button(page, 'Start again').click();
    await expect(page).toHaveURL(START);
  });

  test('a link that fails leaves a newer one alone', async ({ page, context, ask }) => {
    await link(page, 'Northgate Bank');
    const newer = await context.newPage();
    await newer.goto('/account/banks');
    await button(newer, 'Add bank account').click();
    await allowBank(newer, 'Northgate Bank');
    await button(page, 'Authorise').click();
    await button(page, 'Continue').click();
    await expect(page.getByText('Your bank isn’t connected')).toBeVisible();
    await button(newer, 'Authorise').click();
    await button(newer, 'Continue').click();
    await pollUntil(newer, ask, async () => new URL(newer.url()).pathname === '/account/banks');
  });

  test('declining on the bank’s site leads back to the start', async ({ page }) => {
    await link(page, 'Northgate Bank');
    await button(page, 'Decline').click();
    await button(page, 'Continue').click();
    await button(page, 'Start again').click();
    await expect(page).toHaveURL(START);
  });
});
