import { expect, test } from './fixture.ts';
import { button, press } from './steps.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

test('a move is handed over once, when all its details are saved', async ({ page, sandbox }) => {
  const submit = page.getByTestId('submit-btn');
  const failOnce = async (on: string, action: () => Promise<unknown>) => {
    await sandbox.trouble({ on, status: 500, message: `Failed: ${on}` });
    await action();
    await expect(page.getByText(`Failed: ${on}`)).toBeVisible();
    await action();
  };
  await sandbox.control(RENTER, 'moving.offerHelp');
  await page.goto((await sandbox.mails())[0].link!);

  await failOnce('POST /renter-moving/move/set-reminder', () => page.getByText('Receive a reminder').click());
  await expect(page.getByText('Thank you for your interest!')).toBeVisible();
  await press(page, 'Done');

  await page.getByTestId('move-in-date-field').click();
  await press(page, 'Mon 29 June 2026');
  const confirmDate = () => page.getByTestId('date-confirm-btn').click();
  await failOnce('POST /renter-moving/questionnaire/why-choose-dovrel', confirmDate);
  await expect(button(page, /29 \/ 06 \/ 2026/)).toBeVisible();

  await page.getByTestId('tenancy-details-field').click();
  await page.getByTestId('bills-in-rent-yes').click();
  await page.getByText('Water', { exact: true }).click();
  await page.getByTestId('shared-yes').click();
  await expect(submit).toBeDisabled();
  await page.getByTestId('lead-false').click();
  await failOnce('POST /renter-moving/move/details', () => submit.click());
  await expect(button(page, /Bills included/)).toBeVisible();
  await expect(submit).toBeDisabled();

  await page.getByTestId('add-another-address').click();
  await page.getByTestId('search-address-input-field').fill('en5 4ew');
  await press(page, /^Flat 3/);
  await page.getByTestId('address-done-btn').click();
  await expect(page.getByTestId('phone-field')).toBeVisible();
  await expect(page.getByTestId('add-another-address')).toBeHidden();
  await failOnce('POST /renter-moving/move/submit', () => submit.click());
  await expect(page.getByText('on your way to a smoother move')).toBeVisible();
  expect((await sandbox.renter(RENTER)).moving.details).toMatchObject({
    movingDate: '2026-06-29T00:00:00.000Z',
    movingDetails: { bills: { water: true, gas: false }, leadTenant: false, knowDate: true, knowAddress: null },
  });

  // An unknown status must not offer the form again.
  await sandbox.trouble({ on: 'GET /renter-moving/move/is-submitted', status: 500 });
  await page.reload();
  await expect(page.getByTestId('load-failure')).toBeVisible();
  await press(page, 'Try Again');
  const partner = page.context().waitForEvent('page');
  await press(page, 'Continue to next step');
  await expect(await partner).toHaveURL(/just-move-in/);
  await expect(page).toHaveURL('/home/services');
});

test('"I have moved in" is confirmed only once it is saved', async ({ page, sandbox }) => {
  await sandbox.trouble({ on: 'POST /renter-moving/questionnaire/why-choose-dovrel', status: 500 });
  await page.goto('/move-in-dialog?alreadyMovedIn=true');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByText('Financial health').click();
  await expect(page).toHaveURL(/dovrel-grow/);
  expect((await sandbox.renter(RENTER)).moving.whyJoined.answer).toBe('ALREADY_MOVED');
});
