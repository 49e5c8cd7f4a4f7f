import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { submitOnceSaved } from './formSteps.ts';
import { button, choosePdf } from './steps.ts';

const addRent = async (page: Page, amount: string) => {
  await page.getByRole('textbox', { name: 'Who is it paid to?' }).fill('Marlow Lettings');
  await page.getByTestId('rent_save_button').click();
  await page.getByTestId('rent_amount').fill(amount);
  await page.getByTestId('rent_frequency').getByRole('combobox').selectOption('Monthly');
};

test.describe('a new renter', () => {
  const RENTER = 'new@renter.test';
  test.use({ as: RENTER });

  test('proves their rent by documents, and answers the team', async ({ page, sandbox }) => {
    await page.goto('/education/rent');
    await button(page, 'Verify your Rent').click();
    await page.getByTestId('rented-yes').click();
    await page.getByTestId('homeowner-no').click();
    await page.getByTestId('living_situation_save_button').click();
    await addRent(page, '650');
    await page.getByTestId('expand_upload_documents').click();
    await button(page, 'I like it slow, manual upload please').click();
    await page.getByTestId('upload_documents').click();
    await choosePdf(page, 'may.pdf');
    await page.getByTestId('document_description').fill('May statement');

    // A failed submission stays on the page.
    await sandbox.trouble({ on: `POST ${new URL(page.url()).pathname}/submit-verification`, status: 500 });
    await submitOnceSaved(page);
    await expect(page.getByTestId('error-toast')).toBeVisible();

    // An amount typed just before "Submit" is saved first, also on a slow line.
    await sandbox.trouble({ on: 'PUT /rent/', wait: 600 });
    await page.getByTestId('rent_amount').fill('850');
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/rent?verificationType=MANUAL');
    const [item] = (await sandbox.renter(RENTER)).rent.items;
    expect(item).toMatchObject({ amount: 850, submittedAt: expect.any(Number) });
    expect(item.manualVerificationItems).toMatchObject([{ docName: 'may.pdf', description: 'May statement' }]);

    await sandbox.control(RENTER, 'rent.askForMore');
    await page.goto('/rent');
    await page.getByText('Attention needed').click();
    await expect(page.getByText('1 message')).toBeVisible();
    await page.getByRole('textbox', { name: 'Message' }).fill('That is my latest.');
    await submitOnceSaved(page);
    await expect(page).toHaveURL('/success/rent?verificationType=MANUAL');
    expect((await sandbox.renter(RENTER)).rent.items[0].additionalInformation).toBe('That is my latest.');
  });

  test('certifies their rent in the simple flow, and then says that they do not rent', async ({ page, sandbox }) => {
    const situation = { renter: true, homeowner: false, isLivingSituationUpdated: true };
    await sandbox.renter(RENTER, { rent: { isSimple: true, situation } });
    await page.goto('/rent');
    await page.getByTestId('rent_add_button').click();
    await addRent(page, '650');
    await expect(page.getByTestId('add-bank-account')).toBeVisible();
    await expect(page.getByTestId('submit-button')).toBeDisabled();
    await page.getByTestId('unable-to-verify-button').click();
    await page.getByTestId('cancel-delete-button').click();
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/rent?verificationType=SELF_CERTIFIED');

    await page.goto('/rent');
    await page.getByTestId('income_sources_count').click();
    await page.getByTestId('rented-no').click();
    await sandbox.trouble({ on: 'POST /rent/living-situation', status: 500 });
    await page.getByTestId('living_situation_save_button').click();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await page.getByTestId('living_situation_save_button').click();
    await expect(page).toHaveURL('/success/confirm');
  });
});

test.describe('a renter with a bank', () => {
  test.use({ as: 'finished@renter.test' });

  test('finds an amount again that was left without a frequency', async ({ page }) => {
    await page.goto('/rent');
    await page.getByTestId('add-another-button').click();
    await page.getByTestId('rent_name').fill('Old flat');
    await page.getByTestId('rent_payee').fill('Marlow Lettings');
    await page.getByTestId('rent_save_button').click();
    await page.getByTestId('rent_amount').fill('500');
    await page.goBack();
    await page.getByText('My Home').click();
    await expect(page.getByTestId('rent_amount')).toHaveValue('895');
    await page.goBack();
    await page.getByText('Old flat').click();
    await expect(page.getByTestId('rent_amount')).toHaveValue('500');
    await page.getByTestId('rent_frequency').getByRole('combobox').selectOption('Monthly');
    await expect(button(page, "Let's Go!")).toBeVisible();
  });

  test('proves a rent by its payments, is warned before changing it, and deletes it', async ({ page }) => {
    await page.goto('/rent');
    await page.getByTestId('add-another-button').click();
    await page.getByTestId('rent_name').fill('Old flat');
    await addRent(page, '500');
    await button(page, "Let's Go!").click();
    await page.getByText('Thistle').click();
    await page.getByText('MARLOW LETTINGS RENT').first().click();
    await page.getByTestId('next-button').click();
    await page.getByTestId('confirm-save-button').click();
    await expect(page.getByText('These payments do not match')).toBeVisible();
    await expect(page.getByTestId('submit-button')).toBeDisabled();
    await page.getByTestId('rent_amount').fill('895');
    await page.getByTestId('submit-button').click();
    await expect(page).toHaveURL('/success/rent?verificationType=BANK');

    await page.goto('/rent');
    await page.getByText('Old flat').click();
    await expect(page.getByTestId('rent_frequency').getByRole('combobox')).toBeDisabled();
    await page.getByTestId('rent_amount').click();
    await page.getByTestId('warning-continue').click();
    await expect(page.getByTestId('rent_frequency').getByRole('combobox')).toBeEnabled();
    await page.getByTestId('address-details-delete-address').click();
    await page.getByTestId('rent-delete').click();
    await expect(page).toHaveURL('/rent');
    await expect(page.getByText('Old flat')).toHaveCount(0);
    // The list isn't in the history twice.
    await page.goBack();
    await expect(page).toHaveURL(/success\/rent/);
  });
});
