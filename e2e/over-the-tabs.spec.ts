import { expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';

test.describe('signed in', () => {
  test.use({ as: RENTER });

  test('an agent asks over the home screen, and may see the Leasecard', async ({ page, sandbox }) => {
    await page.goto('/home');
    const request = page.getByRole('dialog', { name: 'Reference Request' });
    await expect(request).toContainText('Priya Marlow from Marlow Lettings has requested');
    await request.getByRole('button', { name: 'Connect' }).click();
    await expect(page).toHaveURL('/home/my-passport');
    const { connections } = await sandbox.renter(RENTER);
    expect(connections.agents.map(({ state }) => state)).toEqual(['active']);
  });
});

test('an offer code from a link is redeemed after signing in', async ({ page, sandbox }) => {
  await page.goto('/auth/login?partner=bunch&code=GROW-1001');
  await page.getByLabel('Email').fill('new@renter.test');
  await page.getByTestId('sign_in_password').fill('Letmein-2026');
  await page.getByRole('button', { name: 'Sign In' }).click();
  const result = page.getByRole('dialog', { name: 'Offer active' });
  await result.getByRole('button', { name: 'Go to Dovrel Grow' }).click();
  await expect(page).toHaveURL('/home/dovrel-grow');
  expect((await sandbox.renter('new@renter.test')).plans.gift).toBe('PLUS');
});
