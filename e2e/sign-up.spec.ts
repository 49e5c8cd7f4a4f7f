import { expect, test } from './fixture.ts';

const PASSWORD = 'Sunny-terrace-7';
test.use({ expectedCrashes: /Failed to verify email/ });

test('a new renter signs up, verifies their e-mail, says why they joined and is signed in', async ({
  page,
  sandbox,
}) => {
  await page.goto('/auth/sign-up?partner=goodlord&code=UNKNOWN-1&inviteId=invite-1');
  await page.getByLabel('First name').fill('Ada');
  await page.getByLabel('Last name').fill('O’Neill-Okoye');

  const password = page.getByTestId('sign-up-password');
  await password.fill('sunny');
  await expect(page.getByLabel('lowercase letters, Done')).toBeVisible();
  await expect(page.getByLabel('uppercase letters, Required')).toBeVisible();
  await expect(password).toHaveAccessibleDescription(/lowercase letters, Done uppercase letters, Required/);
  await password.fill(PASSWORD);
  await expect(page.getByLabel(/, Done$/)).toHaveCount(5);

  const create = page.getByRole('button', { name: 'Create account' });
  await page.getByLabel('Email address').fill('halfway@renter.test');
  await expect(page.getByText('User already exists with this email')).toBeVisible();
  await expect(create).toBeDisabled();
  await page.getByLabel('Email address').fill('ada@renter.test');
  await page.keyboard.press('Enter');

  // The offer code is rejected, but the sign-up succeeds.
  await page.getByRole('button', { name: 'Accept', exact: true }).click();
  const refusal = page.getByRole('dialog', { name: 'Incorrect code' });
  await refusal.getByRole('button', { name: 'Close' }).last().click();
  await expect(refusal).toBeHidden();
  const secondTry = page.waitForRequest('**/auth/register/email');
  await create.click();
  const { partner, code, inviteId } = (await secondTry).postDataJSON();
  expect({ partner, code, inviteId }).toEqual({ inviteId: 'invite-1' });
  await expect(page.getByRole('dialog', { name: 'Verify your email' })).toContainText('ada@renter.test');

  const [{ link }] = await sandbox.mails();
  await page.goto(link);
  await expect(page).toHaveTitle('Great! – Dovrel');
  await page.getByRole('button', { name: "Let's go" }).click();
  await expect(page).toHaveURL(/\/join-dovrel/);
  expect((await sandbox.renter('ada@renter.test')).account).toMatchObject({ firstName: 'Ada', isVerified: true });
});

test('without a partner the new renter is asked why they came, then sees the page that they came for', async ({
  page,
  sandbox,
}) => {
  await page.goto('/savings');
  await expect(page.getByTestId('sign_in_email')).toBeVisible();
  await page.request.post('/api/renter/auth/register/email', {
    data: { firstName: 'Bo', lastName: 'Li', email: 'bo@renter.test', password: PASSWORD },
  });
  const [{ link }] = await sandbox.mails();
  await sandbox.trouble({ on: 'POST /renter/auth/activate', status: 500 });
  await page.goto(link);
  await expect(page.getByText('Unexpected internal error occurred')).toBeVisible();
  await page.getByRole('button', { name: 'Try Again' }).click();
  await page.getByRole('button', { name: "Let's go" }).click();
  await page.getByRole('button', { name: /I already rent my home/ }).click();
  await expect(page).toHaveURL(/\/savings\b/);

  // The link has been used.
  await page.goto('/auth/logout');
  await page.goto(link);
  await expect(page.getByRole('heading', { name: 'This verification link has expired.' })).toBeVisible();
});

test('a link’s reason for joining and its referral count once, and the renter’s own answer holds', async ({
  page,
  sandbox,
}) => {
  const referrals: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/connections/referred-by')) referrals.push(request.postDataJSON());
  });
  await page.goto('/welcome?primaryIntention=ALREADY_MOVED&refBranch=b1&guarantor=false');
  await expect(page).toHaveURL('/welcome?guarantor=false');
  await page.request.post('/api/renter/auth/register/email', {
    data: { firstName: 'Bo', lastName: 'Li', email: 'bo@renter.test', password: PASSWORD },
  });
  const [{ link }] = await sandbox.mails();
  await page.goto(link);
  await page.getByRole('button', { name: "Let's go" }).click();
  await page.getByRole('button', { name: /I’m looking for a home to rent/ }).click();
  await expect(page).toHaveURL('/home?guarantor=false');
  const reason = page.getByTestId('go-to-join-dovrel-form');
  await expect(reason).toContainText('Moving Home');
  await page.reload();
  await expect(reason).toContainText('Moving Home');
  expect((await sandbox.renter('bo@renter.test')).moving.whyJoined.answer).toBe('MOVING_IN_PROGRESS');
  expect(referrals).toEqual([{ referrals: [{ refKey: 'b1', refType: 'BRANCH' }] }]);
});

test('a renter whose offer code is accepted is told of the gift', async ({ page, sandbox }) => {
  await page.request.post('/api/renter/auth/register/email', {
    data: {
      firstName: 'Bo',
      lastName: 'Li',
      email: 'bo@renter.test',
      password: PASSWORD,
      partner: 'goodlord',
      code: 'GROW-1001',
    },
  });
  const [{ link }] = await sandbox.mails();
  await page.goto(link);
  await page.getByRole('button', { name: 'Let’s Go!' }).click();
  await expect(page).toHaveURL('/dovrel-grow/education');
});
