/*
 * Follows the tab at TAB for a renter without a plan, one with Plus and one with Premium. Before
 * each test a script marks the offers as shown, so that nothing covers the tab. The tests then set
 * up the renter with sandbox controls, spoil answers with troubles or routes, and check what the
 * cards show, where they lead and how they recover.
 */
import { expect, test } from './fixture.ts';

const TAB = '/home/dovrel-grow';
const PLUS = 'finished@renter.test';
const PREMIUM = 'premium@renter.test';

// The movers' offers would open over the tab.
test.beforeEach(({ context }) =>
  context.addInitScript(() => {
    // An init script also runs in documents such as about:blank, where touching localStorage
    // throws. The check on the protocol limits it to the app's own pages.
    if (location.protocol === 'http:') localStorage.setItem('offersDialog', '{"shown":"2026-01-01"}');
  }),
);

test.describe('without a plan', () => {
  test.use({ as: 'new@renter.test' });

  test('the pitch comes once, and then the plan chooser', async ({ page }) => {
    await page.goto(TAB);
    await expect(page).toHaveURL('/dovrel-grow/education');
    await page.getByTestId('header-close-button').click();
    await expect(page).toHaveURL('/home');
    // Several links may lead to the tab, and a click on more than one match fails, so this takes
    // the last in the document.
    await page.locator(`a[href="${TAB}"]`).last().click();
    await expect(page.getByRole('radio', { name: /Premium/ })).toBeChecked();
    await expect(page).toHaveURL(TAB);
  });
});

