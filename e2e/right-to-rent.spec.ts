import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { endVendorCheck } from './identityVendor.ts';
import { button, press, signIn, tap } from './steps.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

const sees = (page: Page, text: string) => expect(page.getByText(text, { exact: true })).toBeVisible();

const upload = async (page: Page, name: string) => {
  await button(page, /^Upload/).click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose File').click();
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from(name) });
  await sees(page, name);
};

const chooseOtherId = async (page: Page, value: string) => {
  await page.getByTestId('other-photo-id-section').click();
  await page.getByTestId(value).click();
  await button(page, 'Continue').click();
};

test('an agent is refused, then allowed; a foreign ID is no proof, a passport is', async ({ page, sandbox }) => {
  await sandbox.control(RENTER, 'connections.agentRequestsRightToRent');
  await page.goto('/right-to-rent/allow-access');
  await button(page, 'Decline').click();
  await sees(page, 'Access Declined');
  const options = button(page, /Marlow Lettings/);
  await options.click();
  await sandbox.trouble({ on: 'POST /renter/right-to-rent-request/accept', status: 500 });
  await button(page, 'Grant Access').click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await button(page, 'Grant Access').click();
  await sees(page, 'Access Granted');
  await button(page, 'Done').click();

  const showToVendor = async (document: string) => {
    await page.getByTestId('passport').click();
    await button(page, 'Continue').click();
    await endVendorCheck(page, undefined, document);
  };
  await showToVendor('French ID card');
  await button(page, 'Choose Another ID Document').click();
  await button(page, 'Select').click();
  await button(page, 'Continue').click();
  await button(page, 'I have a UK/IE Passport').click();
  await showToVendor('Irish passport');
  await sees(page, 'IE Passport');

  await sandbox.control(RENTER, 'rightToRent.tenancyStarts');
  await page.reload();
  await page.getByText('1 Agent').click();
  await options.click();
  await sees(page, 'Unable to change access');
});

test('a driving licence needs documents, and later ones add to the earlier', async ({ page, context, sandbox }) => {
  await page.goto('/right-to-rent');
  await chooseOtherId(page, 'drivingLicence');
  await endVendorCheck(page, undefined, 'UK driving licence');
  const submit = button(page, 'Submit Documents');
  await expect(submit).toBeDisabled();
  await upload(page, 'birth.pdf');
  await page.getByLabel('Message').fill('Born in Leeds');
  await sandbox.trouble({ on: 'POST /right-to-rent/submit-documents', status: 500 });
  await submit.click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await expect(page.getByLabel('Message')).toHaveValue('Born in Leeds');
  await submit.click();
  await sees(page, 'Your Photo ID is being verified');

  await sandbox.control(RENTER, 'rightToRent.askForMore');
  await page.reload();
  await upload(page, 'letter.pdf');
  await sandbox.trouble({ on: 'POST /right-to-rent/submit-documents', status: 503 });
  await submit.click();
  await button(page, 'Try Again').click();
  await sees(page, 'letter.pdf');

  // Another tab finds the session expired.
  await sandbox.trouble({ on: 'GET /rental-preferences/renter', status: 401 });
  await (await context.newPage()).goto('/change-rental-preferences');
  await signIn(page, RENTER);
  await sees(page, 'letter.pdf');
  await submit.click();
  await sees(page, 'Your Photo ID is being verified');
  await sandbox.control(RENTER, 'rightToRent.verify');
  await page.reload();
  for (const text of ['Pass', 'birth.pdf', 'letter.pdf']) await sees(page, text);
});

