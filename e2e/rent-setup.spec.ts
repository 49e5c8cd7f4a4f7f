import type { Page } from '@playwright/test';
import { allowBank, pollUntil, widget } from './bankLinking.ts';
import { expect, test, TODAY } from './fixture.ts';
import { findAddress, tellRent, uploadTenancyProof } from './formSteps.ts';
import { button, signIn } from './steps.ts';

const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const next = (page: Page) => page.getByTestId('continue-button').click();
const REVIEW = 'Review your details';
const TAB = '/home/dovrel-grow';

/** Every step has to come back after a reload. */
const reloadAt = async (page: Page, title: string) => {
  await expect(heading(page, title)).toBeVisible();
  await page.reload();
  await expect(heading(page, title)).toBeVisible();
};

const select = async (page: Page, labels: Record<string, string>) => {
  for (const [testID, label] of Object.entries(labels))
    await page.getByTestId(testID).getByRole('combobox').selectOption({ label });
};

const pick = async (page: Page, testID: string) => {
  await page.getByTestId(testID).click();
  await next(page);
};

/** Returns to the tab, and leaves no step of the setup behind it. */
const expectReturn = async (page: Page) => {
  await expect(page).toHaveURL(TAB);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
};

const linkedAt = TODAY.getTime() - 86_400_000;
const withBank = { banks: [{ id: 'bank-1', bank: 'thistle' as const, linkedAt, refreshedAt: linkedAt }] };

test.describe('the guided setup of a renter with nothing', () => {
  const RENTER = 'new@renter.test';
  test.use({ as: RENTER });

  test('asks for everything, survives reloads and ends on the dashboard', async ({ page, sandbox, ask }) => {
    await sandbox.renter(RENTER, { account: { dob: '' } });
    await page.goto('/rent-track/rt-tell-rent/INITIAL');
    await expect(heading(page, 'Why it’s useful')).toBeVisible();
    // The device still holds the account as it was at sign-in.
    const login = await (await ask('session', { email: RENTER })).text();
    await page.evaluate((value) => localStorage.setItem('loginData', value), login);
    await page.goto('/rent-track/rt-tac');
    await next(page);
    await expect(page.getByText('Please agree to terms and conditions')).toBeVisible();
    await pick(page, 'check-box-tc');

    await page.getByTestId('enter-address-manually').click();
    const typed = { 'house-number': '7', street: 'Mill Lane', town: 'Bath', postcode: 'BA1 1AA' };
    for (const [name, value] of Object.entries(typed)) await page.getByTestId(`address-details-${name}`).fill(value);
    await next(page);

    await reloadAt(page, 'When did you move into the property?');
    await select(page, { 'move-in-day': '31', 'move-in-month': 'Apr', 'move-in-year': '1984' });
    await expect(page.getByTestId('age-notification-error')).toHaveText('Please enter valid date');
    await select(page, { 'move-in-day': '15' });
    await sandbox.trouble({ on: 'PUT /rent-tracker/session/v2/', status: 500, message: 'Not saved' });
    await next(page);
    await expect(page.getByText('Not saved').first()).toBeVisible();
    await next(page);

    await reloadAt(page, 'Tell us about your rent payments');
    // A corrected address changes its entry in the address history, which keeps its date.
    await page.goBack();
    await expect(heading(page, 'When did you move into the property?')).toBeVisible();
    await page.goBack();
    await page.getByTestId('address-details-house-number').fill('8');
    await next(page);
    await expect(heading(page, 'When did you move into the property?')).toBeVisible();
    await next(page);

    await tellRent(page, 'per month');
    await reloadAt(page, 'Add your bank account in order to find your rent');
    await page.getByTestId('add-another-bank').click();
    await allowBank(page, 'Thistle');
    await pollUntil(page, ask, () => page.getByText('Choose one').isVisible());

    await reloadAt(page, 'Select your most recent rent payment');
    await pick(page, 'payment-2026-05-01-1');
    await reloadAt(page, 'Upload proof of tenancy');
    await sandbox.trouble({ on: 'PUT /rent-tracker/session/v2/', status: 503 });
    await uploadTenancyProof(page, 'agreement.pdf');
    await button(page, 'Try Again').click();
    await next(page);

    await reloadAt(page, REVIEW);
    await page.getByRole('checkbox').press('Space');
    await expect(page.getByTestId('continue-button')).toBeDisabled();
    await expect(page.getByText('Please add your date of birth and phone number')).toBeVisible();
    await page.getByTestId('date-of-birth').click();
    await select(page, { 'dob-day': '05', 'dob-month': 'March', 'dob-year': '1990' });
    await page.getByTestId('save').click();
    await page.getByTestId('phone-number').click();
    await page.getByTestId('prem-phone').fill('07911123456');
    await sandbox.trouble({ on: 'PUT /user', status: 500, message: 'No phone saved' });
    await page.getByTestId('continue-btn').click();
    await expect(page.getByText('No phone saved').first()).toBeVisible();
    await page.getByTestId('continue-btn').click();
    await expect(page.getByTestId('date-of-birth')).toContainText('05 / 03 / 1990');
    await page.getByRole('checkbox').press('Space');
    await next(page);
    await button(page, 'Go to Rent Tracking Overview').click();
    await expect(page).toHaveURL(/simplified-rt\/rent-detail/);

    const { tracking, addresses } = await sandbox.renter(RENTER);
    expect(addresses).toMatchObject([{ line1: '8 Mill Lane', startDate: '1984-04-15T00:00:00.000Z' }]);
    expect(tracking.settings).toMatchObject([
      { payment: { amount: 89_500 }, documents: [{ documentName: 'agreement.pdf' }] },
    ]);
    await page.reload();
    await page.goBack();
    await expect(page).toHaveURL(/home\/dovrel-grow/);
    expect((await sandbox.renter(RENTER)).rentSetup.session).toBeNull();
  });
});

