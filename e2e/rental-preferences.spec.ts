import { expect, test } from './fixture.ts';
import { press, tap } from './steps.ts';

const RENTER = 'halfway@renter.test';
test.use({ as: RENTER });

test('a renter who knows their next home enters the move, and a failed save loses nothing', async ({
  page,
  sandbox,
}) => {
  await page.goto('/change-rental-preferences');
  const done = page.getByTestId('preference_save_button');
  await page.getByTestId('date-yes').click();
  await page.getByRole('button', { name: /^When is your move in date/ }).click();
  // By keyboard: two weeks on from today.
  await page.getByRole('button', { name: 'Wed 13 May 2026' }).focus();
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('Enter');
  await sandbox.trouble({ on: 'POST /renter-moving/questionnaire/why-choose-dovrel', status: 500 });
  await page.getByTestId('date-confirm-btn').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByTestId('date-confirm-btn').click();
  await expect(page.getByRole('button', { name: /27 \/ 05 \/ 2026/ })).toBeVisible();

  await page.getByTestId('address-yes').click();
  await page.getByRole('button', { name: /^What is your move in address/ }).click();
  await expect(page.getByTestId('search-address-input-field')).toBeFocused();
  await page.keyboard.type('en5 4ew');
  await page.getByRole('button', { name: 'Flat 3' }).click();
  await page.getByTestId('address-done-btn').click();
  await expect(page.getByRole('button', { name: /EN5 4EW/ })).toBeVisible();

  await page.getByTestId('bills-in-rent-yes').click();
  await page.getByText('Water', { exact: true }).click();
  await page.getByTestId('sharedHouse-yes').click();
  await expect(done).toBeDisabled();
  await page.getByTestId('leadTenant-no').click();

  await sandbox.trouble({ on: 'POST /renter-moving/move/details', status: 500 });
  await done.click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: 'Water' })).toBeChecked();
  await done.click();
  await expect(page).toHaveURL('/success/rental-preferences');

  const { moving } = await sandbox.renter(RENTER);
  expect(moving.address).toMatchObject({ flat: 'Flat 3', postCode: 'EN5 4EW' });
  expect(moving.details).toEqual({
    movingDate: '2026-05-27T00:00:00.000Z',
    movingDetails: {
      knowDate: true,
      knowAddress: true,
      billsIncludedInRent: true,
      bills: { water: true },
      sharedHousehold: true,
      leadTenant: false,
    },
  });

  // A saved date answers its question until the renter changes it; the address doesn't.
  await page.goto('/change-rental-preferences');
  await expect(page.getByRole('button', { name: /27 \/ 05 \/ 2026/ })).toBeVisible();
  await page.getByTestId('date-no').click();
  await done.click();
  await expect(page).toHaveURL('/success/rental-preferences');
  const after = (await sandbox.renter(RENTER)).moving;
  expect(after.details).toMatchObject({ movingDetails: { knowDate: false, knowAddress: true } });
  expect(after.details.movingDate).toBeUndefined();
  expect(after.address).toMatchObject({ postCode: 'EN5 4EW' });

  // Without a reload: the store still holds what was loaded before.
  await press(page, 'Close', 'Not now', 'Not now');
  await tap(page, 'rental-preference');
  await expect(page.getByRole('button', { name: /EN5 4EW/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^When is your move in date/ })).toHaveCount(0);
});

test('a renter who is still looking enters their preferences', async ({ page, sandbox }) => {
  await page.goto('/change-rental-preferences');
  const done = page.getByTestId('preference_save_button');
  const notes = page.getByTestId('rental-preferences-requirements-area');
  for (const id of ['date-no', 'address-no', 'sharedHouse-no', 'smoke-no', 'pets-yes', 'children-yes']) {
    await page.getByTestId(id).click();
  }
  // Opening the walkthrough keeps the answers.
  await page.getByRole('button', { name: 'More information' }).click();
  await expect(page).toHaveURL('/education/rental-preferences');
  await page.goBack();
  await notes.fill(' 1 cat ');
  await page.getByTestId('children-two ').click();
  await page.getByTestId('bedrooms-six-plus ').click();
  await page.getByTestId("home-don't-mind").click();
  await page.getByTestId('requirements-yes').click();
  await expect(done).toBeDisabled();
  await notes.last().focus();
  await notes.last().blur();
  await expect(page.getByText('Enter your accessibility requirements')).toBeVisible();
  await notes.last().fill('No steps');
  await done.click();
  await expect(page).toHaveURL('/success/rental-preferences');
  expect((await sandbox.renter(RENTER)).moving.preferences).toEqual({
    smoking: false,
    pets: true,
    describeYourPets: '1 cat',
    children: { have: true, amount: 2 },
    bedrooms: 6,
    furnish: "Don't mind",
    accessibilityRequirements: { have: true, comment: 'No steps' },
  });
});

test('unsaved answers are gone after the browser’s Back', async ({ page }) => {
  await page.goto('/success/rental-preferences');
  await page.evaluate(() => {
    history.pushState({ idx: 1 }, '', '/change-rental-preferences');
    dispatchEvent(new PopStateEvent('popstate'));
  });
  await page.getByTestId('sharedHouse-yes').click();
  await expect(page.getByTestId('leadTenant-yes')).toBeVisible();
  await page.goBack();
  await expect(page.getByTestId('complete-continue-button')).toBeVisible();
  await page.goForward();
  await expect(page.getByTestId('sharedHouse-yes')).toBeVisible();
  await expect(page.getByTestId('leadTenant-yes')).toHaveCount(0);
});
