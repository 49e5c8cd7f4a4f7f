import type { Page } from '@playwright/test';
import { allowBank, pollUntil } from './bankLinking.ts';
import { expect, test } from './fixture.ts';
import { addJob, addPension, submitOnceSaved } from './formSteps.ts';
import { button } from './steps.ts';

const choose = (page: Page, testId: string, label: string) =>
  page.getByTestId(testId).locator('select').selectOption({ label });
const amount = (page: Page) => page.getByTestId('income_salary');

const chooseSource = async (page: Page, source: string) => {
  await page.getByTestId('choose-income-type').click();
  await page.getByTestId(`income-source-${source}`).click();
};

const chooseMonth = async (page: Page, testId: string, year: string) => {
  await choose(page, `${testId}-month`, 'March');
  await choose(page, `${testId}-year`, year);
};

const upload = async (page: Page, names: string[]) => {
  await page.getByTestId('upload_documents').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Choose File').click();
  await (await chooser).setFiles(names.map((name) => ({ name, mimeType: 'image/gif', buffer: Buffer.from(name) })));
};

test.describe('a new renter', () => {
  const RENTER = 'new@renter.test';
  test.use({ as: RENTER });

  test('proves a job with documents, and answers when the team asks for more', async ({ page, sandbox }) => {
    await page.goto('/income-info/employment-situation');
    for (const answer of ['yes', 'jobs-3', 'no']) await page.getByTestId(answer).first().click();
    await page.getByTestId('submit').click();
    await button(page, 'Choose your main income').click();
    expect((await sandbox.renter(RENTER)).income.situation).toEqual({ employed: false });
    await addJob(page);
    await amount(page).fill('30000');
    await page.getByTestId('expand_upload_documents').click();
    await page.getByTestId('paid_in_cash').click();
    await page.getByTestId('choose_reason').click();
    await button(page, 'Upload Documents').click();
    await button(page, 'Payslip').click();
    await upload(page, ['one.gif', 'two.gif', 'three.gif']);

    await page.getByRole('button', { name: /^Preview.*one\.gif/ }).click();
    await expect(page.getByText('Unable to preview .gif files')).toBeVisible();
    await button(page, 'Close').last().click();
    await page.getByRole('button', { name: /^Delete.*three\.gif/ }).click();
    await page
      .getByRole('dialog')
      .getByRole('button', { name: /^(Yes|Delete)/ })
      .click();
    await expect(page.getByText('three.gif')).toBeHidden();
    // In place of the button that is gone.
    await expect(page.locator('h1, h2').and(page.locator(':focus'))).toBeVisible();
    await button(page, 'Submit').click();

    // The amount had no frequency yet, so it couldn't be saved.
    await expect(button(page, 'Payslip 2 Documents')).toBeVisible();
    await expect(amount(page)).toHaveValue('30,000');
    await choose(page, 'income_frequency', 'Monthly');
    await expect(page.getByText('£2,500.00')).toBeVisible();
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/income?verificationType=MANUAL');

    await sandbox.control(RENTER, 'income.askForMore');
    await page.goto('/income');
    await page.getByText('Attention needed').click();
    await button(page, 'View').click();
    await expect(page.getByText('Please add one from the last month')).toBeVisible();
    await page.keyboard.press('Escape');
    await page.getByLabel('Message', { exact: true }).fill('I am paid next week');
    await submitOnceSaved(page);
    await expect(page).toHaveURL(/success\/income/);
    const [job] = (await sandbox.renter(RENTER)).income.items;
    expect(job).toMatchObject({ amount: 30_000, additionalInformation: 'I am paid next week' });
  });

  test('a document shows on its income while it uploads, and the browser asks before it is lost', async ({
    page,
    context,
    ask,
  }) => {
    const { promise: isLetGo, resolve: letGo } = Promise.withResolvers<void>();
    await page.route('**/sandbox/upload/*', (route) => isLetGo.then(() => route.continue()), { times: 1 });
    await page.goto('/income/sources/add');
    await addJob(page);
    await page.getByTestId('expand_upload_documents').waitFor();
    const id = page.url().split('/').at(-1);
    await page.goto(`/documents/EMPLOYED/MONTHLY/income/${id}/upload/PAYSLIP`);
    await upload(page, ['march.gif']);
    await button(page, 'Submit').click();
    await expect(button(page, 'Payslip Uploading')).toBeVisible();

    let questions = 0;
    page.on('dialog', (dialog) => {
      questions += 1;
      void dialog.dismiss();
    });
    await page.close({ runBeforeUnload: true });
    await expect.poll(() => questions).toBe(1);
    letGo();
    await button(page, 'Payslip 1 Document').click();

    // The app restarts for somebody else without a question, which would leave a blank page.
    await page.route('**/sandbox/upload/*', () => {});
    await upload(page, ['april.gif']);
    await expect(page.getByRole('progressbar', { name: 'Uploading april.gif' })).toBeVisible();
    const other = await context.newPage();
    await other.goto('/sandbox');
    const session = await (await ask('session', { email: 'halfway@renter.test' })).text();
    await other.evaluate((value) => localStorage.setItem('loginData', value), session);
    await expect(page.getByText('Hari Whitfield')).toBeVisible();
    expect(questions).toBe(1);
  });

  test('links a bank from a pension, and the Leasecard follows its submission', async ({ page, ask }) => {
    await page.goto('/income/sources/add');
    await addPension(page);
    await amount(page).fill('30000');
    await choose(page, 'income_frequency', 'Monthly');
    await page.getByTestId('verify-income-add-bank-account').click();
    await allowBank(page, 'Thistle');
    const select = button(page, 'Select Holloway Design Salary');
    await pollUntil(page, ask, () => select.isVisible());
    await select.click();
    await page.getByTestId('submit-button').click();
    await expect(page.getByTestId('complete-income-value')).toHaveText('£1,000.00');
    await button(page, 'Continue').click();
    await expect(page).toHaveURL(/\/rent$/);
  });

  test('a student without funding is done at once, and can change to no income', async ({ page, sandbox }) => {
    await page.goto('/income/sources/add');
    await chooseSource(page, 'student');
    for (const field of ['school', 'course', 'qualification'])
      await page.getByTestId(`student-income-${field}`).fill('Law');
    await chooseMonth(page, 'student-income-course-start', '2020');
    await chooseMonth(page, 'student-income-course-end', '2021');
    await expect(page.getByText('Must be greater than the current date.')).toBeVisible();
    await choose(page, 'student-income-course-end-year', '2032');
    await page.getByTestId('student-income-loan-no').click();
    await page.getByTestId('student-income-grant-no').click();
    await page.getByTestId('add_income_save_button').click();
    await expect(page).toHaveURL('/success/confirm');

    await page.goto('/income');
    await button(page, 'Something changed / No longer employed?').click();
    await page.getByTestId('overview-modal-primary').click();
    await sandbox.trouble({ on: 'POST /income/sources', status: 500 });
    await button(page, 'Save & Continue').click();
    await expect(page.getByRole('alert').first()).toBeVisible();
    await button(page, 'Save & Continue').click();
    await expect(page).toHaveURL('/success/confirm');
    expect((await sandbox.renter(RENTER)).income).toMatchObject({ items: [], hasNoIncome: true });
  });
});

