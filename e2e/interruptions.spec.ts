// What a renter keeps, and what the next one never sees, when the app takes a page away or a session changes hands.
import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { addJob } from './formSteps.ts';
import { APP_WEB_VIEW, button, signIn } from './steps.ts';

const RENTER = 'halfway@renter.test';
const OTHER_RENTER = 'finished@renter.test';
const SAVE_ADDRESS = 'POST /renter-moving/move/address';
test.use({ as: RENTER });

const fillInAddress = async (page: Page) => {
  await page.goto('/move-in/address-search');
  await page.getByTestId('search-address-input-field').fill('en5 4ew');
  await page.getByRole('button', { name: 'Flat 3' }).click();
  await page.getByLabel('Flat number').fill('Flat 5');
};

const expectAddress = async (page: Page) => {
  await expect(page.getByLabel('Flat number')).toHaveValue('Flat 5');
  await expect(page.getByLabel('Postcode')).toHaveValue('EN5 4EW');
};

const storedSession = (page: Page) => page.evaluate(() => localStorage.getItem('loginData'));

test('a tab forgets its renter’s answers when somebody else signs in on another tab', async ({
  page,
  context,
  sandbox,
}) => {
  await page.goto('/change-rental-preferences');
  for (const id of ['date-no', 'address-no', 'pets-yes']) await page.getByTestId(id).click();
  await page.getByTestId('rental-preferences-requirements-area').fill('A python');
  await sandbox.trouble({ on: 'GET /rental-preferences/renter', status: 401 });
  await page.getByRole('button', { name: 'More information' }).click();
  await page.goBack();
  await expect(page.getByTestId('sign_in_email')).toBeVisible();

  const other = await context.newPage();
  await other.goto('/auth/login');
  await signIn(other, OTHER_RENTER);
  await expect(page).toHaveURL(/\/home$/);

  // Without a reload, which would empty the store by itself.
  await page.evaluate(() => {
    history.pushState({ idx: history.state.idx + 1 }, '', '/change-rental-preferences');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  for (const id of ['date-no', 'address-no', 'pets-yes']) await page.getByTestId(id).click();
  await expect(page.getByTestId('rental-preferences-requirements-area').first()).not.toHaveValue('A python');
});

test('a form is still filled in after the session has expired', async ({ page, sandbox }) => {
  await fillInAddress(page);
  await sandbox.trouble({ on: SAVE_ADDRESS, status: 401 });
  await page.getByRole('button', { name: 'Done' }).click();
  await signIn(page, RENTER);
  await expectAddress(page);
  await page.getByRole('button', { name: 'Done' }).click();
  await expect(page).toHaveURL(/\/move-in$/);
  expect((await sandbox.renter(RENTER)).moving.address).toMatchObject({ flat: 'Flat 5', postCode: 'EN5 4EW' });
});

test('a form is still filled in after another tab has found the session expired', async ({
  page,
  context,
  sandbox,
}) => {
  await fillInAddress(page);
  await sandbox.trouble({ on: 'GET /rental-preferences/renter', status: 401 });
  const other = await context.newPage();
  await other.goto('/change-rental-preferences');
  await signIn(page, RENTER);
  await expectAddress(page);
});

test('a form is still filled in after the back end was down', async ({ page, sandbox }) => {
  await fillInAddress(page);
  await sandbox.trouble({ on: SAVE_ADDRESS, status: 503 });
  await page.getByRole('button', { name: 'Done' }).click();
  await page.getByTestId('server-unavailable').getByRole('button', { name: 'Try Again' }).click();
  await expectAddress(page);
});

for (const status of [401, 503]) {
  test(`an income that was saved before a ${status} isn’t asked for again`, async ({ page, sandbox }) => {
    const { income } = await sandbox.renter(RENTER);
    await page.goto('/income/sources/add');
    await sandbox.trouble({ on: 'GET /open-bank/connections', status });
    await addJob(page);
    if (status === 401) await signIn(page, RENTER);
    else await button(page, 'Try Again').click();
    await expect(page.getByTestId('income_salary')).toBeVisible();
    expect((await sandbox.renter(RENTER)).income.items).toHaveLength(income.items.length + 1);
  });
}

test('closing the tab during a slow sign-out leaves nobody signed in', async ({ page, context }) => {
  await page.goto('/home');
  const { token } = JSON.parse((await storedSession(page))!);
  await page.route('**/api/renter/auth/logout', () => {});
  const request = page.waitForRequest('**/api/renter/auth/logout');
  await page.goto('/auth/logout');
  expect((await request).headers().authorization).toBe(`Bearer ${token}`);
  expect(await storedSession(page)).toBeNull();
  await page.close();

  const next = await context.newPage();
  await next.goto('/home');
  await expect(next.getByTestId('sign_in_email')).toBeVisible();
});

test.describe('a link that carries somebody else’s session', () => {
  const handOffPath = '/deposit-free/redirect-to-stripe';
  let token: string;
  let link: string;
  test.beforeEach(async ({ ask }) => {
    const session = await (await ask('session', { email: OTHER_RENTER })).json();
    token = session.token;
    link = `${handOffPath}?token=${token}&expires=${session.expires}&success=true`;
  });

  test('is ignored in a browser, and its token dropped', async ({ page }) => {
    await page.goto(link);
    await expect(page).toHaveURL(handOffPath);
    expect(await storedSession(page)).toContain(RENTER);

    await page.evaluate(() => localStorage.clear());
    await page.goto(link);
    await expect(page.getByTestId('sign_in_email')).toBeVisible();
    expect(await page.evaluate(() => JSON.stringify([localStorage, history.state]))).not.toContain(token);
  });

  test.describe('in the phone app’s web view', () => {
    test.use({ userAgent: APP_WEB_VIEW });

    test('replaces the session', async ({ page }) => {
      await page.goto(link);
      await expect(page).toHaveURL(/\/sandbox\/checkout\//);
      // Signing out on the phone doesn't reach the web view, so nothing may outlive it.
      expect(await page.evaluate(() => sessionStorage.getItem('loginData'))).toContain(token);
      expect(await page.evaluate(() => JSON.stringify(localStorage))).toBe('{}');
    });
  });
});
