// The sandbox's hosted pages and its fault injection.
import type { Page } from '@playwright/test';
import type { Trouble } from '../sandbox/world.ts';
import { expect, test } from './fixture.ts';

const RENTER = 'new@renter.test';
test.use({ as: RENTER });

/** Calls the API from the page, as the app does. */
const ask = (page: Page, ...request: [method: string, path: string, body?: object]) =>
  page.evaluate(async ([method, path, body]) => {
    const { token } = JSON.parse(localStorage.getItem('loginData')!);
    const headers = { authorization: `Bearer ${token}` };
    const response = await fetch(`/api${path}`, { method, headers, body: body && JSON.stringify(body) });
    return (await response.json()).data;
  }, request);

const PLUS = { productId: 'plan-plus', priceId: 'PLUS-month' };
const orders = [
  { button: 'Pay £4.99', leadsTo: '/sandbox/people?paid', status: 'COMPLETED', plan: 'PLUS' },
  { button: 'Let the card be declined', leadsTo: '/sandbox/people?not', status: 'FAILED', plan: undefined },
];
for (const { button, leadsTo, status, plan } of orders) {
  test(`checkout: ${button}`, async ({ page }) => {
    await page.goto('/sandbox/people');
    const pages = { successUrl: '/sandbox/people?paid', cancelUrl: '/sandbox/people?not' };
    const order = await ask(page, 'POST', '/subscription/v2', { ...PLUS, ...pages });
    await page.goto(order.url);
    await page.getByRole('button', { name: button }).click();
    await expect(page).toHaveURL(leadsTo);
    expect((await ask(page, 'GET', `/subscription/order/${order.subscriptionOrderId}`)).status).toBe(status);
    expect((await ask(page, 'GET', '/subscription')).subscription?.name).toBe(plan);
  });
}

test('checkout: a pending payment returns as paid, and counts once the provider confirms it', async ({
  page,
  sandbox,
}) => {
  await page.goto('/sandbox/people');
  const pages = { successUrl: '/sandbox/people?paid', cancelUrl: '/sandbox/people?not' };
  const order = await ask(page, 'POST', '/subscription/v2', { ...PLUS, ...pages });
  const status = async () => (await ask(page, 'GET', `/subscription/order/${order.subscriptionOrderId}`)).status;
  await page.goto(order.url);
  await page.getByRole('button', { name: 'Leave the payment pending' }).click();
  await expect(page).toHaveURL(pages.successUrl);
  expect(await status()).toBe('PENDING');
  await sandbox.control(RENTER, 'checkout.confirm');
  expect(await status()).toBe('COMPLETED');
});

test('checkout: the browser leaves the app, and the button works again after Back', async ({ page }) => {
  await page.goto('/development?section=frames');
  const pay = page.getByRole('button', { name: 'Go to the checkout' });
  await pay.press('Enter');
  await expect(page).toHaveURL('/sandbox/checkout/sample');
  await page.goBack();
  await pay.click();
  await expect(page).toHaveURL('/sandbox/checkout/sample');
});

test('a file is stored and can be read', async ({ request }) => {
  const file = { name: 'payslip.txt', mimeType: 'text/plain', buffer: Buffer.from('June: £2,416') };
  expect((await request.post('/sandbox/upload/payslip', { multipart: { key: 'payslip', file } })).status()).toBe(204);
  expect(await (await request.get('/sandbox/file/payslip')).text()).toBe('June: £2,416');
});

const troubles: (Omit<Trouble, 'on'> & { isSaved: boolean; isAnswered: boolean })[] = [
  { status: 500, isSaved: false, isAnswered: true },
  { lost: true, isSaved: true, isAnswered: false },
  { broken: true, isSaved: true, isAnswered: false },
  { wait: 300, isSaved: true, isAnswered: true },
];
for (const { isSaved, isAnswered, ...trouble } of troubles) {
  test(`trouble: ${Object.keys(trouble)}`, async ({ page, sandbox }) => {
    await page.goto('/sandbox/people');
    await sandbox.trouble({ on: 'POST /address-history', ...trouble });
    const answer = ask(page, 'POST', '/address-history', { town: 'Bath' }).then(
      () => true,
      () => false,
    );
    expect(await answer).toBe(isAnswered);
    expect((await sandbox.renter(RENTER)).addresses).toHaveLength(isSaved ? 1 : 0);
    await ask(page, 'POST', '/address-history', { town: 'York' });
    expect((await sandbox.renter(RENTER)).addresses).toHaveLength(isSaved ? 2 : 1);
  });
}

test('a request that the sandbox does not know fails the journey', async ({ page }) => {
  test.fail();
  await page.goto('/sandbox/people');
  await ask(page, 'GET', '/nowhere');
});
