// What a user does on any page.
import type { Page } from '@playwright/test';
import { PASSWORD } from '../sandbox/people.ts';

/** The user agent of the phone app's view of the web app. */
export const APP_WEB_VIEW = 'Mozilla/5.0 (Linux; Android 16; wv) Chrome/140.0 Mobile DovrelAppWebView';

export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Presses the buttons with these names, one after the other. */
export const press = async (page: Page, ...names: (string | RegExp)[]) => {
  for (const name of names) await button(page, name).click();
};

/** Taps the elements with these test ids, one after the other. */
export const tap = async (page: Page, ...ids: string[]) => {
  for (const id of ids) await page.getByTestId(id).click();
};

/** Fills text fields. The keys are their test ids, after `prefix`. */
export const fill = async (page: Page, prefix: string, values: Record<string, string>) => {
  for (const [id, value] of Object.entries(values)) await page.getByTestId(prefix + id).fill(value);
};

/** Chooses an option in each select. The keys are their test ids, after `prefix`. */
export const choose = async (page: Page, prefix: string, labels: Record<string, string>) => {
  for (const [id, label] of Object.entries(labels))
    await page
      .getByTestId(prefix + id)
      .locator('select')
      .selectOption({ label });
};

/** Picks a PDF in the open upload sheet, and waits until it is listed. */
export const choosePdf = async (page: Page, name: string) => {
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Choose File');
  await (await chooser).setFiles({ name, mimeType: 'application/pdf', buffer: Buffer.from('%PDF') });
  await page.getByText(name, { exact: true }).waitFor();
};

export const signIn = async (page: Page, email: string) => {
  await fill(page, 'sign_in_', { email, password: PASSWORD });
  await press(page, 'Sign In');
};
