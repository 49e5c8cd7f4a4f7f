import type { Page } from '@playwright/test';
import { expect } from './fixture.ts';

export const widget = (page: Page) => page.frameLocator('iframe[title="Connect bank"]');

/** Picks a bank in the open widget and consents. */
export const allowBank = async (page: Page, name: string) => {
  await widget(page).getByRole('button', { name }).click();
  await widget(page).getByRole('button', { name: 'Allow' }).click();
};

type AskSandbox = (name: string, body?: object) => Promise<unknown>;

/** Moves the page's and the sandbox's clocks on together, a poll at a time, until the check passes. */
export const pollUntil = (page: Page, ask: AskSandbox, check: () => Promise<boolean>) =>
  expect
    .poll(
      async () => {
        if (await check()) return true;
        await ask('clock', { now: new Date((await page.evaluate(() => Date.now())) + 5000).toISOString() });
        await page.clock.fastForward(5000);
        return false;
      },
      { intervals: [150], timeout: 20_000 },
    )
    .toBe(true);