test.describe('the guided setup on the free plan', () => {
  const RENTER = 'standard@renter.test';
  test.use({ as: RENTER });
  test.beforeEach(async ({ page, sandbox }) => {
    await sandbox.renter(RENTER, {
      ...withBank,
      account: { dob: '1990-03-05T00:00:00.000Z' },
      tracking: { hasAcceptedTerms: true },
    });
    await page.goto(TAB);
    await button(page, 'Not now').click();
    await page.getByText('Continue setup').first().click();
    await pick(page, 'current-address');
    await tellRent(page, 'per month');
    await pick(page, 'connected-bank');
  });

  test('asks about a payment that does not match, and before it deletes the answers', async ({ page, sandbox }) => {
    await expect(page.getByRole('radio')).toHaveCount(4);
    await sandbox.trouble({ on: 'GET /rent-tracker/rent-transactions/v2', status: 500, message: 'No page' });
    await button(page, 'Load more').click();
    await expect(page.getByText('No page')).toBeVisible();
    await button(page, 'Load more').click();
    await expect(page.getByRole('radio')).toHaveCount(8);
    await button(page, 'Load more').click();
    await pick(page, 'payment-2026-04-22-22');

    const answer = async (deposit: string) => {
      await page.getByText(deposit, { exact: true }).click();
      await page.getByText('May', { exact: true }).click();
      await page.getByRole('combobox').selectOption({ label: '22' });
      await page.getByTestId('get-started-button').click();
    };
    await answer('No');
    await button(page, 'Try Again').click();
    for (const count of [8, 12]) {
      await button(page, 'Load more').click();
      await expect(page.getByRole('radio')).toHaveCount(count);
    }
    await next(page);
    await answer('Yes');
    await expect(heading(page, 'Upload proof of tenancy')).toBeVisible();
    expect((await sandbox.renter(RENTER)).rentSetup.session).toMatchObject({ paymentDate: 22, firstMonth: '2026-05' });
    await page.goBack();
    await expect(page).toHaveURL(/rt-transaction-list/);
    await page.goBack();
    await expect(page).toHaveURL(/rt-connected-bank/);

    await button(page, 'Close').click();
    await button(page, 'Leave and delete').click();
    await expect.poll(async () => (await sandbox.renter(RENTER)).rentSetup.session).toBeNull();
    await expectReturn(page);
  });

  test('stays in the setup when an expired bank is opened, left and reconnected', async ({ page, sandbox, ask }) => {
    await expect(page.getByRole('radio')).toHaveCount(4);
    await sandbox.control(RENTER, 'banks.expire');
    await button(page, 'Rent payments').click();
    await page.getByText('Account needs reconnecting').click();
    await expect(page.getByTestId('reconnect-bank-account')).toBeVisible();
    await page.getByTestId('top-close-button').click();
    await expect(page).toHaveURL(/rent-track\/rt-connected-bank/);
    await page.getByText('Account needs reconnecting').click();
    await page.getByTestId('reconnect-bank-account').click();
    await widget(page).getByRole('button', { name: 'Allow' }).click();
    await pollUntil(page, ask, () => button(page, 'Done').isVisible());
    await button(page, 'Done').click();
    await expect(page.getByText('Choose one')).toBeVisible();
    await expect(page).toHaveURL(/rt-transaction-list\/bank-1/);
  });

  test('leads to the Grow tab after a submission that the renter went back from', async ({ page, sandbox }) => {
    await pick(page, 'payment-2026-05-01-1');
    await uploadTenancyProof(page, 'agreement.pdf');
    await page.getByRole('checkbox').press('Space');
    const left = Promise.withResolvers<void>();
    await page.route('**/rent-tracker/settings/v3', (route) => left.promise.then(() => route.continue()));
    await next(page);
    await button(page, 'Report to Experian only').click();
    await page.goBack();
    await expect(heading(page, 'Upload proof of tenancy')).toBeVisible();
    left.resolve();
    await expectReturn(page);
    expect((await sandbox.renter(RENTER)).tracking.settings).toHaveLength(1);
  });

  test('starts again when the setup was deleted in another tab', async ({ page, sandbox }) => {
    await page.getByTestId('payment-2026-05-01-1').waitFor();
    await sandbox.renter(RENTER, { rentSetup: { session: null } });
    await pick(page, 'payment-2026-05-01-1');
    await expect(page).toHaveURL(/rt-address-list/);
  });

  test('submits only the rent that the renter has seen, and once', async ({ page, sandbox }) => {
    const submit = async () => {
      await next(page);
      await button(page, 'Report to Experian only').click();
    };
    await pick(page, 'payment-2026-05-01-1');
    await uploadTenancyProof(page, 'agreement.pdf');
    await page.getByRole('checkbox').press('Space');
    await sandbox.renter(RENTER, { rentSetup: { session: { rentAmount: 875 } } });
    await submit();
    await expect(page.getByText('This has changed since you opened the page')).toBeVisible();
    await expect(page.getByTestId('rent-payments')).toContainText('£875');
    await expect(page.getByTestId('continue-button')).toBeDisabled();
    await page.getByRole('checkbox').press('Space');

    // The submission arrives, and neither its response nor the look for its outcome comes through.
    await sandbox.trouble({ on: 'POST /rent-tracker/settings/v3', lost: true });
    await sandbox.trouble({ on: 'GET /rent-tracker/session/v2', wait: 1 });
    await sandbox.trouble({ on: 'GET /rent-tracker/session/v2', lost: true });
    await submit();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await submit();
    await expect(page).toHaveURL(/rt-tips/);
    expect((await sandbox.renter(RENTER)).tracking.settings).toMatchObject([{ payment: { amount: 87_500 } }]);
  });

  test('returns to the review from every edit, and offers the upgrade once it is submitted', async ({
    page,
    sandbox,
  }) => {
    await pick(page, 'payment-2026-05-01-1');
    await uploadTenancyProof(page, 'agreement.pdf');
    const edit = async (row: string, change: () => Promise<void>, expected: string) => {
      await page.getByTestId(row).click();
      await change();
      await expect(page.getByTestId(row)).toContainText(expected);
    };

    const correctAddress = async () => {
      await page.getByTestId('address-details-flat-number').fill('2B');
      await next(page);
    };
    await edit('your-address', correctAddress, '2B, 1,');
    const findAnother = async () => {
      await button(page, 'Search by postcode instead').click();
      await findAddress(page, 'LS1 4AP', /Rose Cottage/);
      await select(page, { 'move-in-day': '01', 'move-in-month': 'Jan', 'move-in-year': '2026' });
      await next(page);
    };
    await edit('your-address', findAnother, 'Rose Cottage');
    expect((await sandbox.renter(RENTER)).addresses.map(({ town }) => town)).toEqual([
      'Bristol',
      'Manchester',
      'Leeds',
    ]);
    // A sign-in in between puts the step into the history twice.
    const correctDay = async () => {
      await select(page, { 'move-in-day': '09' });
      await sandbox.trouble({ on: 'PUT /address-history', status: 401 });
      await next(page);
      await signIn(page, RENTER);
      await next(page);
    };
    await edit('move-in-date', correctDay, '09 / 01 / 2026');
    await edit('proof-of-tenancy', () => uploadTenancyProof(page, 'renewal.pdf'), 'x2 document uploaded');

    // New rent details drop the bank and the payment, so an edit that is left halfway can't be confirmed.
    await page.getByTestId('rent-payments').click();
    await page.getByTestId('tell_rent_amount').fill('900');
    await next(page);
    await expect(page.getByTestId('connected-bank')).toBeVisible();
    await page.goBack();
    await page.getByRole('checkbox').press('Space');
    await expect(page.getByTestId('continue-button')).toBeDisabled();
    await button(page, 'Finish this step').click();
    await pick(page, 'connected-bank');
    await pick(page, 'payment-2026-05-01-1');
    await expect(page.getByTestId('rent-payments')).toContainText('£900 / per month to Marlow Lettings');

    await page.getByRole('checkbox').press('Space');
    await sandbox.trouble({ on: 'POST /rent-tracker/settings/v3', status: 500, message: 'Not submitted' });
    await next(page);
    await button(page, 'Upgrade to report to all 3 CRAs').click();
    await expect(page.getByText('Not submitted')).toBeVisible();
    await expect(heading(page, REVIEW)).toBeVisible();
    await next(page);
    await button(page, 'Upgrade to report to all 3 CRAs').click();
    await expect(page).toHaveURL(/rt-plan-list\/RENT_TRACKING\/UPGRADE\/PREM/);
    expect((await sandbox.renter(RENTER)).tracking.settings).toHaveLength(1);
  });
});

