import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';
import { expect, test } from './fixture.ts';

const signIn = async (page: Page, email: string, password = PASSWORD) => {
  await page.getByTestId('sign_in_email').fill(email);
  await page.getByTestId('sign_in_password').fill(password);
  await page.getByRole('button', { name: 'Sign In' }).click();
};

/** Expires the session on the back end, after leaving the app, which might still be loading. */
const expire = async (page: Page) => {
  await page.goto('/sandbox/blank');
  const token = await page.evaluate(() => JSON.parse(localStorage.getItem('loginData') ?? '{}').token as string);
  await page.request.post('/api/renter/auth/logout', { headers: { authorization: `Bearer ${token}` }, data: {} });
};

test('a failed sign-in shows the reason, and succeeds once corrected', async ({ page, context, sandbox }) => {
  await page.goto('/auth/login');
  await page.getByTestId('sign_in_email').fill('halfway@renter.test');
  await page.getByTestId('sign_in_password').fill('wrong');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alert')).toContainText('The username or password are incorrect.');
  await expect(page.getByTestId('sign_in_password')).toBeFocused();

  await context.setOffline(true);
  await signIn(page, 'halfway@renter.test');
  await expect(page.getByRole('alert')).toContainText('Please check that you have wifi');
  await context.setOffline(false);

  await sandbox.renter('halfway@renter.test', { account: { lockedTill: Date.parse('2026-05-13T10:30:00Z') } });
  await signIn(page, 'halfway@renter.test');
  await expect(page.getByRole('alert')).toContainText('your account is locked till 13/05/2026 - 11:30');

  await sandbox.renter('halfway@renter.test', { account: { lockedTill: 0 } });
  await signIn(page, ' halfway@renter.test ');
  await expect(page).toHaveURL(/\/home/);
  await page.reload();
  await expect(page).toHaveURL(/\/home/);
});

test('a forgotten password is reset by the e-mailed link, also while somebody else is signed in', async ({
  page,
  sandbox,
}) => {
  await page.goto('/auth/login');
  await page.getByText('Forgotten Password').click();
  await page.getByLabel('Email Address').fill('nobody@renter.test');
  await page.getByRole('button', { name: 'Reset Password' }).click();
  await expect(page.getByText('User with this email does not exist').last()).toBeVisible();
  await page.getByLabel('Email Address').fill('halfway@renter.test');
  await page.getByRole('button', { name: 'Reset Password' }).click();
  await expect(page.getByRole('dialog', { name: 'Check your email' })).toBeVisible();

  await page.goto('/auth/login');
  await signIn(page, 'finished@renter.test');
  await expect(page).toHaveURL(/\/home/);
  const [{ link }] = await sandbox.mails();
  await page.goto(link);
  await page.getByTestId('reset-password-new-password-field').fill('Rainy-garden-8');
  await page.getByRole('button', { name: 'Reset Password' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByTestId('sign_in_email').fill('halfway@renter.test');
  await page.getByTestId('sign_in_password').fill('Rainy-garden-8');
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL(/\/home/);
});

test('staff come in by their link', async ({ page }) => {
  await page.goto('/sandbox/people');
  await page
    .getByRole('button', { name: /as staff/ })
    .first()
    .click();
  await expect(page.getByText('Ghost View')).toBeVisible();
  await expect(page).toHaveURL(/\/home/);
});

test.describe('when a session has expired', () => {
  test.use({ as: 'halfway@renter.test' });

  test('the same renter resumes where they were, and another renter sees none of their data', async ({ page }) => {
    const path = '/home/my-passport?tab=2';
    await page.goto(path);
    await expect(page.getByRole('tab').or(page.getByRole('heading')).first()).toBeVisible();
    await expire(page);
    // Several requests get the 401 at once.
    await page.goto(path);
    await expect(page).toHaveURL(/\/auth\/login/);
    await expect(page.getByText('User session has expired')).toHaveCount(1);
    await signIn(page, 'halfway@renter.test');
    await expect(page).toHaveURL(/\/home\/my-passport\?tab=2/);

    await expire(page);
    await page.goto(path);
    await expect(page).toHaveURL(/\/auth\/login/);
    await signIn(page, 'finished@renter.test');
    await expect(page).toHaveURL(/\/home$/);
    const kept = await page.evaluate(() => JSON.stringify(localStorage));
    expect(kept).toContain('finished@renter.test');
    expect(kept).not.toContain('halfway@renter.test');
  });

  test('a reload at that moment does not lead the next renter to the page either', async ({ page }) => {
    // The browser then forgets the entry's state, as `goto` does. The fake clock would hide that it is a reload.
    await page.addInitScript(() => {
      performance.getEntriesByType = () => [{ type: 'reload' }] as never;
    });
    await page.goto('/home');
    await expect(page.getByRole('navigation', { name: 'Main' })).toBeVisible();
    await page.evaluate(() => localStorage.removeItem('loginData'));
    await page.goto('/home/my-passport?tab=2');
    await signIn(page, 'finished@renter.test');
    await expect(page).toHaveURL(/\/home$/);
  });
});