test.describe('with Plus', () => {
  test.use({ as: PLUS });

  test('the missed-rent popup comes once, and the card still leads to the questions', async ({ page, sandbox }) => {
    // Comes before the page is opened, so the missed rent is already there when the tab first
    // loads.
    await sandbox.control(PLUS, 'tracking.missLatest');
    await page.goto(TAB);
    // The wait is set up before the click and finished before the test moves on. Otherwise Back
    // could load the tab before the back end knows that the popup was seen, and it would open
    // again.
    const acknowledged = page.waitForResponse(/\/notified$/);
    await page.getByTestId('close-button').click();
    await acknowledged;

    await page.getByRole('button', { name: /^Resolve now/ }).click();
    await expect(page).toHaveURL(/\/missing-rt\/details\/dovrel-grow\//);
    await page.goBack();
    await expect(page.getByText('You have a missing rent payment')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });

  test('a rent that was found leads to the dashboard once the notice is dismissed', async ({ page, sandbox }) => {
    await sandbox.control(PLUS, 'tracking.missLatest');
    await sandbox.control(PLUS, 'missedRent.found');
    // Spoils just the next answer. The first click therefore ends in an error toast and stays on
    // the tab, and the second one goes through.
    await sandbox.trouble({ on: 'PUT /rent-tracker/missed/automatically-tracked/popup', status: 500 });
    await page.goto(TAB);
    await page.getByTestId('go-to-rent-tracking-button').click();
    await expect(page.getByTestId('error-toast')).toBeVisible();
    await page.getByTestId('go-to-rent-tracking-button').click();
    await expect(page).toHaveURL('/simplified-rt/rent-detail');
  });

  test('the quiz ends on the offer of Premium, which leads to its bill', async ({ page, context }) => {
    await page.goto(TAB);
    const quizOpens = context.waitForEvent('page');
    await page.getByText('How much do you know about credit?').click();
    // The quiz runs in a page of its own. Its last link is opened in the first page instead, where
    // the rest of the test continues.
    const finish = (await quizOpens).getByRole('link', { name: 'Finish the quiz' });
    await page.goto((await finish.getAttribute('href'))!);

    await page.getByTestId('duration-switch').click();
    // The price is for a year: 99.99 / 12 = 8.3325, which is shown as £8.33 per month.
    await expect(page.getByText('£99.99')).toBeVisible();
    await expect(page.getByText('Save 17 %')).toBeVisible();
    await expect(page.getByText('Equivilent to £8.33 per month')).toBeVisible();
    await page.getByTestId('update-premium-btn').click();
    await expect(page).toHaveURL('/rent-track/rt-probill/RENT_TRACKING/UPGRADE/PREM/GROW_SUB_SCREEN');
  });
});

test.describe('with Premium', () => {
  test.use({ as: PREMIUM });

  test('a failing request costs one card, suggests no step, and is retried alone', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /rent-tracker/v2/settings', status: 500 });
    await page.goto(TAB);
    await expect(page.getByTestId('credit-score-dial')).toBeVisible();
    await expect(page.getByTestId('load-failure')).toHaveText(/Rent Tracking/);
    await expect(page.getByTestId('next-card')).toHaveCount(0);

    // A handle stays tied to this very element, whereas a locator would also find a replacement.
    // If the retry built the dial anew, the old element would be detached and isVisible would
    // return false.
    const dial = await page.getByTestId('credit-score-dial').elementHandle();
    await page.getByRole('button', { name: 'Try Again: Rent Tracking' }).click();
    await expect(page.getByTestId('rent-tracking')).toContainText('£895 /per month');
    expect(await dial?.isVisible(), 'the dial stayed mounted').toBe(true);

    // Keeps the second load of the settings open while the tab is left and entered again. Until
    // this resolves, the card must show the rent it already knew; after that, the aborted request
    // must turn it into a failure.
    const answer = Promise.withResolvers<void>();
    await page.route('**/rent-tracker/v2/settings', async (route) => {
      await answer.promise;
      await route.abort();
    });
    // Leaving and returning by links keeps the document alive. A goto would load it anew, and what
    // the app holds in memory would be gone.
    await page.locator('a[href="/home"]').last().click();
    await page.locator(`a[href="${TAB}"]`).last().click();
    await expect(page.getByTestId('rent-tracking'), 'known while it reloads').toContainText('£895 /per month');
    answer.resolve();
    await expect(page.getByTestId('load-failure')).toHaveText(/Rent Tracking/);
  });

  test('one retry brings back the tab and every card that failed with it', async ({ page, sandbox }) => {
    await sandbox.trouble({ on: 'GET /rent-tracker/v2/settings', status: 500 });
    // This failure lasts until the routes are removed, unlike the trouble above, which is used up
    // by one answer. Once unrouteAll has run, a retry can succeed on both requests.
    await page.route('**/subscription?screen=HOME_HW', (route) => route.abort());
    await page.goto(TAB);
    await expect(page.getByTestId('load-failure')).toBeVisible();
    await page.unrouteAll();
    // Without exact, the name would also match a single card's button such as 'Try Again: Rent
    // Tracking'.
    await page.getByRole('button', { name: 'Try Again', exact: true }).click();
    await expect(page.getByTestId('rent-tracking')).toContainText('£895 /per month');
  });

  test('a request that hangs holds up only its own card', async ({ page }) => {
    // The handler neither answers nor aborts, so the request stays pending.
    await page.route('**/premium/fhi', () => {});
    await page.goto(TAB);
    await expect(page.getByTestId('rent-tracking')).toBeVisible({ timeout: 15_000 });
    // Retries until the other spinners are gone, which leaves the one of the card that hangs.
    await expect(page.getByTestId('spinner')).toHaveCount(1);
  });

  test('the roundup opens on the newest month and steps back', async ({ page }) => {
    await page.goto(TAB);
    await page.getByText('Your Monthly Roundup').click();
    await expect(page.getByText('May 2026')).toBeVisible();
    // No month follows the newest one. The months can be written out here because the fixture sets
    // the clocks of the browser and the sandbox to TODAY.
    await expect(page.getByRole('button', { name: 'Next month' })).toBeDisabled();
    await page.getByRole('button', { name: 'Previous month' }).click();
    await expect(page.getByText('April 2026')).toBeVisible();
    await expect(page.getByText('11 months worth of rent')).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await expect(page).toHaveURL(TAB);
  });

  test('a closed tool leaves the tab at its place, and once in the history', async ({ page }) => {
    // Entering the tab from /home puts a known page before it in the history. The single goBack at
    // the end must land there, which it wouldn't if opening and closing the two tools had left
    // entries of their own.
    await page.goto('/home');
    await page.locator(`a[href="${TAB}"]`).last().click();
    const report = page.getByRole('button', { name: 'Report' });
    for (const [tool, exit] of [
      ['Finance Score', 'Close'],
      ['KestrumCredit', 'Close'],
    ]) {
      await page.getByRole('button', { name: `View: ${tool}` }).click();
      await page.getByRole('button', { name: exit }).first().click();
      await expect(page).toHaveURL(TAB);
      await expect(report).toBeVisible();
      // toBeVisible ignores scrolling and this check doesn't. Together they show that the tab is
      // drawn again, but scrolled to where this button is out of sight.
      await expect(report).not.toBeInViewport();
    }
    await page.goBack();
    await expect(page).toHaveURL('/home');
  });
});
