import { expect, test } from './fixture.ts';
import { press } from './steps.ts';

const DETAILS = '/dovrel-prem/cc-details';
const RENTER = 'premium@renter.test';

test.describe('without Premium', () => {
  test.use({ as: 'new@renter.test' });

  test('each education page leads to the chooser, and says where from', async ({ page, sandbox }) => {
    const places = {
      credit: 'credit_profile_education',
      finance: 'fhi_education',
      'score-simulator': 'score_sim_education',
    };
    for (const [tool, place] of Object.entries(places)) {
      await page.goto(`${DETAILS}/edu-${tool}/NO_PREM`);
      await press(page, 'Upgrade to Premium');
      await expect(page).toHaveURL(/rt-plan-list\/RENT_TRACKING\/UPGRADE\/PREM$/);
      await expect
        .poll(async () => (await sandbox.outside()).map(({ args }) => args))
        .toContainEqual(['subs_upgrade_tap', { location_upgrade: place }]);
    }
  });

  test('the walkthrough offers a plan once its price has loaded', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /subscription/products', status: 500 });
    await page.goto('/dovrel-prem/walkthrough/HW_PREM');
    // The pointer holds the story.
    await page.getByRole('heading', { name: 'Dovrel Premium' }).hover();
    await page.getByText('Try Again').click();
    await press(page, /^Go Premium from £\d+\.\d\d \/pm$/);
    await expect(page).toHaveURL(/dovrel-prem\/education\/PREM$/);
  });

  test('a tutorial opened by link leads into rent tracking, or closes to Grow', async ({ page }) => {
    await page.goto(`${DETAILS}/tutorial`);
    await page.getByRole('tab', { name: 'Slide 5 of 5' }).click();
    await press(page, 'Setup now');
    await expect(page).toHaveURL(/\/rent-track/);

    await page.goto(`${DETAILS}/finance-tutorial`);
    await page.getByTestId('close-icon').click();
    // A first visit to the tab opens its introduction.
    await expect(page).toHaveURL(/home\/dovrel-grow|dovrel-grow\/education/);
  });
});

test.describe('with Premium', () => {
  test.use({ as: RENTER });

  test('the simulator works by keyboard, and never takes a failure for missing data', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /premium/simulator', status: 500 });
    await page.goto(`${DETAILS}/score-simulator`);
    await expect(page.getByTestId('load-failure')).toBeVisible();
    await expect(page.getByText('Score Simulator is not available')).toBeHidden();
    await press(page, 'Try Again');

    const score = Number((await page.getByRole('img', { name: /^Credit score: \d+/ }).innerText()).match(/\d+/)?.[0]);
    const slider = page.getByRole('slider', { name: 'Your credit card utilisation' });
    await slider.press('ArrowLeft');
    await expect(slider).toHaveAttribute('aria-valuetext', 'Under 25%');
    await expect(page.getByTestId('simulated-score')).toHaveText(`${score + 40}`);
    await page.getByTestId('slider-1').press('End');
    await expect(page.getByText('Down 20 points')).toBeVisible();

    await page.getByTestId('info-button').first().press('Enter');
    await expect(page.getByText('The share of your card limits')).toBeVisible();
    await press(page, 'Got it');
    await press(page, 'Reset');
    await expect(page.getByTestId('simulated-score')).toBeHidden();
    await expect(slider).toHaveAttribute('aria-valuetext', '25-75%');
  });

  test('a first finance score is calculated, explained, and hidden by an expired bank', async ({ page, sandbox }) => {
    await sandbox.control(RENTER, 'premium.forgetFinanceScore');
    const started = page.waitForResponse(
      (response) => response.request().method() === 'POST' && response.url().endsWith('/fhi'),
    );
    await page.goto(`${DETAILS}/finance-detail`);
    await started;
    await expect(page.getByText('We’re finding your financial score')).toBeVisible();
    await sandbox.renter(RENTER, { premium: { financeStartedAt: 1 } });
    await expect(async () => {
      await page.clock.fastForward(5000);
      await expect(page.getByRole('img', { name: 'Finance score: 7 out of 9, Strong' })).toBeVisible({ timeout: 500 });
    }).toPass();
    await press(page, 'What to watch (2)');
    await expect(page.getByText('Overdraft charges')).toBeVisible();

    await press(page, 'View your connected accounts');
    const banks = page.getByRole('link', { name: /^Your connected bank accounts: \d connected$/ });
    await banks.click();
    await press(page, 'Go back');
    await expect(banks).toBeVisible();
    await sandbox.control(RENTER, 'banks.expire');
    await press(page, 'Go back');
    await press(page, 'Bank settings');
    await expect(page).toHaveURL(/account\/banks\?from=.*finance-detail$/);
  });

  test('the finance score’s poll ends with its page', async ({ page, sandbox }) => {
    await sandbox.renter(RENTER, { premium: { financeStartedAt: Number.MAX_SAFE_INTEGER } });
    await page.goto(`${DETAILS}/finance-about`);
    await page.getByRole('link', { name: /^Your connected bank accounts/ }).waitFor();
    // Within the app, so that going back doesn't end the poll by unloading it.
    await page.evaluate((path) => {
      history.pushState(null, '', path);
      dispatchEvent(new PopStateEvent('popstate'));
    }, `${DETAILS}/finance-detail`);
    await expect(page.getByText('Loading transactions')).toBeVisible();
    await page.goBack();
    await expect(page.getByText('Connect all accounts')).toBeVisible();

    const polls: string[] = [];
    page.on('request', (request) => request.url().endsWith('/fhi') && polls.push(request.url()));
    await page.clock.fastForward(20_000);
    await page.getByRole('link', { name: /^Your connected bank accounts/ }).click();
    await expect(page).toHaveURL(/account\/banks/);
    expect(polls).toEqual([]);
  });
});
