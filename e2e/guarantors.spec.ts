/*
 * Follows the ties between renters and guarantors from both sides: inviting a person, applying to
 * a guarantor service, accepting, declining and disconnecting. Where both people act, two browsers
 * share one sandbox, and the links in its mails lead from one step to the next. Elsewhere sandbox
 * controls make the other party's move. Troubles spoil answers on the way, and several tests end
 * by reading the renter's guarantors from the back end, not from the screen.
 */
import { expect, test } from './fixture.ts';

const RENTER = 'new@renter.test';
const PASSWORD = 'Letmein-2026';

test.describe('a renter', () => {
  test.use({ as: RENTER });

  test('invites a guarantor, who signs up and accepts, and each sees the other', async ({
    page,
    sandbox,
    otherDevice: anna,
  }) => {
    await page.goto('/connections/guarantor/list');
    await page.getByRole('button', { name: 'Invite a rent guarantor' }).click();
    await page.getByTestId('have-guarantor-yes').click();
    await page.getByTestId('open-guarantor-form').click();
    const field = (name: string) => page.getByTestId(`invite-guarantor-${name}-field`);
    // Typing key by key takes the field through 'Anna ', which ends in a space. If that space were
    // trimmed at each key, the name would become 'AnnaMaria', and the entry expected in the list
    // below would not be found.
    await field('firstName').pressSequentially('Anna Maria');
    await field('lastName').fill('Archer');
    await field('phone').fill('+390212345678');
    await field('email').fill('anna@archer.test');
    const send = page.getByRole('button', { name: 'Send guarantor request' });
    // The fields are all filled in by now, so it's the missing consent that still holds the button
    // back.
    await expect(send).toBeDisabled();
    await page.getByText(/^I (confirm|authorise)/).click();
    await send.click();
    // This number is turned down after sending, not while typing. The form keeps its other values,
    // so a new phone number is enough to send it again.
    await expect(page.getByText(/^Number validation failed/)).toBeVisible();
    await field('phone').fill('07700900111');
    // Spoils the question about the outcome and not the sending itself, so the page has to recover
    // from not knowing how the request ended.
    await sandbox.trouble({ on: 'GET /guarantors/outcome', status: 503 });
    await send.click();
    await page.getByRole('button', { name: 'Try Again' }).click();
    const success = page.getByRole('dialog', { name: 'They’re invited to be your rent guarantor.' });
    await success.getByRole('button', { name: 'Done' }).click();
    // A locator with two matches fails here, so the attempts above must have left a single entry
    // for this guarantor.
    await expect(page.getByRole('button', { name: /Anna Maria Archer.*Pending acceptance/ })).toBeVisible();

    // The first mail in the list is taken as the latest: the invitation here, and the one that
    // verifies the e-mail address further down.
    await anna.goto((await sandbox.mails())[0].link);
    await anna.getByTestId('create_account').click();
    await anna.getByLabel('First name').fill('Anna');
    await anna.getByLabel('Last name').fill('Archer');
    await expect(anna.getByLabel('Email address')).toHaveValue('anna@archer.test');
    // Replaces the invited address that the form suggests. The request must therefore reach the
    // new account without the two addresses being equal, and the control below has to name the new
    // one.
    await anna.getByLabel('Email address').fill('a.archer@work.test');
    await anna.getByTestId('sign-up-password').fill(PASSWORD);
    await anna.getByRole('button', { name: 'Create account' }).click();
    await anna.getByRole('button', { name: 'Accept', exact: true }).click();
    await expect(anna.getByRole('dialog', { name: 'Verify your email' })).toBeVisible();
    await anna.goto((await sandbox.mails())[0].link);
    await anna.getByRole('button', { name: /Let.s go/i }).click();
    await anna.getByRole('dialog', { name: 'Guarantor Request' }).getByRole('button', { name: 'Connect' }).click();
    await expect(anna.getByText('0/3 Sections')).toBeVisible();
    await sandbox.control('a.archer@work.test', 'connections.agentRequestsLeasecard');
    // The control changed the renter in the sandbox, outside this page, and the reload fetches the
    // new state.
    await anna.reload();
    await expect(anna.getByTestId('rental-preference')).toBeVisible();
    await anna.goto('/connections/renters/list');
    await anna.getByText('Nell Archer').click();
    await expect(anna.getByText('Verify Income, Verify Rent, Credit Check')).toBeVisible();

    // The guarantor accepted in another browser, so this one loads the page again to show it.
    await page.reload();
    await page.getByText('Leasecard in Progress').click();
    await page.getByRole('button', { name: 'Stop connecting' }).click();
    // No second click follows, so the page must get past this trouble by itself. The empty list at
    // the end confirms that the back end has let go of the guarantor.
    await sandbox.trouble({ on: 'DELETE /guarantors', lost: true });
    await page.getByRole('button', { name: 'Disconnect my Guarantor' }).click();
    await expect(page).toHaveURL('/home/my-passport');
    expect((await sandbox.renter(RENTER)).guarantors.list).toEqual([]);
  });

  test('applies to the guarantor service, is rejected, applies again and is approved', async ({ page, sandbox }) => {
    await page.goto('/connections/guarantor/invite');
    // Answering no leads to the service's application, where yes leads to the form for inviting a
    // person.
    await page.getByTestId('have-guarantor-no').click();
    await page.getByRole('button', { name: 'Get Started' }).click();
    await page.getByText(/^I (confirm|authorise)/).click();
    await sandbox.trouble({ on: 'POST /guarantors', lost: true });
    // The site opens during the click on Apply, so the wait for it has to be in place by then.
    const site = page.waitForEvent('popup');
    await page.getByRole('button', { name: 'Apply' }).click();
    await expect(page).toHaveURL(/success\/housing-hand\//);
    // The id comes from the back end, which ties the address of the opened site to the application
    // just stored. An empty list would make this line throw.
    const [{ id }] = (await sandbox.renter(RENTER)).guarantors.list;
    await expect(await site).toHaveURL(new RegExp(`userId=${id}`));
    await expect((await site).getByRole('heading', { name: 'RentGuarantor' })).toBeVisible();

    await sandbox.control(RENTER, 'guarantors.serviceRejects');
    await page.goto('/connections/guarantor/list');
    await page.getByText('Application Rejected').click();
    await page.getByRole('button', { name: 'Apply Again' }).click();
    // Waits until the second application has gone through before approving it, because a control
    // that doesn't apply to the renter fails.
    await expect(page).toHaveURL(/success\/housing-hand\//);
    await sandbox.control(RENTER, 'guarantors.serviceApproves');
    await page.goto('/connections/guarantor/list');
    await page.getByText('Application accepted').click();
    await expect(page).toHaveURL('/success/housing-hand-approved');
  });
});

test.describe('a renter with an agent of their own', () => {
  const HARI = 'halfway@renter.test';
  test.use({ as: HARI });

  test('keeps the rental profile as somebody’s guarantor', async ({ page, sandbox }) => {
    // Makes another renter ask this one to be their guarantor, before the list is opened, so the
    // request is there to add.
    await sandbox.control(HARI, 'guarantors.renterAsks');
    await page.goto('/connections/renters/list');
    await page.getByRole('button', { name: 'Add Nell Archer' }).click();
    await expect(page.getByText('Your Guaranteed Renters')).toBeVisible();
    await page.goto('/home/my-passport');
    await expect(page.getByTestId('renter')).toBeVisible();
    // Must show together with the guaranteed renter: becoming a guarantor adds to the passport and
    // takes nothing of the renter's own part away.
    await expect(page.getByTestId('rental-preference')).toBeVisible();
  });
});

test.describe('a guarantor', () => {
  const GUARANTOR = 'guarantor@renter.test';
  test.use({ as: GUARANTOR });

  test('declines a request over the tabs at the second try', async ({ page, sandbox }) => {
    await page.goto('/home');
    const request = page.getByRole('dialog', { name: 'Guarantor Request' });
    // Only the first attempt fails. The dialog has to stay open with the message, so that the
    // second Decline can succeed.
    await sandbox.trouble({ on: 'DELETE /guarantors', status: 500, message: 'Not declined' });
    await request.getByRole('button', { name: 'Decline' }).click();
    await expect(request).toContainText('Not declined');
    await request.getByRole('button', { name: 'Decline' }).click();
    await expect(request).toBeHidden();
    // Looks at the renter who asked, since declining must also clear the guarantor from that side.
    expect((await sandbox.renter('halfway@renter.test')).guarantors.list).toEqual([]);
  });

  test('is never offered to disconnect a renter who failed to load', async ({ page, sandbox }) => {
    await page.goto('/connections/renters/list');
    await page.getByRole('button', { name: 'Add Hari Whitfield' }).click();
    // Opens a renter who loads well first. Anything of theirs that stayed behind, such as the
    // button to disconnect, would then show up when the next one fails.
    await page.getByText('finished@renter.test').click();
    await expect(page.getByRole('heading', { name: 'Fay Okafor' })).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    const hari = page.getByText('halfway@renter.test');
    await expect(hari).toBeVisible();
    await sandbox.trouble({ on: 'GET /guarantors/income/', status: 500 });
    await hari.click();
    // The failure must be on screen before the next check, as a button that isn't drawn yet would
    // count as hidden too.
    await expect(page.getByTestId('load-failure')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Stop connecting' })).toBeHidden();
  });
});
