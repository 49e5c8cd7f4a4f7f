import { expect, test } from './fixture.ts';
import { press, signIn } from './steps.ts';

test('screen views are reported with their tokens masked', async ({ page, sandbox }) => {
  await page.goto('/sign-in-with-token/s3cret');
  const told = async () => JSON.stringify(await sandbox.outside());
  await expect.poll(told).toContain('app_screen_change');
  expect(await told()).toContain('/sign-in-with-token/');
  expect(await told()).not.toContain('s3cret');
});

test.describe(() => {
  test.use({ as: 'halfway@renter.test' });

  test('the chat shows only on the help page, resumes there, and ends at sign-out', async ({ page }) => {
    const chat = page.frameLocator('iframe[title="Live Chat"]');
    const question = chat.getByText('My heating is off');
    await page.goto('/account');
    await page.getByTestId('account-help').click();
    await press(page, 'Live Chat');
    await chat.getByLabel('Your message').fill('My heating is off');
    await chat.getByRole('button', { name: 'Send' }).click();
    await expect(question).toBeVisible();
    // The sandbox's chat shares the app's host, and must not reach the session.
    expect(await question.evaluate(() => window.origin)).toBe('null');

    // The chat has left a page of its own in the browser's history.
    await page.getByTestId('top-close-button').click();
    await press(page, 'Close');
    await expect(page.getByText('Log out')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Live Chat' })).toHaveCount(0);
    await page.goto('/help');
    await press(page, 'Live Chat');
    await expect(question).toBeVisible();

    await page.goto('/auth/logout');
    await signIn(page, 'new@renter.test');
    await expect(page.getByRole('img', { name: 'Nell Archer' })).toBeVisible();
    await page.goto('/help');
    await press(page, 'Live Chat');
    await expect(chat.getByLabel('Your message')).toBeVisible();
    await expect(question).toHaveCount(0);
  });

  test('a ghost link over a live session takes the renter’s name off the screens that staff see', async ({
    page,
    sandbox,
  }) => {
    const messaging = async () => (await sandbox.outside()).filter(({ service }) => service === 'customer messaging');
    await page.goto('/sandbox/people');
    await page.locator('form[action*="ghost/finished"] button').click();
    await expect(page.getByText('Fay Okafor')).toBeVisible();
    await expect
      .poll(async () => (await messaging()).find(({ operation }) => /identify/i.test(operation))?.operation)
      .toBe('clearIdentify');
  });
});
