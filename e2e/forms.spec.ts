// What every form, link and page does in the browser.
import { expect, test } from './fixture.ts';

test('a failed submit focuses the first field in error and scrolls to it', async ({ page }) => {
  // In a window this small, scrolling down to the checkbox pushes the first name out of view,
  // which the test needs before it submits.
  await page.setViewportSize({ width: 320, height: 480 });
  await page.goto('/auth/sign-up');
  const firstName = page.getByTestId('sign-up-first-name');
  const password = page.getByTestId('sign-up-password');
  await password.fill('short');
  await page.getByRole('checkbox').scrollIntoViewIfNeeded();
  await expect(firstName).not.toBeInViewport();
  // Filling the password left the focus there and scrolling didn't move it, so Enter submits the
  // form from that field. The first name is still empty, which makes it the first field in error.
  await page.keyboard.press('Enter');
  await expect(firstName).toBeFocused();
  await expect(firstName).toBeInViewport({ ratio: 1 });
});

test('sign-in is a real form with real links, and titles the document', async ({ page }) => {
  await page.goto('/auth/login');
  const email = page.locator('form input[name="email"]');
  await email.fill('ada@');
  await expect(email).toHaveAttribute('autocomplete', 'username');
  await expect(email).toHaveAttribute('spellcheck', 'false');
  const heading = page.getByRole('heading', { level: 1 });
  const signInTitle = `${await heading.textContent()} – Dovrel`;
  await expect(page).toHaveTitle(signInTitle);

  const link = page.getByTestId('sign_in_forgotten_password');
  await expect(link).toHaveAttribute('href', '/auth/forgot-password?guarantor=false');
  // A route change inside the app fires no load event. A count of 0 at the end shows that neither
  // the link nor Back loaded the document again.
  let pageLoads = 0;
  page.on('load', () => (pageLoads += 1));
  await link.press('Enter');
  // textContent below reads once without retrying, so the new page must be showing first, or the
  // old heading could be read.
  await expect(page.getByTestId('forgot-password-email-field')).toBeVisible();
  await expect(page).toHaveTitle(`${await heading.textContent()} – Dovrel`);
  await page.goBack();
  await expect(page).toHaveTitle(signInTitle);
  expect(pageLoads).toBe(0);
});

test('a field takes no typing while its form is submitted, and keeps the focus', async ({ page }) => {
  // Holds back the sign-in request, so the form stays in its submitting state until the test
  // resolves this.
  const response = Promise.withResolvers<void>();
  await page.goto('/auth/login');
  await page.route('**/api/renter/auth/**', async (route) => {
    await response.promise;
    await route.continue();
  });
  const password = page.getByTestId('sign_in_password');
  await page.getByTestId('sign_in_email').fill('finished@renter.test');
  await password.fill('wrong');
  await password.press('Enter');
  await expect(password).not.toBeEditable();
  // The keys go to whatever has the focus. If the field still took them, its value would end up as
  // 'wronglost'.
  await page.keyboard.type('lost');
  response.resolve();
  await expect(password).toBeEditable();
  await expect(password).toHaveValue('wrong');
  await expect(password).toBeFocused();
});
