import { TODAY, expect, test } from './fixture.ts';

const RENTER = 'halfway@renter.test';

test.describe('signed in', () => {
  test.use({ as: RENTER });

  test('an agent’s request opens over the home screen and can be accepted', async ({ page, sandbox }) => {
    await page.goto('/home');
    const request = page.getByRole('dialog', { name: 'Reference Request' });
    await expect(request).toContainText('Priya Marlow from Marlow Lettings has requested');
    await request.getByRole('button', { name: 'Connect' }).click();
    await expect(page).toHaveURL('/home/my-passport');
    const { connections } = await sandbox.renter(RENTER);
    expect(connections.agents.map(({ state }) => state)).toEqual(['active']);
  });

  test('connecting over the Leasecard updates its Sharing section', async ({ page }) => {
    // Keeps the dialog about banks out of the way.
    await page.route('**/push-to-connect-bank', (route) => route.abort());
    await page.goto('/home/my-passport');
    const agents = page.getByTestId('agent-connections');
    await expect(agents).toContainText(/begin/i);
    await page.getByRole('dialog').getByRole('button', { name: 'Connect', exact: true }).click();
    await expect(agents.filter({ hasText: /begin/i })).toHaveCount(0);
  });
});

test.describe('with a bank connection about to expire', () => {
  test.use({ as: 'finished@renter.test' });

  test('Escape closes the warning for this visit only', async ({ page, sandbox }) => {
    const { banks } = await sandbox.renter('finished@renter.test');
    const longAgo = TODAY.getTime() - 85 * 24 * 3_600_000;
    const links = banks.map((link) => ({ ...link, linkedAt: longAgo, refreshedAt: longAgo }));
    await sandbox.renter('finished@renter.test', { banks: links });
    const reconnect = page.getByRole('button', { name: 'Reconnect my bank account' });
    await page.goto('/home');
    await page.addLocatorHandler(page.getByRole('dialog', { name: 'Our offers for movers' }), (offers) =>
      offers.getByRole('button', { name: 'Close' }).click(),
    );
    await expect(reconnect).toBeVisible();
    await page.keyboard.press('Escape');
    await expect(reconnect).toBeHidden();
    await page.reload();
    await expect(reconnect).toBeVisible();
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
