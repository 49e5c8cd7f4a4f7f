import type { Page } from '@playwright/test';
import { expect, test, TODAY } from './fixture.ts';
import { askLandlord, nameReferee } from './formSteps.ts';
import { button, choose, choosePdf, fill, press, signIn, tap } from './steps.ts';

const RENTER = 'halfway@renter.test';
const USED = 'Token has already expired or form has been already submitted.';

test.use({ as: RENTER });

const steps = (page: Page) => page.getByTestId('step-name');

const upload = async (page: Page) => {
  await tap(page, 'upload_documents');
  await choosePdf(page, 'letter.pdf');
};

test('an employer is asked and answers; our team declines, and the renter asks again', async ({
  page,
  otherDevice: referee,
  sandbox,
}) => {
  await page.goto('/employer-reference');
  await button(page, 'Add').click();
  await tap(page, 'employer-reference-item', 'Next');
  await nameReferee(page, 'mo@acme.test');
  await page.getByLabel('Their job title').fill('Director');
  await expect(button(page, 'Submit')).toBeDisabled();
  await tap(page, 'email-notifications');
  await sandbox.trouble({ on: 'POST /employer-reference', status: 500, message: 'Not now' });
  await button(page, 'Submit').click();
  await expect(page.getByTestId('error-toast')).toContainText('Not now');
  await sandbox.trouble({ on: 'POST /employer-reference', status: 503 });
  await button(page, 'Submit').click();
  await press(page, 'Try Again', 'Next');
  // The consent doesn't come back with the draft.
  await expect(button(page, 'Submit')).toBeDisabled();
  await tap(page, 'email-notifications');
  await button(page, 'Submit').click();
  await expect(page).toHaveURL('/success/employer?type=DONE');

  const [{ link }] = await sandbox.mails();
  await referee.goto(link);
  await tap(referee, 'verify-employment-begin', 'verify-employment-work-in-company-YES');
  await fill(referee, 'verify-employment-', {
    'company-name': 'Holloway Design',
    name: 'Mo Baker',
    position: 'Director',
    'work-email': 'mo@acme.test',
    phone: '07700900123',
    'employee-position': 'Designer',
    'annual-salary': '50',
  });
  await tap(referee, 'verify-employment-FULL_TIME', 'verify-employment-PERMANENT');
  await choose(referee, 'employment-start-', { day: '15', month: 'December', year: '2021' });
  await upload(referee);
  await tap(referee, 'verify-employment-submit');
  await expect(referee.getByText('or choose Zero Hour Contract below')).toBeVisible();
  await tap(referee, 'verify-employment-ZERO_HOUR_CONTRACT');
  await choose(referee, 'employment-start-', { year: '2026' });
  await tap(referee, 'verify-employment-submit');
  await expect(referee.getByText('This date is too far into the future.')).toBeInViewport();
  await expect(referee.getByLabel('Day')).toBeFocused();
  await choose(referee, 'employment-start-', { year: '2021' });
  await tap(referee, 'verify-employment-submit');
  await expect(referee.getByText('Great, thanks!')).toBeVisible();
  const [stored] = (await sandbox.renter(RENTER)).references.employer;
  expect(stored.answer).toMatchObject({ annualSalary: 50, documents: [expect.any(String)] });
  await referee.reload();
  await expect(referee.getByText(USED)).toBeVisible();

  await page.goto('/employer-reference');
  await expect(page.getByText('Being verified by our referencing team')).toBeVisible();
  await sandbox.control(RENTER, 'references.declineBoth');
  await tap(page, 'employer-reference-item');
  await expect(steps(page)).toHaveText(['Your details', 'Reference received', 'Not verified']);
  await tap(page, 'edit-details-button');
  await expect(button(page, 'Next')).toBeDisabled();
  await page.getByLabel('Company name').fill('Holloway Ltd');
  await button(page, 'Next').click();
  await page.getByLabel('Their job title').fill('Owner');
  await tap(page, 'email-notifications', 'Next');
  await expect(page.getByText('Employer email should not match with previous one')).toBeVisible();
  await page.getByLabel('Their phone number').clear();
  await expect(page.getByText('Phone is not correct')).toBeVisible();
  await nameReferee(page, 'hr@acme.test');
  await tap(page, 'Next');
  await expect(page).toHaveURL('/success/employer?type=DONE');

  // A second edit starts from the first.
  await page.goto(`/references/employer/${stored.id}/edit-employment`);
  await page.getByLabel('What is your annual salary?').fill('36000');
  await button(page, 'Done').click();
  await expect(page.getByTestId('salary-per-period')).toContainText('£36,000.00');
  await expect(page.getByTestId('employer-company-name')).toHaveText('Holloway Ltd');
});

