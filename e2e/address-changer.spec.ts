import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { press, signIn } from './steps.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

const edit = (page: Page, card: string) => page.getByRole('link', { name: `Edit: ${card}` }).click();

const select = async (page: Page, labels: Record<string, string>) => {
  for (const [testID, label] of Object.entries(labels))
    await page.getByTestId(testID).getByRole('combobox').selectOption({ label });
};

const findAddress = async (page: Page, home: RegExp) => {
  await page.getByPlaceholder('Start typing to see your results').fill('en5 4ew');
  await press(page, home);
};

/** From the landing page to the confirmation. */
const answerSteps = async (page: Page) => {
  await press(page, 'Get setup');
  await page.getByText('TV Licensing').click();
  await page.getByText('Water provider').click();
  await press(page, 'Next');
  await page.getByText('Current Address').click();
  await press(page, 'Next');
  await findAddress(page, /Flat 3/);
  await press(page, 'Save');
  await select(page, { 'moving-day': '05', 'moving-month': 'July', 'moving-year': '2026' });
  await press(page, 'Next');
  await page.getByLabel('First name').clear();
  await page.keyboard.type('Mary Ann ');
  // As an iPhone fills it in.
  await page.getByLabel('Mobile number').fill('+44 7700 900123');
  await press(page, 'Next');
  await expect(page.getByText('05 / 07 / 2026')).toBeVisible();
};

const order = async (page: Page) => {
  await press(page, 'Go to payment');
  await press(page, 'Accept');
};

const openCheckout = async (page: Page) => {
  await page.goto('/address-changer');
  await answerSteps(page);
  await order(page);
  await expect(page).toHaveURL(/sandbox\/checkout/);
};

test('an order is paid after a failed request, a declined card and a checkout that was left', async ({
  page,
  sandbox,
}) => {
  const orders = async () => (await sandbox.renter(RENTER)).addressChanger;
  await page.goto('/home/services');
  await page.getByRole('dialog', { name: 'Our offers for movers' }).getByRole('button', { name: 'Close' }).click();
  await page.getByText('Change your address').click();
  await answerSteps(page);

  await edit(page, 'Your current address');
  await press(page, 'Add another address');
  await findAddress(page, /Rose Cottage/);
  await press(page, 'Update');
  await expect(page.getByText(/^Rose Cottage/)).toBeVisible();

  await sandbox.trouble({ on: 'POST /address-changer/zozerorud', status: 500, message: 'Not just now' });
  await order(page);
  await expect(page.getByText('Not just now')).toBeVisible();
  await order(page);
  await press(page, 'Let the card be declined');
  await expect(page.getByText(/^Mary Ann \w/)).toBeVisible();
  await order(page);
  await expect(page).toHaveURL(/sandbox\/checkout/);
  await page.goBack();
  await expect.poll(orders).toMatchObject([{ status: 'FAILED' }, { status: 'FAILED' }]);

  // The stored request survives a reload on a step.
  await edit(page, 'Moving date');
  await page.reload();
  await select(page, { 'moving-day': '06' });
  await press(page, 'Update');
  await order(page);
  await press(page, 'Pay £29.99');
  await expect(page.getByText('That’s done!')).toBeVisible();
  expect((await orders())[2]).toMatchObject({
    status: 'APPROVED',
    request: {
      slotMoveServices: ['WATER_PROVIDER', 'TV_LICENSING'],
      slotMoveDestinationAddress: { flatNumber: 'Flat 3', postcode: 'EN5 4EW', countryName: 'United Kingdom' },
      slotMoveUserData: { firstName: 'Mary Ann', mobile: '+447700900123' },
      slotMoveMoveInDate: '2026-07-06',
      amount: 29.99,
    },
  });

  // A paid order can't be ordered again from its confirmation.
  await page.goto('/address-changer/confirm-your-details');
  await expect(page.getByText('That’s done!')).toBeVisible();
  expect(await sandbox.mails()).toMatchObject([{ subject: 'Your change of address' }]);
});

test('a pending payment is not reported as done', async ({ page, sandbox }) => {
  // With no request stored, a step starts again.
  await page.goto('/address-changer/about-you/create');
  await expect(page).toHaveURL('/address-changer');
  await answerSteps(page);
  await order(page);
  await press(page, 'Leave the payment pending');
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  await sandbox.control(RENTER, 'checkout.confirm');
  await press(page, /Try again/i);
  await press(page, 'Close');
  await expect(page).toHaveURL('/home/services');

  // The steps behind a paid order can't order it again.
  for (let step = 0; step < 3; step += 1) await page.goBack();
  await expect(page).toHaveURL('/address-changer');
});

test('a paid order is carried out though the way back from its checkout fails and an earlier step is opened', async ({
  page,
  sandbox,
}) => {
  await openCheckout(page);
  // Pays as the button does, but doesn't follow the redirect.
  await page.request.post(page.url(), { form: { state: 'paid' }, maxRedirects: 0 });
  await page.goto('/address-changer/about-you/create');
  await expect(page.getByText('That’s done!')).toBeVisible();
  expect((await sandbox.renter(RENTER)).addressChanger).toMatchObject([{ status: 'APPROVED' }]);
});

test('a move is paid for once, though the renter begins anew in another tab while the payment is pending', async ({
  page,
  context,
  sandbox,
}) => {
  await openCheckout(page);
  const otherTab = await context.newPage();
  await otherTab.goto('/address-changer');
  await answerSteps(otherTab);
  await press(page, 'Leave the payment pending');
  await expect(page.getByText('Oops, something went wrong')).toBeVisible();
  await order(otherTab);
  await expect(otherTab.getByText('Your payment is still being processed')).toBeVisible();

  await sandbox.control(RENTER, 'checkout.confirm');
  await press(page, /Try again/i);
  await expect(page.getByText('That’s done!')).toBeVisible();
  await press(otherTab, 'Go to payment');
  await expect(otherTab.getByText('That’s done!')).toBeVisible();
  expect((await sandbox.renter(RENTER)).addressChanger).toMatchObject([{ status: 'APPROVED' }]);
});

test('a payment is not found in the account of somebody who has signed in meanwhile', async ({ page, context }) => {
  await openCheckout(page);
  const otherTab = await context.newPage();
  await otherTab.goto('/auth/logout');
  await signIn(otherTab, 'halfway@renter.test');
  await expect(otherTab).toHaveURL('/home');
  await press(page, 'Pay £29.99');
  await expect(page.getByText('We can’t find a payment in this account')).toBeVisible();
});

test('after an expired session too, a picked address fills in the form of its home', async ({ page, sandbox }) => {
  await page.goto('/address-changer');
  await press(page, 'Get setup');
  await page.getByText('TV Licensing').click();
  await press(page, 'Next');
  await press(page, 'Add another address');
  await sandbox.trouble({ on: 'POST /lookup-address', status: 401 });
  await page.getByPlaceholder('Start typing to see your results').fill('en5 4ew');
  await signIn(page, RENTER);
  await findAddress(page, /Rose Cottage/);
  await press(page, 'Save');
  await findAddress(page, /Flat 3/);
  await expect(page.getByLabel('Flat number')).toHaveValue('Flat 3');
  await page.goBack();
  await press(page, 'OLD ADDRESS');
  await expect(page.getByLabel('House name')).toHaveValue('Rose Cottage');
  await expect(page.getByLabel('Flat number')).toHaveValue('');
});
