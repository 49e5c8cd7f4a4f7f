// The sandbox's own pages, used by clicking, as a person would.
import type { Page } from '@playwright/test';
import { expect } from './fixture.ts';
import { press } from './steps.ts';

/** Follows the link in the newest e-mail to this address, which opens a new tab, in the same one. */
export const openMail = async (page: Page, to: string) => {
  await page.goto('/sandbox/mail');
  const mail = page.getByRole('article').filter({ hasText: `To ${to}` });
  await page.goto((await mail.first().getByRole('link').getAttribute('href'))!);
};

/** Presses controls for a renter in a second tab, then reloads the app, as the controls page says to. */
export const playOtherSide = async (page: Page, email: string, ...labels: string[]) => {
  const controls = await page.context().newPage();
  await controls.goto(`/sandbox/controls?${new URLSearchParams({ email })}`);
  for (const label of labels) {
    await press(controls, label);
    await expect(controls.getByRole('status')).toContainText(label);
  }
  await controls.close();
  await page.reload();
};

/** What the agent of this company sees right now. */
export const agentView = async (page: Page, company: string) => {
  await page.goto('/sandbox/agents');
  return page.locator('section').filter({ hasText: company });
};
