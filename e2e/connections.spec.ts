import { expect, test } from './fixture.ts';
import { fill, press, tap } from './steps.ts';

test.describe('a renter without agents', () => {
  test.use({ as: 'new@renter.test' });

  test('invites one, who accepts and sees how far the Leasecard is', async ({ page, sandbox }) => {
    await page.goto('/connections');
    await page.getByTestId('invite-button').click();
    await page.getByTestId('connection-name-input').fill('Ana Maria Reyes ');
    await expect(page.getByText('All fields are required')).toBeVisible();
    const rest = {
      'company-input': 'Reyes Lettings',
      'phone-number': '07700900111',
      'email-input': ' Ana@Reyes.test',
    };
    await fill(page, 'connection-', rest);

    await sandbox.trouble({ on: 'POST /connections/send-renter-invite', status: 500, message: 'Mail is down' });
    await page.getByTestId('connection-send-invite').click();
    await expect(page.getByTestId('error-toast')).toContainText('Mail is down');

    // An invitation that was left while it was sent doesn't greet the next visit.
    await sandbox.trouble({ on: 'POST /connections/send-renter-invite', wait: 1000 });
    const answer = page.waitForResponse('**/send-renter-invite');
    await page.getByTestId('connection-send-invite').click();
    await page.goBack();
    await answer;
    await page.getByTestId('invite-button').click();
    await fill(page, 'connection-', { 'name-input': 'Ana Maria Reyes', ...rest });
    await page.getByTestId('connection-send-invite').click();
    await page.getByTestId('connection-sent-invite-popup-done-button').click();
    await expect(page).toHaveURL('/home/my-passport');

    const [{ to, link }] = await sandbox.mails();
    expect(to).toBe('ana@reyes.test');
    await page.goto(link);
    await page.getByRole('button', { name: 'Accept the invitation' }).click();
    await expect(page.getByText('0 of 4 sections complete')).toBeVisible();
    await page.goto('/connections/list');
    await page.getByTestId('connection-agent').click();
    await expect(page.getByText('Not Started')).toBeVisible();
  });
});

test.describe('a renter with two requests', () => {
  const RENTER = 'halfway@renter.test';
  test.use({ as: RENTER });

  test('declines one, accepts the other, stops it and reconnects', async ({ page, sandbox }) => {
    await sandbox.control(RENTER, 'connections.agentRequestsEverything');
    await page.goto('/connections/list');
    await page.getByText('Marlow Lettings').click();
    const reload = page.waitForResponse('**/connections/deleted');
    await page.getByTestId('request_decline').click();
    await reload;
    await expect(page.getByTestId('connection-request')).toHaveCount(1);

    // The accepted request must not stay on offer when the reload fails.
    await expect(page.getByRole('dialog')).toBeHidden();
    await sandbox.trouble({ on: 'GET /connections/deleted', status: 500 });
    await page.getByTestId('add-connection-button').click();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await page.getByText('Further steps required').click();
    await expect(page.getByText(/Employer Reference, Landlord Reference, Guarantor/)).toBeVisible();

    await page.getByTestId('connection-detail-stop-connecting-button').click();
    const disconnect = page.getByRole('button', { name: 'Disconnect my Leasecard' });
    await sandbox.trouble({ on: 'POST /connections/stop-connection', status: 500, message: 'Not stopped' });
    await disconnect.click();
    await expect(page.getByText('Not stopped')).toBeVisible();
    await disconnect.click();
    await expect(page).toHaveURL('/connections/list');

    await page.getByTestId('deletedAgents-agent').click();
    await page.getByRole('button', { name: 'Reconnect' }).click();
    await expect(page.getByTestId('connection-agent-name')).toHaveText('Quill Residential');
    const { connections, rightToRent } = await sandbox.renter(RENTER);
    expect(connections.agents.map(({ state }) => state)).toEqual(['declined', 'active']);
    // The stop has ended the access to the ID documents, too.
    expect(Object.values(rightToRent.answers)).toEqual(['DECLINED']);
  });

  test('can tell two agencies apart by the ends of their names', async ({ page, sandbox }) => {
    const [agent] = (await sandbox.renter(RENTER)).connections.agents;
    const agents = ['Camden', 'Islington'].map((place) => ({
      ...agent,
      id: place,
      companyName: `Fairweather, Harrington & Sons Residential Lettings of ${place}`,
    }));
    await sandbox.renter(RENTER, { connections: { agents } });
    await page.setViewportSize({ width: 320, height: 640 });
    await page.goto('/connections/list');
    const names = page.getByTestId('new-connection-agent-name');
    await expect(names).toHaveCount(2);
    const cut = await names.evaluateAll((all) => all.filter((name) => name.scrollWidth > name.clientWidth).length);
    expect(cut).toBe(0);
  });
});

test.describe('a renter with two agents of one agency', () => {
  const RENTER = 'finished@renter.test';
  test.use({ as: RENTER });

  test('stops one, and the other still sees the right to rent', async ({ page, sandbox }) => {
    await sandbox.control(RENTER, 'connections.agentRequestsRightToRent');
    await page.goto('/right-to-rent/allow-access');
    await press(page, 'Grant Access', 'Done');
    const [stopped, , colleague] = (await sandbox.renter(RENTER)).connections.agents;
    expect(colleague.companyName).toBe(stopped.companyName);
    const rightToRent = page.getByRole('row', { name: 'Right to rent' });
    await page.goto(`/sandbox/agents/${stopped.id}`);
    await expect(rightToRent).toContainText('Complete');

    await page.goto(`/connections/${stopped.id}/details`);
    await tap(page, 'connection-detail-stop-connecting-button');
    await press(page, 'Disconnect my Leasecard');
    await expect(page).toHaveURL('/connections/list');
    expect(Object.values((await sandbox.renter(RENTER)).rightToRent.answers)).toEqual(['DECLINED', 'ACCEPTED']);
    await page.goto(`/sandbox/agents/${colleague.id}`);
    await expect(rightToRent).toContainText('Complete');
  });
});
