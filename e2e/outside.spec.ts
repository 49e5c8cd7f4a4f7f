import { expect, test } from './fixture.ts';

test('screen views are reported with their tokens masked', async ({ page, sandbox }) => {
  await page.goto('/sign-in-with-token/s3cret');
  const told = async () => JSON.stringify(await sandbox.outside());
  await expect.poll(told).toContain('app_screen_change');
  expect(await told()).toContain('/sign-in-with-token/');
  expect(await told()).not.toContain('s3cret');
});
