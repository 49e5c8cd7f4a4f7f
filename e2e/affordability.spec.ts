import type { Page } from '@playwright/test';
import { expect, test } from './fixture.ts';
import { button } from './steps.ts';

const slider = (page: Page, name: string) => page.getByRole('slider', { name });

test.describe('a first visit', () => {
  const RENTER = 'halfway@renter.test';
  test.use({ as: RENTER, hasTouch: true });

  test('bills and rent are set by touch and keyboard, and survive a refusal and a reload', async ({
    page,
    sandbox,
  }) => {
    const stored = async () => (await sandbox.renter(RENTER)).affordability;
    await page.goto('/rent-affordability');
    await page.getByTestId('begin').click();
    await expect(button(page, 'Add bills')).toBeDisabled();
    await slider(page, 'Electricity').press('ArrowLeft');
    await slider(page, 'Gas').press('Home');
    const { width } = (await slider(page, 'Water').boundingBox())!;
    await slider(page, 'Water').tap({ position: { x: width - 2, y: 22 } });

    await sandbox.trouble({ on: 'POST /affordability/bill', status: 500 });
    await button(page, 'Add bills').click();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await button(page, 'Add bills').click();
    await expect(page.getByText('£19,080')).toBeVisible();
    expect((await stored()).bills).toEqual({
      energy: 140,
      gas: -1,
      water: 300,
      councilTax: -1,
      tvMedia: -1,
      internet: -1,
      other: -1,
    });

    await slider(page, 'Monthly rent').press('ArrowLeft');
    await expect(page.getByText('-£600')).toBeVisible();
    await expect.poll(async () => (await stored()).trackerPc).toBe(38.26);
    await page.reload();
    await page.getByTestId('begin').click();
    await expect(slider(page, 'Monthly rent')).toHaveValue('1100');
  });

  test('a failed load is not mistaken for an unverified income, and a failed start can be repeated', async ({
    page,
    sandbox,
  }) => {
    await sandbox.trouble({ on: 'GET /facts/financial-info', status: 500 });
    await page.goto('/rent-affordability');
    await button(page, 'Try Again').click();
    await sandbox.trouble({ on: 'POST /affordability', status: 500 });
    await page.getByTestId('begin').click();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await page.getByTestId('begin').click();
    await page.getByTestId('top-close-button').click();
    await expect(page.getByText('£13,800')).toBeVisible();
  });
});

test.describe('with bills', () => {
  const RENTER = 'finished@renter.test';
  test.use({ as: RENTER });

  test('bills above the income are refused', async ({ page }) => {
    await page.goto('/home/services');
    await page.getByRole('dialog', { name: 'Our offers for movers' }).getByRole('button', { name: 'Close' }).click();
    await page.getByText('What rent can you afford?').click();
    await page.getByTestId('begin').click();
    await slider(page, 'Monthly rent').press('End');
    await button(page, 'Edit bills').click();
    await expect(button(page, 'Update bills')).toBeDisabled();
    await slider(page, 'Other').press('End');
    await expect(button(page, 'Update bills')).toBeEnabled();
    await button(page, 'Update bills').click();
    await expect(page.getByTestId('error-toast')).toContainText('exceeds your total income');
  });

  test('the quiz recovers from a failed load, being offline and a failed answer', async ({
    page,
    context,
    sandbox,
  }) => {
    const pick = (text: string) => page.locator('[aria-busy=false]').getByText(text).click();
    await sandbox.trouble({ on: 'GET /affordability/questions', status: 500 });
    await page.goto('/rent-affordability');
    await page.getByTestId('begin').click();
    await button(page, /Discover it now$/).click();
    await button(page, 'Try Again').click();
    await expect(page.getByText('What matters more to you?')).toBeVisible();

    await context.setOffline(true);
    await pick('Save more today');
    await expect(page.getByText('Please check your internet connection.').first()).toBeVisible();
    await context.setOffline(false);
    await pick('Save more today');

    await sandbox.trouble({ on: 'POST /affordability/answer', status: 500 });
    const refused = page.waitForResponse(/affordability\/answer/);
    await pick('Within a year');
    await refused;
    for (const text of ['Some time later', 'Yes, I would', 'My own savings', 'A rainy day', 'Not yet', 'Pay off debts'])
      await pick(text);
    await expect(page.getByText('Thanks for your answers')).toBeVisible();
    expect((await sandbox.renter(RENTER)).affordability.answers[0]).toBe('finance_house_option_2');
  });
});
