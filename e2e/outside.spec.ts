import { expect, test } from './fixture.ts';

test('outside services hear of each screen, and never of the token in its address', async ({ page, sandbox }) => {
  await page.goto('/sign-in-with-token/s3cret');
  const told = async () => JSON.stringify(await sandbox.outside());
  await expect.poll(told).toContain('app_screen_change');
  expect(await told()).toContain('/sign-in-with-token/');
  expect(await told()).not.toContain('s3cret');
});