test('a residence card takes a share code; other evidence takes documents and a note', async ({ page, sandbox }) => {
  await page.goto('/right-to-rent/introduction');
  await sandbox.trouble({ on: 'POST /right-to-rent/create-new-manual-verification', status: 500 });
  await chooseOtherId(page, 'residenceCard');
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await expect(page).toHaveURL('/right-to-rent/introduction');
  await button(page, 'Continue').click();
  await page.getByLabel('Right To Rent Sharecode').fill('R12 345 678');
  await button(page, 'Submit').click();
  await sees(page, 'R12 345 678');

  await press(page, 'Resubmit Evidence', 'Update Evidence');
  await page.getByTestId('other').click();
  await button(page, 'Continue').click();
  await page.getByTestId('have-applied-no').click();
  await page.getByTestId('time-limited-yes').click();
  await button(page, 'Next').click();
  await page.getByLabel('Message').fill('My visa is being renewed');
  await expect(button(page, 'Submit')).toBeDisabled();
  await button(page, /^Upload/).click();
  await button(page, /Birth certificate/i).click();
  await upload(page, 'birth.pdf');
  await button(page, 'Submit').click();
  await page.getByLabel('Message').waitFor();
  await sandbox.trouble({ on: 'POST /right-to-rent/submit-documents', status: 503 });
  await button(page, 'Submit').click();
  await button(page, 'Try Again').click();
  await expect(page.getByLabel('Message')).toHaveValue('My visa is being renewed');
  const sent = page.waitForRequest('**/right-to-rent/submit-documents');
  await button(page, 'Submit').click();
  expect((await sent).postDataJSON()).toMatchObject({
    additionalInfo: 'My visa is being renewed',
    documents: [{ documentGroup: 'RTR_TIME_LIMITED', documentType: 'BIRTH_CERTIFICATE' }],
  });
  await button(page, 'Resubmit Evidence').waitFor();
  await sees(page, 'birth.pdf');
});

test('a check that was cancelled, or whose status is new to the app, is made again once it has loaded', async ({
  page,
}) => {
  for (const [path, request, status] of [
    ['/right-to-rent/overview', '**/right-to-rent/verification/*', 'CANCELLED'],
    ['/right-to-rent/overview', '**/right-to-rent/verification/*', 'EXPIRED'],
    ['/identity-verification/overview', '**/user/id-verification', 'EXPIRED'],
  ] as const) {
    await page.route(request, (route) => route.fulfill({ status: 500, json: {} }));
    await page.goto(path);
    await button(page, 'Try Again').waitFor();
    await expect(button(page, 'Close')).toBeVisible();
    await page.route(request, (route) => route.fulfill({ json: { success: true, data: { id: 'c1', status } } }));
    await press(page, 'Try Again');
    await sees(page, 'Please verify your Photo ID again');
    await expect(button(page, 'I dont have Photo ID')).toBeVisible();
    await tap(page, 'start-idnow-verification-button');
    await page.getByRole('combobox', { name: 'Document' }).waitFor();
    await page.unroute(request);
    await endVendorCheck(page);
    await sees(page, 'Pass');
  }
});

test.describe('with an earlier check', () => {
  test.use({ as: 'finished@renter.test' });

  test('the verified name is locked, and the dialog leads to the check', async ({ page }) => {
    for (const [path, row] of [
      ['/account/settings', 'settings-name'],
      ['/account-details/confirm', 'credit-check-user-name'],
    ] as const) {
      await page.goto(path);
      await page.getByTestId(row).click();
      await page.getByRole('dialog', { name: 'Unable to edit name' }).getByText('Right to Rent').click();
      await sees(page, 'GB Passport');
    }
  });

  test('a confirmed right to rent ends only after a question', async ({ page }) => {
    const question = page.getByRole('dialog', { name: 'Are you sure?' });
    await page.goto('/right-to-rent/overview');
    await press(page, 'Something changed');
    await expect(question).toContainText('Your present proof ends as soon as you begin another one.');
    await press(page, 'Cancel');
    await expect(question).toBeHidden();
    await press(page, 'Something changed', 'Update Evidence');
    await expect(page).toHaveURL('/right-to-rent/choose-id-verification');
  });

  test('a check that was passed on another device is shown before another one is begun', async ({ page, sandbox }) => {
    const me = 'finished@renter.test';
    const { check } = (await sandbox.renter(me)).rightToRent;
    await sandbox.renter(me, { rightToRent: { check: { status: 'NOT_STARTED' } } });
    const isRead = page.waitForResponse(/right-to-rent\/verification/);
    await page.goto('/right-to-rent/introduction');
    await page.getByText('UK / IE Passport').click();
    await isRead;
    await sandbox.renter(me, { rightToRent: { check: { ...check, status: 'VERIFIED' } } });
    await sandbox.trouble({ on: 'GET /right-to-rent/verification', status: 500, message: 'Not just now' });
    await press(page, 'Continue');
    await expect(page.getByText('Not just now')).toBeVisible();
    await press(page, 'Continue');
    await expect(page.getByText('This has changed since you opened the page')).toBeVisible();
    await sees(page, 'GB Passport');
  });

  test('a UK passport is used at once', async ({ page }) => {
    await page.goto('/right-to-rent/choose-id-verification');
    await button(page, 'Select').click();
    await button(page, 'Continue').click();
    await sees(page, 'GB Passport');
  });
});