test.describe('the short setup', () => {
  const RENTER = 'halfway@renter.test';
  test.use({ as: RENTER });

  test('tracks an unused rent once, and a link does not skip the consent', async ({ page, sandbox }) => {
    await page.goto('/simplified-rt/select-address');
    await pick(page, 'check-box-tc');
    await pick(page, 'current-address');
    await page.getByText('£895 / Monthly').click();
    await button(page, 'Continue').click();
    await expect(heading(page, 'So what next?')).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL(/select-address/);
    await expect
      .poll(async () => (await sandbox.renter(RENTER)).tracking)
      .toMatchObject({ hasAcceptedTerms: true, settings: [{}] });
  });

  test('tracks a new rent, although each request of the last step fails once', async ({ page, sandbox }) => {
    await sandbox.renter(RENTER, withBank);
    await page.goto('/simplified-rt');
    await button(page, 'Get started').click();
    await pick(page, 'check-box-tc');
    const moveIn = async () => {
      await select(page, { 'movin-check-month': 'February', 'movin-check-year': '1984' });
      await button(page, 'Continue').click();
      await expect(button(page, 'Add another rent payment')).toBeVisible();
    };
    const addHome = async (postcode: string) => {
      await button(page, 'Add another address').click();
      await findAddress(page, postcode, /Rose Cottage/);
      await moveIn();
    };
    await addHome('YO1 7HH');
    await page.goBack();
    await expect(page).toHaveURL(/manual-address/);
    await page.goBack();
    await expect(page).toHaveURL(/where-property/);
    await page.goBack();
    await addHome('LS1 4AP');
    await page.goBack();
    await page.getByTestId('address-details-flat-number').fill('2B');
    await button(page, 'Continue').click();
    await moveIn();
    await button(page, 'Add another rent payment').click();
    await tellRent(page, 'Monthly');
    await reloadAt(page, 'Which bank account do you pay rent out of?');
    await pick(page, 'connected-bank');
    await reloadAt(page, 'Select your most recent rent payment');
    await pick(page, 'payment-2026-05-01-1');
    await page.getByTestId('payment-2026-02-01-1').click();
    await expect(page.getByTestId('total-amount')).toHaveText('Total £9,845');

    const { id } = (await sandbox.renter(RENTER)).rent.items[1];
    const requests = [
      `POST /rent/${id}/verification-item/automatic`,
      `PUT /rent/${id}`,
      `POST /rent/${id}/submit-verification`,
      'POST /rent-tracker/settings',
    ];
    for (const on of requests) {
      await sandbox.trouble({ on, status: 500, message: `${on} failed` });
      await button(page, 'Complete setup').click();
      await expect(page.getByText(`${on} failed`)).toBeVisible();
    }
    await sandbox.trouble({ on: 'GET /rent-tracker/history/total-amount', status: 500 });
    await sandbox.trouble({ on: 'PUT /rent-tracker/crain', status: 500, message: 'Consent failed' });
    await button(page, 'Complete setup').click();
    await expect(page.getByText('Consent failed')).toBeVisible();
    await button(page, 'Done').click();
    await expect(page).toHaveURL(/rent-detail/);

    const { tracking, rent, addresses } = await sandbox.renter(RENTER);
    expect(tracking.settings).toMatchObject([{ address: { town: 'Leeds' }, connectionId: 'bank-1' }]);
    expect(tracking.hasAcceptedTerms).toBe(true);
    expect(addresses.filter(({ startDate }) => startDate.startsWith('1984'))).toMatchObject([
      { town: 'York' },
      { town: 'Leeds', flat: '2B' },
    ]);
    expect(rent.items[1].automaticVerificationItems.map(({ transactions }) => transactions?.length)).toEqual([11]);
  });
});