test('a landlord’s answer survives an outage, and each link shows its own request', async ({
  page,
  otherDevice: referee,
  sandbox,
}) => {
  await page.goto('/references/landlord/where-did-you-live');
  await tap(page, 'landlord-reference-yes-radio-button', 'landlord-reference-next');
  await askLandlord(page, 'first@lets.test');
  await page.goto('/references/landlord');
  await tap(page, 'employer-reference-add-another-button');
  await askLandlord(page, 'second@lets.test');
  const [second, first] = await sandbox.mails();

  await referee.goto(first.link);
  await tap(referee, 'verify-landlord-begin', 'rent-this-property-YES', 'verify-landlord-submit');
  await expect(referee.getByText('Required. Please confirm your full name.')).toBeVisible();
  const details = { name: 'Mo Baker', email: 'mo@lets.test', phone: '07700900123', 'rent-amount': '950.50' };
  await fill(referee, 'verify-landlord-', details);
  await choose(referee, 'verify-landlord-start-', { month: 'June', year: '2022' });
  const answers = ['isNoticed-NO', 'isAnyRentArrears-NO', 'isPropertyDamaged-yes', 'isRenterSatisfying-YES'];
  await tap(referee, ...answers.map((answer) => `verify-landlord-${answer}`));
  await referee.getByLabel('Please write a short summary of the damage').fill('A cracked tile');
  await upload(referee);
  await sandbox.trouble({ on: 'POST /landlord-reference', status: 503 });
  await tap(referee, 'verify-landlord-submit');
  await button(referee, 'Try Again').click();
  await tap(referee, 'verify-landlord-begin', 'verify-landlord-submit');
  await expect(referee.getByText('Great, thanks!')).toBeVisible();
  const { landlord } = (await sandbox.renter(RENTER)).references;
  expect(landlord[0].answer).toMatchObject({ rentAmount: 950.5, documents: [expect.any(String)] });

  // As on a phone, the second link opens while the app keeps running.
  await referee.evaluate((link) => {
    history.pushState(null, '', link);
    dispatchEvent(new PopStateEvent('popstate'));
  }, second.link);
  await expect(referee.getByText(/Manchester/)).toBeVisible();
  await tap(referee, 'verify-landlord-unable-to-supply');
  await choose(referee, 'landlord-refuse-', { reason: "I don't know this person" });
  await fill(referee, 'landlord-refuse-', { message: 'Wrong address' });
  await sandbox.trouble({ on: 'POST /landlord-reference', lost: true });
  await tap(referee, 'landlord-refuse-done');
  await expect(referee.getByTestId('landlord-refuse-success-title')).toBeVisible();
  const refused = (await sandbox.renter(RENTER)).references.landlord[1];
  expect(refused.refusal).toEqual({ reason: 'UNKNOWN_PERSON', message: 'Wrong address' });

  await page.goto('/references/landlord');
  const messages = ['Being verified by our referencing team', 'Attention Required'];
  await expect(page.getByTestId('reference-status-message')).toHaveText(messages);
  await page.getByText('Attention Required').click();
  await tap(page, 'edit-reference-button');
  await nameReferee(page, 'third@lets.test');
  await tap(page, 'landlord-reference-send-invite-button');
  await expect(steps(page)).toHaveText(['Your details', 'Request declined', 'New request sent']);
  await tap(page, 'resent-request-button');
  await expect(page.getByText('Your request was sent to third@lets.test')).toBeVisible();
  await tap(page, 'reference-delete-address', 'delete-reference-button');
  await expect(page.getByTestId('landlord-reference')).toHaveCount(1);
  // Past the deleted request, to the success page, which is over.
  await page.goBack();
  await expect(page).toHaveURL('/home/my-passport');
  await referee.goto((await sandbox.mails())[0].link);
  await expect(referee.getByText(USED)).toBeVisible();
});

