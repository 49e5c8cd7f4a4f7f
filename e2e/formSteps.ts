// Forms that both a feature's own journeys and the long ones fill in.
import type { Page } from '@playwright/test';
import { expect } from './fixture.ts';
import { choose, choosePdf, fill, press, tap } from './steps.ts';

/**
 * Starts from the choice of income type and ends with the tap on save. It doesn't wait for the
 * save to finish, so a caller should expect something on the next page before moving on.
 */
export const addJob = async (page: Page) => {
  await tap(page, 'choose-income-type', 'income-source-employed');
  await fill(page, 'add_income_', { company: 'Acme', job: 'Clerk' });
  await choose(page, 'add_income_', { status: 'Full-time employed', basis: 'Permanent' });
  // The date has a call of its own because its prefix is written with hyphens, where the fields
  // above use underscores.
  await choose(page, 'add-income-', { month: 'March', year: '2020' });
  await tap(page, 'add_income_save_button');
};

/**
 * Starts at the same choice as addJob and ends on the same button, but a pension has no status or
 * basis to choose.
 */
export const addPension = async (page: Page) => {
  await tap(page, 'choose-income-type', 'income-source-retired');
  await fill(page, 'income-', { name: 'Works pension', description: 'From my last job' });
  await choose(page, 'add-income-', { month: 'March', year: '2020' });
  await tap(page, 'add_income_save_button');
};

/** "Submit" ignores a tap while a text is being saved. */
export const submitOnceSaved = async (page: Page) => {
  // The expectation retries until the attribute reads 'false', so a save in progress delays the
  // tap.
  await expect(page.getByTestId('submit-button')).toHaveAttribute('aria-busy', 'false');
  await tap(page, 'submit-button');
};

/**
 * Fills in the referee without sending anything; the caller taps its own button, as askLandlord
 * does.
 */
export const nameReferee = async (page: Page, email: string) => {
  await page.getByLabel('Their first name').fill('Mo');
  await page.getByLabel('Their last name').fill('Baker');
  await page.getByLabel('Their phone number').fill('07700 900123');
  // Anchored at the start, because "Their email" as plain text would also match "Confirm their
  // email", and filling two matches fails.
  await page.getByLabel(/^Their email/).fill(email);
  await page.getByLabel('Confirm their email').fill(email);
};

/** From the list of addresses to the request's success page. */
export const askLandlord = async (page: Page, email: string) => {
  await page.getByTestId('current-address-container').first().click();
  await tap(page, 'landlord-reference-next', 'landlord-reference-every-month-radio-button');
  await page.getByLabel('How much is your rent?').fill('950');
  await tap(page, 'landlord-reference-next');
  await nameReferee(page, email);
  await tap(page, 'landlord-reference-send-invite-button');
  await page.waitForURL('/success/landlord?type=DONE');
};

/**
 * The pattern has to match a single suggestion, since a click on several matches fails.
 */
export const findAddress = async (page: Page, postcode: string, line: RegExp) => {
  await page.getByPlaceholder('Start typing to see your results').fill(postcode);
  await page.getByText(line).click();
  await press(page, 'Continue');
};

/**
 * Only the frequency varies. The amount, the name and the payment date are the same for each
 * caller.
 */
export const tellRent = async (page: Page, frequency: string) => {
  await fill(page, 'tell_rent_', { amount: '895', name: 'Marlow Lettings' });
  await choose(page, 'tell_rent_', { frequency, payment_date: '01' });
  await tap(page, 'continue-button');
};

export const uploadTenancyProof = async (page: Page, name: string) => {
  // Both conditions must hold for one element, so anything else with this test id that isn't a
  // button is passed over.
  await page.getByRole('button').and(page.getByTestId('tenancy-proof')).click();
  await choosePdf(page, name);
  await tap(page, 'continue-button');
};
