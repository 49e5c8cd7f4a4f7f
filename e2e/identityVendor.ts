import type { Page } from '@playwright/test';

/** Ends the check on the sandbox's vendor page, which leads back to the app. */
export const endVendorCheck = async (page: Page, outcome = 'The document is genuine', document = 'UK passport') => {
  await page.getByRole('combobox', { name: 'Document' }).selectOption(document);
  await page.getByRole('button', { name: outcome }).click();
};
