import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { TODAY } from './today.ts';
import { button } from './steps.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

const next = async (page: Page, heading: string) => {
  await button(page, 'Continue').click();
  await expect(page.getByRole('heading', { name: heading })).toBeVisible();
};
const chooseCurrentAddress = async (page: Page) => {
  await next(page, 'Your address');
  await page.getByText('Current Address').click();
  await next(page, 'Select a date');
};
const bookToday = async (page: Page) => {
  await expect(button(page, 'Continue')).toBeDisabled();
  await page.getByText(`${TODAY.getUTCDate()}`, { exact: true }).click();
  await next(page, 'Just passing your details');
};
const findAddress = async (page: Page) => {
  await button(page, 'Add address').click();
  await page.getByPlaceholder('Start typing to see your results').fill('M1 1AE');
  await page
    .getByRole('button', { name: /M1 1AE/ })
    .first()
    .click();
  await page.getByTestId('address-details-street').fill('Mill Lane');
  await next(page, 'Select a date');
};

test('a call is booked for a new address, and a refusal loses nothing', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'broadbandLead.refuse');
  await page.goto('/home/services');
  await page.getByRole('dialog', { name: 'Our offers for movers' }).getByRole('button', { name: 'Close' }).click();
  await page.getByText('TV and broadband').click();
  await button(page, 'Get setup').click();
  await page.getByTestId('skyPhone').fill('07700900456');
  await next(page, 'Your address');
  await findAddress(page);
  const profileUpdate = page.waitForRequest((request) => request.method() === 'PUT' && request.url().endsWith('/user'));
  await bookToday(page);

  await expect(page.getByTestId('error-toast')).toBeVisible();
  await expect(page.getByText('You’re all booked in.')).toBeHidden();
  await page.goBack();
  await next(page, 'Just passing your details');
  await button(page, 'Done').click();
  await expect(page).toHaveURL(/home\/services$/);

  const { broadbandLead, account } = await sandbox.renter(RENTER);
  expect(broadbandLead.leads).toEqual([
    {
      firstName: account.firstName,
      lastName: account.lastName,
      emailAddress: RENTER,
      phoneNumber: '07700900456',
      bestDateToCall: TODAY.toISOString().slice(0, 10),
      address1: expect.stringContaining(' Mill Lane '),
      city: expect.any(String),
      postcode: 'M1 1AE',
    },
  ]);
  expect((await profileUpdate).postDataJSON()).toMatchObject({ phone: '07700900456', validPhone: '+447700900456' });
});

test('a lead that is still being sent after Back is not sent again', async ({ page, sandbox }) => {
  await page.goto('/services/sky/sky-personal');
  await chooseCurrentAddress(page);
  const { promise: isReleased, resolve: release } = Promise.withResolvers<void>();
  await page.route('**/sky/lead', (route) => isReleased.then(() => route.continue()));
  const sent = page.waitForRequest('**/sky/lead');
  await bookToday(page);
  await sent;
  await page.goBack();
  await next(page, 'Just passing your details');
  release();
  await expect(page.getByText('You’re all booked in.')).toBeVisible();
  // Longer than the page waits before it sends.
  await page.clock.fastForward(4000);
  await button(page, 'Done').click();
  await expect(page).toHaveURL(/home\/services$/);
  expect((await sandbox.renter(RENTER)).broadbandLead.leads).toHaveLength(1);
});

test('a booking is still confirmed after an outage has hidden its page', async ({ page, sandbox }) => {
  await page.goto('/services/sky/sky-personal');
  await chooseCurrentAddress(page);
  await sandbox.trouble({ on: 'PUT /user', wait: 500, status: 503 });
  await bookToday(page);
  await button(page, 'Try Again').click();
  await button(page, 'Done').click();
  await expect(page).toHaveURL(/home\/services$/);
  expect((await sandbox.renter(RENTER)).broadbandLead.leads).toHaveLength(1);
});

test('the lead goes to the marked address, not to one typed in between', async ({ page, sandbox }) => {
  await page.goto('/services/sky/sky-personal');
  await chooseCurrentAddress(page);
  await page.goBack();
  await findAddress(page);
  await page.evaluate(() => history.go(-3));
  await expect(page.getByRole('radio').first()).toBeChecked();
  await next(page, 'Select a date');
  await sandbox.trouble({ on: 'POST /sky/lead', status: 500 });
  await bookToday(page);
  await button(page, 'Try Again').click();
  await expect(page.getByText('You’re all booked in.')).toBeVisible();
  const { leads } = (await sandbox.renter(RENTER)).broadbandLead;
  expect(leads).toHaveLength(1);
  expect(leads[0].address1).not.toContain('Mill Lane');
});
