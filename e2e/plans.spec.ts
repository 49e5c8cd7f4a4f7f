import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { press, signIn } from './steps.ts';

const CHOOSER = '/rent-track/rt-plan-list/HOME/NORMAL/PLUS';
const PLUS_BILL = '/rent-track/rt-probill/HOME/NORMAL/PLUS';

/** From the billing page to the provider's, and one of its buttons. */
const checkOut = async (page: Page, button: string) => {
  await press(page, 'Continue to payment');
  await press(page, 'Continue');
  await press(page, button);
};

test.describe('without a plan', () => {
  test.use({ as: 'new@renter.test' });

  test('Standard is taken after a failed attempt, without a checkout', async ({ page, sandbox }) => {
    await page.goto(CHOOSER);
    await page.getByTestId('standard-subscription').click();
    await press(page, 'Choose Standard');
    await sandbox.trouble({ on: 'POST /subscription/v2', status: 500, message: 'Plans are resting' });
    await press(page, 'Continue with Standard');
    await expect(page.getByText('Plans are resting')).toBeVisible();
    await press(page, 'Continue with Standard');
    await expect(page).toHaveURL(/success-screen\/STD\/NOT_STARTED$/);
  });

  test('Plus is bought after a declined card and a checkout that was left', async ({ page, sandbox }) => {
    await page.goto(CHOOSER);
    await press(page, 'Choose Plus');
    await checkOut(page, 'Let the card be declined');
    await expect(page).toHaveURL('/dovrel-grow/education');

    await page.goto(PLUS_BILL);
    await press(page, 'Continue to payment');
    await press(page, 'Continue');
    await expect(page).toHaveURL(/sandbox\/checkout/);
    await page.goBack();
    await page.getByRole('switch', { name: 'Pay yearly' }).click();
    await expect(page.getByText('£49.99 every year')).toBeVisible();
    await checkOut(page, 'Pay £49.99');
    await expect(page).toHaveURL(/success-screen\/PLUS\/NOT_STARTED$/);
    const purchases = async () => (await sandbox.outside()).filter(({ args }) => args[0] === 'purchase');
    await expect.poll(purchases).toMatchObject([{ args: ['purchase', { amount: '49.99', item_id: 'PLUS' }] }]);

    await page.goto('/rent-track/payment-processing/NORMAL/PLUS/ANUALLY');
    await expect(page.getByText('Billed yearly')).toBeVisible();
    await expect(page.getByText('Your payment isn’t confirmed yet')).toBeHidden();
    expect(await purchases()).toHaveLength(1);
  });

  test('an order that stays open survives a reload, and is checked again', async ({ page, sandbox }) => {
    await page.goto(PLUS_BILL);
    await checkOut(page, 'Leave the payment pending');
    await expect(page.getByText('Confirming your payment')).toBeVisible();
    await page.reload();
    await page.waitForResponse(/subscription\/order/);
    await page.clock.fastForward(61_000);
    await expect(page.getByText('Please don’t pay again')).toBeVisible();
    await sandbox.control('new@renter.test', 'checkout.confirm');
    await press(page, 'Check again');
    await expect(page).toHaveURL(/success-screen\/PLUS/);
  });

  test('a pending payment is named wherever a plan is shown or sold, until it is settled', async ({
    page,
    sandbox,
    otherDevice,
  }) => {
    const warning = page.getByText('If you have paid, please don’t pay again');
    await page.goto(PLUS_BILL);
    await checkOut(page, 'Leave the payment pending');
    await press(page, 'Go to my subscription');
    await expect(warning).toBeVisible();
    await expect(page.getByText('You don’t have a plan yet')).toBeHidden();
    await page.goto(PLUS_BILL);
    await expect(warning).toBeVisible();

    // Another browser doesn't know of it.
    await otherDevice.goto(PLUS_BILL);
    await signIn(otherDevice, 'new@renter.test');
    await press(otherDevice, 'Continue to payment', 'Continue');
    await expect(otherDevice.getByText('Your payment is still being processed')).toBeVisible();

    // Standard, which is free, doesn't take the place of the paid plan.
    await page.goto(CHOOSER);
    await expect(warning).toBeVisible();
    await page.getByTestId('standard-subscription').click();
    await press(page, 'Choose Standard', 'Continue with Standard');
    await expect(page).toHaveURL(/success-screen\/STD/);
    await page.goto('/account/subscription');
    await expect(warning).toBeVisible();
    await sandbox.control('new@renter.test', 'checkout.confirm');
    await press(page, 'Check again');
    await expect(page.getByRole('heading', { name: 'Plus' })).toBeVisible();
    await expect(warning).toBeHidden();
  });

  test('a payment is not found in the account of somebody who has signed in meanwhile', async ({ page, context }) => {
    await page.goto(PLUS_BILL);
    await press(page, 'Continue to payment', 'Continue');
    await expect(page).toHaveURL(/sandbox\/checkout/);
    const other = await context.newPage();
    await other.goto('/auth/logout');
    await signIn(other, 'halfway@renter.test');
    await expect(other).toHaveURL('/home');
    await press(page, 'Pay £4.99');
    await expect(page.getByText('We can’t find a payment in this account')).toBeVisible();
  });

  test('interest in Plus is sent as the filled amounts', async ({ page, sandbox }) => {
    await page.goto('/dovrel-plus');
    await page.getByLabel('Rent tracking').fill('2.50');
    await press(page, 'Register my interest');
    await expect(page.getByText('Thanks for telling us')).toBeVisible();
    expect((await sandbox.renter('new@renter.test')).plans.interest).toEqual({ rentTrackAmount: 2.5 });
  });
});