test('a referee’s answer outlives a visit to another link, a sign-out in another tab and a lost connection', async ({
  page,
  otherDevice: referee,
  sandbox,
}) => {
  for (const email of ['first@lets.test', 'second@lets.test']) {
    await page.goto('/references/landlord/new-reference');
    await askLandlord(page, email);
  }
  const [second, first] = await sandbox.mails();
  const name = referee.getByTestId('verify-landlord-name');

  await referee.goto(first.link);
  await tap(referee, 'verify-landlord-begin', 'rent-this-property-NO');
  await fill(referee, 'verify-landlord-', { name: 'Mo Baker', email: 'mo@lets.test', phone: '07700900123' });
  await upload(referee);
  await expect(referee.getByTestId('document-text-details')).toContainText('Uploaded');
  await referee.goto(second.link);
  await tap(referee, 'verify-landlord-begin');
  await expect(name).toHaveValue('');
  await expect(referee.getByText('letter.pdf')).toBeHidden();
  const colleague = await referee.context().newPage();
  await colleague.goto('/auth/login');
  await signIn(colleague, 'finished@renter.test');
  await expect(colleague).toHaveURL('/home');
  await referee.goto(first.link);
  await tap(referee, 'verify-landlord-begin');
  await expect(name).toHaveValue('Mo Baker');
  await colleague.goto('/auth/logout');
  // The page has started afresh.
  await tap(referee, 'verify-landlord-begin');
  await expect(name).toHaveValue('Mo Baker');
  await expect(referee.getByText('letter.pdf')).toBeVisible();

  await referee.route('**/confirm', (route) => route.abort(), { times: 1 });
  await tap(referee, 'verify-landlord-submit');
  await expect(referee.getByTestId('error-toast')).toContainText('Please submit again; your answer can');
  await tap(referee, 'verify-landlord-submit');
  await expect(referee.getByText('Great, thanks!')).toBeVisible();
  const { landlord } = (await sandbox.renter(RENTER)).references;
  expect(landlord[0].answer).toMatchObject({ fullName: 'Mo Baker', documents: [expect.any(String)] });
  expect(await referee.evaluate(() => JSON.stringify(sessionStorage))).not.toContain('Baker');
});

test('another landlord is asked once, though the session ends meanwhile', async ({ page, context, sandbox }) => {
  await page.goto('/references/landlord/new-reference');
  await askLandlord(page, 'first@lets.test');
  const [{ id }] = (await sandbox.renter(RENTER)).references.landlord;
  await page.goto(`/references/landlord/${id}/edit-referee`);
  await nameReferee(page, 'second@lets.test');
  // It arrives, and its response is still to come.
  await page.route(`**/landlord-reference/${id}/landlord`, (route) => void route.fetch(), { times: 1 });
  await tap(page, 'landlord-reference-send-invite-button');
  await expect.poll(async () => (await sandbox.mails()).length).toBe(2);
  await sandbox.trouble({ on: 'GET /rental-preferences/renter', status: 401 });
  const other = await context.newPage();
  await other.goto('/change-rental-preferences');
  await signIn(page, RENTER);
  await tap(page, 'landlord-reference-send-invite-button');
  await expect(page).toHaveURL(`/references/landlord/${id}`);
  expect(await sandbox.mails()).toHaveLength(2);
});

test('another landlord is asked once, though the connection breaks and the page has read the outcome', async ({
  page,
  sandbox,
}) => {
  await page.goto('/references/landlord/new-reference');
  await askLandlord(page, 'first@lets.test');
  const [{ id }] = (await sandbox.renter(RENTER)).references.landlord;
  await page.goto(`/references/landlord/${id}/edit-referee`);
  await nameReferee(page, 'second@lets.test');
  await sandbox.trouble({ on: 'PUT /landlord-reference', lost: true });
  // The history is read before the request too, and that must succeed.
  await sandbox.trouble({ on: `GET /landlord-reference/${id}/info`, wait: 1 });
  await sandbox.trouble({ on: `GET /landlord-reference/${id}/info`, lost: true });
  const reread = page.waitForResponse(`**/landlord-reference/${id}`);
  await tap(page, 'landlord-reference-send-invite-button');
  await reread;
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await tap(page, 'landlord-reference-send-invite-button');
  await expect(page).toHaveURL(`/references/landlord/${id}`);
  expect((await sandbox.mails()).map(({ to }) => to)).toEqual(['second@lets.test', 'first@lets.test']);
});

test('an answer that has come in the meantime is kept when the referee is edited', async ({ page, sandbox }) => {
  await page.goto('/references/landlord/new-reference');
  await askLandlord(page, 'first@lets.test');
  const [{ id }] = (await sandbox.renter(RENTER)).references.landlord;
  await page.goto(`/references/landlord/${id}/edit-referee`);
  await nameReferee(page, 'second@lets.test');
  await sandbox.control(RENTER, 'references.answer');
  await sandbox.trouble({ on: `GET /landlord-reference/${id}`, status: 500, message: 'Not just now' });
  await tap(page, 'landlord-reference-send-invite-button');
  await expect(page.getByText('Not just now')).toBeVisible();
  await tap(page, 'landlord-reference-send-invite-button');
  await expect(page.getByText('This has changed since you opened the page')).toBeVisible();
  await expect(page).toHaveURL(`/references/landlord/${id}`);
  expect((await sandbox.renter(RENTER)).references.landlord).toMatchObject([{ answer: {} }]);
});

