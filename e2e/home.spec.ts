import { expect, test, TODAY } from './fixture.ts';

const STATUSES = '**/statuses/passport/v2';

test.use({ as: 'new@renter.test' });

test('a new renter is invited to start, and can open the other tabs', async ({ page, sandbox }) => {
  await page.goto('/home');
  await expect(page.getByText('Select an option')).toBeVisible();
  const headings = page.getByRole('heading', { level: 2 });
  await expect(headings).toContainText([
    'Get referenced and ready to move',
    'Make your rent count',
    'Exclusive offers',
  ]);

  const tabs = page.getByRole('navigation', { name: 'Main' });
  await tabs.getByRole('link', { name: 'Your Offers' }).click();
  await expect(page).toHaveURL('/home/services');
  await tabs.getByRole('link', { name: 'Dashboard' }).press('Enter');
  await expect(tabs.getByRole('link', { name: 'Dashboard' })).toHaveAttribute('aria-current', 'page');
  // Once per opening of the screen, whichever cards it shows.
  const checks = async () => (await sandbox.outside()).filter(({ args }) => args[0] === 'forbidProductOffers').length;
  await expect.poll(checks).toBe(2);

  await sandbox.renter('new@renter.test', { moving: { whyJoined: { answer: 'ALREADY_MOVED' } } });
  await page.goto('/home');
  await expect(headings.first()).toHaveText('DovrelGrow');
  await page.getByTestId('get-start-btn').click();
  await expect(page).toHaveURL('/rent-track/rt-plan-list/HOME/NORMAL/PREM');

  await sandbox.renter('new@renter.test', { moving: { whyJoined: { answer: 'MOVING_IN_PROGRESS' } } });
  await page.goto('/home');
  const checklist = page.getByRole('button', { name: 'Get ready to move' });
  await page.getByRole('button', { name: 'Dismiss' }).dblclick();
  await expect(checklist).toBeVisible();
  // The card moves before the back end has answered.
  await expect.poll(async () => (await sandbox.renter('new@renter.test')).moving.checklist.position).toBe('BOTTOM');
});

test('starting offline shows one error, and a retry loads everything', async ({ page }) => {
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await page.goto('/home');
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  await expect(page.getByRole('alert')).toHaveCount(1);
  await page.unroute('**/api/**');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByRole('heading', { name: 'Get referenced and ready to move' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Broadband for renters' })).toBeVisible();
});

test('the user is loaded even when the first load of the statuses fails', async ({ page }) => {
  await page.route(STATUSES, (route) => route.abort());
  const user = page.waitForResponse('**/api/user');
  await page.goto('/home');
  await expect(page.getByRole('button', { name: 'Try Again' })).toBeVisible();
  expect((await user).ok()).toBe(true);
});

test.describe('with statuses cached on the device', () => {
  test.use({ as: 'finished@renter.test' });

  test('a failed load says so and loads the rest, but dialogs wait for the retry', async ({ page }) => {
    const offers = page.getByRole('dialog', { name: 'Our offers for movers' });
    await page.goto('/home');
    await expect(offers).toBeVisible();

    await page.route(STATUSES, (route) => route.abort());
    const moveCheck = page.waitForResponse('**/move/is-submitted');
    const user = page.waitForRequest('**/api/user');
    await page.reload();
    await Promise.all([moveCheck, user]);
    await expect(page.getByRole('alert')).toContainText('may be out of date');
    await expect(page.getByText('Fay Okafor')).toBeVisible();
    await expect(offers).toBeHidden();
    await expect(page.getByRole('link', { name: 'See this offer: Nestwell Contents' })).toBeVisible();

    await page.unroute(STATUSES);
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(offers).toBeVisible();
    await expect(page.getByText('may be out of date')).toHaveCount(0);
  });
});

for (const [on, answer, fact] of [
  ['GET /renter-moving/questionnaire/why-choose-dovrel', 'ALREADY_MOVED', 'Build Credit'],
  ['GET /dovrel-plus/dovrel-grow', 'ALREADY_MOVED', 'Your subscriptionPlus'],
  ['GET /renter-moving/checklist', 'MOVING_IN_PROGRESS', 'Steps left5'],
  ['GET /marketing-partners/renter/offers/selected', 'MOVING_IN_PROGRESS', 'Steps left5'],
] as const) {
  test(`the home screen says when ${on} has failed, and loads it on a retry`, async ({ page, sandbox }) => {
    await sandbox.renter('new@renter.test', {
      plans: { gift: 'PLUS', giftedAt: TODAY.getTime() },
      moving: { whyJoined: { answer }, checklist: { status: 'INPROGRESS' } },
      marketing: { selected: ['fernhill-energy'] },
    });
    await sandbox.trouble({ on, status: 500 });
    await page.goto('/home');
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByRole('main')).toContainText(fact);
    await expect(page.getByRole('button', { name: 'Try Again' })).toBeHidden();
  });
}