test.describe('on Plus', () => {
  const FAY = 'finished@renter.test';
  test.use({ as: FAY });

  test('the card is changed, and pays for an upgrade after one refusal', async ({ page, sandbox }) => {
    await page.goto('/account/subscription');
    await press(page, 'Change card');
    await press(page, 'Save the card');
    await expect(page.getByText('Your card is updated')).toBeVisible();
    await press(page, 'Continue');

    await press(page, 'Upgrade');
    await press(page, 'Choose Premium');
    await sandbox.control(FAY, 'plans.declineCard');
    await press(page, 'Pay £9.99 with Mastercard 4444');
    await expect(page.getByText('Something went wrong')).toBeVisible();
    await press(page, 'Pay £9.99 with Mastercard 4444');
    await expect(page).toHaveURL(/success-screen\/PREM/);

    await page.goto('/account/payment-history');
    await expect(page.getByRole('listitem').first()).toContainText('£9.99');
    await expect(page.getByText('£9.99')).toHaveCount(1);
  });

  test('an upgrade whose response is lost counts only if the back end has it', async ({ page, sandbox }) => {
    await page.goto('/rent-track/rt-probill/HOME/UPGRADE/PREM');
    await page.route('**/subscription/upgrade', (route) => route.abort(), { times: 1 });
    await press(page, 'Pay £9.99 with Visa 4242');
    await expect(page.getByTestId('error-toast')).toBeVisible();

    await sandbox.trouble({ on: 'POST /subscription/upgrade', lost: true });
    await press(page, 'Pay £9.99 with Visa 4242');
    await expect(page).toHaveURL('/rent-track/success-screen/PREM/STARTED');
    await page.goto('/rent-track/rt-probill/HOME/UPGRADE/PREM');
    await expect(page).toHaveURL('/account/subscription');
  });

  test('a price or a period that has changed since is shown before anything is paid or cancelled', async ({
    page,
    sandbox,
  }) => {
    const hasChanged = page.getByText('This has changed since you opened the page');
    await page.goto('/rent-track/rt-probill/HOME/UPGRADE/PREM');
    await expect(page.getByText('Pay £9.99 with Visa 4242')).toBeVisible();
    await sandbox.control(FAY, 'plans.flashSale');
    await press(page, 'Pay £9.99 with Visa 4242');
    await expect(hasChanged).toBeVisible();
    await press(page, 'Pay £6.99 with Visa 4242');
    await expect(page).toHaveURL(/success-screen\/PREM/);

    await page.goto('/account/subscription-cancel');
    await expect(page.getByText('Cancel Premium?')).toBeVisible();
    await sandbox.control(FAY, 'plans.periodEnds');
    await press(page, 'Cancel plan');
    await expect(hasChanged).toBeVisible();
    await sandbox.trouble({ on: 'POST /subscription/downgrade', lost: true });
    await press(page, 'Cancel plan');
    await expect(page.getByText('Ends on')).toBeVisible();
  });

  test('a renter who goes back before the cancellation is sent still reads that the plan ends', async ({ page }) => {
    await page.goto('/account/subscription');
    await press(page, 'Cancel plan');
    await expect(page.getByText('Cancel Plus?')).toBeVisible();
    const isBack = Promise.withResolvers<void>();
    await page.route('**/api/subscription', (route) => isBack.promise.then(() => route.continue()), { times: 1 });
    await press(page, 'Cancel plan');
    await page.goBack();
    await expect(page.getByText('Renews on')).toBeVisible();
    isBack.resolve();
    await expect(page.getByText('Ends on')).toBeVisible();
  });

  test('a cancellation fails, succeeds, is withdrawn, and at last takes effect', async ({ page, sandbox }) => {
    const cancel = async () => {
      await press(page, 'Cancel plan');
      await expect(page.getByText('Cancel Plus?')).toBeVisible();
      await press(page, 'Cancel plan');
    };
    await page.goto('/account/subscription');
    await sandbox.trouble({ on: 'POST /subscription/downgrade', status: 500, message: 'Not just now' });
    await cancel();
    await expect(page.getByText('Not just now')).toBeVisible();
    await press(page, 'Cancel plan');
    await press(page, 'Withdraw cancellation');
    await expect(page.getByText('Renews on')).toBeVisible();

    await cancel();
    await expect(page.getByText('Ends on')).toBeVisible();
    await sandbox.control(FAY, 'plans.periodEnds');
    await page.reload();
    await expect(page.getByRole('heading', { name: 'Standard' })).toBeVisible();
  });
});