test('a double click on "Next" doesn’t press the next step’s button', async ({ page, sandbox }) => {
  await page.goto('/references/landlord/new-reference');
  await page.getByTestId('current-address-container').first().click();
  await tap(page, 'landlord-reference-next', 'landlord-reference-every-month-radio-button');
  await page.getByLabel('How much is your rent?').fill('950');
  await tap(page, 'landlord-reference-next');
  await nameReferee(page, 'mo@lets.test');
  await button(page, 'Go back').click();
  await page.getByTestId('landlord-reference-next').dblclick();
  await expect(page.getByTestId('landlord-reference-send-invite-button')).toBeVisible();
  await tap(page, 'landlord-reference-send-invite-button');
  await page.waitForURL('/success/landlord?type=DONE');
  expect(await sandbox.mails()).toHaveLength(1);
});

test('a second edit of a tenancy keeps the first', async ({ page, sandbox }) => {
  await page.goto('/references/landlord/new-reference');
  await askLandlord(page, 'mo@lets.test');
  const edit = async () => {
    await sandbox.control(RENTER, 'references.declineDetails');
    await tap(page, 'landlord-reference', 'edit-employment-details-button');
  };
  await sandbox.control(RENTER, 'references.answer');
  await page.goto('/references/landlord');
  await edit();
  await page.getByLabel('How much is your rent?').fill('1100');
  await tap(page, 'landlord-reference-next', 'reference-done-button');
  await edit();
  await tap(page, 'landlord-reference-every-week-radio-button', 'landlord-reference-next');
  await expect(steps(page).last()).toHaveText('Verifying');
  const { landlord } = (await sandbox.renter(RENTER)).references;
  expect(landlord).toMatchObject([{ rentAmount: 1100, paymentFrequency: 'WEEKLY' }]);
});

test('references that were declined without a reason are sent again as they are', async ({ page, sandbox }) => {
  const { references } = await sandbox.renter('finished@renter.test');
  const [employer, landlord] = [references.employer[0], references.landlord[0]];
  for (const { history } of [employer, landlord])
    history.push({ step: 'VERIFICATION', status: 'PENDING', date: TODAY.toISOString() });
  await sandbox.renter(RENTER, { references });
  await sandbox.control(RENTER, 'references.decline');
  const pages = {
    [`/references/employer/${employer.id}`]: 'employer-reference-next-button',
    [`/references/landlord/${landlord.id}`]: 'landlord-reference-next',
  };
  for (const [path, submit] of Object.entries(pages)) {
    await page.goto(path);
    await expect(steps(page).last()).toHaveText('Not verified');
    await tap(page, 'edit-employment-details-button', submit);
    await expect(steps(page).last()).toHaveText('Verifying');
  }
});

test('having no employer is confirmed only once it is saved, and can be taken back', async ({ page, sandbox }) => {
  await page.goto('/references/employer/new-reference');
  await sandbox.trouble({ on: 'POST /employer-reference/exclusive-type', status: 500 });
  await tap(page, 'employee-reference-student-radio-button', 'employee-reference-next-button');
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await tap(page, 'employee-reference-next-button');
  await expect(page).toHaveURL('/success/employer?type=NOT_SUPPLY');

  await page.goto('/references/employer/new-reference');
  await expect(page.getByRole('radio', { name: 'Student' })).toBeChecked();
  await tap(page, 'employee-reference-part-time-employed-radio-button', 'employee-reference-next-button');
  await fill(page, 'employer-reference-', {
    'company-name-field': 'Acme',
    'job-title-field': 'Clerk',
    'salary-field': '9000',
  });
  await choose(page, 'employer-reference-', { 'payment-frequency-field': 'Weekly', month: 'May', year: '2023' });
  await tap(page, 'employer-reference-permanent-radio-button', 'employee-reference-next-button');
  await fill(page, 'employee-reference-', {
    'first-name': 'Mo',
    'last-name': 'Baker',
    'work-email': 'mo@acme.test',
    'phone-number': '07700900123',
    'job-title': 'Director',
  });
  await tap(page, 'employee-reference-reference-invite');
  await expect(page).toHaveURL('/success/employer?type=DONE');
});

test('a deleted address cannot be chosen; a renter without a landlord says so', async ({ page }) => {
  await page.goto('/references/landlord/new-reference');
  await page.getByTestId('current-address-container').first().click();
  await page.getByTestId('address-settings').first().click();
  await tap(page, 'address-delete', 'yes-delete-button');
  await expect(page.getByTestId('current-address-container')).toHaveCount(1);
  await expect(button(page, 'Next')).toBeDisabled();

  await page.goto('/references/landlord/where-did-you-live');
  await tap(page, 'landlord-reference-no-radio-button', 'landlord-reference-next');
  await expect(page).toHaveURL('/success/landlord?type=NOT_SUPPLY');
  await page.goto('/references/landlord/missing');
  await expect(page).toHaveURL('/home');
});
