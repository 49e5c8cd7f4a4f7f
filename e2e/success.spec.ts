/*
 * Drives the pages under /success while sandbox.trouble makes chosen requests to the back end
 * fail. The tests act as RENTER, except in the describe block that sets another `as`. Each trouble
 * is set before the click or the navigation that sends the request, because that order decides
 * which attempt meets the failure.
 */
import { expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

test('applying again resumes from the step that failed', async ({ page, sandbox }) => {
  const application = {
    id: 'hh',
    email: 'applications@rentguarantor.example',
    firstName: '',
    lastName: '',
    guarantorType: 'HOUSING_HAND' as const,
    status: 'DECLINED' as const,
    wasViewed: true,
    submittedAt: '2026-05-01T09:00:00Z',
  };
  await sandbox.renter(RENTER, { guarantors: { list: [application] } });
  await page.goto('/success/housing-hand-declined/hh');
  const applyAgain = page.getByRole('button', { name: 'Apply Again' });
  await sandbox.trouble({ on: 'POST /guarantors', status: 503 });
  await applyAgain.click();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await sandbox.trouble({ on: 'POST /guarantors', status: 500 });
  await applyAgain.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await applyAgain.click();
  await expect(page.getByText('Thank you for applying')).toBeVisible();
  // Called without a change, sandbox.renter gives the stored state. Apply Again was clicked three
  // times, so a single entry shows that no attempt left a duplicate beside the declined
  // application.
  const guarantors = (await sandbox.renter(RENTER)).guarantors.list;
  expect(guarantors).toHaveLength(1);
  await expect(page).toHaveURL(`/success/housing-hand/${guarantors[0].id}`);
});

test('a finished section leads to the next one, even if the statuses fail to load', async ({ page, sandbox }) => {
  await page.goto('/success/income?verificationType=BANK');
  await expect(page.getByTestId('complete-income-value')).toHaveText('£1,150.00');
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page).toHaveURL('/education/credit-check');

  await sandbox.trouble({ on: 'GET /statuses/passport/v2', status: 500 });
  // The callbackUrl is encoded and reads /home/services, which is where the close button has to
  // lead.
  await page.goto('/success/rent?verificationType=MANUAL&callbackUrl=%2Fhome%2Fservices');
  await expect(page.getByText('Great! All done.')).toBeVisible();
  await page.getByTestId('header-close-button').click();
  await expect(page).toHaveURL('/home/services');
});

test.describe('a passed credit check', () => {
  test.use({ as: 'finished@renter.test' });

  test('shows a failure, not "Nearly there", until the statuses have loaded', async ({ page, sandbox }) => {
    // Set before the page opens, so that the first load fails and the button to try again appears.
    await sandbox.trouble({ on: 'GET /statuses/passport/v2', status: 500 });
    await page.goto('/success/credit-check');
    await page.getByRole('button', { name: 'Try again' }).click();
    await expect(page.getByTestId('credit-check-indicator')).toBeVisible();
  });
});