test.describe('a renter with a bank and a verified job', () => {
  const RENTER = 'finished@renter.test';
  test.use({ as: RENTER });

  test('proves another job by chosen payments, then by the detected income', async ({ page, sandbox }) => {
    await page.goto('/income/sources/add');
    const [bank] = (await sandbox.renter(RENTER)).banks;
    await sandbox.trouble({ on: `GET /open-bank/connections/${bank.id}/income`, status: 500 });
    await addJob(page);

    // The failed detection leads to the search by hand.
    await expect(page.getByTestId('next-button')).toBeDisabled();
    await page.getByTestId('payment-place').first().click();
    await page.getByTestId('next-button').click();
    await expect(page.getByTestId('confirm-title')).toBeVisible();
    for (const remove of (await page.getByTestId('remove-payment').all()).slice(1)) await remove.click();
    await expect(page.getByText('Total £2,416')).toBeVisible();
    await button(page, 'Save').click();
    await expect(page.getByText('Under 3 Months')).toBeVisible();
    await button(page, 'Delete HOLLOWAY DESIGN SALARY').click();

    await button(page, 'Verify with Open Banking').click();
    await page.getByText('Thistle').click();
    await button(page, 'Select Holloway Design Salary').click();
    await amount(page).fill('90000');
    await choose(page, 'income_frequency', 'Monthly');
    await expect(page.getByText('transaction amount')).toBeVisible();
    await expect(amount(page)).toHaveAttribute('aria-invalid', 'true');
    await amount(page).fill('34000');
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/income?verificationType=BANK');
  });

  test('is warned before an edit, and submits the amount typed a moment ago', async ({ page, sandbox }) => {
    await page.goto('/income');
    await page.getByText('Holloway Design').click();
    // The Tab key may pass through the field.
    await page.getByTestId('income_edit').press('Tab');
    await expect(amount(page)).toBeFocused();
    await page.keyboard.press('7');
    await page.getByTestId('warning-cancel').press('Enter');
    await expect(amount(page)).toBeFocused();
    await expect(amount(page)).toHaveValue('34,500');
    await page.keyboard.press('Tab');
    await expect(page.getByRole('dialog')).toBeHidden();

    await amount(page).click();
    await page.getByTestId('warning-cancel').click();
    await expect(page.getByRole('dialog')).toBeHidden();
    await expect(amount(page)).not.toBeFocused();
    await amount(page).click();
    await page.getByTestId('warning-continue').click();
    await expect(page.getByRole('dialog')).toBeHidden();

    const [{ id }] = (await sandbox.renter(RENTER)).income.items;
    await sandbox.trouble({ on: `PUT /income/${id}`, wait: 500 });
    await sandbox.trouble({ on: `POST /income/${id}/submit-verification-new`, status: 500 });
    await amount(page).fill('36000');
    await page.getByTestId('submit-button').click();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/income?verificationType=MANUAL');
    const [job] = (await sandbox.renter(RENTER)).income.items;
    expect(job).toMatchObject({ amount: 36_000, submittedAt: expect.any(Number) });

    await page.goto(`/income/${job.id}`);
    await expect(page.getByTestId('submit-button')).toBeDisabled();
    await page.getByTestId('income_edit').click();
    await expect(page.getByTestId('add_income_save_button')).toBeDisabled();
    await page.getByTestId('add_income_job').fill('Lead designer');
    await page.getByTestId('add_income_save_button').click();
    await expect(page.getByTestId('income_job')).toHaveText('Lead designer');
    await button(page, 'Delete').click();
    await page.getByTestId('income-delete').click();
    await expect(button(page, 'Choose your main income')).toBeVisible();
  });
});
