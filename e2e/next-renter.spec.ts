// What one renter leaves behind for the next on the same device: nothing.
import type { Page } from '@playwright/test';
import type { Me } from '../sandbox/api.ts';
import { expect, test } from './fixture.ts';
import { signIn, tap } from './steps.ts';

const FIRST = 'premium@renter.test';
test.use({ as: FIRST });
test.describe.configure({ timeout: 180_000 });

const ID = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g;

/** Every id in the renter's records, and what names them. */
const tracesOf = (me: Me) => {
  const { email, lastName, phone } = me.account;
  const texts = [email, lastName, phone, me.addresses[0].postCode, me.income.items[0].employment.name!];
  return [...new Set([...texts, ...JSON.stringify(me).match(ID)!])];
};

type Fiber = { child: Fiber; memoizedProps?: { store?: { getState: () => object } } };

/** Each slice and each storage key, as text. The app doesn't expose its store, so it is taken from React's tree. */
const readDevice = (page: Page) =>
  page.evaluate(() => {
    const root = Object.entries(document.querySelector('#root')!).find(([key]) => key.startsWith('__reactContainer'));
    let fiber: Fiber = root![1].stateNode.current;
    while (!fiber.memoizedProps?.store) fiber = fiber.child;
    const places = { ...fiber.memoizedProps.store.getState(), ...localStorage, ...sessionStorage };
    return Object.entries(places).map(([place, value]) => ({ place, text: JSON.stringify(value) }));
  });

/** Opens a page without a reload, which would empty the store. */
const visit = async (page: Page, path: string, shows: string) => {
  await page.evaluate((url) => {
    history.pushState({ idx: (history.state?.idx ?? 0) + 1 }, '', url);
    dispatchEvent(new PopStateEvent('popstate'));
  }, path);
  await expect(page.getByText(shows).first()).toBeVisible();
};

const endings: Record<string, (page: Page, expire: () => Promise<void>) => Promise<void>> = {
  'a sign-out': (page) => tap(page, 'account-log-out', 'logout-confirm'),
  'an expired session': async (page, expire) => {
    await expire();
    await tap(page, 'connected-bank-settings');
  },
};

for (const [ending, end] of Object.entries(endings)) {
  test(`after ${ending}, the next renter finds nothing of the first in the store or in storage`, async ({
    page,
    sandbox,
  }) => {
    const me = await sandbox.renter(FIRST);
    const placesWithTraces = async () =>
      (await readDevice(page))
        .filter(({ text }) => tracesOf(me).some((trace) => text.includes(trace)))
        .map(({ place }) => place);

    await page.goto(`/income/${me.income.items[0].id}`);
    await expect(page.getByTestId('income_salary')).toBeVisible();
    await visit(page, '/rent', 'My Home');
    await visit(page, '/savings', 'Rainy day');
    await visit(page, '/address-history/list', me.addresses[0].postCode);
    await visit(page, '/employer-reference', 'Holloway Design');
    await visit(page, '/right-to-rent', 'GB Passport');
    await visit(page, '/connections/list', 'Marlow Lettings');
    await visit(page, '/connections/guarantor/list', 'Chidi Okafor');
    await visit(page, '/simplified-rt/rent-detail', 'Months tracked');
    await visit(page, '/dovrel-prem/cc-details', 'in your favour');
    await visit(page, '/account/subscription', 'Renews on');
    await visit(page, '/home/dovrel-grow', 'Last Payment');
    await visit(page, '/home/my-passport', 'Sections');
    await visit(page, '/account', 'Log out');
    expect((await placesWithTraces()).length).toBeGreaterThan(10);

    await end(page, () => sandbox.trouble({ on: 'GET /open-bank/connections', status: 401 }));
    await signIn(page, 'new@renter.test');
    await expect(page.getByRole('img', { name: 'Nell Archer' })).toBeVisible();
    await expect(page).toHaveURL('/home');
    expect(await placesWithTraces()).toEqual([]);
  });
}

const waysBack: Record<string, (page: Page, signInNext: () => Promise<void>) => Promise<void>> = {
  'Back after signing in': async (page, signInNext) => {
    await signInNext();
    await page.goBack();
  },
  'the return path after a reload and Back': async (page, signInNext) => {
    await page.reload();
    await page.goBack();
    await signInNext();
  },
};

for (const [name, goBack] of Object.entries(waysBack)) {
  test(`${name} doesn’t lead the next renter to a payment of the first`, async ({ page }) => {
    await page.goto('/budget-tracker/re-categorization-transaction/GENERAL/2026-05-12/-12.5/1/PHARMACY');
    await expect(page.getByText('PHARMACY')).toBeVisible();
    await expect(page).toHaveTitle('Transaction – Dovrel');
    await page.goto('/account');
    await tap(page, 'account-log-out', 'logout-confirm');
    await goBack(page, async () => {
      await signIn(page, 'new@renter.test');
      await expect(page.getByRole('img', { name: 'Nell Archer' })).toBeVisible();
    });
    await expect(page).toHaveURL('/home');
    await expect(page.getByRole('img', { name: 'Nell Archer' })).toBeVisible();
  });
}
