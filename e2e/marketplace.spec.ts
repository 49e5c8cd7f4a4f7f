import { expect, test } from './fixture.ts';

const RENTER = 'new@renter.test';
test.use({ as: RENTER });

test('a search survives a visit to a product page, whose link opens even if the report fails', async ({
  page,
  sandbox,
}) => {
  await page.goto('/home/services');
  const search = page.getByRole('searchbox');
  await expect(page.getByTestId('pet_insurance')).toBeVisible();
  await search.fill('SPARE change');
  await expect(page.getByTestId('pet_insurance')).toBeHidden();
  await page.getByTestId('save_for_your_deposit').click();

  for (const isRefused of [false, true]) {
    if (isRefused) await sandbox.trouble({ on: 'POST /marketing-partners/offer-action', status: 500 });
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Start saving' }).click();
    await expect(await opened).toHaveURL(/sandbox\/partner\/pennywise-savings/);
  }
  await expect
    .poll(async () => (await sandbox.renter(RENTER)).marketing)
    .toMatchObject({ searches: ['spare change'], actioned: ['pennywise-savings'] });

  await page.getByRole('button', { name: 'Go back' }).click();
  await expect(search).toHaveValue('SPARE change');
  await expect(page.getByTestId('save_for_your_deposit')).toBeVisible();
  await expect(page.getByTestId('pet_insurance')).toBeHidden();
});

test('the list follows the category in the URL, and a failed category shows no other one', async ({
  page,
  sandbox,
}) => {
  await page.goto('/home/services?category=insurance');
  const chip = (name: string) => page.getByRole('button', { name, exact: true });
  await expect(page.getByTestId('pet_insurance')).toBeVisible();
  await expect(page.getByTestId('commuter_club')).toBeHidden();

  await sandbox.trouble({ on: 'GET /marketing-partners/market-place', status: 500 });
  await chip('Money').click();
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await expect(page.getByTestId('pet_insurance')).toBeHidden();
  await chip('Try Again').click();
  await expect(page.getByTestId('commuter_club')).toBeVisible();

  await page.getByLabel('Your account').click();
  await expect(page).toHaveURL('/account');
  await sandbox.trouble({ on: 'GET /marketing-partners/market-place', status: 500, times: 3 });
  const refused = [/-categories/, /place\?category/, /place\?section/].map((url) => page.waitForResponse(url));
  await page.goBack();
  await Promise.all(refused);
  await chip('Try Again').click();
  await expect(page.getByTestId('commuter_club')).toBeVisible();

  await chip('All').click();
  await expect(page).toHaveURL('/home/services');
  await page.getByTestId('pet_insurance').click();
  await expect(page).toHaveURL('/services/pet_insurance');
});

test('a link can name the category by its id', async ({ page }) => {
  await page.goto('/home/services?categoryId=insurance');
  await expect(page.getByTestId('pet_insurance')).toBeVisible();
  await expect(page.getByTestId('commuter_club')).toBeHidden();
});

test('offers show without their targeting, and a refused suggestion is kept', async ({ page, sandbox }) => {
  await sandbox.trouble({ on: 'GET /renter-moving/questionnaire/why-choose-dovrel', status: 500, times: 9 });
  await page.goto('/services/no-such-offer');
  await page.getByTestId('btn_mkt_let_us_know').click();
  const [input, send] = [page.getByTestId('input_mkt_let_us_know'), page.getByTestId('btn_mkt_let_us_know_send')];
  await input.fill('  ');
  await expect(send).toBeDisabled();
  await input.fill('A cleaner ');
  await sandbox.trouble({ on: 'POST /marketing-partners/suggestions', status: 500 });
  await send.click();
  await expect(page.getByTestId('error-toast').last()).toBeVisible();
  await send.click();
  await expect(page.getByText("Got it, thanks! We'll take that on board.")).toBeVisible();
  expect((await sandbox.renter(RENTER)).marketing.suggestions).toEqual(['A cleaner ']);
  await page.getByTestId('btn_mkt_let_us_know').click();
  await expect(input).toHaveValue('');
});
