import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button } from './steps.ts';

const RENTER = 'finished@renter.test';
test.use({ as: RENTER });

const choose = (page: Page, testID: string, label: string, index = 0) =>
  page.getByTestId(testID).nth(index).getByRole('combobox').selectOption({ label });

test('income protection sends what the form shows, after consent, and survives a refusal', async ({
  page,
  sandbox,
  ask,
}) => {
  // The stored session holds the profile, so it is made anew without the date of birth.
  await sandbox.renter(RENTER, { account: { dob: '' } });
  const session = await (await ask('session', { email: RENTER })).text();
  await page.addInitScript((value) => localStorage.setItem('loginData', value), session);
  await page.goto('/services/income_protection/anorak-detail');
  await button(page, 'Give Permission').click();
  const [submit, search] = [button(page, 'Get started'), page.getByRole('searchbox')];
  await choose(page, 'employment_status', 'Retired');
  await choose(page, 'gender_status', 'Female');
  await search.fill('teach');
  await button(page, 'Teacher').click();
  await choose(page, 'anorak-details-day', '31');
  await choose(page, 'anorak-details-month', 'February');
  await choose(page, 'anorak-details-year', '1990');
  await expect(page.getByText('Invalid date')).toBeVisible();
  await expect(submit).toBeDisabled();
  await choose(page, 'anorak-details-day', '05');
  await expect(submit).toBeEnabled();

  await search.fill('R&D');
  await expect(submit).toBeDisabled();
  await expect(button(page, 'R&D manager')).toBeVisible();
  await expect(button(page, 'Nurse')).toBeHidden();
  await button(page, 'R&D manager').click();
  await sandbox.trouble({ on: 'POST /insurance-reference/anorak', status: 500 });
  await submit.click();
  await expect(page.getByTestId('error-toast')).toBeVisible();

  const opened = page.waitForEvent('popup');
  await submit.click();
  await expect(await opened).toHaveURL(/sandbox\/insurer\/income-protection/);
  await expect(page.getByText('continue to Anorak')).toBeVisible();
  expect((await sandbox.renter(RENTER)).partnerQuotes.incomeProtection).toEqual([
    { dob: '1990-02-05', employmentStatus: 'RETIRED', gender: 'FEMALE', occupation: 'R_D_MANAGER' },
  ]);
});

test('contents insurance quotes the current address, and keeps the answers after a refusal', async ({
  page,
  sandbox,
}) => {
  await page.goto('/services/contents_insurance');
  await button(page, 'Get Covered Now').click();
  await button(page, 'Give Permission').click();
  await expect(page.getByTestId('postalCode')).toHaveValue('BS6 5QA');
  await expect(page.getByTestId('postalCode')).not.toBeEditable();
  const street = await page.getByTestId('streetName').inputValue();
  expect(street).toMatch(/^\d+ \w/);
  await choose(page, 'renting_house_status', 'Renting');
  await choose(page, 'adult_to_cover', 'Everyone');
  await choose(page, 'no_adult_status', '2 Adults');
  await choose(page, 'relation_adult_status', 'Partner');
  const submit = button(page, 'Get a quote');
  await expect(submit).toBeDisabled();
  await choose(page, 'no_adult_status', '1 Adult');

  await sandbox.trouble({ on: 'POST /contents-insurance-quotes', status: 500 });
  await submit.click();
  await expect(page.getByTestId('error-toast')).toBeVisible();
  await submit.click();
  await expect(page.getByText('£6.50/per month')).toBeVisible();
  expect((await sandbox.renter(RENTER)).partnerQuotes.contents).toMatchObject([
    { postcode: 'BS6 5QA', street, ownershipStatus: 'Rented', housemateInfo: [{ relationship: 'Partner' }] },
  ]);

  const opened = page.waitForEvent('popup');
  await button(page, 'Select policy').last().click();
  await expect(await opened).toHaveURL(/sandbox\/insurer\/contents-best/);
  const events = async () =>
    (await sandbox.outside()).filter(
      ({ args }) => args[0] === 'quoteDisplayed' || args[0] === 'outboundAffiliateVisit',
    );
  await expect.poll(events).toHaveLength(4);
  await button(page, 'Go back').click();
  await expect(page).toHaveURL('/services/contents_insurance/service-info');
});
