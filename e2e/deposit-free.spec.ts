import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { APP_WEB_VIEW, button, press } from './steps.ts';

const INSURED = 'finished@renter.test';
const CASH = 'standard@renter.test';

const invitePath = (id: string) => `/deposit-free/dfi-invite-to-rent/${id}`;

const countPayRequests = (page: Page) => {
  const bodies: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/pay')) bodies.push(request.postDataJSON());
  });
  return bodies;
};

test.describe('the insurance', () => {
  test.use({ as: INSURED });

  test('is accepted after four declarations, paid and refunded', async ({ page, sandbox }) => {
    const [{ id }] = (await sandbox.renter(INSURED)).deposit;
    for (const link of ['/deposit-free/redirect-to-stripe', `/deposit-free/declined/${id}`]) {
      await page.goto(link);
      await expect(page).toHaveURL(invitePath(id));
    }

    await page.goto('/services/dfi/insurance');
    await page.getByTestId('get-deposit-free').click();
    await press(page, 'Accept with Nuvaro™');
    const boxes = page.locator('label', { has: page.getByRole('checkbox') });
    await boxes.first().click();
    await press(page, 'Back');
    await expect(boxes).toHaveCount(0);
    await press(page, 'Accept with Nuvaro™');
    for (const index of [1, 2, 3]) await boxes.nth(index).click();
    await expect(page.getByText('All check marks are required')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Accept', exact: true })).toBeDisabled();
    await boxes.first().click();
    await press(page, 'Accept');
    await press(page, 'Pay £288.46');
    await expect(page.getByText("You're Nuvaro™!")).toBeVisible();

    await press(page, 'Refund');
    await expect(page.getByRole('button', { name: 'Cancel' })).toBeDisabled();
    await boxes.nth(4).click();
    await boxes.nth(4).click();
    await expect(page.getByText('At least one is required')).toBeVisible();
    await boxes.nth(1).click();
    await boxes.nth(0).click();
    await sandbox.trouble({ on: 'POST /tenancy-agreement/', status: 500 });
    await press(page, 'Cancel');
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await press(page, 'Cancel');
    await expect(page).toHaveURL('/home/services');
    const [agreement] = (await sandbox.renter(INSURED)).deposit;
    expect(agreement.refundConditions).toEqual(['NOTIFIED_AGENT', 'NO_LONGER_MOVING']);

    await page.goto((await sandbox.mails())[0].link);
    await expect(page.getByText('REFUNDED')).toBeVisible();
    await expect(page.getByText('ready to rent')).toBeHidden();
  });

  test('is declined, and then the renter can invite another agent', async ({ page, sandbox }) => {
    await page.goto(invitePath((await sandbox.renter(INSURED)).deposit[0].id));
    await press(page, 'Decline invite to rent');
    await sandbox.trouble({ on: 'POST /tenancy-agreement/', status: 500 });
    await press(page, 'Decline Invite');
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await press(page, 'Decline Invite');
    await expect(page).toHaveURL('/home/services');

    await page.goto('/services/dfi/insurance');
    await page.getByTestId('get-deposit-free').click();
    const agent = { name: 'Sam Reed', company: 'Reed Homes', phone: '07400123456', email: 'Sam@reed.test' };
    for (const [field, value] of Object.entries(agent)) await page.getByTestId(`invite-to-dovrel-${field}`).fill(value);
    await page.getByTestId('invite-to-dovrel-send-invitation').click();
    await page.getByTestId('send-invitation-done').click();
    await expect(page).toHaveURL('/home/services');
  });

  test('a renter who does not qualify can go back from the page that says so', async ({ page, sandbox }) => {
    await sandbox.renter(INSURED, { creditCheck: { result: { creditScore: { creditScoreRate: 'POOR' } } } });
    await page.goto('/deposit-free/how-we-compare');
    await press(page, 'Done');
    await expect(page.getByText("Why didn't I qualify?")).toBeVisible();
    await page.goBack();
    await expect(page.getByText('Regulatory Matters')).toBeVisible();
  });
});

test.describe('a cash deposit', () => {
  test.use({ as: CASH });
  let id: string;
  test.beforeEach(async ({ sandbox }) => {
    [{ id }] = (await sandbox.renter(CASH)).deposit;
  });

  test('is paid after a cancelled checkout and a declined card, and never again', async ({ page, sandbox }) => {
    const payRequests = countPayRequests(page);
    await page.goto(invitePath(id));
    await press(page, 'Accept with Cash Deposit');
    await press(page, 'Go back without paying');
    await press(page, 'Accept with Cash Deposit');
    await press(page, 'Let the card be declined');
    await page.getByText('Payment declined').waitFor();
    await page.getByTestId('header-close-button').click();
    await expect(page).toHaveURL('/home/services');
    // It opens over the tabs, and would take the tap.
    const request = page.getByRole('dialog', { name: 'Reference Request' });
    await request.waitFor();
    await page.keyboard.press('Escape');
    await expect(request).toBeHidden();
    await press(page, 'Try again');
    await press(page, 'Try a different card');
    await press(page, 'Pay £1,462.30');
    await expect(page.getByText('Deposit paid!')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Refund' })).toBeHidden();

    await page.goto(invitePath(id));
    await expect(page.getByText('Deposit paid!')).toBeVisible();
    await sandbox.trouble({ on: `GET /tenancy-agreement/${id}/tenant-user`, status: 500 });
    await page.goto(invitePath(id));
    await press(page, 'Accept with Cash Deposit');
    await expect(page.getByText('Deposit paid!')).toBeVisible();
    expect(payRequests).toMatchObject(['CASH_DEPOSIT', 'CASH_DEPOSIT', null].map((paymentType) => ({ paymentType })));
  });

  test('"Check Payment" starts no second payment', async ({ page, sandbox }) => {
    const payRequests = countPayRequests(page);
    await page.goto(invitePath(id));
    await press(page, 'Accept with Cash Deposit');
    await press(page, 'Leave the payment pending');
    await page.getByRole('button', { name: 'Check Payment' }).click({ timeout: 20_000 });
    await expect(page.getByText('Just one moment')).toBeVisible();
    await expect(sandbox.control(CASH, 'deposit.tenancyEnds')).rejects.toThrow('apply');
    await sandbox.control(CASH, 'checkout.confirm');
    await expect(page.getByText('Deposit paid!')).toBeVisible();
    expect(payRequests).toHaveLength(1);
  });

  test('a renter who has gone back during a slow start can start again', async ({ page }) => {
    await page.goto(invitePath(id));
    await page.getByRole('link', { name: /^More about/ }).click();
    await expect(page).toHaveURL('/deposit-free/why-should-pay-trad-deposit');
    await page.goBack();
    const asked = page.waitForRequest(/\/pay$/);
    await page.route(/\/pay$/, () => {}, { times: 1 });
    await press(page, 'Accept with Cash Deposit');
    await asked;
    await page.goForward();
    await expect(page).toHaveURL('/deposit-free/why-should-pay-trad-deposit');
    await page.goBack();
    await press(page, 'Accept with Cash Deposit');
    await expect(page.getByRole('button', { name: 'Pay £1,462.30' })).toBeVisible();
  });

  test('is refused when the payment would go to another agreement', async ({ page, sandbox }) => {
    const payRequests = countPayRequests(page);
    await page.goto(invitePath(id));
    await sandbox.control(CASH, 'deposit.inviteCash');
    await press(page, 'Accept with Cash Deposit');
    await expect(page.getByTestId('error-toast')).toContainText('isn’t your current invite');
    expect(payRequests).toEqual([]);
  });

  test('can’t be paid once the tenancy has ended, nor at a checkout that is already open', async ({
    page,
    context,
    sandbox,
  }) => {
    const otherTab = await context.newPage();
    await otherTab.goto(invitePath(id));
    await press(otherTab, 'Accept with Cash Deposit');
    await button(otherTab, 'Pay £1,462.30').waitFor();

    await page.goto(invitePath(id));
    await page.route(/\/pay$/, async (route) => {
      await sandbox.control(CASH, 'deposit.tenancyEnds');
      await route.continue();
    });
    await press(page, 'Accept with Cash Deposit');
    await expect(page.getByTestId('error-toast')).toContainText('This tenancy has ended');
    await expect(button(page, 'Accept with Cash Deposit')).toBeHidden();
    await press(otherTab, 'Pay £1,462.30');
    await expect(otherTab.getByText('Not found')).toBeVisible();

    await page.goto(`/deposit-free/declined/${id}`);
    await expect(button(page, 'Try Again')).toBeVisible();
    await expect(button(page, 'Try a different card')).toBeHidden();
  });

  test.describe('in the phone app’s web view', () => {
    test.use({ userAgent: APP_WEB_VIEW });

    test('each outcome is posted to the app', async ({ page, ask }) => {
      const { token, expires } = await (await ask('session', { email: CASH })).json();
      const posted: unknown[] = [];
      await page.exposeFunction('post', (message: string) => posted.push(JSON.parse(message)));
      await page.addInitScript('window.ReactNativeWebView = { postMessage: (m) => post(m) };');
      await page.goto(`/deposit-free/redirect-to-stripe?token=${token}&expires=${expires}&success=true`);
      await press(page, 'Go back without paying');
      await expect.poll(() => posted).toEqual([{ url: invitePath(id) }]);
      await page.goto('/deposit-free/redirect-to-stripe');
      await press(page, 'Pay £1,462.30');
      await expect.poll(() => posted.slice(1)).toEqual([{ url: `/deposit-free/review-accept-paid-invite/${id}` }]);

      // The app shows this page itself.
      const unknown = '/deposit-free/unknown/processing';
      await page.goto(unknown);
      await expect(page.getByText('We can’t find a payment in this account')).toBeVisible();
      await expect.poll(() => posted.slice(2)).toEqual([{ url: unknown }]);
    });
  });
});
